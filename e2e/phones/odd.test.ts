import { resending } from '@/core/api/mainClient';
import { notificationBannerStore, NotificationBannerTypes } from '@/core/banner';
import { patience } from '@/feedback/chat/BackgroundChat';

import { draw, drawnRoot, elementsIn, kindOf, phone, startApp, until } from './app';
import { openRoute, routesOf, screenInFront } from './routes';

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

/** Whether the screen in front still turns its spinner; one that leads elsewhere waits no longer. */
function isWaiting(): boolean {
  const front = screenInFront();
  const kinds = front ? elementsIn(front).map(kindOf) : [];
  return (
    kinds.includes('ActivityIndicator') && !kinds.some(kind => kind && FROM_OUTSIDE.test(kind))
  );
}

describe.each(Object.entries(ANSWERS))('while services answer %s', (_kind, text) => {
  test.each(routesOf({ member: '1001_1' }))('$name', async route => {
    phone.backend.desk.faults.push({ text });
    await openRoute(route);
    const hasFallen = !drawnRoot();
    if (hasFallen) await draw();
    expect(hasFallen).toBe(false);
    await until('end of the wait', () => !isWaiting());

    const mayAccept = route.name === SENDS_CODE && text !== ANSWERS['an error page'];
    const successes = notificationBannerStore.notificationBannerQueue.filter(
      ({ type }) => type === NotificationBannerTypes.SUCCESS,
    );
    if (!mayAccept) expect(successes).toEqual([]);
  });
});
