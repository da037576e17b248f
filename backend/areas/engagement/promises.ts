import type { Promises } from '../../http';

const PRIZE = 'prizeId# type value? textImage?';

export const engagementPromises: Promises = {
  main: {
    'GET /wheel/users/:userId/prizes': PRIZE,
    'GET /wheel/events/:eventId': 'type',
    'GET /wheel/events/:eventId/prizes': PRIZE,
    'POST /wheel/events/:eventId/winners': PRIZE,
    'POST /wheel/events/:eventId/wifi-redeem': '',
    'POST /referrals/tvk': '',
  },
};
