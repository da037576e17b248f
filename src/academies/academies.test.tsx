import { fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { config } from '@/core/config';
import { Countries, LoadingState } from '@/core/enums';
import { patience } from '@/core/patience';
import { academies as academiesPort, routeTable } from '@/core/services';
import { reservations } from '~backend/areas/academyReservation/reservations';
import { testBackend } from '~backend/testing';

import { academies } from '.';
import { academyStore } from './AcademyStore';
import { drawScreen, place } from './reservation/testing';
import { srsStore } from './SRSstore';
import { isCancelled } from './tab/reservationActions';
import SportsReservationsScreen from './tab/SportsReservationsScreen';

const backend = testBackend();
account.start?.();
academies.start?.();

const SALMA = 70_502;
const YOUSSEF = 70_503;
const NADIA = 70_507;

const signIn = async (membershipId = '1001_1') => {
  const { club } = backend();
  await memberStore.setTokens(club.signIn(club.person(membershipId)!));
};

const draw = () => drawScreen('SportsReservations', SportsReservationsScreen);

beforeEach(async () => {
  // The club has started afresh and refuses the app's last login, so that the next one is new.
  await srsStore.players.getSportsFamilyMembers('');
  place.reset();
  routeTable.fill({ getScreenCountries: () => [Countries.EGYPT], openFromOutside: () => {} });
});
afterEach(async () => {
  await authStore.logout();
  config.SRS_FEATURE = 'enabled';
});

test('a late answer doesn’t show one player’s academies as another’s', async () => {
  await signIn();
  backend().desk.faults.push({ path: 'MemberRegistrations', delay: 300, times: 1 });
  const late = srsStore.players.getAcademiesSubscription(YOUSSEF);
  await srsStore.players.getAcademiesSubscription(SALMA);
  await late;
  expect(srsStore.players.subScribedAcademies.map(({ reservationId }) => reservationId)).toEqual([
    9002,
  ]);

  backend().desk.faults.push({ path: 'MemberRegistrations', status: 500 });
  await srsStore.players.getAcademiesSubscription(SALMA);
  expect(srsStore.players.subScribedAcademies).toHaveLength(1);
  await srsStore.players.getAcademiesSubscription(YOUSSEF);
  expect(srsStore.players.subScribedAcademies).toEqual([]);
  expect(srsStore.players.loadingAcademiesSubscription).toBe(LoadingState.ERROR);
});

test('nothing of the family is left after the sign-out', async () => {
  await signIn();
  await srsStore.players.getSportsFamilyMembers('1001_1');
  await academyStore.getAcademiesSubscription();
  expect(srsStore.players.sportsFamilyMembers).toHaveLength(4);
  expect(academyStore.subScribedAcademies).toHaveLength(3);
  const late = srsStore.players.getAcademiesSubscription(YOUSSEF);
  await authStore.logout();
  await late;
  expect(srsStore.players.sportsFamilyMembers).toEqual([]);
  expect(srsStore.players.subScribedAcademies).toEqual([]);
  expect(academyStore.subScribedAcademies).toEqual([]);
});

test('a cancellation that gets no answer isn’t taken for a result, and the member hears of it', async () => {
  await signIn();
  const onResult = jest.fn();
  backend().desk.faults.push({ path: 'CancelReservation', status: 500, times: 1 });
  await srsStore.reservations.cancelSportReservation(SALMA, 9002, onResult);
  expect(onResult).not.toHaveBeenCalled();
  expect(notificationBannerStore.currentBanner?.text).toBe('Made to fail');
  expect(srsStore.reservations.isLoadingCancelSportReservation).toBe(false);
  await srsStore.reservations.cancelSportReservation(SALMA, 9002, onResult);
  expect(onResult.mock.calls[0][0].data).toMatchObject({ Code: 200 });
});

test('a cancellation that the phone has sent twice is done', async () => {
  await signIn();
  const onResult = jest.fn();
  backend().desk.faults.push({ path: 'CancelReservation', resent: true, times: 1 });
  await srsStore.reservations.cancelSportReservation(SALMA, 9002, onResult);
  expect(isCancelled(onResult.mock.calls[0][0].data)).toBe(true);
});

test('the only player needs no choosing, and the buttons open their screens', async () => {
  await signIn('1004_1');
  draw();
  const buttons = await waitFor(() => {
    const names = ['PAY_NOW', 'ZENTARO', 'CANCEL'].map(name => `SPORT_RESERVATION_${name}`);
    return names.map(name => screen.getByRole('button', { name }));
  });
  expect(screen.getByText('Nadia Helmy')).toBeTruthy();
  expect(await screen.findByRole('heading', { name: 'Tennis' })).toBeTruthy();
  fireEvent.click(buttons[0]);
  fireEvent.click(buttons[1]);
  expect(place.opened).toEqual([
    ['SRSPaymentScreen', { reservationId: 9006, memberId: '70507' }],
    [
      'SrsZentaroSkills',
      { academy: expect.objectContaining({ academyId: 3 }), membershipId: '70507' },
    ],
  ]);
});

test('who cancels what was paid on another phone meanwhile sees how it stands', async () => {
  await signIn('1004_1');
  draw();
  fireEvent.click(await screen.findByRole('button', { name: 'SPORT_RESERVATION_CANCEL' }));
  const [reservation] = reservations(backend().club).filter(({ memberId }) => memberId === NADIA);
  for (const instalment of reservation.instalments) instalment.paidAmount = instalment.amount;
  fireEvent.click(await screen.findByRole('button', { name: 'CONFIRMATION_SUBMIT' }));
  expect(
    await screen.findByRole('button', { name: 'SPORT_RESERVATION_SCHEDULE_NOW' }),
  ).toBeTruthy();
});

test('a refused cancellation is told though the line is slow', async () => {
  await signIn('1004_1');
  const [reservation] = reservations(backend().club).filter(({ memberId }) => memberId === NADIA);
  for (const instalment of reservation.instalments) instalment.paidAmount = instalment.amount;
  jest.replaceProperty(patience, 'answer', 50);
  backend().desk.faults.push({ path: 'MemberRegistrations', noAnswer: true });
  const onResult = jest.fn();
  void srsStore.reservations.cancelSportReservation(NADIA, reservation.reservationId, onResult);
  await waitFor(() => expect(onResult).toHaveBeenCalled());
  jest.restoreAllMocks();
});

test('nor is it taken for cancelled when the cancellation never arrived', async () => {
  await signIn('1004_1');
  const [reservation] = reservations(backend().club).filter(({ memberId }) => memberId === NADIA);
  for (const instalment of reservation.instalments) instalment.paidAmount = instalment.amount;
  backend().desk.faults.push({ path: 'CancelReservation', disconnect: true });
  const onResult = jest.fn();
  await srsStore.reservations.cancelSportReservation(NADIA, reservation.reservationId, onResult);
  expect(onResult).not.toHaveBeenCalled();
});

test('a list that could not load isn’t shown as an empty one', async () => {
  await signIn('1005_1');
  backend().desk.faults.push({ path: 'MemberRegistrations', status: 500, times: 1 });
  draw();
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('SRS_PLAYER_NOACADEMIES_TITLE')).toBeNull();
  fireEvent.click(retry);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull());
});

test('without the sports registration server the subscriptions of the main API are shown', async () => {
  config.SRS_FEATURE = 'disabled';
  await signIn();
  draw();
  expect(screen.getByText('SPORTS_ADD_SPORT_INTRO_HEADER')).toBeTruthy();

  fireEvent.click((await screen.findAllByRole('button', { name: 'ACADEMY_CALNDER' }))[0]);
  expect(place.opened).toEqual([['academyDetails', { openSchedule: true }]]);
  expect(academyStore.selectedAcademyId).toEqual({ academyId: 1, isSubscribedTo: true });
  expect(academyStore.selectedSubscribedAcademy?.name).toBe('Youssef Mansour');

  const endFirst = async () => {
    fireEvent.click(screen.getAllByRole('button', { name: 'Subscription' })[0]);
    fireEvent.click(await screen.findByRole('menuitem'));
  };
  const refusal = { status: 422, body: { message: 'The season has begun' }, times: 1 };
  backend().desk.faults.push({ path: '/subscriptions', method: 'DELETE', ...refusal });
  await endFirst();
  const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
  await waitFor(() => expect(banners()).toContain('The season has begun'));
  await endFirst();
  await waitFor(() => expect(screen.queryByText('Youssef Mansour')).toBeNull());
  expect(await screen.findByText('Salma Mansour')).toBeTruthy();
});

test('other areas choose the academy whose page is to open', async () => {
  await academiesPort.current?.setCurrentAcademy({ academyId: 4, isSubscribedTo: false });
  expect(academyStore.selectedAcademyId).toEqual({ academyId: 4, isSubscribedTo: false });
});
