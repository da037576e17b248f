import { useCallback, useState } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';

import { MIN_CONTENT_HEIGHT } from './ParallaxHeaderWithTabs';

/** As wide as the app on a wide window. */
const MAX_WIDTH = 480;

/**
 * The sizes that `ParallaxHeaderWithTabs` takes: its page is as high as the tab's content, whose frame
 * says so by `measure`, and `inView` tabs fit into the bar.
 */
export function useTabLayout<K extends string>(tabs: readonly K[], inView: number, extra = 0) {
  const { width } = useWindowDimensions();
  const [tabsContentHeights, setHeights] = useState(() => tabs.map(() => MIN_CONTENT_HEIGHT));
  const measure = useCallback(
    (tab: string) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        // In the browser a page has no size while another covers it, and would lose its place.
        if (layout.width === 0) return;
        const height = Math.max(layout.height + extra, MIN_CONTENT_HEIGHT);
        setHeights(before => before.map((old, index) => (tabs[index] === tab ? height : old)));
      },
    [tabs, extra],
  );
  const tabStyle = { width: Math.min(width, MAX_WIDTH) / inView };
  return { measure, layout: { tabsContentHeights, tabStyle } };
}
