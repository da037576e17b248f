import type { Animated, ViewStyle } from 'react-native';

/** Browsers pin by themselves, without the tremble of moving the part after each scroll. */
export const pinned = (_scrolled: Animated.Value, _from: number) =>
  ({ position: 'sticky', top: 0 }) as unknown as ViewStyle;
