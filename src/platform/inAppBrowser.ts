import { openBrowserAsync } from 'expo-web-browser';

interface BrowserColors {
  bar: string;
  controls: string;
}

/** Shows a web page above the app, which stays open beneath it. */
export async function openInAppBrowser(address: string, colors?: BrowserColors): Promise<void> {
  await openBrowserAsync(address, {
    toolbarColor: colors?.bar,
    secondaryToolbarColor: colors?.bar,
    controlsColor: colors?.controls,
    dismissButtonStyle: 'cancel',
    showTitle: true,
    enableBarCollapsing: true,
    enableDefaultShareMenuItem: true,
  });
}
