import { View, type ViewStyle } from 'react-native';

import type { GradientProps } from './Gradient';

export function Gradient({ colors, stops, isHorizontal = false, style, children }: GradientProps) {
  const parts = colors.map((color, index) => (stops ? `${color} ${stops[index] * 100}%` : color));
  const direction = isHorizontal ? 'to right' : 'to bottom';
  const gradient = { backgroundImage: `linear-gradient(${direction}, ${parts.join(', ')})` };
  return <View style={[style, gradient as ViewStyle]}>{children}</View>;
}
