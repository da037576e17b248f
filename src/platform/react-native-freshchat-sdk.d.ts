/** The kit comes without types; these are of what the app uses. */
declare module 'react-native-freshchat-sdk' {
  type Callback<T> = (answer: T) => void;

  export class FreshchatConfig {
    constructor(appId: string, appKey: string);
  }

  export const Freshchat: {
    EVENT_USER_RESTORE_ID_GENERATED: string;
    init(config: FreshchatConfig): void;
    addEventListener(event: string, handler: () => void): void;
    getUser(callback: Callback<object | undefined>): void;
    setUser(user: object, onError: Callback<unknown>): void;
    setUserProperties(properties: Record<string, string>, onError: Callback<unknown>): void;
    identifyUser(externalId: string, restoreId: string | null, onError: Callback<unknown>): void;
    setPushRegistrationToken(token: string): void;
    /** iPhones answer with a flag, Android with 0 or 1. */
    isFreshchatNotification(message: object, callback: Callback<boolean | number>): void;
    handlePushNotification(message: object): void;
    resetUser(): void;
    dismissFreshchatViews(): void;
    showConversations(options: { tags: string[]; filteredViewTitle: string }): void;
  };
}
