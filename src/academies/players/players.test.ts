import { act, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { navigationStore } from '@/core/navigation';
import { testBackend } from '~backend/testing';
import { history, inFront, open, signIn, startArea } from '~backend/testing/screens';

import { academies } from '..';
import { srsStore } from '../SRSstore';
import { addPlayerStore, PlayerKind } from './AddPlayerStore';

const backend = testBackend();
account.start?.();

const NADIA = '1004_1';

const sent = (method: string) =>
  backend()
    .desk.requests.filter(
      request => request.method === method && request.path.includes('/sportReservation/members'),
    )
    .map(({ path, query, body }) => [path.split('/members')[1], query.membershipId, body]);

const playerNames = async () => {
  await srsStore.players.getSportsFamilyMembers('1001_1');
  return srsStore.players.sportsFamilyMembers.map(({ name }) => name);
};

beforeEach(async () => {
  await srsStore.players.getSportsFamilyMembers('');
  await signIn(backend());
  await startArea(academies);
  addPlayerStore.updateError('Of the form before');
  open('AddPlayerScreen');
  await screen.findByRole('button', { name: 'CANCEL' });
  // The form begins anew just after its first drawing.
  await waitFor(() => expect(addPlayerStore.errorMessage).toBe(''));
});
afterEach(() => act(authStore.logout));

test('somebody of the own membership is added at once', async () => {
  addPlayerStore.updateChoice(PlayerKind.SameMembership);
  await addPlayerStore.validateMember('1001_5', 'TVKVerifyScreen');
  expect(sent('POST')).toEqual([['', '1001_5', { verificationMethod: 'first' }]]);
  expect(inFront()).toEqual(['TVKVerifyScreen', { responseType: 'ADD_PLAYER_SUCCESS' }]);
  expect(await playerNames()).toContain('Mariam Mansour');
});

test('somebody of another membership is added with the newest code', async () => {
  addPlayerStore.updateChoice(PlayerKind.OtherMembership);
  await addPlayerStore.validateMember(NADIA, 'AddPlayerOTPScreen');
  const [route, params] = inFront() as [string, { token: string }];
  expect(route).toBe('AddPlayerOTPScreen');
  expect(params).toEqual({ fileNumber: NADIA, route, token: expect.any(String) });

  await addPlayerStore.addMember(NADIA, 'TVKVerifyScreen', params.token, '999999');
  expect(addPlayerStore.otpErrorMessage).toBe('This code is not right.');
  expect(addPlayerStore.errorMessage).toBe(addPlayerStore.otpErrorMessage);
  expect(inFront()[0]).toBe(route);

  await addPlayerStore.resendOTP(NADIA, route);
  expect(addPlayerStore.otpErrorMessage).toBe('');
  const [, { token }] = inFront() as [string, { token: string }];
  expect(token).not.toBe(params.token);
  expect(history()).toEqual(['main', 'AddPlayerScreen', route]);

  await addPlayerStore.addMember(NADIA, 'TVKVerifyScreen', token, '123456');
  expect(sent('POST').at(-1)?.[2]).toEqual({
    verificationMethod: 'first',
    validToken: token,
    verificationCode: '123456',
  });
  expect(history()).toEqual(['main', 'AddPlayerScreen', 'TVKVerifyScreen']);
  expect(await playerNames()).toContain('Nadia Helmy');
});

test.each([
  [PlayerKind.SameMembership, '1001_5', 'TVKVerifyScreen'],
  [PlayerKind.OtherMembership, NADIA, 'AddPlayerOTPScreen'],
])('whoever leaves during the check adds nobody (%j)', async (kind, membershipId, route) => {
  addPlayerStore.updateChoice(kind);
  backend().desk.faults.push({ path: '/validate', delay: 100, times: 1 });
  const late = addPlayerStore.validateMember(membershipId, route);
  act(() => navigationStore.back());
  await late;
  expect(sent('POST')).toEqual([]);
  expect(history()).toEqual(['main']);
});

test.each([
  ['a refusal', { status: 422, body: { message: 'Not now' } }, 'Not now'],
  ['one that looks like a success', { status: 200, body: { code: 422, message: 'Busy' } }, 'Busy'],
  ['one without words', { status: 200, body: { code: 500 } }, 'ERROR'],
  ['a lost connection', { disconnect: true }, 'ERROR'],
])('after %s no code is waited for', async (_name, fault, message) => {
  backend().desk.faults.push({ path: '/verify', ...fault });
  await addPlayerStore.verifyMember(NADIA, 'AddPlayerOTPScreen');
  expect(addPlayerStore.errorMessage).toBe(message);
  await addPlayerStore.resendOTP(NADIA, 'AddPlayerOTPScreen');
  expect(addPlayerStore.otpErrorMessage).toBe(message);
  expect(addPlayerStore.isLoading).toBe(false);
  expect(inFront()[0]).toBe('AddPlayerScreen');
});

test('a form that opens anew doesn’t wait for the one before', async () => {
  backend().desk.faults.push({ path: '/members', delay: 200, times: 1 });
  const late = addPlayerStore.getMemeber('1001_3');
  act(() => navigationStore.back());
  open('AddPlayerScreen');
  await waitFor(() => expect(addPlayerStore.isLoading).toBe(false));
  await late;
  expect(addPlayerStore.userExist).toEqual({ name: '' });
});

test('a look-up names the person, or says that there is none', async () => {
  await addPlayerStore.getMemeber('1001_3');
  expect(addPlayerStore.userExist).toEqual({ name: 'Youssef Mansour' });
  await addPlayerStore.getMemeber('9999_9');
  expect(addPlayerStore.errorMessage).toBe('No member for this number');
  await authStore.logout();
  expect(addPlayerStore.errorMessage).toBe('');
});

test('the next code may be asked for after a minute, whoever looks', () => {
  jest.useFakeTimers();
  const shown = () => [addPlayerStore.counting, addPlayerStore.otpTimer];
  addPlayerStore.startResendTimer();
  expect(addPlayerStore.counting).toBe(false);
  jest.advanceTimersByTime(1000);
  expect(shown()).toEqual([true, 59]);
  jest.advanceTimersByTime(58_000);
  expect(shown()).toEqual([true, 1]);
  jest.advanceTimersByTime(1000);
  expect(addPlayerStore.counting).toBe(false);
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
