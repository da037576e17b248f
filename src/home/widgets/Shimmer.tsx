import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { isMWeb } from '@/ui/platformConstants';

import { Gradient } from '../Gradient';

const SWEEP = 1200;

/** A band of light that sweeps over the shape around it. */
export function Shimmer({ color }: { color: string }) {
  const [width, setWidth] = useState(0);
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const sweep = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration: SWEEP, useNativeDriver: !isMWeb }),
    );
    sweep.start();
    return () => sweep.stop();
  }, [progress]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}
    >
      <Gradient
        isHorizontal
        colors={['transparent', color, 'transparent']}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}
