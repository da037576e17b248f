import { Image, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, StyleConstants, Typography } from '@/core/theme';

const INK = StyleConstants.darkBlack;

/** The band above the screens of trips and camps. Both its ends lead home. */
export function CartTripsHeader({ title }: { title: string }) {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Tavrosa"
        onPress={() => navigationStore.resetTo('main')}
      >
        <Image source={images.headerLogo} style={styles.logo} resizeMode="contain" />
      </TouchableOpacity>
      <Typography accessibilityRole="header" variant="h6" numberOfLines={2} style={styles.title}>
        {title}
      </Typography>
      <ExtendedSVG
        svgFile={images.homeLightSVG}
        color={INK}
        width={23}
        height={23}
        accessibilityLabel={translate('HOME')}
        onPress={() => navigationStore.leaveTo('main')}
      />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    height: 88,
    paddingHorizontal: spacing(2),
    borderBottomStartRadius: spacing(4),
    borderBottomEndRadius: spacing(4),
    backgroundColor: palette.primary.value,
  },
  logo: { width: 40, height: 48 },
  title: { flex: 1, lineHeight: 22, fontWeight: '700', color: INK },
}));
