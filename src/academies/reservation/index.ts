import { EGYPT_AND_GULF, type FeatureArea, type RouteNeeds } from '@/core/area';
import type { Id } from '@/core/ids';
import type { LoadComponent } from '@/core/lazyCode';
import { route } from '@/core/route';
import { skillsEvaluation } from '@/core/services';

import { lateEvaluations } from './evaluation/lateEvaluations';
import type { ReservationValidity } from './PlayerReservationsStore';
import type { ConfirmedGroup, InstalmentToPay, Reservation, ReservationDetails } from './types';
import type { ValidationScreenProps } from './ValidationScreen';

interface EvaluatedAcademy {
  academyId: Id;
  academyImage?: string;
}

declare module '@/core/navigation' {
  interface RouteParams {
    /** `membershipId`: the player's id on the sports registration server. */
    AcademyReservationScreen: { membershipId: Id; academyId: Id };
    AcademyReservationForm: { reservationInfo: ReservationValidity };
    validationScreen: { screenProps: ValidationScreenProps };
    validationScreenCard: undefined;
    academyReservationDetailsScreen: {
      data: ConfirmedGroup;
      academyId: Id;
      memberId: Id;
      groupID: Id;
      selectedDuration: string;
      selectedStartDate: string;
      academyReservationDateId: Id;
      leadTypeId: Id;
      branchId: Id;
    };
    /** `dueDate`: only right after the reservation was made. */
    SRSPaymentScreen: { memberId: Id; reservationId: Id; academyId?: Id; dueDate?: string };
    sportReservationPayCashScreen: InstalmentToPay & {
      academyId?: Id;
      reservation?: Reservation;
    };
    sportReservationPayWithFawry: InstalmentToPay & {
      academy: ReservationDetails['academy'];
      reservation?: Reservation;
    };
    sportsReservationpayWithPoints: InstalmentToPay & {
      academyId?: Id;
      reservation?: Reservation;
    };
    ReservationPointsSmsVerificationScreen: {
      reservation?: Reservation;
      academyId?: Id;
      instalment: InstalmentToPay;
    };
    SrsPayWithPaymob: InstalmentToPay & { academyId?: Id };
    /** `membershipId`: the player's id. */
    SrsZentaroSkills: { academy: EvaluatedAcademy; membershipId: Id };
    /** `skillIndex`: the factor whose skills show first. */
    SrsZentaro: { academy: EvaluatedAcademy; skillIndex: number };
  }
}

/** A screen about one of the family's players; who lacks what it needs gets to the list of them. */
const ofPlayer = (load: LoadComponent<object>, params?: RouteNeeds['params']) =>
  route(EGYPT_AND_GULF, load, { member: true, params, instead: 'SportsReservations' });

/** From a registered player to a paid place in a group, and how the player does there. */
export const academyReservation: FeatureArea = {
  routes: {
    AcademyReservationScreen: ofPlayer(() => import('./AcademyReservationScreen'), {
      membershipId: 'id',
      academyId: 'id',
    }),
    AcademyReservationForm: ofPlayer(() => import('./AcademyReservationForm'), {
      reservationInfo: 'code',
    }),
    validationScreen: ofPlayer(() => import('./ValidationScreen'), {
      screenProps: 'code',
    }),
    validationScreenCard: ofPlayer(() => import('./ValidationScreenCard')),
    academyReservationDetailsScreen: ofPlayer(() => import('./AcademyReservationDetailsScreen'), {
      data: 'code',
    }),
    SRSPaymentScreen: ofPlayer(() => import('./payment/SRSPaymentScreen'), {
      memberId: 'id',
      reservationId: 'id',
    }),
    sportReservationPayCashScreen: ofPlayer(
      () => import('./payment/SportReservationPayCashScreen'),
      { remainingAmount: 'code' },
    ),
    sportReservationPayWithFawry: ofPlayer(() => import('./payment/SportReservationPayWithFawry'), {
      academy: 'code',
    }),
    sportsReservationpayWithPoints: ofPlayer(
      () => import('./payment/SportsReservationpayWithPoints'),
      { remainingAmount: 'code' },
    ),
    ReservationPointsSmsVerificationScreen: ofPlayer(
      () => import('./payment/ReservationPointsSmsVerification'),
      { instalment: 'code' },
    ),
    SrsPayWithPaymob: ofPlayer(() => import('./payment/SrsPayWithPaymob'), {
      remainingAmount: 'code',
    }),
    SrsZentaroSkills: ofPlayer(() => import('./evaluation/SrsZentaroSkills'), { academy: 'code' }),
    SrsZentaro: ofPlayer(() => import('./evaluation/SrsZentaro'), { academy: 'code' }),
  },
  start() {
    skillsEvaluation.fill(lateEvaluations);
  },
};
