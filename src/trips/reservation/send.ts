import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';

import { outcomes } from '../outcomes';
import { reasonOf } from '../refusals';
import { tripReserve } from '../stores/TripReserve';
import type { Complaint } from './checks';

/** Books what the form holds, or says what is still missing. */
export async function sendReservation(): Promise<void> {
  const { form, mine } = tripReserve;
  const complaint = form.complaint ?? consentComplaint();
  if (complaint) {
    alert(complaint.title ?? '', complaint.message, [{ text: translate('OK') }]);
    return;
  }
  const isStillHere = navigationStore.rememberPlace();
  await form.createReservation();
  if (form.successfullyReservationObject?.reservationId) {
    await mine.getMemberReservations();
    if (isStillHere()) navigationStore.navigateTo('paymentMessageScreen');
  } else if (isStillHere()) {
    navigationStore.navigateTo('failureScreen', {
      confirmationTitle: translate('SOME_WENT_WRONG'),
      confirmationDescription:
        reasonOf(outcomes.failedReservationObject) ?? translate('RESERVATION_NOT_CREATED'),
      buttonText: translate('BACK_TO_TRIPS'),
      onPress: () => navigationStore.resetTo('travelMain'),
    });
  }
  form.toCounts();
}

const consentComplaint = (): Complaint | undefined =>
  tripReserve.form.acceptTermsAndCondition
    ? undefined
    : { title: translate('PLEASE_SELCET_TERMS_AND_CONDITIONS') };
