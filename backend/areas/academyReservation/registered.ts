import type { Request } from 'express';

import { branches } from '../../branches';
import type { Club } from '../../club';
import { Refusal, say, signedInMember } from '../../http';
import { levels, sportOf } from '../academies/catalogue';
import { playersOf, type Player } from '../academies/players';
import { registrationsOf } from '../academies/registrations';

export const noSuch = (request: Request) =>
  new Refusal(404, {
    code: 404,
    reason: 'NOT_FOUND',
    message: say(request, 'This is no longer there.', 'لم يعد هذا متاحًا.'),
  });

/** The player with this id, if the signed-in member's family has them. */
export function ownPlayer(club: Club, request: Request, memberId: unknown): Player | undefined {
  const { membershipId } = signedInMember(club, request);
  return playersOf(club, membershipId).find(player => player.memberId === Number(memberId));
}

/** The registration that the path names, with the player, the academy and what else it is about. */
export function registered(club: Club, request: Request) {
  const academyId = Number(request.params.academyId);
  const player = ownPlayer(club, request, request.params.memberId);
  const sport = sportOf(academyId);
  const academy = sport?.academies.find(each => each.academyId === academyId);
  const registration = registrationsOf(club).find(
    kept => kept.memberId === player?.memberId && kept.academyId === academyId,
  );
  const level = levels.find(({ id }) => id === registration?.levelId);
  const branch = branches.find(({ branchId }) => branchId === registration?.branchId);
  if (!player || !academy || !registration || !level || !branch) throw noSuch(request);
  return { player, academy, registration, level, branch, picture: sport?.picture ?? '' };
}
