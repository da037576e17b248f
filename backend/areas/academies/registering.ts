import type { Request } from 'express';

import { branches } from '../../branches';
import type { Club } from '../../club';
import { Refusal, say, signedInMember, type AreaRoutes, type Text } from '../../http';
import { reservationOf, statusOf } from '../academyReservation/reservations';
import { tellSports } from '../sports/academyPlaces';
import { academyOf, sportOf, sports } from './catalogue';
import { playersOf, type Player } from './players';
import { register, registrationsOf } from './registrations';

const relationships: { id: number; name: Text }[] = [
  { id: 1, name: ['Father', 'الأب'] },
  { id: 2, name: ['Mother', 'الأم'] },
  { id: 3, name: ['Grandparent', 'الجد أو الجدة'] },
  { id: 4, name: ['Brother or sister', 'الأخ أو الأخت'] },
  { id: 5, name: ['Another relative', 'قريب آخر'] },
];

const YEAR = 365.25 * 24 * 60 * 60 * 1000;
const ageOf = ({ birthDate }: Player) =>
  Math.floor((Date.now() - new Date(birthDate).getTime()) / YEAR);

const branchName = (request: Request, id: number) => {
  const branch = branches.find(({ branchId }) => branchId === id);
  return branch && say(request, branch.title, branch.titleAr);
};

/** Why a player can't be registered, in the app's reason codes; nothing when they can. */
function objectionTo(
  club: Club,
  player: Player | undefined,
  academyId: number,
  branchId: number,
): string | undefined {
  const academy = academyOf(academyId);
  if (!player) return 'INVALID_MEMBER_ID';
  if (!academy) return 'INVALID_ACADEMY';
  if (!sportOf(academyId)?.branchIds.includes(branchId)) return 'INVALID_BRANCH';
  if (!player.birthDate) return 'MISSING_BIRTH_DATE';
  const own = registrationsOf(club).filter(({ memberId }) => memberId === player.memberId);
  if (own.some(registration => registration.academyId === academyId)) return 'ALREADY_REGISTERED';
  if (academy.gender && academy.gender !== player.gender) return 'INVALID_GENDER';
  const [from, to] = academy.ages;
  if (ageOf(player) < from || ageOf(player) > to) return 'INVALID_AGE_BRACKET';
  if (academy.closed) return academy.closed;
  if (academy.invitation) return 'INELIGIBLE_TO_REGISTER';
  const reserved = own.map(registration =>
    reservationOf(club, player.memberId, registration.academyId),
  );
  if (reserved.some(place => statusOf(place) === 'RESERVATION_PARTIALLY_PAID')) {
    return 'OWE_LAST_RESERVATION_FEES';
  }
  return undefined;
}

/** Why nothing was registered. An app that lost the first answer asks twice. */
const messageFor = (request: Request, reason: string | undefined): string => {
  if (!reason) return say(request, 'Please check the contacts.', 'يرجى مراجعة بيانات المسؤولين.');
  return reason === 'ALREADY_REGISTERED'
    ? say(
        request,
        'This player is registered in the academy already.',
        'هذا اللاعب مسجل في الأكاديمية بالفعل.',
      )
    : say(request, 'This player can’t be registered.', 'لا يمكن تسجيل هذا اللاعب.');
};

/** Registers the players of a family in an academy. */
export const registering: AreaRoutes = ({ main }, club) => {
  const playerOf = (request: Request, memberId: unknown) =>
    playersOf(club(), signedInMember(club(), request).membershipId).find(
      player => player.memberId === Number(memberId),
    );

  main.get('/sportReservation/branches', (request, response) => {
    const { country } = signedInMember(club(), request);
    const data = branches
      .filter(branch => branch.country === country)
      .map(({ branchId: id, title, titleAr }) => ({ id, name: say(request, title, titleAr) }));
    response.json({ data });
  });

  main.get('/sportReservation/branches/:branchId/sport-groups', (request, response) => {
    const data = sports
      .filter(({ branchIds }) => branchIds.includes(Number(request.params.branchId)))
      .map(({ sportGroupId: id, name }) => ({ id, name: say(request, ...name) }));
    response.json({ data });
  });

  main.get(
    '/sportReservation/branches/:branchId/sport-groups/:sportGroupId/academy-types',
    (request, response) => {
      const sport = sports.find(
        ({ sportGroupId }) => sportGroupId === Number(request.params.sportGroupId),
      );
      const memberId = Number(request.query.memberId);
      const data = (sport?.academies ?? []).map(({ academyId, name }) => {
        const place = registrationsOf(club()).find(
          registration =>
            registration.memberId === memberId && registration.academyId === academyId,
        );
        return {
          academyId,
          name: say(request, ...name),
          registered: !!place,
          registeredBranch: place ? branchName(request, place.branchId) : null,
        };
      });
      response.json({ data });
    },
  );

  main.get('/sportReservation/relationships', (request, response) => {
    const data = relationships.map(({ id, name }) => ({ id, name: say(request, ...name) }));
    response.json({ data });
  });

  main.post('/sportReservation/members/:memberId/sports/validation', (request, response) => {
    const { email, phoneNumber } = signedInMember(club(), request);
    const { academyId, branchId } = request.body;
    const player = playerOf(request, request.params.memberId);
    const reason = objectionTo(club(), player, academyId, branchId);
    const invitation = academyOf(academyId)?.invitation;
    response.json({
      data: {
        isValid: !reason,
        reason: reason ?? null,
        message:
          reason === 'INELIGIBLE_TO_REGISTER' && invitation ? say(request, ...invitation) : '',
        data: reason ? null : { email, phoneNumber },
      },
    });
  });

  main.post('/sportReservation/members/:memberId/sports', (request, response) => {
    const { academyId, branchId, memberContactsList } = request.body;
    const player = playerOf(request, request.params.memberId);
    const reason = objectionTo(club(), player, academyId, branchId);
    const contacts = Array.isArray(memberContactsList) ? memberContactsList : [];
    const areComplete = contacts.every(
      ({ name, mobile, relationId }) =>
        name && /^\d+$/.test(mobile) && relationships.some(({ id }) => id === Number(relationId)),
    );
    if (!player || reason || contacts.length < 1 || contacts.length > 3 || !areComplete) {
      throw new Refusal(422, {
        code: 422,
        reason: reason ?? 'INVALID_CONTACTS',
        message: messageFor(request, reason),
      });
    }
    const place = { memberId: player.memberId, academyId, branchId, levelId: 1 };
    register(club(), place);
    tellSports(club(), place);
    response.json({ data: {} });
  });

  main.get('/sportReservation/members/:memberId/academies', (request, response) => {
    const { membershipId } = signedInMember(club(), request);
    const wanted = request.params.memberId;
    const player = playersOf(club(), membershipId).find(
      known => known.membershipId === wanted || known.memberId === Number(wanted),
    );
    const data = registrationsOf(club())
      .filter(({ memberId }) => memberId === player?.memberId)
      .map(({ academyId, branchId }) => ({
        academyId,
        name: say(request, ...(academyOf(academyId)?.name ?? ['', ''])),
        branch: branchName(request, branchId),
      }));
    response.json({ data });
  });
};
