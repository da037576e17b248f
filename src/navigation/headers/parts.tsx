import type { ReactNode } from 'react';
import { Image, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, StyleConstants, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';

const INK = StyleConstants.darkBlack;

/** The card that hangs from the status bar, in its colour. */
export function HeaderCard({ children, style }: { children: ReactNode; style?: ViewStyle }) {
  const styles = useStyles();
  return <View style={[styles.card, style]}>{children}</View>;
}

export function HeaderLogo() {
  const styles = useStyles();
  return <Image source={images.headerLogo} style={styles.logo} resizeMode="contain" />;
}

export function HeaderTitle({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <Typography variant="subtitle2Bold" numberOfLines={1} style={styles.title}>
      {children}
    </Typography>
  );
}

/** Greets a guest and leads to the sign-in. */
export function GuestGreeting({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.greeting}
      onPress={() => navigationStore.openRoute('welcomeScreen')}
    >
      <HeaderLogo />
      <View style={styles.lines}>
        <View style={styles.row}>
          <HeaderTitle>{translate('HEADER_WELCOME_MESSAGE')}</HeaderTitle>
          {children}
        </View>
        <View style={styles.row}>
          <Typography variant="caption" style={styles.hint}>
            {translate('HEADER_LOGIN')}
          </Typography>
          <ExtendedSVG
            svgFile={images.leftArrow}
            color={INK}
            width={14}
            height={14}
            style={{ transform: [{ scaleX: isRTL ? 1 : -1 }] }}
          />
        </View>
      </View>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    minHeight: spacing(8),
    paddingHorizontal: spacing(2),
    paddingBottom: spacing(1.5),
    borderBottomStartRadius: spacing(2.5),
    borderBottomEndRadius: spacing(2.5),
    backgroundColor: palette.primary.value,
  },
  logo: { width: 40, height: 40 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, color: INK },
  greeting: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  lines: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  hint: { lineHeight: 18, color: INK },
}));
