import { branches } from '../../branches';
import { Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import { hasAnsweredSurvey } from '../feedback/survey';
import { isRenewalDue } from '../payments/renewals';
import { isCardSent } from '../renewal/delivery';
import * as egypt from './egypt';
import * as everywhere from './everywhere';
import * as kenya from './kenya';
import { layOut, type ScreenText } from './layout';
import * as mauritius from './mauritius';
import { servePictures, writerFor } from './writer';

interface Screen {
  text: ScreenText;
  forMembers?: boolean;
}

const screens: Partial<Record<string, Screen>> = {
  HOME_SCREEN_MEMBER: { text: egypt.members, forMembers: true },
  HOME_SCREEN_NON_MEMBER: { text: egypt.guests },
  LEAD_CUSTOM_SCREEN: {
    text: writer => ({ EG: egypt, KE: kenya, MU: mauritius })[writer.country].leads(writer),
  },
  OTHER_BENFITS_CUSTOM_SCREEN: { text: egypt.otherBenefits, forMembers: true },
  KEN_HOME_SCREEN_MEMBER: { text: kenya.members, forMembers: true },
  KEN_HOME_SCREEN_NON_MEMBER: { text: kenya.guests },
  KENYA_MEMBER_INFO_CUSTOM_SCREEN: { text: kenya.memberInfo },
  MAURITIUS_CUSTOM_SCREEN_MEMBERS: { text: mauritius.members, forMembers: true },
  MAURITIUS_CUSTOM_SCREEN_NONMEMBERS: { text: mauritius.guests },
  OFFLINE_MEMBERS_SCREEN: { text: everywhere.offlineMembers },
  OFFLINE_NON_MEMBERS_SCREEN: { text: everywhere.offlineGuests },
  VELKORA_WITH_POINTS_SCREEN: { text: everywhere.velkoraWithPoints },
  VELKORA_NO_POINTS_SCREEN: { text: everywhere.velkoraNoPoints },
  CONTROL_ACCOUNT_MAIN_MEMBERS_SCREEN: { text: everywhere.accountControlMain, forMembers: true },
  CONTROL_ACCOUNT_NON_MAIN_MEMBERS_SCREEN: {
    text: everywhere.accountControlOthers,
    forMembers: true,
  },
  FANSHOP_RETURN_POLICY: { text: everywhere.returnPolicy },
  FANSHOP_TERMS_CONDITIONS: { text: everywhere.shopTerms },
};

interface Shown {
  file: string;
  branchId: number;
  academyId?: number;
  /** 1 belongs to an article, 2 to an event, 3 to the branch itself. */
  categoryId: number;
  film?: string;
}

const gallery: Shown[] = [
  { file: 'club-cairo', branchId: 1, categoryId: 3 },
  { file: 'pool-cairo', branchId: 2, academyId: 2, categoryId: 3 },
  { file: 'football-night', branchId: 1, academyId: 1, categoryId: 2 },
  { file: 'kids-football', branchId: 1, academyId: 1, categoryId: 3, film: 'academies-intro' },
  { file: 'tennis', branchId: 3, academyId: 3, categoryId: 2 },
  { file: 'restaurant-terrace', branchId: 1, categoryId: 3 },
  { file: 'padel', branchId: 2, categoryId: 2 },
  { file: 'gymnastics', branchId: 2, academyId: 4, categoryId: 1 },
  { file: 'champions-cup', branchId: 1, academyId: 1, categoryId: 1 },
  { file: 'kids-swimming', branchId: 2, academyId: 2, categoryId: 2 },
  { file: 'pool-night', branchId: 1, categoryId: 3 },
  { file: 'squash', branchId: 3, categoryId: 2 },
  { file: 'horse-riding', branchId: 3, categoryId: 1 },
  { file: 'club-mauritius', branchId: 5, categoryId: 3 },
  { file: 'pool-mauritius', branchId: 5, categoryId: 3 },
  { file: 'martial-arts', branchId: 5, categoryId: 2 },
];

/** The screens that the app lets the server lay out, and the club's pictures and advertisements. */
export const home: AreaRoutes = ({ main, content }, club) => {
  servePictures(content);

  main.get('/custom-screens/:name', (request, response) => {
    const screen = screens[request.params.name];
    if (!screen) {
      throw new Refusal(404, {
        code: 404,
        reason: 'NOT_FOUND',
        message: say(request, 'There is no such screen.', 'لا توجد شاشة بهذا الاسم.'),
      });
    }
    const person = screen.forMembers && signedInMember(club(), request);
    const writer = {
      ...writerFor(request),
      isRenewalDue: person && isRenewalDue(club(), person),
      isCardSent: person && isCardSent(club(), person),
      hasSurvey: person && !hasAnsweredSurvey(club(), person),
    };
    response.json({ data: layOut(screen.text(writer)) });
  });

  main.get('/homeFeeds/cards', (request, response) => {
    if (request.query.privacy !== 'public') signedInMember(club(), request);
    const { say, picture } = writerFor(request);
    const card = {
      cardId: 1,
      title: say('Welcome to the club', 'أهلًا بك في النادي'),
      imageURL: picture('club-cairo'),
    };
    response.json({ data: Number(request.query.page) > 1 ? [] : [card] });
  });

  main.get('/gallery', (request, response) => {
    const { branchId, academyId, categoryId } = request.query;
    const { country, picture } = writerFor(request);
    const shown = gallery.filter(
      item =>
        (!branchId || item.branchId === Number(branchId)) &&
        (!academyId || item.academyId === Number(academyId)) &&
        (!categoryId || item.categoryId === Number(categoryId)) &&
        branches.some(branch => branch.branchId === item.branchId && branch.country === country),
    );
    response.json({
      data: shown.map(({ file, film }) => ({
        imageURL: picture(file),
        videoURL: film ? picture(film).replace('.webp', '.mp4') : '',
      })),
    });
  });

  main.get('/ads', (request, response) => {
    const ad = {
      advertisementId: 1,
      backgroundImageURL: writerFor(request).picture('padel'),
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
        imageURL: picture('pool-cairo'),
      },
    });
  });
};
