import { Freshchat, FreshchatConfig } from 'react-native-freshchat-sdk';

/** What the app tells the chat service of a member; what isn't known is an empty text. */
export interface ChatUser {
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  /** With its plus sign. */
  phoneCountryCode: string;
}

/** The user as the service knows them. */
export interface KnownChatUser extends Partial<ChatUser> {
  externalId?: string;
  /** Brings the user's conversations back, together with the external id. */
  restoreId?: string;
}

export interface ChatSettings {
  appId: string;
  appKey: string;
  /** Only the browser needs to be told where the service is. */
  server: string;
}

export interface ConversationOptions {
  /** The topics to show. */
  tags: string[];
  filteredViewTitle: string;
}

/** What the service answers may name the user, so it isn't even logged. */
const ignore = (): void => {};

/** The outside service that carries the conversations with customer service. */
export const chatService = {
  init: ({ appId, appKey }: ChatSettings): void =>
    Freshchat.init(new FreshchatConfig(appId, appKey)),
  /** `handler` runs whenever the service has made a restore id for the current user. */
  onRestoreId: (handler: () => void): void =>
    Freshchat.addEventListener(Freshchat.EVENT_USER_RESTORE_ID_GENERATED, handler),
  getUser: (): Promise<KnownChatUser> =>
    new Promise(resolve => Freshchat.getUser(user => resolve(user ?? {}))),
  setUser: (user: ChatUser): void => Freshchat.setUser(user, ignore),
  setUserProperties: (properties: Record<string, string>): void =>
    Freshchat.setUserProperties(properties, ignore),
  identifyUser: (externalId: string, restoreId?: string): void =>
    Freshchat.identifyUser(externalId, restoreId || null, ignore),
  /** Where the service sends a reply while the phone is locked. */
  setPushAddress: (address: string): void => Freshchat.setPushRegistrationToken(address),
  /** Shows a push message, or opens it once tapped, if it is the service's own; says whether it is. */
  takeMessage: (data: Record<string, unknown>, wasTapped: boolean): Promise<boolean> =>
    new Promise(resolve =>
      Freshchat.isFreshchatNotification(data, isOwn => {
        if (isOwn)
          Freshchat.handlePushNotification(wasTapped ? { ...data, isActive: false } : data);
        resolve(Boolean(isOwn));
      }),
    ),
  /** Forgets the user and their conversations on this phone. */
  resetUser: (): void => Freshchat.resetUser(),
};

/** Opens the conversations over the app. */
export const showConversations = (options: ConversationOptions): void =>
  Freshchat.showConversations(options);

export const closeConversations = (): void => Freshchat.dismissFreshchatViews();
