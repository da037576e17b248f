import { record } from './twin';

/** The browser's question may stay unanswered for ever, so nobody waits for it. */
export async function checkPermission(): Promise<void> {
  const tell = (answer: string) => record('location', 'permission', answer);
  globalThis.navigator?.geolocation?.getCurrentPosition(
    () => tell('granted'),
    () => tell('refused'),
  );
}
