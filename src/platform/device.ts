import * as Application from 'expo-application';
import Constants from 'expo-constants';

/** The installed app's version, as the store shows it. */
export const appVersion =
  Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '1.0.0';
