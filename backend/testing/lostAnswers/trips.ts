import { isSameId } from '@/core/ids';
import { outcomes } from '@/trips/outcomes';
import { showReason } from '@/trips/refusals';
import { tripReserve } from '@/trips/TripReserve';
import { TravellerKind } from '@/trips/trips/reservation/Traveller';

import { reservationsOf } from '../../areas/trips/reservations';
import { bookACamp, bookADay, desertCamp } from '../bookings';
import type { Change } from './change';

const { catalogue, opened, form, mine, campForm, myCamps } = tripReserve;

const MEMBER = '1001_1';
const BY_THE_SEA = 1;
/** Paid, the first one not rated yet, the second one rated. */
const [LUXOR, SINAI] = [5, 6];

const rate = (tripId: number, totalRate: number) => ({
  tripId,
  totalRate,
  programRate: 5,
  teamRate: 5,
  priceRate: 3,
  comment: 'More time there, please.',
  fileNumber: MEMBER,
});

/** The form's own page says it. */
const tell = (failure: unknown) => failure && showReason(failure, 'Not booked');

export const tripsChanges: Change[] = [
  {
    route: 'apic POST /Travel/api/Reserve/StartReservation',
    prepare: async () => {
      await Promise.all([
        catalogue.getTripsList(),
        catalogue.getMissingChoices(),
        opened.getBookingLists(BY_THE_SEA),
      ]);
      form.open(catalogue.allTrips.find(({ tripId }) => isSameId(tripId, BY_THE_SEA))!);
      form.clearReservationObject();
      form.branchId = 1;
      form.count(1, 1);
      const [traveller] = form.travellers;
      traveller.tick(TravellerKind.SAME_MEMBERSHIP);
      traveller.typeSequence('1');
    },
    press: async () => {
      if (form.successfullyReservationObject) return;
      await form.createReservation();
      tell(outcomes.failedReservationObject);
    },
  },
  {
    route: 'apic POST /Travel/api/Reserve/CancelReservation',
    prepare: async ({ club }) => {
      bookADay(club);
      await mine.getMemberReservations();
    },
    press: () => mine.pending && mine.cancelReservation(MEMBER),
  },
  {
    route: 'apic POST /Travel/api/Rate/AddRate',
    prepare: () => mine.getTripRateByMemberId(MEMBER, LUXOR),
    press: () => !mine.memberTripRate && mine.addRate(rate(LUXOR, 4)),
  },
  {
    route: 'apic POST /Travel/api/Rate/UpdateRate',
    prepare: async ({ club }) => {
      reservationsOf(club, club.person(MEMBER)!)[1].rate!.isPublished = false;
      await mine.getTripRateByMemberId(MEMBER, SINAI);
    },
    press: () =>
      mine.memberTripRate?.totalRate !== 2 &&
      mine.editTripRate({ ...rate(SINAI, 2), rateId: mine.memberTripRate!.rateId }),
  },
  {
    route: 'apic POST /Travel/api/CampReservation/StartReservation',
    prepare: () => campForm.clearCampReservationObject(),
    press: async () => {
      if (campForm.successfullyCampReservationObject) return;
      await campForm.createCampReservation(desertCamp);
      tell(outcomes.failedCampReservationObject);
    },
  },
  {
    route: 'apic POST /Travel/api/CampReservation/CancelReservation',
    prepare: async ({ club }) => {
      bookACamp(club);
      await myCamps.getMemberCampusReservations();
    },
    press: () => myCamps.pending && myCamps.cancelCampReservation(MEMBER),
  },
];

/** They only lead to a page on which the booking is paid, or lay rooms out. */
export const tripsWithoutTrace = [
  'apic POST /Travel/api/Payment/checkout',
  'apic POST /Travel/api/CampReservation/checkout',
  'apic POST /Travel/api/Trips/GetRoomTraveller',
];
