/** The app is a web page itself, so the other page gets a tab of its own. */
export { openLink as openInAppBrowser } from './openLink';
