import { configure, fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { testBackend } from '~backend/testing';
import { banners, inFront, open, signIn, startArea } from '~backend/testing/screens';

import { eticketing } from '.';

const backend = testBackend();
// Each screen's code loads when it is first opened.
configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(60_000);
account.start?.();

beforeEach(async () => {
  await signIn(backend());
  await memberStore.getCurrentUser();
  await startArea(eticketing);
});

test('years of requests are drawn only as far as they are in sight', async () => {
  const data = Array.from({ length: 150 }, (_, id) => ({ id, statusId: 2, numberOfTickets: 1 }));
  backend().desk.faults.push({ path: '/requests/', status: 200, body: { code: 200, data } });
  open('ETicketingReservationsScreen');
  const drawn = await screen.findAllByLabelText('Open the request');
  expect(drawn.length).toBeLessThan(50);
});

test('units whose price has changed are not paid before it was seen', async () => {
  open('ETicketingBundlesListScreen');
  await screen.findByText('650 EGP');
  open('ETicketingPaymentOptions', { package: { bundleId: 1, bundlePrice: 600 } });
  fireEvent.click(await screen.findByRole('button', { name: 'PaymentMethod_3' }));
  expect(screen.queryByRole('button', { name: /^PaymentMethod/ })).toBeNull();
  await waitFor(() => expect(inFront()[0]).toBe('ETicketingBundlesListScreen'));
  expect(banners()).toEqual(['The price has changed. Please look at it before you pay.']);
  expect(backend().desk.requests.some(({ path }) => path.includes('Checkout'))).toBe(false);
});
