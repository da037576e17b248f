import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { navigationStore } from '@/core/navigation';
import { loyalty, type Loyalty } from '@/core/services';
import { oldPaymentStore } from '@/payments/OldPaymentStore';
import { placeOrder } from '@/payments/orders/placeOrder';
import { createWallets } from '~backend/areas/loyalty/wallets';
import { CODE } from '~backend/people';
import { testBackend } from '~backend/testing';
import { banners, inFront, open, signIn, startArea } from '~backend/testing/screens';

import { renewal } from '..';

const backend = testBackend();
account.start?.();
const sent = (path: string) =>
  backend().desk.requests.filter(request => request.path.endsWith(path));
let balance = 0;
loyalty.fill({
  getVelkoraUserData: () => Promise.resolve(),
  canPayAmountWithPoints: amount => amount <= balance,
  pointsFor: amount => amount,
} as Loyalty);

beforeEach(async () => {
  await signIn(backend(), '1004_1');
  await memberStore.getCurrentUser();
  await startArea(renewal);
});

test('a link to the payment with points shows the bill, and orders it with a press', async () => {
  balance = 6500;
  open('RenewalPointsSmsVerificationScreen');
  const confirm = await screen.findByText('PAY_WITH_POINTS_CONFIRM_BUTTON');
  expect([...sent('/orders'), ...sent('/payment-codes')]).toEqual([]);
  fireEvent.click(confirm);
  await waitFor(() => expect(sent('/payment-codes')).toHaveLength(1));
  expect(sent('/transactions')).toMatchObject([{ body: { amount: 6500 } }]);

  backend().club.part(createWallets).get('1004')!.points = 150_000;
  const [digit] = await screen.findAllByLabelText(/^Digit/);
  fireEvent.change(digit, { target: { value: CODE } });
  const pay = screen.getByRole('button', { name: 'TO_CONFIRM' });
  act(() => {
    pay.click();
    pay.click();
  });
  await waitFor(() => expect(inFront()[0]).toBe('main'));
  expect(sent('/points-transactions')).toHaveLength(1);
});

test('whoever looks elsewhere while the payment is on its way comes back to no payment', async () => {
  balance = 6500;
  open('RenewalPointsSmsVerificationScreen');
  fireEvent.click(await screen.findByText('PAY_WITH_POINTS_CONFIRM_BUTTON'));
  backend().club.part(createWallets).get('1004')!.points = 150_000;
  const [digit] = await screen.findAllByLabelText(/^Digit/);
  backend().desk.faults.push({ path: '/points-transactions', delay: 100 });
  fireEvent.change(digit, { target: { value: CODE } });
  fireEvent.click(screen.getByRole('button', { name: 'TO_CONFIRM' }));
  act(() => navigationStore.navigateTo('cardsDeliveryScreen'));
  await waitFor(() => expect(banners()).toContain('RENEWAL_CODE_VERIFICATION_SUCCESS'));
  expect(inFront()[0]).toBe('cardsDeliveryScreen');
  act(() => navigationStore.back());
  await waitFor(() => expect(inFront()[0]).toBe('main'));
});

test('a bill that has changed since it was shown is shown anew before it is ordered', async () => {
  balance = 9000;
  open('RenewalPointsSmsVerificationScreen');
  const confirm = () => screen.findByText('PAY_WITH_POINTS_CONFIRM_BUTTON');
  await confirm();
  const line = { documentamount: 7000, documentdescription: 'Card' };
  backend().desk.faults.push({
    path: /RenewalAmount/,
    status: 200,
    body: { d: { results: [line] } },
  });
  fireEvent.click(await confirm());
  expect(await screen.findByText('7K EGP')).toBeTruthy();
  expect(sent('/orders')).toEqual([]);
  fireEvent.click(await confirm());
  await waitFor(() => expect(sent('/transactions')).toMatchObject([{ body: { amount: 7000 } }]));
});

test('whoever has too few points is led to the other ways to pay', async () => {
  balance = 6499;
  open('RenewalPointsSmsVerificationScreen');
  await waitFor(() => expect(inFront()[0]).toBe('renewalScreen'));
});

test('what was ordered is paid, though its bill is being read anew', async () => {
  await oldPaymentStore.getMemberRenewal();
  await placeOrder();
  const reading = oldPaymentStore.getMemberRenewal();
  open('pointsPayment');
  expect(await screen.findByText('6.5K EGP')).toBeTruthy();
  await reading;
});
