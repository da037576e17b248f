import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { navigationStore } from '@/core/navigation';
import { testBackend } from '~backend/testing';
import { open, signIn, startArea } from '~backend/testing/screens';

import { loyalty } from '..';
import { velkoraOffersStore } from './VelkoraOffersStore';

const backend = testBackend();
account.start?.();

beforeEach(async () => {
  await signIn(backend());
  await startArea(loyalty);
  open('velkoraOfferDetailsScreen', { id: 2 });
});
afterEach(() => act(authStore.logout));

const askForCode = async () =>
  fireEvent.click(await screen.findByRole('button', { name: 'SHOW_CODE' }));

const refuse = () =>
  backend().desk.faults.push({
    path: '/subscribe',
    status: 422,
    body: { message: 'It has ended' },
  });

test('an offer that has ended meanwhile says so in place of its code', async () => {
  refuse();
  await askForCode();
  // In the offer's window, and in the banner above it.
  expect(await screen.findAllByText('It has ended')).toHaveLength(2);
});

test('a code that comes late waits until the offer is in front again', async () => {
  backend().desk.faults.push({ path: '/subscribe', delay: 100 });
  await askForCode();
  open('VelkoraCollectPointsScreen');
  const isAnswered = () => backend().desk.requests.some(({ path }) => path.endsWith('/subscribe'));
  await waitFor(() => expect(isAnswered()).toBe(true));
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(screen.queryByText(/^BEAN/)).toBeNull();
  act(() => navigationStore.back());
  expect(await screen.findByText(/^BEAN/)).toBeTruthy();
});

test('an offer that comes anew without its code keeps the one that the phone holds', async () => {
  await askForCode();
  await screen.findByText(/^BEAN/);
  const { code, ...offer } = velkoraOffersStore.selectedVelkoraUserOffer;
  const body = { data: { ...offer, title: 'New', status: 'subscribed' } };
  backend().desk.faults.push({ path: '/offers/2', method: 'GET', status: 200, body });
  await act(() => velkoraOffersStore.getVelkoraUserOfferById(2));
  expect(velkoraOffersStore.selectedVelkoraUserOffer).toMatchObject({ title: 'New', code });

  refuse();
  await act(() => velkoraOffersStore.subscribeToVelkoraOffer(2));
  expect(await screen.findAllByText('It has ended')).toHaveLength(2);

  backend().desk.faults.push({ path: '/subscribe', status: 422, body: {} });
  await act(() => velkoraOffersStore.subscribeToVelkoraOffer(2));
  expect(screen.queryByText(/MODAL_SUBTITLE1/)).toBeNull();
});
