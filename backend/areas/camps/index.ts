import type { Request, Response } from 'express';

import type { Club } from '../../club';
import { pictureAddress, signedInMember, speaks, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { paymentPage } from '../payments/pages';
import { qrCodePng } from '../payments/qrCode';
import { named, takenOf } from '../trips/features';
import { datesOf, outingsFor } from '../trips/outings';
import { refuse } from '../trips/refuse';
import { bracketsOf, findCamper, membersOf, namesOf } from './campers';
import { camps as all, grades, medicalIssues, type Camp } from './catalogue';
import {
  book,
  campOf,
  cancel,
  isUnpaid,
  PAID,
  priceIdOf,
  reservationsOf,
  totalOf,
  unpaidOf,
  type AskedReservation,
  type Reservation,
} from './reservations';
import { terms } from './terms';

const numbered = (names: [string, string][]) =>
  names.map((name, index) => ({ id: index + 1, ...named(name) }));

const written = (request: Request, camp: Camp) => ({
  campId: camp.campId,
  campTitleEnglish: camp.title[0],
  campTitleArabic: camp.title[1],
  campType: { ...named(camp.type), emergencyContactRequired: camp.needsContact },
  coverImage: pictureAddress(request, camp.pictures[0]),
  campPhoto: camp.pictures.map(picture => ({ campPhotoLink: pictureAddress(request, picture) })),
  ...datesOf(camp),
});

const writtenWhole = (request: Request, camp: Camp) => ({
  ...written(request, camp),
  campDescriptionEnglish: camp.description[0],
  campDescriptionArabic: camp.description[1],
  price: bracketsOf(camp).flatMap(({ ageBracketId, name }) =>
    camp.groups
      .flatMap(({ features }) => features)
      .filter(({ prices }) => prices[ageBracketId] !== undefined)
      .map(feature => ({
        amount: feature.prices[ageBracketId],
        camperType: { nameEnglish: 'Member', nameArabic: 'عضو' },
        ageBracket: named(name),
        feature: named(feature.name),
      })),
  ),
});

const priceList = (club: Club, { groups }: Camp, ageBracketId: number) =>
  groups
    .map(({ featureTypeId, name, maxSelectCount, isMandatory, features }) => ({
      featureTypeName: name[0],
      featureTypeArabic: name[1],
      maxSelectCount,
      features: features
        .filter(({ prices }) => prices[ageBracketId] !== undefined)
        .map(feature => ({
          featureId: feature.featureId,
          featureTypeId,
          priceId: priceIdOf(feature, ageBracketId),
          featureName: feature.name[0],
          featureNameArabic: feature.name[1],
          amount: feature.prices[ageBracketId],
          isOptional: !isMandatory,
          avaliableCapacity: feature.capacity - takenOf(club, feature),
        })),
    }))
    .filter(({ features }) => features.length > 0);

const writtenReservation = (request: Request, reservation: Reservation) => ({
  reservationId: reservation.reservationId,
  reservationStatusId: reservation.reservationStatusId,
  paidAmount: totalOf(reservation),
  camp: written(request, reservation.camp),
});

const writtenDetails = (
  request: Request,
  club: Club,
  reservation: Reservation,
  reader: Person,
) => ({
  ...writtenReservation(request, reservation),
  attendanceQrCode: isUnpaid(reservation)
    ? null
    : qrCodePng(`camp:${reservation.reservationId}`).toString('base64'),
  reservationDetail: reservation.campers.flatMap(({ fileNumber, lines }) => {
    const { nameEn: visitorName, nameAr: visitorNameAr } = namesOf(club, fileNumber);
    return lines.map(({ feature, amount }) => ({
      amount,
      camper: { fileNumber, visitorName, visitorNameAr },
      price: { feature: named(feature.name) },
    }));
  }),
  camperGridDetailsDto: reservation.campers.map(({ fileNumber, team, grade, medicalNotes }) => ({
    fileNumber,
    gradeName: speaks(reader)(...grade),
    teamName: team?.name,
    medicalNotes,
  })),
});

/** Camps of the club. */
export const camps: AreaRoutes = (services, club) => {
  const { apic } = services;
  terms(services, club);

  const listed = (areOver: boolean) => (request: Request, response: Response) => {
    const shown = outingsFor(signedInMember(club(), request), all, { areOver });
    response.json(shown.map(camp => written(request, camp)));
  };
  apic.get('/Travel/api/Camp/GetALlActiveCamp', listed(false));
  apic.get('/Travel/api/Camp/GetAllPreviousCamp', listed(true));
  apic.get('/Travel/api/Camp/:id', (request, response) => {
    response.json(writtenWhole(request, campOf(Number(request.params.id))));
  });

  apic.get('/Travel/api/CampReservation/GetSourceList', (_request, response) => {
    response.json([{ sourceId: 2 }]);
  });
  apic.get('/Travel/api/CampReservation/GetCamperType', (_request, response) => {
    response.json([{ camperTypeId: 1 }]);
  });
  apic.get('/Travel/api/CampReservation/GetGrades', (_request, response) => {
    response.json(numbered(grades));
  });
  apic.get('/Travel/api/CampReservation/GetMedicalIssue', (_request, response) => {
    response.json(numbered(medicalIssues));
  });
  apic.get('/Travel/api/CampReservation/GetAgeBracket/:id', (request, response) => {
    const brackets = bracketsOf(campOf(Number(request.params.id)));
    response.json(brackets.map(({ ageBracketId, name }) => ({ ageBracketId, ...named(name) })));
  });
  apic.get('/Travel/api/CampReservation/GetPriceList/:id/:bracket', (request, response) => {
    const { id, bracket } = request.params;
    response.json(priceList(club(), campOf(Number(id)), Number(bracket)));
  });
  apic.get(
    '/Travel/api/CampReservation/GetMemberAvailableTeams/:id/:fileNumber',
    (request, response) => {
      const parent = signedInMember(club(), request);
      const camp = campOf(Number(request.params.id));
      const { person, bracket } = findCamper(club(), camp, parent, request.params.fileNumber);
      const { nameEn: memberNameEn, nameAr: memberNameAr } = namesOf(club(), person.membershipId);
      const teams = camp.teams.filter(team => team.ageBracketId === bracket.ageBracketId);
      response.json(
        teams.map(team => {
          const teamMembers = membersOf(club(), camp, team);
          return {
            teamId: team.teamId,
            teamName: team.name,
            teamsAgeBracketId: team.teamId,
            capacity: team.capacity,
            consumed: teamMembers.length,
            teamMembers,
            memberNameEn,
            memberNameAr,
          };
        }),
      );
    },
  );

  apic.get('/Travel/api/CampReservation/GetMemeberReservation/:fileNumber', (request, response) => {
    const person = signedInMember(club(), request);
    response.json(reservationsOf(club(), person).map(each => writtenReservation(request, each)));
  });
  apic.get('/Travel/api/CampReservation/GetReservationDetails/:id', (request, response) => {
    const person = signedInMember(club(), request);
    const reservation = reservationsOf(club(), person).find(
      ({ reservationId }) => reservationId === Number(request.params.id),
    );
    if (!reservation) throw refuse('There is no such booking.', 'لا يوجد حجز بهذا الرقم.', 404);
    response.json(writtenDetails(request, club(), reservation, person));
  });
  apic.post('/Travel/api/CampReservation/StartReservation', (request, response) => {
    const person = signedInMember(club(), request);
    response.json({
      reservationId: book(club(), person, request.body as AskedReservation).reservationId,
      returnMessageEn: 'We keep the places for 24 hours. They are yours once you have paid.',
      returnMessageAr: 'نحتفظ بالأماكن لمدة 24 ساعة، ويُؤكَّد الحجز بعد الدفع.',
    });
  });
  apic.post('/Travel/api/CampReservation/CancelReservation', (request, response) => {
    cancel(club(), signedInMember(club(), request));
    response.json({});
  });
  apic.post('/Travel/api/CampReservation/checkout', (request, response) => {
    const person = signedInMember(club(), request);
    const reservation = unpaidOf(club(), person);
    const method = Number(request.body.payMethod);
    if (!method) throw refuse('Choose how to pay.', 'يرجى اختيار طريقة الدفع.');
    response.json({
      returnUrl: paymentPage(request, club(), {
        amount: totalOf(reservation),
        title: speaks(person)(...reservation.camp.title),
        owner: person,
        method,
        // It may have been cancelled, or paid on another page.
        isDue: () => reservationsOf(club(), person).includes(reservation) && isUnpaid(reservation),
        onPaid: () => {
          reservation.reservationStatusId = PAID;
        },
      }),
    });
  });
};
