import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { isRTL } from './direction';

/** On the phones a person scrolls by dragging, which the list itself tells. */
export function useWheelScroll(_page: RefObject<ScrollView | null>, _onScroll: () => void): void {}

/**
 * How far a horizontal list scrolls to begin at `distance` from its start. The phones count from the
 * left; given such an offset, it tells the distance.
 */
export const offsetFromStart = (distance: number, content: number, view: number): number =>
  isRTL ? Math.max(0, content - view - distance) : distance;
