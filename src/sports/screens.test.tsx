import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { navigationStore } from '@/core/navigation';
import { installTexts } from '@/core/texts';
import { bookingsOf } from '~backend/areas/sports/bookings';
import { testBackend } from '~backend/testing';
import { open, signIn, startArea } from '~backend/testing/screens';
import { textsIn } from '~backend/texts';

import { sports } from '.';
import { SportRervationStore } from './SportRervationStore';

const { catalogue } = SportRervationStore;
const backend = testBackend();
account.start?.();
installTexts(textsIn('en'));

beforeEach(async () => {
  await signIn(backend());
  await startArea({ routes: sports.sportsRoutes }, ['elsewhere']);
});
afterEach(async () => {
  cleanup();
  await authStore.logout();
});

const goBack = () => act(() => navigationStore.navigator?.goBack());

test('whoever comes back finds the instalments of what was booked elsewhere', async () => {
  await catalogue.getAcademiesOfTab('1001_1');
  catalogue.selectedAcademy = catalogue.academies.find(({ name }) => name === 'Football');
  open('srsNewAcademyDetailsScreen');
  fireEvent.click(await screen.findByRole('radio', { name: /Youssef/ }));
  await screen.findByText(/Instalment\s+2/);

  // Those that are there already stay in sight while they are checked again.
  const { requests, faults } = backend().desk;
  const checks = () => requests.filter(({ path }) => path.includes('IsItemPaid')).length;
  const before = checks();
  open('elsewhere');
  faults.push({ path: 'IsItemPaid', delay: 300, times: 2 });
  goBack();
  await waitFor(() => expect(checks()).toBeGreaterThan(before));
  expect(screen.getByText(/Instalment\s+2/)).toBeTruthy();

  open('elsewhere');
  const { reservations } = bookingsOf(backend().club);
  const old = reservations.find(({ groupId }) => groupId === 'football-juniors')!;
  old.isCanceled = true;
  const instalments = old.instalments.map(each => ({ ...each, id: `new ${each.id}`, amount: 999 }));
  reservations.push({ ...old, id: 'new', isCanceled: false, instalments });
  goBack();
  expect(await screen.findAllByText('999.00 EGP')).toHaveLength(2);
});

test('what was cancelled elsewhere leaves the marks of the academies, whose search stays', async () => {
  Object.assign(catalogue, { isSeenIntroVideo: true, isSeenMedicalCheckup: true });
  open('srsNewAcademiesScreen');
  await screen.findByRole('button', { name: 'Football' });
  fireEvent.change(screen.getByPlaceholderText(/Search/), { target: { value: 'foot' } });
  const marks = () =>
    catalogue.filteredAcademies.map(({ registeredMembers = [] }) =>
      registeredMembers.map(({ playerStatus }) => playerStatus),
    );
  expect(marks()).toEqual([['ReservedAndPartialPaid']]);

  open('elsewhere');
  bookingsOf(backend().club).reservations.forEach(each => (each.isCanceled = true));
  goBack();
  expect(screen.getByRole('button', { name: 'Football' })).toBeTruthy();
  await waitFor(() => expect(marks()).toEqual([['Registered']]));
});

test('an instalment that has left the cart elsewhere can be paid for again', async () => {
  const { reservations } = bookingsOf(backend().club);
  const { instalments } = reservations.find(({ groupId }) => groupId === 'football-juniors')!;
  instalments[1].isInCart = true;
  await catalogue.getAcademiesOfTab('1001_1');
  catalogue.selectedAcademy = catalogue.academies.find(({ name }) => name === 'Football');
  open('srsNewAcademyDetailsScreen');
  fireEvent.click(await screen.findByRole('radio', { name: /Youssef/ }));
  await screen.findByText(/Instalment\s+3/);
  expect(screen.queryByText(/Instalment\s+2/)).toBeNull();

  open('elsewhere');
  instalments[1].isInCart = false;
  const { faults } = backend().desk;
  // The booking comes anew while another instalment of it is being checked.
  faults.push({ path: 'IsItemPaid', delay: 300 });
  goBack();
  await screen.findByText(/Instalment\s+2/);
});

test('whoever opens a booking anew is offered no instalment before the club has been asked', async () => {
  await catalogue.getAcademiesOfTab('1001_1');
  catalogue.selectedAcademy = catalogue.academies.find(({ name }) => name === 'Football');
  open('srsNewAcademyDetailsScreen');
  fireEvent.click(await screen.findByRole('radio', { name: /Youssef/ }));
  await screen.findByText(/Instalment\s+2/);

  goBack();
  const { requests, faults } = backend().desk;
  const checks = () => requests.filter(({ path }) => path.includes('IsItemPaid')).length;
  const before = checks();
  faults.push({ path: 'IsItemPaid', delay: 300, times: 2 });
  open('srsNewAcademyDetailsScreen');
  fireEvent.click(await screen.findByRole('radio', { name: /Youssef/ }));
  await waitFor(() => expect(checks()).toBeGreaterThan(before));
  expect(screen.queryByText(/Instalment\s+2/)).toBeNull();
  await screen.findByText(/Instalment\s+2/);
});

test('the academies that failed to load are no courts when they come', async () => {
  Object.assign(catalogue, { isSeenIntroVideo: true, isSeenMedicalCheckup: true });
  open('srsNewAcademiesScreen');
  fireEvent.click(await screen.findByRole('tab', { name: 'Courts' }));
  await screen.findByRole('radio', { name: 'Padel' });
  backend().desk.faults.push({ path: '/Academy', status: 500, times: 1 });
  fireEvent.click(screen.getByRole('tab', { name: 'Academies' }));
  await screen.findByText('Try again');

  open('elsewhere');
  goBack();
  await screen.findByRole('button', { name: 'Football' });
  expect(screen.queryByRole('button', { name: 'Padel' })).toBeNull();
});
