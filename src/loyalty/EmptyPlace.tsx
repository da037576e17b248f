import type { ComponentType } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme, type DrawingProps } from '@/core/theme';

interface EmptyPlaceProps {
  drawing: ComponentType<DrawingProps>;
  /** The keys of the texts. */
  title: string;
  note?: string;
}

/** A drawing and some words in the place of rows that aren't there. */
export function EmptyPlace({ drawing, title, note }: EmptyPlaceProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.place}>
      <ExtendedSVG svgFile={drawing} color={palette.primary.value} width={140} height={140} />
      <Typography textAlign="center" style={styles.title}>
        {translate(title)}
      </Typography>
      {!!note && (
        <Typography variant="body2" textAlign="center" color="onSurfaceMediumEmphasis">
          {translate(note)}
        </Typography>
      )}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  place: { alignItems: 'center', gap: spacing(1), paddingVertical: spacing(6) },
  title: { marginTop: spacing(2), fontWeight: '700' },
}));
