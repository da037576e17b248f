import { showError, showSuccess } from '@/core/banner';
import { isSameId, type Id } from '@/core/ids';
import { translate } from '@/core/texts';

import type { SrsHours, SrsLevelGroup, SrsPlayerDetails, SrsReservationInfo } from '../records';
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
  fromDate?: string;
  toDate?: string;
}

const write = (hours: SrsHours) => writeHours(hours).join();

/** Whether another day was wanted. Only a midnight without a zone names the club's day for certain. */
const isOtherDay = (booked = '', wanted = booked) =>
  /T00:00:00(\.0+)?$/.test(booked) && booked.slice(0, 10) !== wanted.slice(0, 10);

/** Whether the club names another group, day or hours than were wanted: another phone has booked those. */
export function isOther({ currentGroup, fromDate }: SrsReservationInfo, wish: Wish): boolean {
  const { levelGroupId, days }: Partial<SrsLevelGroup> = currentGroup ?? {};
  if (levelGroupId && wish.levelGroupId) return !isSameId(levelGroupId, wish.levelGroupId);
  // Whatever lasts longer may begin on another day than was asked for.
  if (wish.fromDate === wish.toDate && isOtherDay(fromDate, wish.fromDate)) return true;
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
