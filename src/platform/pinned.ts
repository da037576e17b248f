import { Animated } from 'react-native';

/** Keeps a part of a scrolled page at the top once the page has scrolled by `from`. */
export const pinned = (scrolled: Animated.Value, from: number) => ({
  transform: [
    {
      translateY: scrolled.interpolate({
        inputRange: [0, from, from + 1],
        outputRange: [0, 0, 1],
        extrapolateLeft: 'clamp',
      }),
    },
  ],
});
