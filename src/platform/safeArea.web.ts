import type { Metrics } from 'react-native-safe-area-context';

const { clientWidth: width, clientHeight: height } = document.documentElement;

/** Most browsers leave the whole page; one that doesn't says so after the first drawing. */
export const firstSafeArea: Metrics = {
  frame: { x: 0, y: 0, width, height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
