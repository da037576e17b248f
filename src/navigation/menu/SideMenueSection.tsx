import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { openInAppBrowser } from '@/platform/inAppBrowser';

import type { MenuItem, MenuSection } from './sideMenuItems';

const WEB_ADDRESS = /^(https?|ftp):\/\/\S+/i;

/** A titled box of menu entries. */
export function SideMenueSection({ title, items }: MenuSection) {
  const styles = useStyles();
  const { palette } = useTheme();

  const open = ({ isExternal, navLink, tabName }: MenuItem) => {
    if (isExternal) {
      if (!WEB_ADDRESS.test(navLink)) return;
      const colors = { bar: palette.primary.value, controls: palette.others.surface };
      openInAppBrowser(navLink, colors).catch(() => {});
    } else if (tabName) {
      navigationStore.resetToTabWithName(tabName, navLink);
    } else {
      navigationStore.openRoute(navLink);
    }
  };

  return (
    <View style={styles.section}>
      <Typography accessibilityRole="header" variant="textSemiBold" style={styles.title}>
        {title}
      </Typography>
      <View style={styles.box}>
        {items.map((item, index) => (
          <TouchableOpacity
            key={item.title}
            accessibilityRole={item.isExternal ? 'link' : 'button'}
            style={[styles.row, index > 0 && styles.divider]}
            onPress={() => open(item)}
          >
            <ExtendedSVG svgFile={item.image} color={palette.others.surfaceDisabled} />
            <Typography variant="body2" style={styles.label}>
              {item.title}
            </Typography>
            <ForwardArrow />
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

/** Points to the end of the line. */
export function ForwardArrow({ color }: { color?: string }) {
  const { palette } = useTheme();
  return (
    <ExtendedSVG
      svgFile={images.sideMenu.arrowIconLeft}
      color={color ?? palette.others.surfaceDisabled}
      width={18}
      height={18}
      style={{ transform: [{ scaleX: isRTL ? 1 : -1 }] }}
    />
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  section: { alignSelf: 'center', width: '90%', marginTop: spacing(3) },
  title: { marginBottom: spacing(1), marginStart: spacing(0.5) },
  box: {
    borderRadius: spacing(1.5),
    overflow: 'hidden',
    backgroundColor: palette.others.surface,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    minHeight: spacing(6.5),
    paddingHorizontal: spacing(2),
  },
  divider: { borderTopWidth: 1, borderTopColor: palette.others.outline },
  label: { flex: 1 },
}));
