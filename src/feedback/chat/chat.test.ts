import { waitFor } from '@testing-library/dom';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { supportChat } from '@/core/services';
import { translate } from '@/core/texts';
import { chatService } from '@/platform/chatService';
import { readMessages, sendMessage } from '@/platform/chatService.web';
import { createChat } from '~backend/areas/feedback/chat';
import type { Fault } from '~backend/faults';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { checkCustomerServiceAvailability } from './availability';
import { BackgroundChat, patience } from './BackgroundChat';
import { draftOf } from './ChatDraft';
import { closeConversations, showConversations } from './conversations';
import { customerServiceStore } from './CustomerServiceStore';
import { DirectChat } from './DirectChat';

jest.mock('./conversations', () => ({
  showConversations: jest.fn(),
  closeConversations: jest.fn(),
}));

const backend = testBackend();
account.start?.();
patience.check = 50;

const signIn = (membershipId: string) => authStore.login({ membershipId, password: PASSWORD });
const chatters = () => backend().club.part(createChat).users;
const chatter = (membershipId: string) =>
  waitFor(() => {
    const user = chatters().find(({ externalId }) => externalId === membershipId);
    if (!user) throw new Error(`${membershipId} is not in the chat`);
    return user;
  });
const texts = async () => (await readMessages('Inbox')).map(({ text }) => text);

beforeEach(() => {
  jest.mocked(showConversations).mockClear();
  notificationBannerStore.notificationBannerQueue = [];
});

describe.each([
  ['in the background', BackgroundChat],
  ['on Android', DirectChat],
])('the chat %s', (_, Chat) => {
  beforeEach(async () => {
    const chat = new Chat();
    supportChat.fill(chat);
    chat.init();
    await authStore.logout();
  });

  test('belongs to one member at a time, who finds it again on any phone', async () => {
    await signIn('1001_1');
    expect(await chatter('1001_1')).toMatchObject({
      details: { firstName: 'Karim', phone: '+201001234561', phoneCountryCode: '+20' },
      properties: { membershipId: '1001_1', isKenya: 'false', isUserFromMobileApp: 'true' },
    });
    await sendMessage('Inbox', 'My locker is stuck');
    const restoreId = () => backend().club.person('1001_1')?.freshchatRestoreId;
    await waitFor(() => expect(restoreId()).toBeTruthy());

    jest.mocked(closeConversations).mockClear();
    await authStore.logout();
    expect(closeConversations).toHaveBeenCalled();
    await waitFor(async () => expect(await texts()).toEqual(['Hello! How can we help you?']));
    await signIn('1001_2');
    await chatter('1001_2');
    expect(await texts()).not.toContain('My locker is stuck');

    await authStore.logout();
    await signIn('1001_1');
    await waitFor(async () => expect(await texts()).toContain('My locker is stuck'));
    expect(chatters().filter(({ externalId }) => externalId === '1001_1')).toHaveLength(1);
  });

  test('leaves a member alone who signs out while it is told of them', async () => {
    await signIn('1001_1');
    await waitFor(() => expect(chatters().at(-1)?.details.firstName).toBe('Karim'));
    await authStore.logout();
    await signIn('1001_2');
    const { details, restoreId } = await chatter('1001_2');
    expect(details.firstName).toBe('Salma');
    await waitFor(() =>
      expect(backend().club.person('1001_2')?.freshchatRestoreId).toBe(restoreId),
    );
    await new Promise(resolve => setTimeout(resolve, 4 * patience.check));
    expect((await chatter('1001_2')).details.firstName).toBe('Salma');
  });
});

test.each([
  ['keeps another user', Promise.resolve({ firstName: 'Somebody' })],
  ['never answers', new Promise<never>(() => {})],
])('a service that %s opens no chat, and a tap tries anew', async (_, answer) => {
  await authStore.logout();
  const chat = new BackgroundChat();
  chat.init();
  const service = jest.spyOn(chatService, 'getUser').mockReturnValue(answer);
  void chat.login();
  const { opening } = patience;
  patience.opening = 500;
  await expect(chat.showConversations()).rejects.toThrow();
  expect(showConversations).not.toHaveBeenCalled();
  patience.opening = opening;
  service.mockRestore();
  await chat.showConversations();
  expect(showConversations).toHaveBeenCalledTimes(1);
});

test.each([['<html>'], [null], [{}]])('an odd answer, %j, is a failed one', async answer => {
  await chatService.getUser();
  backend().desk.faults.push({ path: '/conversations', status: 200, body: answer ?? undefined });
  await expect(readMessages('Inbox')).rejects.toThrow();
});

describe('a message', () => {
  const mine = async () =>
    (await readMessages('Inbox')).filter(({ isMine }) => isMine).map(({ text }) => text);
  const broken = (fault: Fault) =>
    backend().desk.faults.push({ path: '/conversations', times: 1, ...fault });

  test('is sent once, whichever answers get lost', async () => {
    const draft = draftOf('Inbox');
    draft.write('Hello');
    await draft.send();
    expect(draft).toMatchObject({ text: '', problem: undefined });

    const messages = await readMessages('Inbox');
    draft.write('Hello');
    broken({ method: 'POST', answerLost: true });
    broken({ method: 'GET', disconnect: true });
    await draft.send(messages);
    expect(draft).toMatchObject({ text: 'Hello', problem: 'ANSWER_LOST' });
    broken({ method: 'GET', disconnect: true });
    await draft.send();
    await draft.send();
    expect(draft.text).toBe('');
    expect(await mine()).toEqual(['Hello', 'Hello']);
  });

  test('that did not arrive waits for the next try, also when the panel has closed', async () => {
    const draft = draftOf('Inbox');
    const close = draft.watch();
    draft.write('My locker is stuck');
    broken({ method: 'POST', disconnect: true });
    const sending = draft.send(await readMessages('Inbox'));
    close();
    await sending;
    expect(notificationBannerStore.currentBanner?.text).toBe(translate('CHAT_LEFT_UNSENT'));
    expect(draftOf('Inbox').text).toBe('My locker is stuck');
    await draft.send();
    expect(await mine()).toEqual(['My locker is stuck']);
    expect(draft).toMatchObject({ text: '', problem: undefined });
  });
});

describe('customer service', () => {
  const setHours = (startTime?: string, endTime?: string) =>
    backend().desk.faults.unshift({
      path: '/chat/working-hours',
      status: 200,
      body: { data: { startTime, endTime } },
    });
  const at = (...time: number[]) =>
    jest.spyOn(Date, 'now').mockReturnValue(new Date(2027, 0, 4, ...time).getTime());

  afterEach(() => {
    jest.restoreAllMocks();
    navigationStore.setRef(null);
  });

  test.each([
    ['09:00', '17:00', [9, 0, 0, 0], false],
    ['09:00', '17:00', [9, 0, 0, 1], true],
    ['09:00', '17:00', [16, 59, 59, 999], true],
    ['09:00', '17:00', [17, 0, 0, 0], false],
    ['20:00', '02:00', [21, 0], false],
    ['09:00', 'late', [12, 0], false],
  ])('from %s to %s at %j: %s', async (start, end, time, isOpen) => {
    setHours(start, end);
    at(...time);
    expect(await customerServiceStore.isChatAvailableNow()).toBe(isOpen);
    setHours(start);
    expect(await customerServiceStore.isChatAvailableNow()).toBe(isOpen);
  });

  test('opens the conversations of a topic', async () => {
    await checkCustomerServiceAvailability();
    await checkCustomerServiceAvailability('Ideas');
    expect(jest.mocked(showConversations).mock.calls).toEqual([
      [{ tags: ['Inbox'], filteredViewTitle: 'Inbox' }],
      [{ tags: ['Ideas'], filteredViewTitle: 'Ideas' }],
    ]);
  });

  test('opens nothing over the screen of somebody who has gone on', async () => {
    const hasLeft = () => false;
    await expect(checkCustomerServiceAvailability(undefined, hasLeft)).rejects.toThrow();
    expect(showConversations).not.toHaveBeenCalled();
  });

  test.each([
    ['in place of a screen', 1, ['REPLACE']],
    ['over the only screen', 0, ['NAVIGATE']],
  ])('says %s that it is closed', async (_, index, moves) => {
    const dispatched: string[] = [];
    let name = 'suspendedUser';
    navigationStore.setRef({
      isReady: () => true,
      getRootState: () => ({ index }),
      getCurrentRoute: () => ({ name }),
      dispatch(action: { type: string; payload: { name: string } }) {
        dispatched.push(action.type);
        name = action.payload.name;
      },
    } as never);
    setHours('09:00', '09:00');
    await expect(checkCustomerServiceAvailability()).rejects.toThrow();
    expect(dispatched).toEqual(moves);
    expect(showConversations).not.toHaveBeenCalled();
    expect(notificationBannerStore.notificationBannerQueue).toEqual([]);
  });

  test('says so in a banner where there is no notice', async () => {
    setHours('09:00', '09:00');
    await expect(checkCustomerServiceAvailability()).rejects.toThrow();
    expect(notificationBannerStore.currentBanner?.text).toBe('CUSTOMER_SERVICE_UNAVAILABLE_NOW');
  });
});
