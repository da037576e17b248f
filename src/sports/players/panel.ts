import { isSameId } from '@/core/ids';

import type { SrsPlayerDetails } from '../records';
import { isId, RegisterStatusValue, ReservationStatusValue, SRS_STATUS } from '../vocabulary';

/** What comes next for a player, by what the server knows of them. */
export function panelFor({ registrationInfo, reservationInfo }: SrsPlayerDetails = {}): SRS_STATUS {
  const errors = [registrationInfo, reservationInfo].map(info => info?.validationErrors ?? []);
  if (!errors.every(Array.isArray)) return SRS_STATUS.REGISTRATION;
  if (errors[0].length > 0) return SRS_STATUS.ERROR_REGISTRATION;
  if (errors[1].length > 0) return SRS_STATUS.ERROR_RESERVATION;

  const status = registrationInfo?.registrationStatus?.statusId;
  const hasReservation = isId(reservationInfo?.reservationId);
  const isUnknown = !isId(registrationInfo?.registrationId) && !hasReservation;
  if (isUnknown || status === RegisterStatusValue.NotRegistered) return SRS_STATUS.REGISTRATION;

  if (status === RegisterStatusValue.RegistrationApproved) {
    const isCanceled = isSameId(
      reservationInfo?.reservationStatus?.id,
      ReservationStatusValue.Canceled,
    );
    return hasReservation && !isCanceled ? SRS_STATUS.RESERVATION_INFO : SRS_STATUS.RESERVATION;
  }
  return hasReservation ? SRS_STATUS.RESERVATION_INFO : SRS_STATUS.REGISTRATION_INFO;
}
