import { useEffect, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { isRTL } from './direction';

const MEANS = ['wheel', 'touchmove', 'keydown'];

/** Tells when a person scrolls a page, which begins no drag in a browser. */
export function useWheelScroll(page: RefObject<ScrollView | null>, onScroll: () => void): void {
  useEffect(() => {
    const element = page.current as unknown as HTMLElement | null;
    for (const event of MEANS) element?.addEventListener(event, onScroll, { passive: true });
    return () => {
      for (const event of MEANS) element?.removeEventListener(event, onScroll);
    };
  }, [page, onScroll]);
}

/** The same in a browser, which counts down from 0 in Arabic. */
export const offsetFromStart = (distance: number, _content: number, _view: number): number =>
  isRTL ? -distance : distance;
