import { randomUUID } from 'node:crypto';

import { bearer, pictureAddress, signedInMember, type AreaRoutes } from '../../http';
import { isEvaluated } from '../academyReservation/skills';
import { tellAcademies } from './academyPlaces';
import {
  bookingsOf,
  isTraining,
  NO_ID,
  playerIdOf,
  RegistrationStatus,
  registrationOf,
} from './bookings';
import { calendar, iconAddress } from './calendar';
import { cart } from './cart';
import { detailsOf, offers } from './catalogue';
import { branchesFor, named, nameOf, playerStatus, writeDetails } from './details';
import { pages, rulesAddress } from './pages';
import { familyOf, refuse, relativeOf, wantedOffer } from './requests';
import { reserve } from './reserve';
import { freeGames, freeLessons, freeLockers } from './availability';

const EVERYTHING = -99;

/** The sports reservation server: courts, lockers, training, and the cart. */
export const sports: AreaRoutes = (services, club) => {
  const { srs } = services;
  cart(services, club);
  calendar(services, club);
  pages(services, club);

  srs.get('/Academy', (request, response) => {
    const wanted = Number(request.query.sportTypeId);
    const member = bearer(request) ? signedInMember(club(), request) : undefined;
    const family = member ? club().family(member) : [];
    response.json(
      offers
        .filter(({ kind }) => wanted === EVERYTHING || kind === wanted)
        .map(offer => ({
          academyId: offer.academyId,
          sportGroupId: offer.sportGroupId,
          sportTypeId: offer.kind,
          ...named(offer.name),
          icon: iconAddress(request, offer.icon),
          logo: pictureAddress(request, offer.picture),
          registeredMembers: family
            .filter(person => registrationOf(club(), person, offer))
            .map(person => ({
              ...named(nameOf(person)),
              playerStatus: playerStatus(club(), person, offer),
            })),
          branches: branchesFor(member?.country ?? 'EG'),
          cancelReservationInMinutes: offer.notice,
          policyFile: offer.hasRules ? rulesAddress(request) : undefined,
          isZentaroAllowed: isEvaluated(offer.academyId),
        })),
    );
  });

  srs.get('/Player/GetPlayerId', (request, response) => {
    const person = relativeOf(club(), request, request.query.fileNumber);
    bookingsOf(club()).players.add(person.membershipId);
    response.json(playerIdOf(person));
  });

  srs.get('/Member/GetMembershipMembers', (request, response) => {
    const { membershipNumber, academyId } = request.query;
    const offer = wantedOffer(request, academyId);
    const { players } = bookingsOf(club());
    response.json(
      familyOf(club(), request, membershipNumber).map(person => ({
        playerId: players.has(person.membershipId) ? playerIdOf(person) : NO_ID,
        fileNumber: person.membershipId,
        ...named(nameOf(person)),
        playerStatus: playerStatus(club(), person, offer),
      })),
    );
  });

  srs.get('/Player', (request, response) => {
    const { fileNumber, academyId } = request.query;
    const person = relativeOf(club(), request, fileNumber);
    bookingsOf(club()).players.add(person.membershipId);
    response.json(writeDetails(club(), person, wantedOffer(request, academyId)));
  });

  srs.post('/Registration/Add', (request, response) => {
    const { academyId, branchId, isBeginner, playerId } = request.body;
    const person = relativeOf(club(), request, playerId);
    const offer = wantedOffer(request, academyId);
    const known = registrationOf(club(), person, offer);
    if (known && isTraining(offer)) {
      throw refuse(request, 409, ['This player is registered.', 'هذا اللاعب مسجل بالفعل.']);
    }
    if (!branchesFor(person.country).some(({ id }) => id === Number(branchId))) {
      throw refuse(request, 422, ['Please choose a branch.', 'يرجى اختيار فرع.']);
    }
    if (known) known.branchId = Number(branchId);
    else {
      const registration = {
        id: randomUUID(),
        membershipId: person.membershipId,
        academyId: offer.academyId,
        branchId: Number(branchId),
        isBeginner,
        // A coach sees the advanced ones play first.
        status: isBeginner ? RegistrationStatus.APPROVED : RegistrationStatus.SUBMITTED,
      };
      bookingsOf(club()).registrations.push(registration);
      if (isTraining(offer)) tellAcademies(club(), registration);
    }
    response.json(writeDetails(club(), person, offer));
  });

  srs.post('/Court', (request, response) => {
    const { courtId, packageOptionId, selectedDate } = request.body;
    const minutes = offers.flatMap(detailsOf).find(({ id }) => id === packageOptionId)?.minutes;
    if (!minutes) throw refuse(request, 422, ['Please choose a game.', 'يرجى اختيار المدة.']);
    const games = freeGames(club(), courtId, selectedDate.slice(0, 10), minutes);
    response.json(games.map((game, index) => ({ id: index + 1, courtId, ...game })));
  });

  srs.get('/Locker', (request, response) => {
    response.json(freeLockers(club(), String(request.query.optionId)));
  });

  srs.post('/Coach', (request, response) => {
    const { courtId, coachId } = request.body;
    response.json(freeLessons(club(), courtId, coachId));
  });

  srs.post('/Reservation/Add', (request, response) => {
    const person = relativeOf(club(), request, request.body.playerId);
    const offer = wantedOffer(request, request.body.academyId);
    reserve(club(), request, offer, registrationOf(club(), person, offer));
    response.json(writeDetails(club(), person, offer));
  });

  srs.post('/Reservation/WaitingList', (request, response) => {
    const { groupId, registrationId } = request.body;
    const { registrations, waiting } = bookingsOf(club());
    const registration = registrations.find(({ id }) => id === registrationId);
    const person = relativeOf(club(), request, registration?.membershipId);
    const offer = wantedOffer(request, registration?.academyId);
    const list = waiting.get(groupId) ?? [];
    if (!offer.groups?.some(({ id, isFull }) => id === groupId && isFull)) {
      // This one answers in plain words.
      response.status(409).type('text').send('There are free places in this group.');
      return;
    }
    if (!list.includes(registrationId)) waiting.set(groupId, [...list, registrationId]);
    response.json(writeDetails(club(), person, offer));
  });
};
