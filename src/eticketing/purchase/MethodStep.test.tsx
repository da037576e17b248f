import { render, screen } from '@testing-library/react';

import { settingsStore } from '@/core/settingsStore';
import { testBackend } from '~backend/testing';

import { DailyPurchase } from './DailyPurchase';
import { MethodStep } from './MethodStep';

testBackend();

test('offers the club’s methods, though the app started without a connection', async () => {
  expect(settingsStore.tavrosaSettings).toBeUndefined();
  render(<MethodStep purchase={new DailyPurchase({})} />);
  expect(await screen.findByRole('radio', { name: 'PAY_WITH PaymentMethod_2' })).toBeDefined();
});
