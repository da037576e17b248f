import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { testBackend } from '~backend/testing';

import RenewalPointsSmsVerification from './screens/RenewalPointsSmsVerification';

const backend = testBackend();
const codesSent = () =>
  backend().desk.requests.filter(({ path }) => path.endsWith('/payment-codes')).length;

test('a link to the payment with points sends no code before a press', async () => {
  render(<RenewalPointsSmsVerification />);
  const confirm = screen.getByText('PAY_WITH_POINTS_CONFIRM_BUTTON');
  expect(codesSent()).toBe(0);
  fireEvent.click(confirm);
  await waitFor(() => expect(codesSent()).toBe(1));
});
