import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

/** The person to whom a typed number belongs. */
export function MemberCardComponent({ name, showTitle }: { name: string; showTitle: boolean }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.area}>
      {showTitle && (
        <Typography variant="caption" color="onSurfaceMediumEmphasis">
          {translate('AVAILABLE_MEMBERSHIP')}
        </Typography>
      )}
      <View style={styles.card}>
        <ExtendedSVG
          svgFile={images.addPlayer.userNoBorderIcon}
          color={palette.primary.value}
          width={24}
          height={24}
        />
        <Typography numberOfLines={1} style={styles.name}>
          {name}
        </Typography>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  area: { gap: spacing(1) },
  card: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
    borderWidth: 1,
    borderColor: palette.primary.value,
    borderRadius: 10,
  },
  name: { flex: 1 },
}));
