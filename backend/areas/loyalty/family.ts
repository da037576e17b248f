import type { Request } from 'express';

import type { Club } from '../../club';
import { pictureAddress, Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { familyWallet, type Wallet } from './wallets';

/** Who of the family shares the main member's wallet. */
export const family: AreaRoutes = ({ main }, club) => {
  main.get('/velkora/users/me/familyMembers', (request, response) => {
    const person = signedInMember(club(), request);
    const wallet = person.isMainMember && familyWallet(club(), person);
    const { hasWallet, hasSentRequest } = request.query;
    const members = club()
      .family(person)
      .filter(
        ({ membershipId, phoneNumber }) =>
          wallet &&
          // Nobody joins without a phone, to which the codes for spending go.
          phoneNumber &&
          membershipId !== person.membershipId &&
          wallet.members.includes(membershipId) === (hasWallet === 'true') &&
          (hasSentRequest !== 'true' || wallet.requests.includes(membershipId)),
      );
    response.json({
      data: members.map(member => ({
        membershipId: member.membershipId,
        name: `${member.firstName} ${member.lastName}`,
        nameAr: `${member.firstNameAr} ${member.lastNameAr}`,
        phoneNumber: member.phoneNumber,
        profilePicture: pictureAddress(request, member.profilePicture),
      })),
    });
  });

  main.post('/velkora/users/me/familyMembers', (request, response) => {
    const { person, wallet } = owner(club(), request);
    const ids = (request.body.members as Record<string, string>[]).map(given => {
      const member = club()
        .family(person)
        .find(({ membershipId }) => membershipId === given.memberMembershipId);
      const isKnown = member?.phoneNumber && member.phoneNumber === given.memberPhoneNumber;
      if (!isKnown || given.mainMemberPhoneNumber !== person.phoneNumber) {
        throw unknownNumber(request);
      }
      return member.membershipId;
    });
    wallet.members = [...new Set([...wallet.members, ...ids])];
    wallet.requests = wallet.requests.filter(id => !ids.includes(id));
    response.json({ data: {} });
  });

  main.put('/velkora/users/me/familyMembers', (request, response) => {
    const { person, wallet } = owner(club(), request);
    const { memberPhoneNumber, mainMemberPhoneNumber } = request.body;
    const removed = club()
      .family(person)
      .find(
        ({ membershipId, phoneNumber }) =>
          // A child may have the number of the main member, who stays.
          membershipId !== person.membershipId &&
          phoneNumber === memberPhoneNumber &&
          wallet.members.includes(membershipId),
      );
    if (!removed || mainMemberPhoneNumber !== person.phoneNumber) {
      throw unknownNumber(request);
    }
    wallet.members = wallet.members.filter(id => id !== removed.membershipId);
    response.json({ data: {} });
  });

  main.put('/velkora/request/wallet/reject', (request, response) => {
    const { wallet } = owner(club(), request);
    wallet.requests = wallet.requests.filter(id => id !== request.body.membershipId);
    response.json({ data: {} });
  });
};

const unknownNumber = (request: Request) =>
  new Refusal(422, {
    code: 'UNKNOWN_PHONE_NUMBER',
    message: say(request, 'This mobile number is not on file.', 'رقم الموبايل هذا غير مسجل لدينا.'),
  });

/** The signed-in member, whose own wallet it must be. */
function owner(club: Club, request: Request): { person: Person; wallet: Wallet } {
  const person = signedInMember(club, request);
  const wallet = familyWallet(club, person);
  if (person.isMainMember && wallet) return { person, wallet };
  throw new Refusal(403, {
    code: 'NOT_YOUR_WALLET',
    message: say(
      request,
      'Only the main member can change the family wallet.',
      'لا يمكن تعديل محفظة العائلة إلا للعضو الأساسي.',
    ),
  });
}
