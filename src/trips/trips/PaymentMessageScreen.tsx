import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';

import { ThankYou } from '../ThankYou';
import { tripReserve } from '../TripReserve';

/** Thanks for the reservation of a trip. */
export default function PaymentMessageScreen() {
  const goOn = async () => {
    const isStillHere = navigationStore.rememberPlace();
    await tripReserve.mine.getMemberReservations();
    if (isStillHere()) navigationStore.replace('tripReservationDetails');
  };

  return (
    <ThankYou
      title={translate('TAVROSA_TRIPS')}
      success={translate('SUCCESS_MESSAGE')}
      note={translate('ALERT_MESSAGE')}
      list="travelMain"
      goOn={goOn}
    />
  );
}
