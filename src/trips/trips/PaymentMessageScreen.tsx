import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';

import { ThankYou } from '../ThankYou';
import { tripReserve } from '../TripReserve';

/** Thanks for the reservation of a trip. */
export default function PaymentMessageScreen() {
  return (
    <ThankYou
      title={translate('TAVROSA_TRIPS')}
      success={translate('SUCCESS_MESSAGE')}
      note={translate('ALERT_MESSAGE')}
      list="travelMain"
      load={tripReserve.mine.getMemberReservations}
      goOn={() => navigationStore.replace('tripReservationDetails')}
    />
  );
}
