import type { Request } from 'express';

import type { Club } from '../../club';
import { Refusal, say, signedInMember, type Text } from '../../http';
import type { Person } from '../../people';
import { playerIdOf } from './bookings';
import { offerOf, type Offer } from './catalogue';

export const refuse = (request: Request, status: number, text: Text) =>
  new Refusal(status, { code: status, message: say(request, ...text) });

/** The signed-in member's family, by the membership's number or the id of one of them. */
export function familyOf(club: Club, request: Request, fileNumber: unknown): Person[] {
  const member = signedInMember(club, request);
  const family = club.family(member);
  const [membership] = member.membershipId.split('_');
  if (String(fileNumber).split('_')[0] === membership) return family;
  throw refuse(request, 403, ['This membership is not yours.', 'هذه العضوية لا تخصك.']);
}

/** Somebody of the signed-in member's family, by file number or player id. */
export function relativeOf(club: Club, request: Request, id: unknown): Person {
  const family = club.family(signedInMember(club, request));
  const person = family.find(each => each.membershipId === id || playerIdOf(each) === id);
  if (person) return person;
  throw refuse(request, 404, ['We do not know this player.', 'لا نعرف هذا اللاعب.']);
}

export function wantedOffer(request: Request, academyId: unknown): Offer {
  const offer = offerOf(academyId);
  if (offer) return offer;
  throw refuse(request, 404, ['This is no longer offered.', 'لم يعد هذا العرض متاحًا.']);
}
