import { cleanup, configure, fireEvent, render, screen, waitFor } from '@testing-library/react';

import type { AlertButton } from 'react-native';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { installTexts, translate } from '@/core/texts';
import { cancel as cancelCamp } from '~backend/areas/camps/reservations';
import { PAID, type Reservation } from '~backend/areas/trips/reservations';
import { testBackend } from '~backend/testing';
import { bookACamp, bookADay } from '~backend/testing/bookings';
import { banners, inFront, open, signIn, startArea } from '~backend/testing/screens';
import { textsIn } from '~backend/texts';

import { trips } from '.';
import { camps } from './camps';
import { untilListed } from './fill';
import { outcomes } from './outcomes';
import { PayButton } from './PayButton';
import { tripReserve } from './TripReserve';
import { Prices } from './TripSections';

// Everybody agrees.
jest.mock('@/platform/alert', () => ({
  alert: (_title: string, _text: string, buttons: AlertButton[]) => buttons.at(-1)?.onPress?.(),
}));

const backend = testBackend();
configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(60_000);
for (const area of [account, trips]) area.start?.();
installTexts(textsIn('en'));

let booked: Reservation;
beforeEach(async () => {
  outcomes.forgetPayment();
  await signIn(backend());
  booked = bookADay(backend().club);
  const routes = { ...trips.routes, ...camps.routes };
  await startArea({ routes }, ['failureScreen', 'paymentServiceIframeERP']);
});
afterEach(async () => {
  cleanup();
  await authStore.logout();
});

const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }));

/** What is drawn while something happens, however short. */
async function seen(text: string, work: () => Promise<unknown>): Promise<boolean> {
  let isSeen = false;
  const observer = new MutationObserver(() => {
    isSeen ||= screen.queryByText(text) !== null;
  });
  observer.observe(document.body, { childList: true, subtree: true, characterData: true });
  await work();
  observer.disconnect();
  return isSeen;
}

test('a cancelled trip gives way to the list, and nobody reads that there is none', async () => {
  open('tripReservationDetails');
  await screen.findByText('Total: 650.10 EGP');
  const isFlashing = await seen('No trips found', async () => {
    await press('Cancel');
    await waitFor(() => expect(inFront()[0]).toBe('travelMain'));
  });
  expect(isFlashing).toBe(false);
  expect(banners()).toEqual(['Your booking is cancelled.']);
  expect(outcomes.moveToMyTrips).toBe(false);
  // The list that is read after a cancellation would overtake those of the next test.
  await untilListed();
});

test('one that is paid on another phone is found among the member’s own', async () => {
  open('tripReservationDetails');
  await screen.findByText('Total: 650.10 EGP');
  booked.reservationStatusId = PAID;
  await press(/^Pay 650/);
  await press('Pay with Paymob (card)');
  await waitFor(() => expect(inFront()[0]).toBe('travelMain'));
  expect(banners()).toEqual([translate('BOOKING_CHANGED')]);
  const tab = await screen.findByRole('tab', { name: 'My trips' });
  expect(tab.getAttribute('aria-selected')).toBe('true');
});

test('a trip that was just paid asks for no money while the list loads', async () => {
  await tripReserve.mine.getMemberReservations();
  // Whatever led away from the thanks, be it the back key.
  outcomes.moveToMyTrips = true;
  booked.reservationStatusId = PAID;
  backend().desk.faults.push({ path: 'GetMemeberReseavation', delay: 500 });
  open('travelMain');
  await screen.findByRole('tab', { name: 'My trips' });
  expect(screen.queryByRole('button', { name: /^Pay/ })).toBeNull();
  await screen.findByRole('heading', { name: /Sokhna/ });
});

test('nothing is cancelled while its payment begins', async () => {
  open('tripReservationDetails');
  await screen.findByText('Total: 650.10 EGP');
  backend().desk.faults.push({ path: 'GetMemeberReseavation', delay: 500 });
  await press(/^Pay 650/);
  await press('Pay with Paymob (card)');
  expect(screen.getByRole('button', { name: 'Cancel' })).toHaveProperty('disabled', true);
  await waitFor(() => expect(inFront()[0]).toBe('paymentServiceIframeERP'));
});

test('the thanks for a booking wait for no list', async () => {
  backend().desk.faults.push({ path: 'GetMemeberReseavation', delay: 5000, times: 1 });
  open('paymentMessageScreen');
  await press('Continue');
  const start = Date.now();
  await waitFor(() => expect(inFront()[0]).toBe('tripReservationDetails'));
  expect(Date.now() - start).toBeLessThan(4000);
  await screen.findByText('Total: 650.10 EGP');
});

/** Opens the newest of the member's own. */
async function openMine(home: string, tab: string) {
  open(home);
  fireEvent.click(await screen.findByRole('tab', { name: tab }));
  await screen.findByRole('button', { name: /^Pay/ });
  fireEvent.click(screen.getAllByRole('button', { name: 'Details' })[0]);
  await screen.findByText(/^Total:/);
}

test('a trip’s own page gives way as soon as it is cancelled, and waits for no list', async () => {
  open('travelMain');
  fireEvent.click(await screen.findByRole('heading', { name: /Sokhna/ }));
  await screen.findByRole('button', { name: 'Cancel' });
  backend().desk.faults.push({ path: 'GetMemeberReseavation', delay: 3000 });
  await press('Cancel');
  await waitFor(() => expect(banners()).toEqual(['Your booking is cancelled.']));
  await waitFor(() => expect(screen.queryByText('Programme')).toBeNull(), { timeout: 500 });
  await untilListed();
});

test('what another phone has booked anew shows its own amount, whatever the trip brings along', async () => {
  const reservationDetail = [{ amount: 650.1, traveler: { fileNumber: '1001_1' } }];
  const body = { tripId: 1, reservationStatusId: 1, reservationDetail };
  backend().desk.faults.push({ path: 'Trips/1', status: 200, body });
  await openMine('travelMain', 'My trips');
  booked.reservationId += 1;
  booked.lines.push(booked.lines[0]);
  await press(/^Pay 650/);
  await press('Pay with Paymob (card)');
  await screen.findByRole('button', { name: /^Pay 1300.20/ });
});

test('the page of an old booking pays no newer one', async () => {
  const { lines } = booked;
  Object.assign(booked, { reservationStatusId: 2, lines: [] });
  const newer = bookADay(backend().club);
  newer.lines.push(newer.lines[0]);
  booked.lines = lines;
  await tripReserve.mine.getMemberReservations();
  await openMine('travelMain', 'My trips');
  screen.getByText('Total: 650.10 EGP');
  expect(screen.queryByRole('button', { name: /^Pay/ })).toBeNull();
});

test('a camp that another phone has cancelled gives way to the list', async () => {
  const { club } = backend();
  bookACamp(club);
  await openMine('campusMain', 'My camps');
  cancelCamp(club, club.person('1001_1')!);
  await press(/^Pay 3450/);
  await press('Pay with Paymob (card)');
  await screen.findByRole('heading', { name: 'Football week' });
  expect(banners()).toEqual([translate('BOOKING_CHANGED')]);
});

test.each([
  ['travelMain', 'My trips', 'Trips', 'GetMemeberReseavation', 0],
  ['travelMain', 'My trips', 'Trips', 'checkout', 1],
  ['campusMain', 'My camps', 'Camps', 'checkout', 1],
])(
  '%s: a payment from “%s” opens nothing over “%s”, though %s is slow',
  async (home, mine, other, slow, payments) => {
    bookACamp(backend().club);
    const asked = (path: string) =>
      backend().desk.requests.filter(request => request.path.includes(path));
    open(home);
    fireEvent.click(await screen.findByRole('tab', { name: mine }));
    await screen.findByRole('button', { name: /^Pay/ });
    backend().desk.requests = [];
    backend().desk.faults.push({ path: slow, delay: 300 });
    await press(/^Pay \d/);
    await press('Pay with Paymob (card)');
    await waitFor(() => expect(asked(slow)).not.toEqual([]));
    fireEvent.click(screen.getByRole('tab', { name: other }));
    await waitFor(() => expect(tripReserve.checkout.tripPaymentLoading).toBe(false));
    await new Promise(resolve => setTimeout(resolve, 100));
    expect([asked('checkout').length, inFront()[0]]).toEqual([payments, home]);
  },
);

test('a camp’s form opens once its lists have come', async () => {
  tripReserve.camps.campusSourceList = [];
  backend().desk.faults.push({ path: 'GetSourceList', status: 503 });
  open('campusMain');
  fireEvent.click((await screen.findAllByRole('button', { name: 'Details' }))[0]);
  await press('Book');
  await waitFor(() => expect(banners()).toEqual([translate('ERROR')]));
  expect(screen.queryByText('How many are coming?')).toBeNull();
  backend().desk.faults = [];
  await press('Book');
  await screen.findByText('How many are coming?');
});

test('prices are shown, however the club writes them', () => {
  const amount = '1,200.00';
  render(<Prices price={[{ amount }, { amount: '0.00' }]} />);
  render(<PayButton reservation={{}} amount={amount} />);
  expect(screen.getAllByText(/\d EGP/).map(({ textContent }) => textContent)).toEqual([
    expect.stringMatching(/: 1200.EGP$/),
    expect.stringMatching(/^Pay 1200.EGP$/),
  ]);
});
