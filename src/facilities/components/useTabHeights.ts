import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { MIN_CONTENT_HEIGHT } from '@/ui/ParallaxHeaderWithTabs';

/** The height of each tab's content, which sizes the page; `measure` belongs on the content's frame. */
export function useTabHeights<K extends string>(tabs: readonly K[], extra = 0) {
  const [heights, setHeights] = useState(() => tabs.map(() => MIN_CONTENT_HEIGHT));
  const measure = useCallback(
    (tab: string) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        const height = Math.max(nativeEvent.layout.height + extra, MIN_CONTENT_HEIGHT);
        setHeights(before => before.map((old, index) => (tabs[index] === tab ? height : old)));
      },
    [tabs, extra],
  );
  return { heights, measure };
}
