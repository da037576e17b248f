/** Whether the phone's owner wants less motion: nothing large then turns, falls or plays by itself. */
export { useReducedMotion } from 'react-native-reanimated';
