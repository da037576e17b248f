import { fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { settingsStore } from '@/core/settingsStore';
import { createPayments } from '~backend/areas/payments/history';
import { testBackend } from '~backend/testing';
import { open, signIn, startArea } from '~backend/testing/screens';

import { renewal } from '.';

const backend = testBackend();
account.start?.();
settingsStore.tavrosaSettings = { PrimeMembership: { showInMenu: true } };

test.each(['renewalScreen', 'oldRenewalScreen'])(
  'a guest is asked to sign in on %s, and the club for nobody’s fees',
  async road => {
    await startArea(renewal, ['FawryPayment']);
    open(road);
    expect(await screen.findByText('USER_STATUS_NOT_LOGGED_IN')).toBeTruthy();
    expect(backend().desk.requests).toEqual([]);
  },
);

test.each([
  [{ code: 404, reason: 'PRIME_UNHEARD_OF' }, /isn’t available to you/],
  [{ code: 404, reason: 'Prime is sold out.' }, 'Prime is sold out.'],
  [{ code: 200, data: { hasPrime: true }, reason: 'PRIME_UNHEARD_OF' }, 'You are a prime member.'],
  [{ code: 200, data: { hasPrime: true } }, 'You are a prime member.'],
])('who can’t buy prime reads why: %j', async (body, text) => {
  await signIn(backend(), '1001_1');
  await memberStore.getCurrentUser();
  backend().desk.faults.push({ path: /PrimeMember/, status: 200, body });
  await startArea(renewal, ['FawryPayment']);
  open('renewalScreen');
  expect(await screen.findByText(text)).toBeTruthy();
});

test('prime isn’t offered once more while its payment starts', async () => {
  await signIn(backend(), '1001_1');
  await memberStore.getCurrentUser();
  backend().club.part(createPayments).length = 0;
  const offer = { hasPrime: false, paymentId: 5, totalAmount: '1,200.00' };
  backend().desk.faults.push(
    { path: /fees/, status: 200, body: { code: 200, data: offer } },
    { path: /PaymentStart/, noAnswer: true },
  );
  await startArea(renewal, ['FawryPayment']);
  open('renewalScreen');
  await screen.findByText('RENEWAL_SCREEN_NO_RENEWALS');
  fireEvent.click(await screen.findByText('PRIME_BUTTON_TEXT'));
  await waitFor(() => expect(backend().desk.requests.at(-1)?.path).toMatch(/PaymentStart$/));
  expect(await screen.findByRole('button', { name: 'PRIME_BUTTON_TEXT', busy: true })).toBeTruthy();
});
