import { useState } from 'react';

import { showSuccess } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';

interface BookingStore {
  handleRegistration(branchId: string): Promise<boolean>;
  addToCart(): Promise<boolean>;
}

/** How a booking begins at a branch and ends in the cart. */
export function useBooking({ handleRegistration, addToCart }: BookingStore, onEnd: () => void) {
  const [branchId, setBranchId] = useState('');
  return {
    /** Without a branch it tries the last one again. */
    register(id = branchId) {
      setBranchId(id);
      return handleRegistration(id);
    },
    async book() {
      const isThere = navigationStore.rememberPlace();
      if (!(await addToCart())) return;
      onEnd();
      showSuccess(translate('ADDED_TO_CART'));
      if (isThere()) navigationStore.navigateTo('sportsReservationCartScreen');
    },
  };
}
