import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { numberOf, type Amount } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { flagged } from '@/core/operation';
import { translate } from '@/core/texts';
import { Button, type ButtonProps } from '@/core/theme';

import type { Booked } from './booked';
import { BottomModal } from './BottomModal';
import { tripReserve } from './TripReserve';
import { useShown } from './useShown';
import { price } from './words';

/** Opening the payment page takes the phone a moment after the answer is there, in milliseconds. */
const LOCKED_FOR = 2500;

interface PayButtonProps extends Pick<ButtonProps, 'size' | 'disabled'> {
  /** What the member sees of the reservation in its list. */
  reservation: Booked;
  amount: Amount;
  systemType?: 'Travel' | 'Camps';
}

/** Pays the trip or the camp that waits for it: asks how, and takes no further press until the page is there. */
export const PayButton = observer(function PayButton({
  reservation,
  amount,
  systemType = 'Travel',
  ...button
}: PayButtonProps) {
  const { checkout, mine, myCamps } = tripReserve;
  /** What the member wants to pay, while choosing how. */
  const [wanted, setWanted] = useState<Booked>();
  const [isLocked, setIsLocked] = useState(false);
  const isShown = useShown();

  const pay = async (payMethod: number) => {
    if (!wanted) return;
    const isSamePage = navigationStore.rememberPlace();
    // A tab or a step back leaves the page too, though not its route.
    const isStillHere = () => isSamePage() && isShown();
    setWanted(undefined);
    setIsLocked(true);
    const isDue = await flagged(checkout, 'tripPaymentLoading', () =>
      (systemType === 'Camps' ? myCamps : mine).isAsShown(wanted),
    );
    if (!isDue || !isStillHere()) return setIsLocked(false);
    setTimeout(() => setIsLocked(false), LOCKED_FOR);
    void (systemType === 'Camps'
      ? checkout.payCampReservation(payMethod, isStillHere)
      : checkout.payReservation(payMethod, isStillHere));
  };

  return (
    <>
      <Button
        {...button}
        isLoading={isLocked || checkout.tripPaymentLoading}
        onPress={() => setWanted(reservation)}
      >
        {numberOf(amount) ? `${translate('PAY')} ${price(amount)}` : translate('PAY')}
      </Button>
      <BottomModal
        systemType={systemType}
        modalVisible={!!wanted}
        closeModal={() => setWanted(undefined)}
        selectedPaymentMethod={pay}
      />
    </>
  );
});
