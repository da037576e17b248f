import { useEffect, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { followDrags } from './drags.web';

const SETTLING = 400;

/** Lets the mouse drag a horizontal list, which has no scroll bar to take hold of. */
export function useMouseScroll(list: RefObject<ScrollView | null>): void {
  useEffect(() => {
    const element = list.current as unknown as HTMLElement | null;
    if (!element) return;
    let from = 0;
    return followDrags(
      element,
      {
        begins: (x, y) => {
          if (Math.abs(x) < Math.abs(y)) return false;
          from = element.scrollLeft;
          // Pages would otherwise snap back under the hand.
          element.style.scrollSnapType = 'none';
          return true;
        },
        moves: x => {
          element.scrollLeft = from - x;
        },
        ends: () => {
          element.style.scrollBehavior = 'smooth';
          element.style.scrollSnapType = '';
          setTimeout(() => (element.style.scrollBehavior = ''), SETTLING);
        },
      },
      false,
    );
  }, [list]);
}
