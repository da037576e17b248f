import { render, screen } from '@testing-library/react';

import { settingsStore } from '@/core/settingsStore';
import { testBackend } from '~backend/testing';

import { eTicketingStore } from '../ETicketingStore';
import { DailyPurchase } from './DailyPurchase';
import { MethodStep } from './MethodStep';

testBackend();

const { catalogue } = eTicketingStore;

test('offers the club’s methods, though the app started without a connection', async () => {
  expect(settingsStore.tavrosaSettings).toBeUndefined();
  render(<MethodStep purchase={new DailyPurchase({})} />);
  expect(await screen.findByRole('radio', { name: 'PAY_WITH PaymentMethod_2' })).toBeDefined();
});

test('offers units only where their price is known', () => {
  const price = { isSpecialEvent: false, weekDayId: '(1,2,3,4,5,6,7)', ticketPriceId: 1 };
  for (const unitsNumber of [undefined, 2]) {
    catalogue.calendarDetails = [{ ...price, unitsNumber, ticketPrice: 150 }];
    const { unmount } = render(<MethodStep purchase={new DailyPurchase({})} />);
    const proceed = screen.getByRole('button', { name: 'ET_PAYMENT_PROCEED' });
    expect(proceed.getAttribute('aria-disabled')).toBe(unitsNumber ? null : 'true');
    unmount();
  }
});
