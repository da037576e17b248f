import { isSameId } from '@/core/ids';

/** The kinds of what the sports server offers; screens show academies, courts and lockers. */
export enum SRS_TYPE {
  ACADEMIES = 1,
  TEAMS = 2,
  PRIVATE = 4,
  COURT = 6,
  LOCKERS = 9,
  Tournaments = 10,
  Camps = 11,
  ALL = -99,
}

/** What the academy's page shows for the chosen player. */
export enum SRS_STATUS {
  REGISTRATION,
  RESERVATION,
  RESERVATION_INFO,
  REGISTRATION_INFO,
  ERROR_RESERVATION,
  ERROR_REGISTRATION,
}

export enum RegisterStatusValue {
  RegistrationSubmitted = 1,
  RegistrationApproved,
  WaitingList,
  RegistrationCanceled,
  ReEvaluation,
  NotRegistered,
}

/** Of a reservation, and of each of its instalments. */
export enum ReservationStatusValue {
  Submitted = 1,
  Canceled,
  Paid,
  Refunded,
  PartialPaid,
  PendingApproval,
}

/** How a player stands in an academy. */
export enum PlayerStatus {
  None = 'None',
  Reserved = 'Reserved',
  ReservedAndExistInCart = 'ReservedAndExistInCart',
  Registered = 'Registered',
  ReservedAndPaid = 'ReservedAndPaid',
  ReservedAndPartialPaid = 'ReservedAndPartialPaid',
}

/** How something leaves the cart: for good, or to be paid later. */
export enum CancelType {
  DELETE,
  POSTPONE,
}

/** Stands for an id that doesn't exist yet. */
export const NULL_ID = '00000000-0000-0000-0000-000000000000';

export const isId = (id: string | undefined): boolean => !!id && !isSameId(id, NULL_ID);
