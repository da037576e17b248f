import { act, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { navigationStore } from '@/core/navigation';
import { testBackend } from '~backend/testing';
import { inFront, open, signIn, startArea } from '~backend/testing/screens';

import { academyReservation } from '.';

const backend = testBackend();
account.start?.();

test('whoever has looked elsewhere reads on the way back why no place can be booked, and once', async () => {
  await signIn(backend());
  await startArea(academyReservation, ['Home', 'TVKVerifyScreen']);
  const refusal = { isValid: false, reason: 'OWE_LAST_RESERVATION_FEES' };
  const path = '/academies/2';
  backend().desk.faults.push({ path, status: 200, body: { data: refusal }, delay: 200 });
  open('AcademyReservationScreen', { membershipId: 70_503, academyId: 2 });
  const question = () => backend().desk.requests.find(each => each.path.endsWith(path));
  await waitFor(() => expect(question()).toBeDefined());
  open('Home');
  await waitFor(() => expect(question()?.status).toBe(200));
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(inFront()[0]).toBe('Home');

  act(() => navigationStore.back());
  await waitFor(() => expect(inFront()[0]).toBe('TVKVerifyScreen'));
  act(() => navigationStore.back());
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(inFront()[0]).toBe('AcademyReservationScreen');
});
