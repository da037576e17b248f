import type { Id } from '@/core/ids';

import type {
  PlayerStatus,
  RegisterStatusValue,
  ReservationStatusValue,
  SRS_TYPE,
} from './vocabulary';

// What the sports server sends. Ids that are only sent back stay as they come.

interface Named {
  name?: string;
  nameArabic?: string;
}

export interface SrsBranch extends Named {
  id: number;
}

interface SrsAcademyLevel extends Named {
  id: number;
}

/** An academy, a sport with courts, or the lockers. */
export interface SrsAcademy extends Named {
  academyId: number;
  /** The same academy in the catalogue of the academies' pages. */
  sportGroupId: Id;
  sportTypeId: SRS_TYPE;
  icon?: string;
  logo?: string;
  registeredMembers?: (Named & { playerStatus?: PlayerStatus })[];
  branches?: SrsBranch[];
  cancelReservationInMinutes?: number;
  policyFile?: string;
  isZentaroAllowed?: boolean;
}

/** Somebody of the membership. */
export interface SrsPlayer extends Named {
  playerId: string;
  fileNumber: string;
  playerStatus?: PlayerStatus;
}

export interface SrsValidationError {
  message?: string;
  messageArabic?: string;
  /** The route that resolves it. */
  action?: string;
}

interface SrsRegistrationInfo {
  registrationId?: string;
  registrationStatus?: { statusId?: RegisterStatusValue };
  branch?: SrsBranch;
  academyLevel?: SrsAcademyLevel;
  availableAcademyBranches?: SrsBranch[];
  validationErrors?: SrsValidationError[];
}

/** A package, a period or a duration. */
export interface SrsOptionDetail extends Named {
  id: Id;
  amount?: number;
  /** How many hours a week of a coach belong to it. */
  trainingSessionsCount?: number;
}

export interface SrsReservationOption extends Named {
  id: Id;
  minSelectionCount?: number;
  maxSelectionCount?: number;
  reservationOptionDetails?: SrsOptionDetail[];
}

export interface SrsHours {
  fromHour: number;
  fromMinute: number;
  toHour: number;
  toMinute: number;
}

export interface SrsGroupDay extends SrsHours {
  dayName?: string;
  dayNameArabic?: string;
  coachName?: string;
  coachNameArabic?: string;
}

export interface SrsLevelGroup {
  levelGroupId: Id;
  minSelectionCount?: number;
  maxSelectionCount?: number;
  /** The group is full. */
  isWaitingList?: boolean;
  /** The registrations that wait for a place. */
  waitingListIds?: string[];
  days?: SrsGroupDay[];
  courtName?: string;
  courtNameArabic?: string;
  coachName?: string;
  coachNameArabic?: string;
}

interface SrsCoach extends Named {
  coachId: Id;
}

export interface SrsCourt extends Named {
  courtId: Id;
  coaches?: SrsCoach[];
}

export interface SrsInstalment {
  reservationInstalmentId: Id;
  instalmentNo: number;
  /** In UTC, without saying so. */
  dueDate: string;
  amount: number;
  isExistsInCart?: boolean;
  status: { id: ReservationStatusValue };
}

export interface SrsReservationInfo {
  reservationId?: string;
  reservationStatus?: Named & { id: ReservationStatusValue };
  fromDate?: string;
  toDate?: string;
  amount?: number;
  reservationOptions?: SrsReservationOption[];
  availableGroups?: SrsLevelGroup[];
  availableCourts?: SrsCourt[];
  currentGroup?: SrsLevelGroup;
  reservationInstalments?: SrsInstalment[];
  validationErrors?: SrsValidationError[];
}

/** All that the server knows of a player in an academy. */
export interface SrsPlayerDetails {
  playerInfo?: Named & { playerId: string; fileNumber: string };
  registrationInfo?: SrsRegistrationInfo;
  reservationInfo?: SrsReservationInfo;
}

/** A free game at a court, or a free hour of a coach's week; whatever else it holds is sent back. */
export interface SrsTimeSlot extends SrsHours {
  id?: Id;
  /** 1 is Sunday. */
  dayId?: number;
}

export interface SrsLockerSerial {
  id: Id;
  serialNumber: string;
}

export interface SrsCartItem {
  cartId: Id;
  systemItemId: Id;
  description?: string;
  descriptionArabic?: string;
  amount?: number;
  /** It can be postponed, and not removed. */
  allowPayLater?: boolean;
}

export interface SrsCartEntry {
  cartItem: SrsCartItem;
  itemDiscount?: {
    amount?: number;
    discountAmount?: number;
    discountTypeName?: string;
    finalAmount?: number;
  };
  player?: Named;
}

export interface SrsCalendarReservation {
  day: SrsHours;
  academy?: Named & { icon?: string };
  branch?: Named;
  player?: Named;
}

export interface SrsCalendarDay {
  date: string;
  reservations?: SrsCalendarReservation[];
}
