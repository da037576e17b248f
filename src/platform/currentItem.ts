import { Platform } from 'react-native';

/** Marks which one of several buttons is chosen: in a browser only tabs and options can be "selected". */
export const currentItem = (isCurrent = false) =>
  Platform.OS === 'web' ? { 'aria-current': isCurrent } : { 'aria-selected': isCurrent };
