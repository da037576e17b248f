import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Fingers scroll a list on the phones, so nothing is missing here. */
export function useMouseScroll(_list: RefObject<ScrollView | null>): void {}
