import type { Request, Response } from 'express';

import { branches } from '../../branches';
import { pictureAddress, signedInMember, speaks, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { paymentPage } from '../payments/pages';
import { ageBrackets, roomKinds, travellerTypes, trips as all, type Trip } from './catalogue';
import { named } from './features';
import { datesOf, outingsFor } from './outings';
import { availableRooms, groupedPriceList, priceLines } from './prices';
import { rating } from './rating';
import { refuse } from './refuse';
import {
  book,
  cancel,
  checkMember,
  isUnpaid,
  PAID,
  reservationsOf,
  totalOf,
  tripOf,
  unpaidOf,
  type Reservation,
} from './reservations';
import { terms } from './terms';

const ROOM_FEATURES = 1;

const written = (request: Request, trip: Trip) => ({
  tripId: trip.tripId,
  tripTitleEnglish: trip.title[0],
  tripTitleArabic: trip.title[1],
  ...datesOf(trip),
  tripType: trip.byRooms
    ? { tripTypeId: 2, nameEnglish: 'Accomodation', nameArabic: 'إقامة' }
    : { tripTypeId: 1, nameEnglish: 'Day use', nameArabic: 'يوم واحد' },
  tripPhoto: trip.pictures.map((picture, index) => ({
    orderNumber: index + 1,
    tripPhoto1: pictureAddress(request, picture),
  })),
  totalRate: trip.rates && Math.round(average(trip.rates.map(({ stars }) => stars[0]))),
});

const average = (values: number[]) => values.reduce((a, b) => a + b, 0) / values.length;

const writtenWhole = (request: Request, trip: Trip, reader: Person) => ({
  ...written(request, trip),
  tripDescriptionEnglish: trip.description[0],
  tripDescriptionArabic: trip.description[1],
  tripDetail: trip.programme.map(line => ({ inlineDetail: speaks(reader)(...line) })),
  price: priceLines(trip),
  rates: trip.rates?.map(({ stars, comment }) => {
    const [totalRate, programRate, teamRate, priceRate] = stars;
    return { totalRate, programRate, teamRate, priceRate, comment };
  }),
});

const writtenReservation = (request: Request, reservation: Reservation, reader: Person) => ({
  reservationId: reservation.reservationId,
  reservationStatusId: reservation.reservationStatusId,
  tripId: reservation.trip.tripId,
  paidAmount: totalOf(reservation),
  trip: writtenWhole(request, reservation.trip, reader),
  reservationDetail: reservation.lines.map(({ traveler, feature, amount }) => ({
    amount,
    traveler,
    price: { feature: named(feature.name) },
  })),
});

/** Trips of the club. */
export const trips: AreaRoutes = (services, club) => {
  const { apic } = services;
  rating(services, club);
  terms(services, club);

  apic.get('/Travel/api/Trips/LoadTravelSettings', (_request, response) => {
    response.json({
      memberTravellerTypeId: 1,
      mainAdultID: 1,
      otherAdultID: 2,
      featureTypeRoomId: ROOM_FEATURES,
    });
  });
  const listed = (areOver: boolean) => (request: Request, response: Response) => {
    const shown = outingsFor(signedInMember(club(), request), all, { areOver });
    response.json(shown.map(trip => written(request, trip)));
  };
  apic.get('/Travel/api/Trips/GetALlActiveTrip', listed(false));
  apic.get('/Travel/api/Trips/GetAllPreviousTrips', listed(true));
  apic.get('/Travel/api/Trips/GetTripAvailableRoom/:id', (request, response) => {
    response.json(availableRooms(club(), tripOf(Number(request.params.id)), ROOM_FEATURES));
  });
  apic.get('/Travel/api/Trips/:id', (request, response) => {
    const person = signedInMember(club(), request);
    response.json(writtenWhole(request, tripOf(Number(request.params.id)), person));
  });
  apic.post('/Travel/api/Trips/GetRoomTraveller', (request, response) => {
    const asked = request.body as { tripId: number; featureId: number; count: number }[];
    const rooms = asked.flatMap(({ count, ...room }) => Array.from({ length: count }, () => room));
    response.json(
      rooms.map((room, index) => layOut(Number(room.tripId), Number(room.featureId), index + 1)),
    );
  });

  apic.get('/Travel/api/Reserve/GetClubBranch', (request, response) => {
    const { country } = signedInMember(club(), request);
    response.json(
      branches
        .filter(branch => branch.country === country)
        .map(({ branchId, title, titleAr }) => ({
          clubBranchId: branchId,
          nameEnglish: title,
          nameArabic: titleAr,
        })),
    );
  });
  apic.get('/Travel/api/Reserve/GetSourceList', (_request, response) => {
    response.json([{ sourceId: 2, nameEnglish: 'Mobile app', nameArabic: 'تطبيق الهاتف' }]);
  });
  apic.get('/Travel/api/Reserve/GetTransactionType', (_request, response) => {
    response.json([{ transactionTypeId: 1, nameEnglish: 'Reservation', nameArabic: 'حجز' }]);
  });
  apic.get('/Travel/api/Reserve/GetTravellerType', (_request, response) => {
    response.json(travellerTypes);
  });
  apic.get('/Travel/api/Reserve/GetAgeBracket/:id', (request, response) => {
    const prices = priceLines(tripOf(Number(request.params.id)));
    response.json(ageBrackets.filter(each => prices.some(({ ageBracket }) => ageBracket === each)));
  });
  apic.get('/Travel/api/Reserve/GetGroupedPriceList/:id', (request, response) => {
    const person = signedInMember(club(), request);
    response.json(groupedPriceList(club(), tripOf(Number(request.params.id)), person));
  });
  apic.get('/Travel/api/Reserve/IsMemberValid', (request, response) => {
    signedInMember(club(), request);
    const { tripId, fileNumber } = request.query;
    response.json(checkMember(club(), Number(tripId), String(fileNumber)));
  });

  apic.get('/Travel/api/Reserve/GetMemeberReseavation/:fileNumber', (request, response) => {
    const person = signedInMember(club(), request);
    response.json(
      reservationsOf(club(), person).map(each => writtenReservation(request, each, person)),
    );
  });
  apic.post('/Travel/api/Reserve/StartReservation', (request, response) => {
    const person = signedInMember(club(), request);
    response.json({ reservationId: book(club(), person, request.body).reservationId });
  });
  apic.post('/Travel/api/Reserve/CancelReservation', (request, response) => {
    cancel(club(), signedInMember(club(), request));
    response.json({});
  });

  apic.get('/Travel/api/Payment/GetAllowedPaymentMethods', (_request, response) => {
    response.json([{ paymentMethodId: 3 }, { paymentMethodId: 9 }]);
  });
  apic.post('/Travel/api/Payment/checkout', (request, response) => {
    const person = signedInMember(club(), request);
    const reservation = unpaidOf(club(), person);
    if (!request.body.payMethod) throw refuse('Choose how to pay.', 'يرجى اختيار طريقة الدفع.');
    response.json({
      returnUrl: paymentPage(request, club(), {
        amount: totalOf(reservation),
        title: speaks(person)(...reservation.trip.title),
        owner: person,
        method: request.body.payMethod,
        // It may have been cancelled, or paid on another page.
        isDue: () => reservationsOf(club(), person).includes(reservation) && isUnpaid(reservation),
        onPaid: () => {
          reservation.reservationStatusId = PAID;
        },
      }),
    });
  });
};

/** A room with its places. The number tells two rooms of a kind apart. */
function layOut(tripId: number, featureId: number, roomNumber: number) {
  const [kind] = tripOf(tripId)
    .groups.flatMap(({ features }) => features)
    .filter(feature => feature.featureId === featureId);
  const { required, optional } = roomKinds[featureId];
  const place = (ageBracketId: number, isRequired: boolean) => {
    const bracket = ageBrackets.find(each => each.ageBracketId === ageBracketId);
    return {
      featureName: kind.name[0],
      featureNameArabic: kind.name[1],
      featureId,
      roomNumber,
      tripId,
      ageBracketId,
      ageBracketName: bracket?.nameEnglish,
      ageBracketNameArabic: bracket?.nameArabic,
      required: isRequired,
      fileNumber: '',
      customerNumber: '',
      travellerTypeId: 0,
      visitorName: '',
      mobileNumber: '',
      selectedPriceList: [],
    };
  };
  return {
    title: kind.name[0],
    titleArabic: kind.name[1],
    maxTravellerCount: required.length + optional.length,
    travellers: [
      ...required.map(bracket => place(bracket, true)),
      ...optional.map(bracket => place(bracket, false)),
    ],
  };
}
