import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface GradientProps {
  colors: [string, string, ...string[]];
  /** Where each colour stands, from 0 to 1; evenly spread when absent. */
  stops?: [number, number, ...number[]];
  /** From the left edge to the right one, whatever the layout's direction; otherwise downwards. */
  isHorizontal?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const Gradient = ({ colors, stops, isHorizontal = false, ...view }: GradientProps) => (
  <LinearGradient
    {...view}
    colors={colors}
    locations={stops}
    start={{ x: 0, y: 0 }}
    end={isHorizontal ? { x: 1, y: 0 } : { x: 0, y: 1 }}
  />
);
