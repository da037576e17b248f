import { Alert, type AlertButton } from 'react-native';

/** Asks the person something above all screens, even when the app itself can't draw any more. */
export function alert(title: string, message?: string, buttons?: AlertButton[]): void {
  Alert.alert(title, message, buttons);
}
