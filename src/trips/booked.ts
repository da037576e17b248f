import { memberStore } from '@/account/member/MemberStore';
import { isSameId, type Id } from '@/core/ids';

import { askList, untilListed } from './fill';
import { ReservationStatus } from './types';

/** A reservation of a trip or a camp. */
interface Booked {
  reservationId?: Id;
  reservationStatusId?: ReservationStatus;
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

/** Whether the club has cancelled what was unpaid. It may have been paid meanwhile, and then it stands. */
export async function isCancelled(path: string, unpaid: Booked | undefined): Promise<boolean> {
  const stands = (booked: Booked) =>
    isUnpaid(booked) || (isPaid(booked) && isSameId(booked.reservationId, unpaid?.reservationId));
  return !(await askBooked(path)).some(stands);
}
