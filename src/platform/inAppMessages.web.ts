import { record } from './twin';

/** Stands in for the marketing service of the phones, which lays messages over the app. */
export const inAppMessages = {
  allow: (): void => record('inAppMessages', 'allow'),
};
