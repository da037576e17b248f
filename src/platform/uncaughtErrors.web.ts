import { expose } from './twin';

/**
 * Errors of the scripts that nobody caught. One that a drawing throws leaves an empty page, so all are
 * fatal but the refusals of promises.
 */
export function onUncaughtError(listener: (error: Error, isFatal: boolean) => void): void {
  globalThis.addEventListener?.('error', ({ error }) => {
    // The browser's own notices come without an error.
    if (error instanceof Error) listener(error, true);
  });
  globalThis.addEventListener?.('unhandledrejection', ({ reason }) => listener(reason, false));
}

/** A browser has no code of the phone's under the app; `tavrosa.failNatively('…')` plays it. */
export function onUncaughtNativeError(listener: (description: string) => void): void {
  expose('failNatively', listener);
}
