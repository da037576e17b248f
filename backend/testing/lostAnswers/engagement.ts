import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import { wheelStore } from '@/engagement/wheel/WheelStore';
import type { PhoneContact } from '@/platform/contacts';

import type { Change } from './change';

const friend: PhoneContact = {
  recordID: '1',
  givenName: 'Nour',
  phoneNumbers: [{ number: '01001234599' }],
};

export const engagementChanges: Change[] = [
  {
    route: 'main POST /referrals/tvk',
    press: () => memberStore.referrals.referFriends([friend]),
    isUnknown: true,
    isCopyRefused: true,
  },
  {
    route: 'main POST /wheel/events/:eventId/winners',
    prepare: () => memberStore.getCurrentUser(),
    press: () => wheelStore.setWinner(1),
  },
  {
    route: 'main POST /wheel/events/:eventId/wifi-redeem',
    prepare: () => wheelStore.setWinner(2),
    press: () => wheelStore.redeemWifi(2, '01001234561'),
  },
  {
    route: 'main GET /leads/lead-wheel-prize/:eventId',
    member: null,
    prepare: ({ club }) => {
      leadStore.accessToken = club.issueToken('lead', club.leads[0].phoneNumber);
    },
    press: () => leadStore.spinTheWheel(1),
  },
];
