import { showError, showSuccess } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { SessionEnded } from '@/core/session';
import { inLanguage, translate } from '@/core/texts';
import { alert } from '@/platform/alert';

import { outcomes } from '../../outcomes';
import { reasonOf } from '../../refusals';
import { tripReserve } from '../../TripReserve';
import type { Booking } from './Booking';

/** Books what the form holds, or says what is still missing. */
export async function sendBooking(booking: Booking): Promise<void> {
  const isInFront = navigationStore.rememberPlace();
  booking.isChecked = true;
  const hasPrices = await booking.hasPrices();
  // Nothing is booked for whoever has gone on while they came.
  if (booking.isLeft || !isInFront()) return;
  if (!hasPrices) {
    showError(translate('ERROR'));
    return;
  }
  const { complaint } = booking;
  if (complaint) {
    alert(complaint.title ?? '', complaint.message, [{ text: translate('OK') }]);
    return;
  }

  const { campForm, myCamps } = tripReserve;
  await campForm.createCampReservation(booking.request);
  const answer = campForm.successfullyCampReservationObject;
  const message = inLanguage(answer?.returnMessageEn, answer?.returnMessageAr);
  const hasLeft = booking.isLeft || !isInFront();
  if (!booking.isLeft) campForm.acceptCampTermsAndConditions(false);
  // Whoever has left may look at another reservation by now.
  if (!hasLeft) myCamps.resetCampusReservationDetails();

  if (answer?.reservationId) {
    void myCamps.getMemberCampusReservations();
    if (hasLeft) showSuccess(message || translate('CAMPS_SUCCESS_MESSAGE'));
    else campForm.campTripPayment();
    return;
  }
  const failure: unknown = outcomes.failedCampReservationObject;
  if (failure instanceof SessionEnded) return;
  const reason = reasonOf(failure) || message || translate('RESERVATION_NOT_CREATED');
  if (hasLeft) {
    showError(reason);
  } else {
    navigationStore.replace('failureScreen', {
      confirmationTitle: translate('SOME_WENT_WRONG'),
      confirmationDescription: reason,
      buttonText: translate('BACK_TO_CAMPS'),
      onPress: () => navigationStore.replace('campusMain'),
    });
  }
}
