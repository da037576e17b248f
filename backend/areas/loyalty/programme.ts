import { Refusal, say, signedInMember, type AreaRoutes, type Text } from '../../http';
import type { Writer } from '../home/layout';
import { writerFor } from '../home/writer';
import { writePartner } from './offers';
import { categories, partners } from './partners';
import { lifetimePoints, walletOf, type Entry } from './wallets';

interface Way {
  points: number;
  title: Text;
  preview: Text;
  /** HTML. */
  description: Text;
}

const ways: Way[] = [
  {
    points: 500,
    title: ['Bring a friend', 'ادعُ صديقًا'],
    preview: ['For each friend who becomes a member.', 'عن كل صديق ينضم إلى النادي.'],
    description: [
      '<p>Tell us who would enjoy the club. Once your friend has signed up, <b>500 points</b> are yours.</p><p>There is no limit: ten friends bring 5,000 points.</p>',
      '<p>أخبرنا بمن قد يستمتع بالنادي، وفور اشتراك صديقك تحصل على <b>500 نقطة</b>.</p><p>لا يوجد حد أقصى: عشرة أصدقاء يعني 5000 نقطة.</p>',
    ],
  },
  {
    points: 250,
    title: ['Renew before the year ends', 'جدّد قبل نهاية العام'],
    preview: ['Once a year, for the whole family.', 'مرة كل عام لجميع أفراد العائلة.'],
    description: [
      '<p>Renew your membership at least <b>two weeks early</b>, in the app or at any reception, and the points are in your wallet the next day.</p>',
      '<p>جدّد عضويتك قبل موعدها <b>بأسبوعين على الأقل</b> من التطبيق أو في أي استقبال، وستجد النقاط في محفظتك في اليوم التالي.</p>',
    ],
  },
  {
    points: 100,
    title: ['Ten visits in a month', 'عشر زيارات في الشهر'],
    preview: ['Your card at the gate is enough.', 'يكفي إظهار بطاقتك عند البوابة.'],
    description: [
      '<p>Every scan at the gate counts as a visit, once a day:</p><ul><li>ten visits bring 100 points</li><li>twenty bring another 100</li></ul>',
      '<p>يُحسب كل مرور من البوابة زيارة واحدة في اليوم:</p><ul><li>عشر زيارات تمنحك 100 نقطة</li><li>وعشرون زيارة تمنحك 100 أخرى</li></ul>',
    ],
  },
];

const trophies: [picture: string, points: number, title: Text][] = [
  ['bronze', 1_000, ['Warmed up', 'مرحلة الإحماء']],
  ['silver', 5_000, ['Regular', 'لاعب دائم']],
  ['gold', 15_000, ['Star of the club', 'نجم النادي']],
  ['platinum', 40_000, ['Legend', 'أسطورة']],
];

const writeWay = ({ say }: Writer, { points, title, preview }: Way) => ({
  velkoraFeaturedId: ways.findIndex(way => way.title === title) + 1,
  points,
  title: say(...title),
  preview: say(...preview),
});

const noSuchThing = (request: Parameters<typeof say>[0]) =>
  new Refusal(404, {
    code: 'NOT_FOUND',
    message: say(request, 'This is no longer there.', 'لم يعد هذا متاحًا.'),
  });

/** What the programme tells: partners, ways to earn, trophies, and how the member has done so far. */
export const programme: AreaRoutes = ({ main }, club) => {
  const sendLog = (path: string, kind: 'collected' | 'exchanged', names: [string, string]) =>
    main.get(path, (request, response) => {
      const writer = writerFor(request);
      const wallet = walletOf(club(), signedInMember(club(), request));
      const [cashName, pointsName] = names;
      const write = ({ partner, cash, points, ends }: Entry) => ({
        partner: writePartner(writer, partner),
        [cashName]: cash,
        [pointsName]: points,
        expirationDate: writer.day(ends),
      });
      response.json({ data: (wallet?.[kind] ?? []).map(write) });
    });
  sendLog('/velkora/users/points/collection', 'collected', ['spentCash', 'wonPoints']);
  sendLog('/velkora/users/points/exchange', 'exchanged', ['wonCash', 'spentPoints']);

  main.get('/velkora/users/me/lifetimePoints', (request, response) => {
    const wallet = walletOf(club(), signedInMember(club(), request));
    response.json({ data: { lifetimePoints: wallet ? lifetimePoints(wallet) : 0 } });
  });

  main.get('/velkora/trophies', (request, response) => {
    const { say, picture } = writerFor(request);
    response.json({
      data: trophies.map(([name, points, title]) => ({
        title: say(...title),
        points,
        activeImageURL: picture(`trophy-${name}`),
        dimmedImageURL: picture(`trophy-${name}-dim`),
      })),
    });
  });

  main.get('/velkora/partners', (request, response) => {
    const writer = writerFor(request);
    const { categoryId } = request.query;
    const shown = partners.filter(
      ({ countries, category }) =>
        countries.includes(writer.country) &&
        (categoryId === undefined || category.id === Number(categoryId)),
    );
    response.json({ data: shown.map(partner => writePartner(writer, partner)) });
  });

  main.get('/velkora/partners/categories', (request, response) => {
    const { country, say } = writerFor(request);
    const shown = categories.filter(category =>
      partners.some(
        partner => partner.category === category && partner.countries.includes(country),
      ),
    );
    response.json({
      data: shown.map(({ id, title }) => ({ velkoraPartnerCategoryId: id, title: say(...title) })),
    });
  });

  main.get('/velkora/partners/:id/branches', (request, response) => {
    const partner = partners.find(({ id }) => String(id) === request.params.id);
    if (!partner) throw noSuchThing(request);
    response.json({ data: partner.branches.map(name => ({ name: say(request, ...name) })) });
  });

  main.get('/velkora/featured', (request, response) => {
    response.json({ data: ways.map(way => writeWay(writerFor(request), way)) });
  });

  main.get('/velkora/featured/:id', (request, response) => {
    const way = ways[Number(request.params.id) - 1] as Way | undefined;
    if (!way) throw noSuchThing(request);
    const description = say(request, ...way.description);
    response.json({ data: { ...writeWay(writerFor(request), way), description } });
  });

  main.get('/velkora/about', (request, response) => {
    const film = `${request.protocol}://${request.get('host')}/content/media/academies-intro.mp4`;
    response.json({ data: { media: [{ type: 'VIDEO', url: film }] } });
  });
};
