import * as SplashScreen from 'expo-splash-screen';

// The start may ask for a permission; the club's mark stands behind the question.
SplashScreen.preventAutoHideAsync().catch(() => {});

/** Takes away the picture that the phone shows while the app starts. */
export const hideSplashScreen = (): void => SplashScreen.hide();
