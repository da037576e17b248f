import { memberStore } from '@/account/member/MemberStore';
import { velkoraFamilyStore } from '@/loyalty/family/VelkoraFamilyStore';
import { RequestStatus } from '@/loyalty/kenya/kenyaPoints';
import { kenyaPointsStore } from '@/loyalty/kenya/KenyaPointsStore';
import { velkoraOffersStore } from '@/loyalty/offers/VelkoraOffersStore';

import { createWallets } from '../../areas/loyalty/wallets';
import type { Change } from './change';

const salma = { membershipId: '1001_2', name: 'Salma Mansour', phoneNumber: '+201001234562' };

export const loyaltyChanges: Change[] = [
  {
    route: 'main POST /velkora/users/me/familyMembers',
    prepare: () => memberStore.getCurrentUser(),
    press: () => velkoraFamilyStore.addVelkoraFamilyMembers([salma]),
    isRepeatable: true,
  },
  {
    route: 'main PUT /velkora/users/me/familyMembers',
    prepare: ({ club }) => club.part(createWallets).get('1001')!.members.push(salma.membershipId),
    press: () => velkoraFamilyStore.deleteVelkoraFamilyMember(salma.phoneNumber),
  },
  {
    route: 'main PUT /velkora/request/wallet/reject',
    press: () => velkoraFamilyStore.rejectNonMainMemberRequest(salma.membershipId),
    isRepeatable: true,
  },
  {
    route: 'main POST /velkora/users/offers/:id/subscribe',
    prepare: () => velkoraOffersStore.getVelkoraUserOfferById(2),
    press: () => velkoraOffersStore.subscribeToVelkoraOffer(2),
    isRepeatable: true,
  },
  {
    route: 'apic POST /Points/Update/UpdateRedemptionRequests',
    member: 'KEN2001_1',
    prepare: () => (memberStore.membership_id = 'KEN2001_1'),
    press: () => kenyaPointsStore.updateRedemptionRequests(31, RequestStatus.APPROVED),
  },
];

/** It only compares a code. */
export const loyaltyWithoutTrace = ['apic POST /Points/api/Customer/IsValid'];
