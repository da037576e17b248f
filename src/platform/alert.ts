import { Alert, type AlertButton } from 'react-native';

import { isRTL } from './direction';

// React Native's own speaks English only.
const CLOSE: AlertButton[] = [{ text: isRTL ? 'حسنًا' : 'OK' }];

let userInterfaceStyle: 'light' | 'dark' = 'dark';

/** Makes the questions look like the app, which an iPhone does by itself only for its own setting. */
export function setAlertTheme(theme: 'light' | 'dark'): void {
  userInterfaceStyle = theme;
}

/** Asks the person something above all screens, even when the app itself can't draw any more. */
export function alert(title: string, message?: string, buttons = CLOSE): void {
  Alert.alert(title, message, buttons, { userInterfaceStyle });
}
