import { AccessibilityInfo, DeviceEventEmitter, Linking, Platform } from 'react-native';

import { showError } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { openLink } from '@/platform/openLink';
import { isRenewalDue } from '~backend/areas/payments/renewals';
import { CODE, PASSWORD } from '~backend/people';

import {
  calm,
  pause,
  payOnPage,
  phone,
  press,
  see,
  startApp,
  takeComplaints,
  type,
  until,
} from './app';

beforeAll(() => startApp());
beforeEach(takeComplaints);
afterEach(() => expect(takeComplaints()).toEqual([]));

test('the home for days without internet is kept from the first start on', () =>
  until('offline home', () =>
    phone.backend.desk.requests.some(({ path }) => path.endsWith('OFFLINE_NON_MEMBERS_SCREEN')),
  ));

test('a guest’s requests carry no empty token', () => {
  const tokens = phone.backend.desk.requests.map(({ headers }) => headers.authorization);
  expect(tokens).not.toContain('');
});

test('a link of the app’s own that it comes upon, such as a scanned one, stays in it', async () => {
  await openLink('https://www.tavrosa.example/linking/newsList');
  await until('news', () => navigationStore.currentRoute === 'newsList');
  expect(Linking.openURL).not.toHaveBeenCalled();
});

test('a screen reader speaks what went wrong', async () => {
  const speak = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  showError('The lift is broken');
  await see('The lift is broken');
  expect(speak).toHaveBeenCalledWith('The lift is broken', { queue: true });
});

async function receiveMessage(text: string) {
  await calm();
  expect(phone.awaitsMessage).toBe(true);
  phone.awaitsMessage = false;
  DeviceEventEmitter.emit('com.faizalshap.otpVerify:otpReceived', text);
}

test('somebody registers with the code of a text message', async () => {
  navigationStore.openRoute('addMembership');
  await type('Membership number', '1005');
  await type('Sequence', '1');
  await press('Register');
  await press('Send the code');
  await see(/Resend code/);
  if (Platform.OS === 'android') {
    await receiveMessage('Tavrosa wishes you a good morning.');
    await receiveMessage(`Your Tavrosa code is ${CODE}.`);
  } else {
    await type('Digit 1 of 6', CODE);
    await press('Confirm');
  }
  await see('Welcome Tarek');
});

test('a member signs in, and the phone’s key store keeps the tokens', async () => {
  navigationStore.openRoute('login');
  await type('Membership number', '1004');
  await type('Sequence', '1');
  await type('Password', PASSWORD);
  await press('Sign in');
  await until('home', () => navigationStore.currentRoute === 'Home');
  await see('Nadia');
  expect([...phone.secrets.keys()].sort()).toEqual(['accessToken', 'refreshToken']);
});

test('the member pays the renewal by card', async () => {
  const { club } = phone.backend;
  const member = club.person('1004_1')!;
  expect(isRenewalDue(club, member)).toBe(true);
  navigationStore.openRoute('renewalScreen');
  await press('Renew now');
  await press(/^Pay now/);
  await press('Confirm');
  await press('Paymob (card)');
  await payOnPage();
  await see('Payment successful');
  expect(isRenewalDue(club, member)).toBe(false);
});

describe('a link opens once, however often the scripts start anew', () => {
  const LINK = 'tavrosa://linking?screenName=clubs';
  const open = jest.fn();
  const nameFirst = (link: string | null) =>
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);

  /** Starts the part of the scripts that links go through; the answer starts them anew. */
  async function startScripts(): Promise<() => Promise<void>> {
    Object.assign(globalThis, { expo: { ...globalThis.expo, reloadAppAsync: async () => {} } });
    let restart = async () => {};
    open.mockClear();
    jest.isolateModules(() => {
      require('@/platform/incomingLinks').onIncomingLink(open);
      restart = require('@/platform/restart').restartApp;
    });
    await pause(50);
    return restart;
  }

  test('the one that started the app', async () => {
    nameFirst(LINK);
    for (const count of [1, 0, 0]) {
      const restart = await startScripts();
      expect(open).toHaveBeenCalledTimes(count);
      await restart();
    }
    // Those of the last restart, and then a new run of the app.
    await startScripts();
    await startScripts();
    expect(open).toHaveBeenCalledTimes(1);
  });

  test('one that came while the app ran, which Android then names as the first', async () => {
    nameFirst(null);
    const listen = jest.spyOn(Linking, 'addEventListener');
    const restart = await startScripts();
    listen.mock.calls.at(-1)![1]({ url: LINK });
    expect(open).toHaveBeenCalledTimes(1);
    await restart();
    nameFirst(LINK);
    await startScripts();
    expect(open).not.toHaveBeenCalled();
  });
});
