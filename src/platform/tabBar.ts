import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Keeps the chosen tab of a long bar in view, which the phones do by themselves. */
export function useTabInView(_bar: RefObject<View | null>): void {}
