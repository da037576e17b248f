import { useState } from 'react';

import { readAmount } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { oldPaymentStore } from '@/payments/OldPaymentStore';

import { PointsSummary } from './PointsSummary';

const askForCode = (points: number) => {
  oldPaymentStore.methods.setTheNumberOfPointsForPayment(points);
  navigationStore.navigateTo('SrsPointsSmsVerificationScreen');
};

/** The renewal that the checkout has ordered, in points. */
export default function PointsPayment() {
  // Another renewal may be ordered while the page is covered.
  const [amount] = useState(() => readAmount(oldPaymentStore.orders.transactionAmount));
  return <PointsSummary amount={amount} onConfirm={askForCode} />;
}
