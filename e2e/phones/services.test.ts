import { NativeModules, Platform } from 'react-native';

import { startChatService } from '@/feedback/chat/start';
import { startAttribution } from '@/platform/attribution';
import { push } from '@/platform/push';
import type { Backend } from '~backend/server';

interface Message {
  data: Record<string, string>;
}

const { phone } = globalThis as unknown as { phone: { told: string[]; backend: Backend } };
const isAndroid = Platform.OS === 'android';

/** The push service, which answers only where its files are in the build. */
const mockService = {
  deliver: async (_message: Message) => {},
  deliverInBackground: async (_message: Message) => {},
};
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => mockService,
  getToken: async () => 'the push service',
  getAPNSToken: async () => 'the phone itself',
  onTokenRefresh: () => {},
  getInitialNotification: async () => null,
  onNotificationOpenedApp: () => {},
  onMessage: (_: unknown, listener: typeof mockService.deliver) => (mockService.deliver = listener),
  setBackgroundMessageHandler: (_: unknown, handler: typeof mockService.deliver) =>
    (mockService.deliverInBackground = handler),
}));
/** What the phone itself tells of notifications. */
const mockPhone = {
  handleNotification: async (_shown: object) => {},
  tap: (_response: object) => {},
};
jest.mock('expo-notifications', () => ({
  setNotificationHandler: (handler: object) => Object.assign(mockPhone, handler),
  addNotificationResponseReceivedListener: (tap: typeof mockPhone.tap) => (mockPhone.tap = tap),
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse: () => {},
}));

beforeEach(() => (phone.told.length = 0));
afterAll(() => phone.backend.close());

const REPLY = { data: { source: 'freshchat_user', body: 'Your locker is open' } };

test('attribution starts when an iPhone’s owner has said whether they may be tracked', async () => {
  const listening = { addListener: () => {}, removeListeners: () => {} };
  Object.assign(NativeModules, {
    PCAppsFlyer: listening,
    RNAppsFlyer: {
      ...listening,
      setOneLinkCustomDomains: () => {},
      initSdkWithPromise: async () => void phone.told.push('attribution starts'),
    },
  });
  await startAttribution({ devKey: 'key', appId: '1', domains: [] }, () => {});
  expect(phone.told).toEqual([...(isAndroid ? [] : ['may the app track?']), 'attribution starts']);
});

test('the chat knows where to send a reply while the phone is locked', async () => {
  startChatService();
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(phone.told).toEqual([
    `replies go to ${isAndroid ? 'the push service' : 'the phone itself'}`,
  ]);
});

test('a reply goes to the chat’s kit, and any other message to the app', async () => {
  const onMessage = jest.fn();
  await push.listen({ onMessage, onTap: jest.fn(), onTokenRefresh: jest.fn() });
  await mockService.deliver(REPLY);
  await mockService.deliver({ data: { title: 'The pool is open' } });
  expect(phone.told).toEqual(['reply: Your locker is open']);
  expect(onMessage.mock.calls).toEqual([[expect.objectContaining({ title: 'The pool is open' })]]);
});

test('a reply that came past the push service goes to the chat’s kit too', async () => {
  await push.listen({ onMessage: jest.fn(), onTap: jest.fn(), onTokenRefresh: jest.fn() });
  const arrival = (payload: object) => ({
    notification: { request: { trigger: { type: 'push', payload } } },
  });
  await mockPhone.handleNotification(arrival(REPLY.data).notification);
  mockPhone.tap(arrival(REPLY.data));
  mockPhone.tap(arrival({ ...REPLY.data, 'gcm.message_id': '1' }));
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(phone.told).toEqual(Array(2).fill('reply: Your locker is open'));
});

test('Android leaves a reply to the app that came while nobody used it', async () => {
  await import('@/platform/pushInBackground');
  await new Promise(resolve => setTimeout(resolve, 50));
  await mockService.deliverInBackground(REPLY);
  expect(phone.told).toEqual(isAndroid ? ['reply: Your locker is open'] : []);
});
