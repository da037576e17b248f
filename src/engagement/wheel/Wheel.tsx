import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';

import { config } from '@/core/config';
import { createStyles } from '@/core/theme';
import { useReducedMotion } from '@/platform/reducedMotion';
import { useNewest } from '@/ui/hooks';
import { isMWeb } from '@/ui/platformConstants';

interface WheelProps {
  /** The spin begins when it turns true. */
  start: boolean;
  /** How many prizes the wheel has, and the place of the one that was drawn. */
  count: number;
  winner: number;
  /** Milliseconds. */
  duration?: number;
  /** The wheel stands still at the prize. */
  getWinner(): void;
}

/** The angle at which a prize stands at the top, after whole turns. */
export const targetAngle = (winner: number, count: number, duration: number): number =>
  365 - winner * (360 / count) + 360 * (duration / 1000);

/** The wheel's face, which turns to the prize that the server has drawn. */
export function Wheel({ start, count, winner, duration = 10_000, getWinner }: WheelProps) {
  const styles = useStyles();
  const [angle] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  const stopped = useNewest(getWinner);

  useEffect(() => {
    if (!start) return;
    const turning = Animated.timing(angle, {
      toValue: targetAngle(winner, count, duration),
      duration: isStill ? 0 : duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: !isMWeb,
    });
    // A screen that closes meanwhile ends the turning too.
    turning.start(({ finished }) => finished && stopped());
    return () => turning.stop();
  }, [angle, count, duration, isStill, start, stopped, winner]);

  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  return (
    <View style={styles.box}>
      <Animated.Image
        source={{ uri: `${config.TV_URL}/UploadedImages/WOF/Content.png` }}
        resizeMode="contain"
        style={[styles.face, { transform: [{ rotate }] }]}
      />
      <View style={styles.pointer} />
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  box: { width: '92%', maxWidth: 400, aspectRatio: 1, alignItems: 'center' },
  face: { width: '100%', height: '100%' },
  pointer: {
    position: 'absolute',
    top: -6,
    width: 0,
    height: 0,
    borderLeftWidth: 14,
    borderRightWidth: 14,
    borderTopWidth: 26,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: palette.others.error,
  },
}));
