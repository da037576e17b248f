import { resending } from '@/core/api/mainClient';
import { notificationBannerStore, NotificationBannerTypes } from '@/core/banner';
import { patience } from '@/feedback/chat/BackgroundChat';

import { draw, drawnRoot, elementsIn, kindOf, phone, startApp } from './app';
import { openRoute, routesOf } from './routes';

const ANSWERS = {
  nothing: '',
  null: 'null',
  'an empty record': '{}',
  'an error page': '<!doctype html><html><body>Back soon</body></html>',
};

/** Has a code sent at once, for which the club may say yes without a word. */
const SENDS_CODE = 'SrsPointsSmsVerificationScreen';

/** Pages and films from outside never load here. */
const FROM_OUTSIDE = /WebView|Video/;

beforeAll(async () => {
  await startApp({ member: '1001_1' });
  resending.pause = 10;
  // An iPhone's chat takes its time to get ready.
  Object.assign(patience, { start: 10, check: 10, opening: 100 });
});

afterEach(() => {
  phone.backend.desk.clear();
  notificationBannerStore.notificationBannerQueue = [];
});

describe.each(Object.entries(ANSWERS))('while services answer %s', (_kind, text) => {
  test.each(routesOf({ member: '1001_1' }))('$name', async route => {
    phone.backend.desk.faults.push({ text });
    const front = await openRoute(route);
    const kinds = front ? elementsIn(front).map(kindOf) : [];
    const has = (kind: string) => kinds.includes(kind);
    const seen = {
      hasFallen: !drawnRoot(),
      waits: has('ActivityIndicator') && !kinds.some(kind => FROM_OUTSIDE.test(kind!)),
      successes: notificationBannerStore.notificationBannerQueue.filter(
        ({ type }) => type === NotificationBannerTypes.SUCCESS,
      ),
    };
    if (seen.hasFallen) await draw();
    const isAccepted = route.name === SENDS_CODE && text !== ANSWERS['an error page'];
    const successes = isAccepted ? [expect.anything()] : [];
    expect(seen).toEqual({ hasFallen: false, waits: false, successes });
  });
});
