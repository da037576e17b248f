import { AccessibilityInfo } from 'react-native';

let latest = '';

/**
 * Has the phone's screen reader say something, once it has ended its sentence. What is drawn in several
 * windows at once is said once.
 */
export function announce(text: string): void {
  if (text === latest) return;
  latest = text;
  setTimeout(() => (latest = ''), 500);
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
