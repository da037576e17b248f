import { requireOptionalNativeModule } from 'expo';

interface NativeErrors {
  addListener(event: 'onUncaughtError', listener: (error: { description: string }) => void): void;
}

/** Errors of the scripts that nobody caught; after a fatal one the app can't go on. */
export const onUncaughtError = (listener: (error: Error, isFatal: boolean) => void): void =>
  ErrorUtils.setGlobalHandler((error: unknown, isFatal = false) =>
    // Libraries throw texts, too.
    listener(error instanceof Error ? error : new Error(String(error)), isFatal),
  );

/** Errors of the phone's own code under the app. */
export const onUncaughtNativeError = (listener: (description: string) => void): void =>
  requireOptionalNativeModule<NativeErrors>('UncaughtErrors')?.addListener(
    'onUncaughtError',
    ({ description }) => listener(description),
  );
