import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import type { Amount } from '@/core/money';
import { translate } from '@/core/texts';
import { Button, type ButtonProps } from '@/core/theme';

import { BottomModal } from './BottomModal';
import { tripReserve } from './TripReserve';
import { price } from './words';

/** Opening the payment page takes the phone a moment after the answer is there, in milliseconds. */
const LOCKED_FOR = 2500;

interface PayButtonProps extends Pick<ButtonProps, 'size' | 'disabled'> {
  amount: Amount;
  systemType?: 'Travel' | 'Camps';
}

/** Pays the trip or the camp that waits for it: asks how, and takes no further press until the page is there. */
export const PayButton = observer(function PayButton({
  amount,
  systemType = 'Travel',
  ...button
}: PayButtonProps) {
  const { checkout } = tripReserve;
  const [isChoosing, setIsChoosing] = useState(false);
  const [isLocked, setIsLocked] = useState(false);

  const pay = (payMethod: number) => {
    setIsChoosing(false);
    setIsLocked(true);
    setTimeout(() => setIsLocked(false), LOCKED_FOR);
    void (systemType === 'Camps'
      ? checkout.payCampReservation(payMethod)
      : checkout.payReservation(payMethod));
  };

  return (
    <>
      <Button
        {...button}
        isLoading={isLocked || checkout.tripPaymentLoading}
        onPress={() => setIsChoosing(true)}
      >
        {Number(amount) ? `${translate('PAY')} ${price(amount)}` : translate('PAY')}
      </Button>
      <BottomModal
        systemType={systemType}
        modalVisible={isChoosing}
        closeModal={() => setIsChoosing(false)}
        selectedPaymentMethod={pay}
      />
    </>
  );
});
