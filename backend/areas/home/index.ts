import { Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import { isRenewalDue } from '../payments/renewals';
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
    text: writer => (writer.country === 'MU' ? mauritius : egypt).leads(writer),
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

const gallery: { file: string; branchId: number; academyId?: number }[] = [
  { file: 'club-cairo', branchId: 1 },
  { file: 'pool-cairo', branchId: 2, academyId: 2 },
  { file: 'football-night', branchId: 1, academyId: 1 },
  { file: 'tennis', branchId: 3, academyId: 3 },
  { file: 'restaurant-terrace', branchId: 1 },
  { file: 'padel', branchId: 2 },
  { file: 'gymnastics', branchId: 2, academyId: 4 },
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
    const isDue = person && isRenewalDue(club(), person);
    response.json({ data: layOut(screen.text({ ...writerFor(request), isRenewalDue: isDue })) });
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
