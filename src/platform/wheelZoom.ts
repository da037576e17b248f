import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have no wheel. */
export const useWheel = (
  _area: RefObject<View | null>,
  _onTurn: (towardsPerson: boolean) => void,
): void => {};
