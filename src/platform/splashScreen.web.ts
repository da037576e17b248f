/** Takes away the mark that the page shows while the app starts. */
export const hideSplashScreen = (): void => globalThis.document?.getElementById('mark')?.remove();
