import { academyStore } from '@/academies/AcademyStore';
import { addPlayerStore } from '@/academies/players/AddPlayerStore';
import {
  academyReservationStore,
  isInstalmentPaid,
} from '@/academies/reservation/AcademyReservationStore';
import { zentaroStore } from '@/academies/reservation/evaluation/ZentaroStore';
import { orderInstalment } from '@/academies/reservation/payment/instalmentOrder';
import { srsStore } from '@/academies/SRSstore';
import { canCancel } from '@/academies/tab/reservationActions';
import { showError } from '@/core/banner';
import { paymentStore } from '@/payments/NewPaymentStore';
import { OrderPaymentMethods } from '@/payments/vocabulary';

import { createWallets } from '../../areas/loyalty/wallets';
import { CODE } from '../../people';
import type { Change } from './change';

const KARIM = 70_501;
const YOUSSEF = 70_503;
const SWIMMING = 2;
const KARATE = 5;
const MARTIAL_ARTS = 105;
/** Of Youssef's place in football, on which nothing is paid. */
const instalment = {
  memberId: YOUSSEF,
  reservationId: 9003,
  instalmentId: 90031,
  remainingAmount: 1000,
};
const GROUP = 201;
const FULL_GROUP = 203;

const { registration, reservations } = srsStore;

const place = {
  priceId: 101,
  startMonth: '2027-02-01',
  academyReservationDateId: 0,
  leadTypeId: 1,
  branchId: 1,
};

export const academiesChanges: Change[] = [
  {
    route: 'main POST /sportReservation/members',
    press: async () => {
      await addPlayerStore.addMember('1001_5', 'TVKVerifyScreen');
      // The form itself shows what went wrong.
      showError(addPlayerStore.errorMessage);
    },
  },
  {
    route: 'main POST /sportReservation/members/:memberId/sports',
    prepare: async () => {
      await srsStore.players.getSportsFamilyMembers('1001_1');
      await srsStore.choices.getBranches();
      await srsStore.choices.branchSelect(1);
      await registration.validateSportsRegistration(KARIM, 1, KARATE, MARTIAL_ARTS);
    },
    press: () =>
      registration.submitSportsRegistration([
        { name: 'Mona Mansour', mobile: '01000000000', relationId: 2 },
      ]),
  },
  {
    route: 'main POST /users/me/sportsMembers',
    press: () => academyStore.family.addSportFamilyMember('1001_3'),
    isUnknown: true,
  },
  {
    route: 'main POST /academies/subscriptions',
    press: () =>
      academyStore.picker.subscribeToAcademy({
        familyMemberMembershipId: '1001_4',
        branchId: 1,
        academyId: SWIMMING,
        levelId: 1,
        ageBracketId: 1,
      }),
    isUnknown: true,
  },
  {
    route: 'main DELETE /academies/subscriptions/:id',
    prepare: academyStore.getAcademiesSubscription,
    press: async () => {
      const subscription = academyStore.subScribedAcademies.find(
        ({ academySubscriptionId }) => academySubscriptionId === 1,
      );
      if (subscription) await academyStore.deleteAcademySubscription(1);
    },
  },
  {
    route: 'main POST /sportReservation/members/:memberId/academies/:academyId/groups/:groupId',
    prepare: () => academyReservationStore.selectGroup(SWIMMING, YOUSSEF, GROUP, place),
    press: () =>
      academyReservationStore.createAcademyReservation(SWIMMING, YOUSSEF, GROUP, 'tomorrow'),
  },
  {
    route:
      'main POST /sportReservation/members/:memberId/academies/:academyId/groups/:groupId/waiting-list',
    press: async () => {
      const { choices, addToWaitingList } = academyReservationStore;
      await choices.getAvailableGroupList(YOUSSEF, SWIMMING, place.startMonth, 1);
      const group = choices.availableGroups.find(({ groupId }) => groupId === FULL_GROUP);
      if (group?.isMemberInWaitingList === false) {
        const registrationId = 8008;
        const request = { ...place, registrationId, priceOption: 1 };
        await addToWaitingList(YOUSSEF, SWIMMING, FULL_GROUP, request);
      }
    },
  },
  {
    route: 'main POST /transactions/points-transactions',
    prepare: async ({ club }) => {
      club.part(createWallets).get('1001')!.points = 500_000;
      await orderInstalment(instalment, OrderPaymentMethods.POINTS);
      await paymentStore.methods.sendPointsVerificationCode();
    },
    press: () =>
      paymentStore.methods.payReservationWithPoints(130_000, CODE, '', '', () =>
        isInstalmentPaid(instalment),
      ),
  },
  {
    route: 'tv GET /SRS/Reservation/CancelReservation',
    press: async () => {
      await srsStore.players.getAcademiesSubscription(YOUSSEF);
      const { reservationId } = instalment;
      const place = srsStore.players.subScribedAcademies.find(
        each => each.reservationId === reservationId,
      );
      if (place && canCancel(place))
        await reservations.cancelSportReservation(YOUSSEF, reservationId, () => {});
    },
  },
  {
    route: 'main POST /zentaro/members/:member/relatives',
    press: () => zentaroStore.subScribe(YOUSSEF),
    isUnknown: true,
  },
];

export const academiesWithoutTrace = [
  // Another code can be asked for.
  'main POST /sportReservation/members/:membershipId/verify',
  // These only ask whether it can be done.
  'main POST /sportReservation/members/:memberId/sports/validation',
  'main POST /sportReservation/members/:memberId/academies/:academyId/groups/:groupId/confirm',
];
