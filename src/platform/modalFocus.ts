import type { RefObject } from 'react';
import type { View } from 'react-native';

/** The phones' screen readers find a dialog by themselves. */
export function useModalFocus(_dialog: RefObject<View | null>): void {}
