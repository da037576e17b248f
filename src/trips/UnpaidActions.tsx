import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import type { Amount } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { alert } from '@/platform/alert';

import type { Booked } from './booked';
import { PayButton } from './PayButton';
import { tripReserve } from './TripReserve';

interface UnpaidActionsProps {
  systemType: 'Travel' | 'Camps';
  /** What the member sees of the reservation in its list. */
  reservation: Booked;
  /** Nothing to pay without it. */
  amount?: Amount;
  /** Tells whether the reservation is gone. */
  cancel(): Promise<boolean>;
  onCancelled?(): void;
}

const QUESTIONS = {
  Travel: 'CANCEL_CONFIRMATIOM_MESSAGE',
  Camps: 'CAMP_CANCEL_CONFIRMATIOM_MESSAGE',
};

/** Pays a reservation or cancels it. While one of them is under way, the other has to wait. */
export const UnpaidActions = observer(function UnpaidActions({
  systemType,
  reservation,
  amount,
  cancel,
  onCancelled,
}: UnpaidActionsProps) {
  const [isCancelling, setIsCancelling] = useState(false);

  const pressCancel = async () => {
    if (!(await isConfirmed(translate(QUESTIONS[systemType])))) return;
    const isInFront = navigationStore.rememberPlace();
    setIsCancelling(true);
    const { mine, myCamps } = tripReserve;
    const store = systemType === 'Camps' ? myCamps : mine;
    const isGone = (await store.isAsShown(reservation)) && (await cancel());
    setIsCancelling(false);
    if (isGone && isInFront()) onCancelled?.();
  };

  return (
    <>
      {amount !== undefined && (
        <PayButton
          systemType={systemType}
          size="block"
          reservation={reservation}
          amount={amount}
          disabled={isCancelling}
        />
      )}
      <Button
        size="block"
        variant="outlined"
        disabled={tripReserve.checkout.tripPaymentLoading}
        onPress={pressCancel}
      >
        {translate('CANCEL')}
      </Button>
    </>
  );
});

const isConfirmed = (question: string): Promise<boolean> =>
  new Promise(resolve =>
    alert('', question, [
      { text: translate('CANCEL'), style: 'cancel', onPress: () => resolve(false) },
      { text: translate('OK'), onPress: () => resolve(true) },
    ]),
  );
