import { configure, fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { testBackend } from '~backend/testing';
import { banners, inFront, open, signIn, startArea } from '~backend/testing/screens';

import { engagement } from '.';
import { wheelStore } from './wheel/WheelStore';

const backend = testBackend();
// Each screen's code loads when it is first opened.
configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(60_000);
account.start?.();

const WIFI = 2;
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const asked = (path: string) =>
  waitFor(() => expect(backend().desk.requests.some(seen => seen.path.includes(path))).toBe(true));

beforeEach(async () => {
  await signIn(backend());
  await memberStore.getCurrentUser();
  await startArea(engagement, ['wifiTutorialScreen']);
});

test('an abandoned wheel brings the next one nothing', async () => {
  const delay = { times: 1, delay: 300 };
  backend().desk.faults.push({ path: '/prizes', ...delay }, { path: '/prizes', ...delay });
  open('leadWheelOfFortuneScreen', { id: WIFI });
  await asked('/prizes');
  open('leadWheelOfFortuneScreen', { id: 1 });
  await screen.findByRole('button', { name: 'WHEEL_ROTATE' });
  expect(wheelStore.eventId).toBe(1);
  expect(backend().desk.requests.some(({ path }) => path === `/wheel/events/${WIFI}`)).toBe(false);
});

test.each([
  [WIFI, 'main'],
  [1, 'leadWheelOfFortuneScreen'],
])('a wheel that failed out of sight: coming back to wheel %s leads to %s', async (id, route) => {
  backend().desk.faults.push({ path: `/events/${WIFI}/prizes`, status: 422 });
  open('leadWheelOfFortuneScreen', { id: WIFI });
  open('wheelTermsScreen');
  await asked(`/events/${WIFI}/prizes`);
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(inFront()[0]).toBe('wheelTermsScreen');
  open('leadWheelOfFortuneScreen', { id });
  if (id !== WIFI) await screen.findByRole('button', { name: 'WHEEL_ROTATE' });
  await waitFor(() => expect(inFront()[0]).toBe(route));
});

test('a wheel without prizes blames nobody', async () => {
  backend().desk.faults.push({ path: '/events/1/prizes', status: 200, body: { data: null } });
  open('leadWheelOfFortuneScreen', { id: 1 });
  await screen.findByRole('button', { name: 'WHEEL_ROTATE' });
});

test('the fans’ app never opens with the signature of the last visit', async () => {
  const { services } = memberStore;
  backend().desk.faults.push({ path: '/brelioApp', delay: 100 });
  const late = services.getBrelioAppSignatureMember('phone');
  services.clearBrelioAppSignature();
  await late;
  expect(services.brelioAppSignature).toBeUndefined();
});

describe('whoever has gone on reads that it worked', () => {
  test('when a wifi package is sent to a phone', async () => {
    await wheelStore.setWinner(WIFI);
    open('leadWheelOfFortuneScreen', { id: WIFI });
    await press('WHEEL_SAVE');
    fireEvent.click(await screen.findByRole('radio', { name: 'WIFI_SERVICES_MY_NUMBER' }));
    backend().desk.faults.push({ path: '/wifi-redeem', delay: 300 });
    await press('WIFI_SUBSCRIBE_BUTTON');
    await asked('/wifi-redeem');
    open('wheelTermsScreen');
    await waitFor(() => expect(banners()).toHaveLength(1));
    expect(inFront()[0]).toBe('wheelTermsScreen');
  });

  test('when friends are referred', async () => {
    open('referralEdit');
    backend().desk.faults.push({ path: '/referrals', delay: 300 });
    const phoneNumbers = [{ label: 'mobile', number: '01001112223' }];
    const sent = memberStore.referrals.referFriends([{ givenName: 'Dina', phoneNumbers } as never]);
    open('wheelTermsScreen');
    await sent;
    expect(banners()).toEqual(['GIFT_DESC']);
    expect(inFront()[0]).toBe('wheelTermsScreen');
  });
});
