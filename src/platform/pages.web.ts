import { Animated } from 'react-native';

import { isRTL } from './direction';

// In Arabic a browser counts from the right edge, downwards from 0.
const pagesBefore = (count: number) => (isRTL ? count - 1 : 0);

/** How far a horizontal list scrolls to show the page that is `page`th from the left. */
export const offsetOfPage = (page: number, width: number, count: number): number =>
  (page - pagesBefore(count)) * width;

/** The page in view, counted from the left, of a list whose offset `scrolled` follows. */
export const pageInView = (scrolled: Animated.Value, width: number, count: number) =>
  Animated.add(Animated.divide(scrolled, width), pagesBefore(count));
