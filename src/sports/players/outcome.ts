import { showError, showSuccess } from '@/core/banner';
import { isSameId, type Id } from '@/core/ids';
import { translate } from '@/core/texts';

import type { SrsHours, SrsLevelGroup, SrsPlayerDetails } from '../records';
import { ReservationStatusValue } from '../vocabulary';
import { summaryOf, writeHours, type ErrorSummary } from '../words';

/** A booking waits to be paid. */
export const isReserved = ({ reservationInfo }: SrsPlayerDetails = {}): boolean =>
  isSameId(reservationInfo?.reservationStatus?.id, ReservationStatusValue.Submitted);

/** What a booking asks for. */
export interface Wish {
  reservationOptions: (Id | undefined)[];
  levelGroupId?: Id;
  selectedTimes?: SrsHours[];
}

const write = (hours: SrsHours) => writeHours(hours).join();

/** Whether the club names another group or other hours than were wanted: another phone has booked those. */
export function isOther({ levelGroupId, days }: Partial<SrsLevelGroup> = {}, wish: Wish): boolean {
  if (levelGroupId && wish.levelGroupId) return !isSameId(levelGroupId, wish.levelGroupId);
  const booked = days?.map(write);
  return !!booked && !!wish.selectedTimes?.some(hours => !booked.includes(write(hours)));
}

/** Why nothing is booked; one that waits to be paid is, whatever else the server has to say. */
export const refusalOf = (details: SrsPlayerDetails = {}): ErrorSummary | undefined =>
  isReserved(details) ? undefined : summaryOf(details.reservationInfo?.validationErrors);

/** Tells why there is no booking, or the text of the key. */
export function tellOutcome(refusal: ErrorSummary | undefined, success: string): void {
  if (refusal) showError(refusal.text);
  else showSuccess(translate(success));
}
