import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles } from '@/core/theme';

/** The header's slots, in the order of the lists in `dimensions`. */
export enum Position {
  LEFT,
  CENTER,
  RIGHT,
}

type PerSlot = [left: number, center: number, right: number];
type Dimensions = { flex: PerSlot } | { width: PerSlot };

const isFlex = (dimensions: Dimensions): dimensions is { flex: PerSlot } =>
  'flex' in dimensions && dimensions.flex !== undefined;

interface BackHeaderProps {
  left?(): ReactNode;
  center?(): ReactNode;
  right?(): ReactNode;
  height?: number;
  dimensions?: Dimensions;
  headerContainerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
}

/** A header row of three slots; what they draw handles its presses. */
export function BackHeader({
  left,
  center,
  right,
  height,
  dimensions,
  headerContainerStyle,
  textContainerStyle,
}: BackHeaderProps) {
  const styles = useStyles();

  const sizeOf = (slot: Position): ViewStyle => {
    if (!dimensions)
      return slot === Position.CENTER ? { flex: 1, height } : { width: height, height };
    return isFlex(dimensions)
      ? { flex: dimensions.flex[slot] }
      : { width: dimensions.width[slot], height };
  };

  return (
    <View style={[styles.header, headerContainerStyle]}>
      <View style={sizeOf(Position.LEFT)}>{left?.()}</View>
      <View style={[sizeOf(Position.CENTER), styles.center, textContainerStyle]}>{center?.()}</View>
      <View style={sizeOf(Position.RIGHT)}>{right?.()}</View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    width: '100%',
    height: spacing(7.5),
    backgroundColor: palette.secondary.value,
  },
  center: { alignItems: 'center', justifyContent: 'center' },
}));
