import path from 'node:path';

import type { Request } from 'express';

import icons from '../../../src/assets/drawings/icons';
import { Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import * as egypt from './egypt';
import * as everywhere from './everywhere';
import * as kenya from './kenya';
import { layOut, type IconName, type ScreenText, type Writer } from './layout';
import * as mauritius from './mauritius';

interface Screen {
  text: ScreenText;
  forMembers?: boolean;
}

const screens: Partial<Record<string, Screen>> = {
  HOME_SCREEN_MEMBER: { text: egypt.members, forMembers: true },
  HOME_SCREEN_NON_MEMBER: { text: egypt.guests },
  LEAD_CUSTOM_SCREEN: { text: egypt.leads },
  OTHER_BENFITS_CUSTOM_SCREEN: { text: egypt.otherBenefits, forMembers: true },
  KEN_HOME_SCREEN_MEMBER: { text: kenya.members, forMembers: true },
  KEN_HOME_SCREEN_NON_MEMBER: { text: kenya.guests },
  KENYA_MEMBER_INFO_CUSTOM_SCREEN: { text: kenya.memberInfo },
  MAURITIUS_CUSTOM_SCREEN_MEMBERS: { text: mauritius.members, forMembers: true },
  MAURITIUS_CUSTOM_SCREEN_NONMEMBERS: { text: mauritius.guests },
  OFFLINE_MEMBERS_SCREEN: { text: everywhere.offlineMembers },
  OFFLINE_NON_MEMBERS_SCREEN: { text: everywhere.offlineGuests },
  VELKORA_WITH_POINTS_SCREEN: { text: everywhere.velkoraWithPoints, forMembers: true },
  VELKORA_NO_POINTS_SCREEN: { text: everywhere.velkoraNoPoints, forMembers: true },
  CONTROL_ACCOUNT_MAIN_MEMBERS_SCREEN: { text: everywhere.accountControlMain, forMembers: true },
  CONTROL_ACCOUNT_NON_MAIN_MEMBERS_SCREEN: {
    text: everywhere.accountControlOthers,
    forMembers: true,
  },
  FANSHOP_RETURN_POLICY: { text: everywhere.returnPolicy },
  FANSHOP_TERMS_CONDITIONS: { text: everywhere.shopTerms },
};

const gallery: { file: string; branchId: number; academyId?: number }[] = [
  { file: 'club-cairo.webp', branchId: 1 },
  { file: 'pool-cairo.webp', branchId: 2, academyId: 2 },
  { file: 'football-night.webp', branchId: 1, academyId: 1 },
  { file: 'tennis.webp', branchId: 3, academyId: 3 },
  { file: 'restaurant-terrace.webp', branchId: 1 },
  { file: 'padel.webp', branchId: 2 },
  { file: 'gymnastics.webp', branchId: 2, academyId: 4 },
];

const DAY = 24 * 60 * 60 * 1000;

const writerFor = (request: Request): Writer => ({
  say: (english, arabic) => say(request, english, arabic),
  picture: file => `${request.protocol}://${request.get('host')}/content/media/${file}`,
  icon: name => `${request.protocol}://${request.get('host')}/content/icons/${name}.svg`,
  day: fromNow =>
    new Intl.DateTimeFormat(say(request, 'en-GB', 'ar-EG'), {
      day: 'numeric',
      month: 'long',
    }).format(Date.now() + fromNow * DAY),
});

/** The screens that the app lets the server lay out, and the club's pictures and advertisements. */
export const home: AreaRoutes = ({ main, content }, club) => {
  content.get('/icons/:file', (request, response) => {
    const name = path.parse(request.params.file).name;
    if (!Object.hasOwn(icons, name)) throw new Refusal(404, { message: 'No such icon' });
    response
      .type('svg')
      .set('Cache-Control', 'max-age=3600')
      .send(
        `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" color="#BFA600" stroke-width="1.75">${icons[name as IconName]}</svg>`,
      );
  });

  main.get('/custom-screens/:name', (request, response) => {
    const screen = screens[request.params.name];
    if (!screen) {
      throw new Refusal(404, {
        code: 404,
        reason: 'NOT_FOUND',
        message: say(request, 'There is no such screen.', 'لا توجد شاشة بهذا الاسم.'),
      });
    }
    if (screen.forMembers) signedInMember(club(), request);
    response.json({ data: layOut(screen.text(writerFor(request))) });
  });

  main.get('/homeFeeds/cards', (request, response) => {
    if (request.query.privacy !== 'public') signedInMember(club(), request);
    const { say, picture } = writerFor(request);
    const card = {
      cardId: 1,
      title: say('Welcome to the club', 'أهلًا بك في النادي'),
      imageURL: picture('club-cairo.webp'),
    };
    response.json({ data: Number(request.query.page) > 1 ? [] : [card] });
  });

  main.get('/gallery', (request, response) => {
    const { branchId, academyId } = request.query;
    const { picture } = writerFor(request);
    const shown = gallery.filter(
      item =>
        (!branchId || item.branchId === Number(branchId)) &&
        (!academyId || item.academyId === Number(academyId)),
    );
    response.json({ data: shown.map(({ file }) => ({ imageURL: picture(file) })) });
  });

  main.get('/ads', (request, response) => {
    const ad = {
      advertisementId: 1,
      backgroundImageURL: writerFor(request).picture('padel.webp'),
      externalLink: 'https://example.com/padel-league',
    };
    response.json({ data: [ad] });
  });

  main.get('/general-ads/active', (request, response) => {
    const { say, picture } = writerFor(request);
    response.json({
      data: {
        generalAdId: 1,
        title: say('Open day in New Cairo', 'يوم مفتوح في القاهرة الجديدة'),
        imageURL: picture('pool-cairo.webp'),
      },
    });
  });
};
