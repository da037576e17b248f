import { loadOnce } from './loadOnce';

const withKit = loadOnce(() => import('@react-native-firebase/in-app-messaging'));

/** The messages that the marketing service lays over the app. */
export const inAppMessages = {
  allow: (): void =>
    withKit(({ getInAppMessaging, setMessagesDisplaySuppressed }) =>
      setMessagesDisplaySuppressed(getInAppMessaging(), false),
    ),
};
