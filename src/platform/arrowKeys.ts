import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones it is the screen reader that moves a control by steps. */
export const useArrowKeys = (
  _control: RefObject<View | null>,
  _onStep: (step: 1 | -1) => void,
): void => {};
