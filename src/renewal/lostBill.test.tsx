import { fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { paymentStore } from '@/payments/NewPaymentStore';
import { oldPaymentStore } from '@/payments/OldPaymentStore';
import { payRenewal } from '~backend/areas/payments/renewals';
import { testBackend } from '~backend/testing';
import { inFront, open, signIn, startArea } from '~backend/testing/screens';

import { renewal } from '.';

const backend = testBackend();
account.start?.();

describe.each([
  ['newPaymentCheckoutScreen', 'renewalScreen', '/RenewalAmount', paymentStore],
  ['paymentCheckoutScreen', 'oldRenewalScreen', '/membershipRenewal', oldPaymentStore],
])('%s without its bill', (checkout, landing, path, store) => {
  const retry = () => screen.findByRole('button', { name: 'Try again' });

  beforeEach(async () => {
    await signIn(backend(), '1004_1');
    await memberStore.getCurrentUser();
    await startArea(renewal);
    backend().desk.faults.push({ path, status: 400 });
    await store.getMemberRenewal().catch(() => {});
    open(checkout);
    await retry();
    expect(screen.queryByText(/^PAY_NOW/)).toBeNull();
    backend().desk.clear();
  });

  test('takes nothing until it is there again', async () => {
    fireEvent.click(await retry());
    expect(await screen.findByText(/^PAY_NOW/)).toBeTruthy();
    expect(store.bill.totalAmount).toBe(6500);
  });

  test('leads to where the renewal begins if it is paid by then', async () => {
    payRenewal(backend().club, backend().club.person('1004_1')!);
    fireEvent.click(await retry());
    await waitFor(() => expect(inFront()[0]).toBe(landing));
  });
});
