import { configure, fireEvent, screen, waitFor } from '@testing-library/react';

import { testBackend } from '~backend/testing';
import { banners, inFront, open, signIn, startArea } from '~backend/testing/screens';

import { account } from '..';

const backend = testBackend();
configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(60_000);

/** As the keyboard's own key sends it. */
async function send(field: HTMLElement, value: string, last = field) {
  fireEvent.change(field, { target: { value } });
  await waitFor(() => expect(last).not.toHaveProperty('value', ''));
  fireEvent.keyDown(last, { key: 'Enter' });
}

const answer = (path: string, body: object) =>
  (backend().desk.faults = [{ path, status: 200, body }]);

test('what was wrong is said no longer once it is right', async () => {
  await signIn(backend());
  await startArea(account, ['successedScreen']);
  open('validateNumber');
  const number = await screen.findByRole('textbox');
  await send(number, '12');
  await waitFor(() => expect(banners()).toEqual(['INVALID_PHONE_NUMBER']));
  answer('/verification', { message: 'Sent' });
  await send(number, '01001234999');
  await waitFor(() => expect(inFront()[0]).toBe('verifyNumber'));
  expect(banners()).toEqual(['Sent']);

  const digits = await screen.findAllByPlaceholderText('-');
  answer('/users/me/phoneNumber', { error: true, message: 'The code is wrong' });
  await send(digits[0], '111111', digits[5]);
  await waitFor(() => expect(banners()).toEqual(['The code is wrong']));
  answer('/users/me/phoneNumber', { message: 'Changed' });
  await send(digits[0], '222222', digits[5]);
  await waitFor(() => expect(inFront()[0]).toBe('successedScreen'));
  expect(banners()).toEqual(['Changed']);
});
