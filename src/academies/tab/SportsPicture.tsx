import { View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { createStyles, ExtendedSVG, height, useTheme } from '@/core/theme';

/** The large picture of pages that have no academy to show. */
export function SportsPicture({ size }: { size: number }) {
  const styles = useStyles();
  const { palette } = useTheme();
  const color = palette.primary.value;
  const tall = height(size);
  return (
    <View style={[styles.area, { height: tall }]}>
      <ExtendedSVG
        svgFile={academiesImages.sports.SrsHomeBackground}
        color={color}
        width={tall * COURT}
        height={tall}
        style={styles.court}
      />
      <ExtendedSVG
        svgFile={academiesImages.sports.sportsHomeSVG}
        color={color}
        width={220}
        height={220}
      />
    </View>
  );
}

/** The court's width for each point of its height; it may be cut off at the sides. */
const COURT = 414 / 300;

const useStyles = createStyles(() => ({
  area: { flexShrink: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  court: { position: 'absolute' },
}));
