/** What the notch and the rounded corners leave, known before the first drawing. */
export { initialWindowMetrics as firstSafeArea } from 'react-native-safe-area-context';
