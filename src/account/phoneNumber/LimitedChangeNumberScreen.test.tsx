import { configure, fireEvent, screen, waitFor } from '@testing-library/react';

import { Countries } from '@/core/enums';
import { testBackend } from '~backend/testing';
import { inFront, open, startArea } from '~backend/testing/screens';

import { account } from '..';
import { authStore } from '../signIn/AuthStore';

const backend = testBackend();
configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(60_000);

test('somebody in Mauritius, of whom the club has no number, registers with one from there', async () => {
  const roads = ['chooseRegistrationMethodScreen', 'smsVerification'];
  await startArea(account, roads, Countries.MAURITIUS);
  const membership = { membershipId: 'TVQ3001', sequenceNumber: '2' };
  await authStore.registration.verifyMembership({ ...membership, availableCountries: ['MU'] });
  open('limitedChangeNumberScreen');
  const type = async (name: string, value: string) =>
    fireEvent.change(await screen.findByRole('textbox', { name }), { target: { value } });
  await type('NEW_PHONE', '5251 2346');
  await type('NATIONAL_ID', backend().club.person('TVQ3001_2')!.documentId);
  fireEvent.click(screen.getByRole('button', { name: 'REGISTER' }));
  await waitFor(() => expect(inFront()[0]).toBe('smsVerification'));
  expect(authStore.registration.newPhoneNumber).toBe('+23052512346');
});
