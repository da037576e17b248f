import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

import { isRTL } from './direction';

/**
 * Keeps the chosen tab of a long bar in view. In Arabic a browser counts offsets downwards from 0, of
 * which the bar knows nothing: it would neither scroll nor take its mark along.
 */
export function useTabInView(bar: RefObject<View | null>, index: number): void {
  useEffect(() => {
    const tabs = findTabs(bar);
    const mark = tabs?.parentElement?.previousElementSibling as HTMLElement | null | undefined;
    if (!tabs || !mark) return;
    const follow = () => {
      mark.style.right = `${2 * tabs.scrollLeft}px`;
    };
    tabs.addEventListener('scroll', follow, { passive: true });
    return () => tabs.removeEventListener('scroll', follow);
  }, [bar]);

  useEffect(() => {
    const tabs = findTabs(bar);
    const chosen = tabs?.querySelectorAll('[role=tab]')[index];
    if (!tabs || !chosen) return;
    const [inside, outside] = [chosen.getBoundingClientRect(), tabs.getBoundingClientRect()];
    const left = inside.left + inside.width / 2 - outside.left - outside.width / 2;
    tabs.scrollBy({ left, behavior: 'smooth' });
  }, [bar, index]);
}

const findTabs = (bar: RefObject<View | null>): Element | null | undefined =>
  isRTL ? (bar.current as unknown as HTMLElement | null)?.querySelector('[role=tablist]') : null;
