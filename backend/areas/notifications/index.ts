import type { Request } from 'express';

import { pictureAddress, Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import { inboxOf, publicNotices, type Notice } from './inbox';

const createPhones = () => new Map<string, { deviceId: string; fcmToken: string }>();

const refuse = (request: Request) =>
  new Refusal(422, {
    code: 422,
    reason: 'INVALID_REQUEST',
    message: say(request, 'Something is missing.', 'هناك بيانات ناقصة.'),
  });

/** What the club tells its members and its guests, and where their phones are reached. */
export const notifications: AreaRoutes = ({ main }, club) => {
  main.get('/users/me/notifications', (request, response) => {
    const { notices } = inboxOf(club(), signedInMember(club(), request));
    const { seen } = request.query;
    const wanted = seen === 'false' ? notices.filter(notice => !notice.seen) : notices;
    response.json({ data: page(request, wanted).map(notice => entry(request, notice)) });
  });

  main.get('/notifications', (request, response) => {
    const { availableCountries, startDate } = request.query;
    const from = startDate ? Date.parse(String(startDate)) : 0;
    const wanted = publicNotices(club()).filter(
      ({ country, createdAt }) =>
        (!availableCountries || country === availableCountries) && Date.parse(createdAt) > from,
    );
    const entries = page(request, wanted).map(notice => entry(request, notice));
    // Whether a guest has seen something only their phone knows.
    response.json({ data: entries.map(({ seen: _, ...rest }) => rest) });
  });

  main.post('/users/me/notifications/:id/seen', (request, response) => {
    const { notices } = inboxOf(club(), signedInMember(club(), request));
    const notice = notices.find(
      ({ notificationId }) => notificationId === Number(request.params.id),
    );
    if (!notice) {
      throw new Refusal(404, {
        code: 404,
        reason: 'NOT_FOUND',
        message: say(request, 'There is no such notification.', 'لا يوجد إشعار بهذا الرقم.'),
      });
    }
    notice.seen = true;
    response.json({ data: entry(request, notice) });
  });

  main.put('/users/notification-counter-reset-time', (request, response) => {
    inboxOf(club(), signedInMember(club(), request)).countedFrom = new Date().toISOString();
    response.json({ data: {} });
  });

  main.put('/users/fcmToken', (request, response) => {
    const { membershipId } = signedInMember(club(), request);
    const { deviceId, fcmToken } = request.body;
    if (!deviceId || !fcmToken) throw refuse(request);
    club().part(createPhones).set(membershipId, { deviceId, fcmToken });
    response.json({ data: {} });
  });
};

function page(request: Request, notices: Notice[]): Notice[] {
  const number = Number(request.query.pageNumber ?? 1);
  const size = Number(request.query.pageSize ?? 10);
  if (!(Number.isInteger(number) && number > 0 && size > 0 && size <= 100)) throw refuse(request);
  return notices.slice((number - 1) * size, number * size);
}

function entry(request: Request, { story, details, ...notice }: Notice) {
  const [english, arabic] = [story.english(details), story.arabic(details)];
  return {
    notificationId: notice.notificationId,
    createdAt: notice.createdAt,
    seen: notice.seen,
    title: say(request, english[0], arabic[0]),
    body: say(request, english[1], arabic[1]),
    type: story.type,
    entityType: story.entityType,
    entityId: typeof story.entityId === 'function' ? story.entityId(details) : story.entityId,
    imageURL: story.picture && pictureAddress(request, `${story.picture}-upright`),
    link: story.link,
    showTitle: !!story.picture,
    channelId: story.channelId,
  };
}
