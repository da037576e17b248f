import { memberStore } from '@/account/member/MemberStore';
import { showInfo } from '@/core/banner';
import { isSameId, type Id } from '@/core/ids';
import type { Amount } from '@/core/money';
import { beginCall, quietly } from '@/core/operation';
import { translate } from '@/core/texts';

import { askList, fill, untilListed, type States } from './fill';
import { ReservationStatus } from './types';

/** A reservation of a trip or a camp, as the lists of them have it. */
export interface Booked {
  reservationId?: Id;
  reservationStatusId?: ReservationStatus;
  paidAmount?: Amount;
}

/** It waits for its payment; a member never has more than one trip and one camp of that kind. */
export const isUnpaid = ({ reservationStatusId }: Booked): boolean =>
  isSameId(reservationStatusId, ReservationStatus.UNPAID);

const isPaid = ({ reservationStatusId }: Booked): boolean =>
  isSameId(reservationStatusId, ReservationStatus.PAID);

/** The member's reservations under a path, asked of the club after a lost answer. */
async function askBooked<R extends Booked>(path: string): Promise<R[]> {
  await memberStore.whileSignedIn(untilListed());
  return askList<R>(path);
}

export const askUnpaid = async <R extends Booked>(path: string): Promise<R | undefined> =>
  (await askBooked<R>(path)).find(isUnpaid);

type FileNumbers = (string | null | undefined)[];

/** Whether each member whom a reservation names was asked for here; else another phone has booked it. */
export const isFor = (asked: FileNumbers, booked: FileNumbers): boolean =>
  // The club may name a member by the membership's number alone.
  booked.every(each => !each || asked.some(one => `${one}_`.startsWith(`${each}_`)));

/** Whether the club has cancelled what was unpaid. It may have been paid meanwhile, and then it stands. */
export async function isCancelled(path: string, unpaid: Booked | undefined): Promise<boolean> {
  const stands = (booked: Booked) =>
    unpaid
      ? isSameId(booked.reservationId, unpaid.reservationId) && (isUnpaid(booked) || isPaid(booked))
      : isUnpaid(booked);
  return !(await askBooked(path)).some(stands);
}

/** For how long a payment or a cancellation waits for the newest list, in milliseconds. */
const PATIENCE = 3000;

/**
 * Reads a store's list of reservations again before one is paid or cancelled. The service takes whatever is
 * unpaid, and another phone may have paid or booked anew: then the member is told, and sees the new one
 * before the next press. A list that doesn't come holds nobody up.
 */
export async function isStillDue<
  F extends string,
  S extends Record<F, unknown> & { states: States; pending: Booked | undefined },
>(store: S, field: F, path: string, shown: Booked): Promise<boolean> {
  const held = store[field];
  const isWanted = beginCall(store, 'isStillDue');
  await fill(store, field, path, quietly, { timeout: PATIENCE });
  // After a sign-out it is nobody's.
  if (!isWanted()) return false;
  const { pending } = store;
  const isSame =
    isSameId(pending?.reservationId, shown.reservationId) &&
    (shown.paidAmount === undefined || isSameId(pending?.paidAmount, shown.paidAmount));
  if (isSame || store[field] === held) return true;
  showInfo(translate('BOOKING_CHANGED'));
  return false;
}
