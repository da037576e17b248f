import { navigationStore } from '@/core/navigation';
import { inLanguage, translate } from '@/core/texts';

import { ThankYou } from '../ThankYou';
import { tripReserve } from '../TripReserve';

/** Thanks for the reservation of a camp, in the service's words. */
export default function PaymentCampsMessageScreen() {
  const { successfullyCampReservationObject: answer } = tripReserve.campForm;

  return (
    <ThankYou
      title={translate('TAVROSA_CAMPS')}
      success={translate('CAMPS_SUCCESS_MESSAGE')}
      note={inLanguage(answer?.returnMessageEn, answer?.returnMessageAr)}
      list="campusMain"
      load={tripReserve.myCamps.getMemberCampusReservations}
      goOn={() => navigationStore.replace('campReservationDetailsScreen', { campDetails: true })}
    />
  );
}
