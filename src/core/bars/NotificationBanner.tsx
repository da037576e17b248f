import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

import { notificationBannerStore, NotificationBannerTypes, type BannerEntry } from '../banner';
import { createStyles, Typography, useTheme, type Theme } from '../theme';

const EASE = 1000;
const HOLD = 3000;
const CYCLE = EASE + HOLD + EASE;
const HIDDEN = 300;

const colorsOf = (type: NotificationBannerTypes, { palette }: Theme): [string, string] =>
  ({
    [NotificationBannerTypes.ERROR]: [palette.others.bannerError, palette.common.white],
    [NotificationBannerTypes.SUCCESS]: [palette.success.value, palette.common.black],
    [NotificationBannerTypes.INFO]: [palette.primary.value, palette.common.black],
  })[type] as [string, string];

/** Shows the queued messages above all screens, one after another. */
export const NotificationBanner = observer(function NotificationBanner() {
  const { currentBanner } = notificationBannerStore;
  return currentBanner ? <Banner entry={currentBanner} /> : null;
});

function Banner({ entry }: { entry: BannerEntry }) {
  const styles = useStyles();
  const theme = useTheme();
  const [shown] = useState(() => new Animated.Value(0));

  // A cycle belongs to its entry: somebody else may have taken it off before the time is up.
  useEffect(() => {
    const ease = {
      duration: EASE,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    };
    shown.setValue(0);
    const motion = Animated.sequence([
      Animated.timing(shown, { ...ease, toValue: 1 }),
      Animated.delay(HOLD),
      Animated.timing(shown, { ...ease, toValue: 0 }),
    ]);
    motion.start();
    const end = setTimeout(() => {
      if (notificationBannerStore.currentBanner === entry) notificationBannerStore.shift();
    }, CYCLE);
    return () => {
      clearTimeout(end);
      motion.stop();
    };
  }, [entry, shown]);

  const isInfo = entry.type === NotificationBannerTypes.INFO;
  const [backgroundColor, color] = colorsOf(entry.type, theme);
  const translateY = shown.interpolate({
    inputRange: [0, 1],
    outputRange: [isInfo ? -HIDDEN : HIDDEN, 0],
  });
  return (
    <Animated.View
      style={[
        styles.banner,
        isInfo ? styles.strip : styles.card,
        { backgroundColor, transform: [{ translateY }] },
      ]}
    >
      <Typography
        accessibilityRole="alert"
        variant="body2"
        textAlign="center"
        style={{ color, fontWeight: isInfo ? '400' : '600' }}
      >
        {entry.text}
      </Typography>
    </Animated.View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  banner: { position: 'absolute', zIndex: 1 },
  strip: {
    top: 90,
    start: 0,
    width: '100%',
    paddingVertical: spacing(3),
    paddingHorizontal: spacing(2),
  },
  card: {
    // It comes and goes over the buttons at the foot of a page, which don't wait for it.
    pointerEvents: 'none',
    bottom: 80,
    start: '10%',
    width: '80%',
    paddingVertical: spacing(2),
    paddingHorizontal: spacing(3),
    borderRadius: spacing(5),
    overflow: 'hidden',
  },
}));
