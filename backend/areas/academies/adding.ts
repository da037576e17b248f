import type { Request } from 'express';

import { pictureAddress, Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import { checkCode, sendCode, spendCode } from '../../sms';
import { addPlayer, findByMembership, playersOf, type Player } from './players';

const refuse = (request: Request, status: number, english: string, arabic: string) =>
  new Refusal(status, { code: status, message: say(request, english, arabic) });

/** Adds players to a membership: its own people at once, others with a code that they read out. */
export const adding: AreaRoutes = ({ main }, club) => {
  const canBeAdded = (request: Request, membershipId: string): Player => {
    const member = signedInMember(club(), request);
    const player = findByMembership(club(), membershipId);
    if (!player || club().person(membershipId)?.isSuspended) {
      throw refuse(
        request,
        404,
        'We know no member with this number.',
        'لا يوجد عضو بهذا الرقم لدينا.',
      );
    }
    if (playersOf(club(), member.membershipId).some(({ memberId }) => memberId === player.memberId))
      throw refuse(
        request,
        409,
        'This player is in your account already.',
        'هذا اللاعب مضاف إلى حسابك بالفعل.',
      );
    return player;
  };
  const isFamily = (request: Request, membershipId: string) =>
    signedInMember(club(), request).membershipId.split('_')[0] === membershipId.split('_')[0];
  const purposeOf = (membershipId: string) => `add player ${membershipId}`;

  main.get('/sportReservation/members', (request, response) => {
    signedInMember(club(), request);
    const player = findByMembership(club(), String(request.query.membershipId));
    response.json({ data: player ? { name: say(request, ...player.name) } : {} });
  });

  main.get('/sportReservation/members/:membershipId/validate', (request, response) => {
    const { name } = canBeAdded(request, request.params.membershipId);
    response.json({ data: { name: say(request, ...name) } });
  });

  main.post('/sportReservation/members/:membershipId/verify', (request, response) => {
    const { membershipId } = canBeAdded(request, request.params.membershipId);
    const phone = club().person(membershipId)?.phoneNumber;
    if (!phone) {
      // Looks like a success, as this server's refusals of codes do.
      const message = say(
        request,
        'There is no mobile number for this membership.',
        'لا يوجد رقم موبايل مسجل لهذه العضوية.',
      );
      response.json({ code: 422, data: null, message });
      return;
    }
    const token = sendCode(club(), phone, purposeOf(membershipId));
    response.json({ code: 200, data: { token } });
  });

  main.post('/sportReservation/members', (request, response) => {
    const membershipId = String(request.query.membershipId);
    const player = canBeAdded(request, membershipId);
    if (!isFamily(request, membershipId)) {
      const { validToken: token, verificationCode: code } = request.body;
      const purpose = purposeOf(membershipId);
      checkCode(club(), request, { token: token ?? 'none', purpose, code });
      spendCode(club(), purpose);
    }
    addPlayer(club(), signedInMember(club(), request).membershipId, player);
    response.json({ code: 200, data: {} });
  });

  main.get('/users/me/sportsMembers/:membershipId', (request, response) => {
    const { membershipId } = request.params;
    const player = findByMembership(club(), membershipId);
    if (!player || !isFamily(request, membershipId)) {
      throw refuse(
        request,
        404,
        'Your membership has nobody with this number.',
        'لا يوجد في عضويتك أحد بهذا الرقم.',
      );
    }
    const person = club().person(membershipId);
    response.json({
      data: {
        membershipId,
        nameEn: player.name[0],
        nameAr: player.name[1],
        imageURL: pictureAddress(request, person?.profilePicture ?? ''),
        memberUserId: person?.registered ? person.userId : -1,
      },
    });
  });

  main.post('/users/me/sportsMembers', (request, response) => {
    const player = findByMembership(club(), String(request.body.familyMembershipId));
    if (!player || !isFamily(request, player.membershipId)) {
      throw refuse(request, 404, 'Not a member of your family.', 'ليس فردًا من عائلتك.');
    }
    addPlayer(club(), player.membershipId, player);
    response.json({ data: {} });
  });
};
