import { StyleSheet, type ViewStyle } from 'react-native';

import { Gradient } from '../Gradient';

// Left to the browser's own animation, which runs on while the page's scripts are busy loading.
const sweep = {
  animationKeyframes: [
    { '0%': { transform: 'translateX(-100%)' }, '100%': { transform: 'translateX(100%)' } },
  ],
  animationDuration: '1.2s',
  animationIterationCount: 'infinite',
} as ViewStyle;

/** A band of light that sweeps over the shape around it. */
export const Shimmer = ({ color }: { color: string }) => (
  <Gradient
    isHorizontal
    colors={['transparent', color, 'transparent']}
    style={[StyleSheet.absoluteFill, sweep]}
  />
);
