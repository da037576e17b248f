import { useState } from 'react';

import { navigationStore, type RouteName } from '@/core/navigation';
import { useScreenReturn } from '@/ui/hooks';

interface Renewal {
  bill: { totalAmount: number };
  /** Reads the bill anew. */
  isRenewalPaid(): Promise<boolean>;
}

/**
 * For the last step of a renewal, where it is paid: somebody of the family may have paid meanwhile, or a
 * payment page have told nothing. The road begins anew if the bill is paid, or isn't the one that the member
 * has seen. Returns the check, which tells whether the bill can be paid as it stands.
 */
export function useAgreedBill(renewal: Renewal, steps: [first: RouteName, ...RouteName[]]) {
  const [agreed] = useState(renewal.bill.totalAmount);
  const check = async (): Promise<boolean> => {
    const isStillHere = navigationStore.rememberPlace();
    const isPaid = await renewal.isRenewalPaid().catch(() => undefined);
    if (isPaid === undefined || !isStillHere()) return false;
    if (!isPaid && renewal.bill.totalAmount === agreed) return true;
    navigationStore.endRoad(steps, steps[0]);
    return false;
  };
  useScreenReturn(check);
  return check;
}
