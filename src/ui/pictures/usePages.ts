import { useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView } from 'react-native';

import { isRTL } from '@/platform/direction';
import { useMouseScroll } from '@/platform/mouseScroll';
import { offsetFromStart } from '@/platform/scrolling';

import { isMWeb } from '../platformConstants';

/**
 * A row of pages to swipe. `list` holds the properties of its `Animated.ScrollView`; `page` follows the
 * page in view, counted from where reading begins, as the phones lay the pages out by themselves.
 */
export function usePages(width: number, count: number) {
  const ref = useRef<ScrollView>(null);
  const offsetOf = (page: number) => offsetFromStart(page * width, count * width, width);
  const first = offsetOf(0);
  const [scrolled] = useState(() => new Animated.Value(first));
  // An iPhone tells nothing until somebody swipes.
  useEffect(() => scrolled.setValue(first), [scrolled, first]);
  useMouseScroll(ref);

  return {
    list: {
      ref,
      horizontal: true,
      pagingEnabled: true,
      showsHorizontalScrollIndicator: false,
      scrollEventThrottle: 16,
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { x: scrolled } } }], {
        useNativeDriver: !isMWeb,
      }),
    },
    page: Animated.divide(Animated.subtract(scrolled, first), isRTL ? -width : width),
    show: (page: number) => ref.current?.scrollTo({ x: offsetOf(page), animated: true }),
  };
}
