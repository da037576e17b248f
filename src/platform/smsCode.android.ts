import { getOtp, startOtpListener } from 'react-native-otp-verify';

/**
 * Passes on the text messages that the club sends to this app. The phone's own one-time-code service
 * hands over no other messages, so the app needs no right to read them. Returns how to stop.
 */
export async function listenToCodeMessages(onMessage: (text: string) => void): Promise<() => void> {
  const subscription = await startOtpListener(text => {
    // The service ends with each message, and after five minutes without one.
    getOtp().catch(() => {});
    onMessage(text);
  });
  return () => subscription.remove();
}
