import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

import { isRTL } from './direction';

/**
 * Keeps the chosen tab of a long bar in view. In Arabic a browser counts offsets downwards from 0, of
 * which the bar knows nothing: it would neither scroll nor take its mark along.
 */
export function useTabInView(bar: RefObject<View | null>): void {
  useEffect(() => {
    const tabs = findTabs(bar);
    const mark = tabs?.parentElement?.previousElementSibling as HTMLElement | null | undefined;
    if (!tabs || !mark) return;
    const scroll = tabs.scroll.bind(tabs);
    tabs.scroll = (to?: ScrollToOptions | number) => {
      if (typeof to === 'object') scroll({ ...to, left: -(to.left ?? 0) });
    };
    const follow = () => {
      mark.style.right = `${2 * tabs.scrollLeft}px`;
    };
    tabs.addEventListener('scroll', follow, { passive: true });
    return () => {
      tabs.scroll = scroll;
      tabs.removeEventListener('scroll', follow);
    };
  }, [bar]);
}

const findTabs = (bar: RefObject<View | null>): Element | null | undefined =>
  isRTL ? (bar.current as unknown as HTMLElement | null)?.querySelector('[role=tablist]') : null;
