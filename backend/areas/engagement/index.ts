import path from 'node:path';

import express from 'express';

import { Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import { page } from '../../page';
import { webPages } from './pages';
import { wheel } from './wheel';

const WHEEL = path.join(__dirname, '../../media/wheel');

const WHEEL_TERMS: Record<string, string> = {
  'EN.html': page(
    'The wheel of fortune',
    '<p>One turn for each person. What you win is yours as soon as you are a member, or at once if you are one.</p>',
  ),
  'AR.html': page(
    'عجلة الحظ',
    '<p>لفة واحدة لكل شخص. ما تربحه لك فور انضمامك إلى النادي، أو في الحال إن كنت عضوًا.</p>',
  ),
};

/** Whom members have referred, by phone number. */
const createReferrals = () => new Map<string, string>();

/** The wheel of fortune, fan support, referrals. */
export const engagement: AreaRoutes = (services, club) => {
  const { main, content } = services;
  wheel(services, club);
  webPages(services, club);
  content.use('/UploadedImages/WOF', express.static(WHEEL, { maxAge: '1h' }));

  content.get('/uploadedimages/LEADS_WHEEL/T&C/:file', (request, response, next) => {
    const { file } = request.params;
    if (Object.hasOwn(WHEEL_TERMS, file)) response.send(WHEEL_TERMS[file]);
    else next();
  });

  main.post('/referrals/tvk', (request, response) => {
    const { membershipId } = signedInMember(club(), request);
    const referrals = club().part(createReferrals);
    const contacts = request.body.referralContacts as { name: string; phoneNumber: string }[];
    const known = contacts.find(({ phoneNumber }) => referrals.has(phoneNumber));
    if (known) {
      throw new Refusal(409, {
        code: 'ALREADY_REFERRED',
        message: say(
          request,
          `${known.name} has been referred already.`,
          `تم ترشيح ${known.name} من قبل.`,
        ),
      });
    }
    for (const { phoneNumber } of contacts) referrals.set(phoneNumber, membershipId);
    response.json({ data: {} });
  });
};
