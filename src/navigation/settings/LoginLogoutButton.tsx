import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { ScreenNames } from '@/core/analytics';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, MODES, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import { logOpened } from './logOpened';

interface LoginLogoutProps {
  isSignedIn: boolean;
  onLogout(): void;
}

export function LoginLogoutButton({ isSignedIn, onLogout }: LoginLogoutProps) {
  const styles = useStyles();
  const { mode, palette } = useTheme();
  const color = mode === MODES.LIGHT ? 'bannerError' : 'errorText';

  const press = () => {
    if (isSignedIn) onLogout();
    else navigationStore.navigateTo('login');
    logOpened(isSignedIn ? ScreenNames.LOGOUT_MODAL : ScreenNames.Login_Screen);
  };

  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={press}>
      <View style={styles.icon}>
        <ExtendedSVG
          svgFile={isSignedIn ? images.shared.logoutIcon : images.sideMenu.loginIcon}
          color={palette.others[color]}
          style={{ transform: [{ scaleX: isRTL ? -1 : 1 }] }}
        />
      </View>
      <Typography variant="textSemiBold" color={color}>
        {translate(isSignedIn ? 'LOGOUT' : 'LOGIN')}
      </Typography>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    minHeight: spacing(7),
    marginTop: spacing(2),
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1),
    backgroundColor: palette.others.surface,
  },
  icon: { minWidth: 40, alignItems: 'center' },
}));
