import { useState } from 'react';

import { navigationStore } from '@/core/navigation';
import { oldPaymentStore } from '@/payments/OldPaymentStore';

import { amountDue } from '../previous/oldRenewal';
import { PointsSummary } from './PointsSummary';

const askForCode = (points: number) => {
  oldPaymentStore.methods.setTheNumberOfPointsForPayment(points);
  navigationStore.navigateTo('SrsPointsSmsVerificationScreen');
};

/** The renewal that the checkout has ordered, in points. */
export default function PointsPayment() {
  // The bill is read anew, and may be unknown, after a code that got no answer.
  const [amount] = useState(amountDue);
  return <PointsSummary amount={amount} onConfirm={askForCode} />;
}
