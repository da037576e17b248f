import type { Id } from '@/core/ids';
import type { Amount } from '@/core/money';

/** One entry of a list to choose from; the server's other fields stay in it. */
export interface PickerItem {
  label: string;
  value: Id;
}

export interface TrainingDay {
  dayName: string;
  fromHour: string;
  toHour: string;
  courtName: string;
  coachName: string;
}

/** A group of an academy, in which a player can take a place. */
export interface AcademyGroup {
  groupId: Id;
  gender: string;
  isFull: boolean;
  isMemberInWaitingList: boolean;
  trainingDays?: TrainingDay[];
}

/** The terms of a group that the server has confirmed; goes back to it whole. */
export interface ConfirmedGroup {
  AcademyName: string;
  AcademyLevelName: string;
  /** In months. */
  ReservationPeriod: number;
  StartDate: string;
  Amount: Amount;
  /** When the reservation has to be paid. */
  SecondReminderDateStr: string;
}

export interface Instalment {
  instalmentId: Id;
  reservationId: Id;
  amount: Amount;
  paidAmount: Amount;
  remainingAmount: Amount;
}

/** What the ways to pay need to know of an instalment. */
export interface InstalmentToPay extends Pick<Instalment, 'reservationId' | 'instalmentId'> {
  /** The player's. */
  memberId: Id;
  remainingAmount: Amount;
}

interface PaymentDetails {
  amount?: Amount;
  discountTypeName?: string;
  discount?: Amount;
  paidAmount?: Amount;
  finalAmount?: Amount;
  remainingAmount?: Amount;
}

export interface Reservation {
  paymentDetails?: PaymentDetails;
  /** Under these two the points system knows what is paid. */
  SKUID?: string;
  RedemptionMSISDN?: string;
}

/** A reservation with its instalments, and how the academy lets them be paid. */
export interface ReservationDetails {
  reservation?: Reservation;
  installments?: Instalment[];
  academy?: {
    name?: string;
    enableFawryPayments?: boolean;
    enableVelkoraPoints?: boolean;
    enablePayMobPayments?: boolean;
  };
}

/** One training of a player. */
export interface TrainingSession {
  weekDay: string;
  trainingDate: string;
  trainingTime?: { from: string; to: string };
  coachName: string;
}

/** What the booking works with: the academy, the player's registration, and the frame of the place. */
export interface BookingInfo {
  academy: { academyId: Id; name: string; imageFile?: string };
  memberRegistration: {
    memberName?: string;
    fileNumber: string;
    /** The level's name. */
    currentLevel: string;
    /** The branch's name. */
    branch: string;
    memberId: Id;
    branchId: Id;
    registrationId: Id;
  };
  reservation: {
    fromDate: string;
    currentLevelId: Id;
    academyReservationDateId: Id;
    leadTypeId: Id;
  };
}

/** What the server knows of a player who wants a place in an academy. */
export interface ReservationInfo extends Partial<BookingInfo> {
  hasSchedule?: boolean;
  trainingSchedule?: { sessions?: TrainingSession[] };
}
