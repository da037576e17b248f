import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography } from '@/core/theme';

interface ScoreProps {
  value?: number;
  total?: number;
  icon: ComponentProps<typeof ExtendedSVG>['svgFile'];
  color: string;
}

/** "37/50" with an icon; a screen reader says "37 of 50". */
export function Score({ value = 0, total = 0, icon, color }: ScoreProps) {
  const styles = useStyles();
  return (
    <View
      accessible
      role="img"
      aria-label={translate('SCORE_OF', { score: value, total })}
      style={styles.score}
    >
      <Typography variant="subtitle1" style={styles.value}>
        {`${value}/${total}`}
      </Typography>
      <ExtendedSVG svgFile={icon} color={color} width={20} height={20} />
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  score: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  // The score comes before the slash in Arabic too.
  value: { fontWeight: '700', writingDirection: 'ltr' },
}));
