import type { Request } from 'express';

import type { Club } from '../../club';
import { bearer, Refusal, requireServiceToken, say, type AreaRoutes } from '../../http';

const ONLINE = '2,3,9';

const systemSettings = [
  { name: 'PrimeMembership', settings: { showInMenu: true } },
  { name: 'Separation', settings: { showInMenu: true, allowedPaymentMethodIds: ONLINE } },
  { name: 'Travel', settings: { showInMenu: true, allowedPaymentMethodIds: ONLINE } },
  { name: 'Camps', settings: { showInMenu: true, allowedPaymentMethodIds: ONLINE } },
  { name: 'liveScooring', settings: { showInMenu: true } },
  { name: 'MemberPayments', settings: { showInMenu: true } },
  { name: 'Points', settings: { showInMenu: true } },
  { name: 'ETicketing', settings: { showInMenu: true, allowedPaymentMethodIds: ONLINE } },
  { name: 'SRS', settings: { allowedPaymentMethodIds: '3,4,9' } },
  { name: 'Renewal', settings: { allowedPaymentMethodIds: '2,3,4,9' } },
  { name: 'KenyaRenewal', settings: { allowedPaymentMethodIds: '3,8' } },
];

const appKeys: Record<string, { value: string; minimumVersion?: string }> = {
  'mobile-app/version': { value: '1.0.0', minimumVersion: '1.0.0' },
  RENEWAL_SCREEN_NAME: { value: 'renewalScreen' },
  SRS_TERMS_SCREEN: { value: 'termsAndConditionsScreen' },
};

/** Everybody has seen the notes but this member, whom the home screen therefore shows them to. */
const LATE_READER = '1004_1';
const createReaders = () => new Set<string>();

export const settings: AreaRoutes = ({ main, tv }, club) => {
  tv.get('/SystemSettings', (request, response) => {
    requireServiceToken(club(), request);
    response.json(systemSettings);
  });

  main.get('/app/configuration/keys', (_request, response) => {
    response.json({
      data: Object.entries(appKeys).map(([appConfigKey, { value }]) => ({ appConfigKey, value })),
    });
  });
  main.get('/app/configuration/keys/*key', (request, response) => {
    const key = request.params.key.join('/');
    if (!Object.hasOwn(appKeys, key)) throw new Refusal(404, { message: `No key ${key}` });
    response.json({ data: appKeys[key] });
  });

  main.get('/app/release-notes', (request, response) => {
    const releasesNotes = request.query.v === '1.0.0' ? [notesFor(club(), request)] : [];
    response.json({ data: { releasesNotes } });
  });
  main.post('/app/release-notes/seen/:id', (request, response) => {
    const reader = club().ownerOf('access', bearer(request));
    if (reader) club().part(createReaders).add(reader);
    response.json({ data: { releasesNotes: [notesFor(club(), request)] } });
  });

  main.get('/wheel/events/active-event', (_request, response) => {
    response.json({ data: { eventId: 1 } });
  });
};

function notesFor(club: Club, request: Request) {
  const reader = club.ownerOf('access', bearer(request));
  return {
    releaseNotesId: 1,
    title: say(request, 'The whole club on your phone', 'النادي كله على هاتفك'),
    body: JSON.stringify(
      document([
        say(
          request,
          'Show your card at the gate, spend your points and chat with the club, all in one place.',
          'أظهر بطاقتك عند البوابة واستخدم نقاطك وتحدث مع النادي، كل ذلك في مكان واحد.',
        ),
        say(
          request,
          'Arabic or English, dark or light: choose what suits you in the settings.',
          'بالعربية أو الإنجليزية، بمظهر داكن أو فاتح: اختر ما يناسبك من الإعدادات.',
        ),
      ]),
    ),
    userHasSeen: reader !== LATE_READER || club.part(createReaders).has(reader),
  };
}

/** A text as the club's editor stores it. */
const document = (paragraphs: string[]) => ({
  nodeType: 'document',
  data: {},
  content: paragraphs.map(value => ({
    nodeType: 'paragraph',
    data: {},
    content: [{ nodeType: 'text', value, marks: [], data: {} }],
  })),
});
