import { Animated } from 'react-native';

/** How far a horizontal list scrolls to show the page that is `page`th from the left. */
export const offsetOfPage = (page: number, width: number, _count: number): number => page * width;

/** The page in view, counted from the left, of a list whose offset `scrolled` follows. */
export const pageInView = (scrolled: Animated.Value, width: number, _count: number) =>
  Animated.divide(scrolled, width);
