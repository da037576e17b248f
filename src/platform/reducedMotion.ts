import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const keep = (answer: boolean): void => {
  isReduced = answer;
};
AccessibilityInfo.isReduceMotionEnabled().then(keep, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', keep);

/** Whether the phone's owner has asked it for less motion: nothing large then turns, falls or plays by itself. */
export const reducesMotion = (): boolean => isReduced;
