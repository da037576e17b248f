import { useEffect, useState } from 'react';
import { Animated, Easing, Image, Pressable, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { StyleConstants, TextStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { storage } from '@/platform/storage';

import { isMWeb } from '../platformConstants';

const SEEN = 'hasSeenTabTooltip';

/** Points at the tab bar of a details page, until the member has once tapped it away. */
export function TabTooltipComponent({ isWithParallaxHeader = false }) {
  const [isSeen, setIsSeen] = useState(true);

  useEffect(() => {
    storage.getItem(SEEN).then(
      value => setIsSeen(!!value),
      () => undefined, // better no hint than one that keeps coming back
    );
  }, []);

  if (isSeen) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${translate('TAB_TOOLTIP')} ${translate('CLOSE')}`}
      style={styles.layer}
      onPress={() => {
        setIsSeen(true);
        storage.setItem(SEEN, 'true').catch(() => undefined);
      }}
    >
      <View style={[styles.hint, isWithParallaxHeader ? styles.underPicture : styles.underHeader]}>
        <Pulse />
        <View style={styles.bubble}>
          <Image source={images.tabTooltib} resizeMode="stretch" style={styles.picture} />
          <Typography textAlign="center" style={styles.text}>
            {translate('TAB_TOOLTIP')}
          </Typography>
        </View>
      </View>
    </Pressable>
  );
}

const RINGS = [0, 1, 2];
const RING_STARTS_EVERY = 2000;

/** Rings that grow and fade, where something new is. */
export function Pulse() {
  const [rings] = useState(() => RINGS.map(() => new Animated.Value(0)));
  useEffect(() => {
    const growing = rings.map((ring, index) =>
      Animated.sequence([
        Animated.delay(index * RING_STARTS_EVERY),
        Animated.loop(
          Animated.timing(ring, {
            toValue: 1,
            duration: RINGS.length * RING_STARTS_EVERY,
            easing: Easing.out(Easing.quad),
            useNativeDriver: !isMWeb,
          }),
        ),
      ]),
    );
    growing.forEach(ring => ring.start());
    return () => growing.forEach(ring => ring.stop());
  }, [rings]);

  return (
    <View style={styles.pulse}>
      {rings.map((ring, index) => (
        <Animated.View
          key={index}
          style={[
            styles.ring,
            {
              opacity: ring.interpolate({ inputRange: [0, 1], outputRange: [0.8, 0] }),
              transform: [
                { scale: ring.interpolate({ inputRange: [0, 1], outputRange: [0.4, 3] }) },
              ],
            },
          ]}
        />
      ))}
    </View>
  );
}

const FILL = { position: 'absolute', inset: 0 } as const;

const styles = StyleSheet.create({
  layer: { ...FILL, zIndex: 2, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  hint: { position: 'absolute', width: 120, alignItems: 'center', gap: 16 },
  underPicture: { top: 290, start: 150 },
  underHeader: { top: 56, start: 120 },
  pulse: { width: 24, height: 24 },
  ring: {
    ...FILL,
    borderRadius: 12,
    backgroundColor: StyleConstants.darkOrange,
  },
  // The bubble's point takes the top of the picture.
  bubble: {
    width: 180,
    height: 80,
    paddingTop: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: {
    ...FILL,
    width: 180,
    height: 80,
    transform: [{ scaleX: isRTL ? -1 : 1 }],
  },
  text: { ...TextStyles.pStyle, fontSize: 12, paddingHorizontal: 12, color: StyleConstants.black },
});
