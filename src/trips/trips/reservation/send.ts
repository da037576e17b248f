import { showError, showSuccess } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';

import { outcomes } from '../../outcomes';
import { reasonOf } from '../../refusals';
import { tripReserve } from '../../TripReserve';
import type { Complaint } from './checks';

/** Books what the form holds, or says what is still missing. */
export async function sendReservation(): Promise<void> {
  const { form, mine, opened } = tripReserve;
  const complaint = form.complaint ?? consentComplaint();
  if (complaint) {
    alert(complaint.title ?? '', complaint.message, [{ text: translate('OK') }]);
    return;
  }

  const { trip } = form;
  const isInFront = navigationStore.rememberPlace();
  const isOpen = () => !form.isLeft && form.trip === trip;
  await form.createReservation();
  if (form.successfullyReservationObject?.reservationId) {
    void mine.getMemberReservations();
    if (isInFront() && isOpen()) navigationStore.navigateTo('paymentMessageScreen');
    else showSuccess(translate('SUCCESS_MESSAGE'));
  } else if (!(outcomes.failedReservationObject instanceof SessionEnded)) {
    void mine.getMemberReservations();
    tellFailure(isInFront() && isOpen());
    // Perhaps the prices have changed, or the last room has gone.
    if (trip && isOpen()) void opened.getBookingLists(trip.tripId);
  }
  if (isOpen()) form.toCounts();
}

function tellFailure(isStillHere: boolean): void {
  const failure: unknown = outcomes.failedReservationObject;
  const reason = reasonOf(failure) || translate('RESERVATION_NOT_CREATED');
  if (!isStillHere) return showError(reason);
  navigationStore.navigateTo('failureScreen', {
    confirmationTitle: translate('SOME_WENT_WRONG'),
    confirmationDescription: reason,
    buttonText: translate('BACK_TO_TRIPS'),
    onPress: () => {
      // It may have been booked all the same, or on another phone.
      outcomes.moveToMyTrips = !!tripReserve.mine.pending;
      navigationStore.resetTo('travelMain');
    },
  });
}

const consentComplaint = (): Complaint | undefined =>
  tripReserve.form.acceptTermsAndCondition
    ? undefined
    : { title: translate('PLEASE_SELCET_TERMS_AND_CONDITIONS') };
