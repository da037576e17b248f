import type { Id } from '@/core/ids';

import type { Registration } from '../FamilyPlayersStore';

interface Action {
  /** The key of the button's text. */
  label: string;
  route: 'SRSPaymentScreen' | 'AcademyReservationScreen';
}

const PAY: Action = { label: 'SPORT_RESERVATION_PAY_NOW', route: 'SRSPaymentScreen' };
const SCHEDULE: Action = {
  label: 'SPORT_RESERVATION_SCHEDULE_NOW',
  route: 'AcademyReservationScreen',
};
const BOOK: Action = { label: 'SPORT_RESERVATION_BOOK_NOW', route: 'AcademyReservationScreen' };

/** What comes next for a player in an academy, by how far the reservation has come. */
export function nextAction({ reservationStatusKey }: Registration): Action {
  switch (reservationStatusKey) {
    case 'RESERVATION_SUBMITTED':
    case 'RESERVATION_PARTIALLY_PAID':
      return PAY;
    case 'RESERVATION_FEES_PAID':
      return SCHEDULE;
    default:
      return BOOK;
  }
}

/** A reservation can be cancelled until it is fully paid. */
export const canCancel = (registration: Registration): boolean => nextAction(registration) === PAY;

export const isPaid = (registration: Registration): boolean =>
  nextAction(registration) === SCHEDULE;

/** The server's answer to a cancellation; not every version of it writes the code the same way. */
export interface CancelAnswer {
  code?: Id;
  Code?: Id;
  message?: string;
}

/** The server refuses with a good status too; only the code in its answer tells. */
export const isCancelled = ({ code, Code }: CancelAnswer): boolean =>
  Number(code) === 200 || Number(Code) === 200;
