import type { Text } from '../../http';
import type { Person } from '../../people';
import type { Writer } from '../home/layout';
import { coffee, diving, pharmacy, safari, sport, terrace, travel, type Partner } from './partners';

export interface Offer {
  id: number;
  countries: Person['country'][];
  partner: Partner;
  title: Text;
  picture: string;
  /** HTML, like the steps. */
  description: Text;
  terms: Text;
  /** Days until it ends; those of the past are over. */
  ends: number;
  /** The beginning of the codes that it gives out; one without codes is redeemed by its steps. */
  code?: string;
  steps?: Text;
  link?: { route: string } | { address: string };
  isHotDeal?: boolean;
}

const ONCE: Text = [
  'One code for each member. Not valid together with other discounts.',
  'رمز واحد لكل عضو، ولا يُجمع العرض مع خصومات أخرى.',
];

export const offers: Offer[] = [
  {
    id: 1,
    countries: ['EG', 'KE', 'MU'],
    partner: terrace,
    title: ['20% off at the club’s restaurants', 'خصم 20% في مطاعم النادي'],
    picture: 'restaurant-terrace',
    description: [
      '<p>Breakfast by the pool or lunch after the match: <b>20% less</b> on the whole bill, for you and your family.</p><ul><li>Every day until 17:00</li><li>In all restaurants of the club</li></ul>',
      '<p>إفطار بجوار المسبح أو غداء بعد المباراة: <b>خصم 20%</b> على الفاتورة كاملة لك ولعائلتك.</p><ul><li>يوميًا حتى الخامسة مساءً</li><li>في جميع مطاعم النادي</li></ul>',
    ],
    terms: [
      'For tables of up to eight people. Delivery is not included.',
      'للطاولات حتى ثمانية أشخاص، ولا يشمل العرض خدمة التوصيل.',
    ],
    ends: 45,
    steps: [
      '<ol><li>Tell your waiter before you ask for the bill.</li><li>Show your membership card in the app.</li><li>The discount is taken off at once.</li></ol>',
      '<ol><li>أخبر النادل قبل طلب الفاتورة.</li><li>أظهر بطاقة عضويتك في التطبيق.</li><li>يُخصم المبلغ فورًا.</li></ol>',
    ],
    link: { route: 'qrModalScreen' },
  },
  {
    id: 2,
    countries: ['EG'],
    partner: coffee,
    title: ['Your second coffee is on us', 'قهوتك الثانية علينا'],
    picture: 'coffee',
    description: [
      '<p>Bring a friend to any Bean Street and pay for <b>one coffee only</b>. Choose any size and any roast.</p>',
      '<p>اصطحب صديقًا إلى أي فرع من بين ستريت وادفع ثمن <b>قهوة واحدة فقط</b>، بأي حجم وأي تحميص.</p>',
    ],
    terms: ONCE,
    ends: 20,
    code: 'BEAN',
  },
  {
    id: 3,
    countries: ['EG'],
    partner: sport,
    title: ['15% off rackets and shoes', 'خصم 15% على المضارب والأحذية'],
    picture: 'padel',
    description: [
      '<p>New season, new grip: <b>15% less</b> on padel and tennis rackets, court shoes and bags, in the shops and online.</p>',
      '<p>موسم جديد بمضرب جديد: <b>خصم 15%</b> على مضارب البادل والتنس وأحذية الملاعب والحقائب، في المتاجر وعلى الإنترنت.</p>',
    ],
    terms: ONCE,
    ends: 33,
    code: 'MATCH',
  },
  {
    id: 4,
    countries: ['EG'],
    partner: travel,
    title: ['EGP 1,000 off a week by the Red Sea', 'خصم 1000 جنيه على أسبوع في البحر الأحمر'],
    picture: 'red-sea',
    description: [
      '<p>Seven nights with breakfast in Hurghada, Marsa Alam or Dahab. Flights from Cairo can be added.</p>',
      '<p>سبع ليالٍ شاملة الإفطار في الغردقة أو مرسى علم أو دهب، مع إمكانية إضافة الطيران من القاهرة.</p>',
    ],
    terms: [
      'For bookings of two people or more. Public holidays are excluded.',
      'للحجوزات من شخصين فأكثر، ولا يسري العرض في العطلات الرسمية.',
    ],
    ends: 60,
    steps: [
      '<ol><li>Choose hotel and dates on the page of Blue Wing Travel.</li><li>Enter your membership number as the voucher.</li><li>Pay what is left.</li></ol>',
      '<ol><li>اختر الفندق والمواعيد من موقع بلو وينج للسفر.</li><li>أدخل رقم عضويتك في خانة القسيمة.</li><li>ادفع المبلغ المتبقي.</li></ol>',
    ],
    link: { address: 'https://example.com/red-sea' },
  },
  {
    id: 5,
    countries: ['EG'],
    partner: pharmacy,
    title: ['10% off vitamins and sports care', 'خصم 10% على الفيتامينات ومستلزمات الرياضيين'],
    picture: 'offer-health',
    description: [
      '<p>Everything for the day after training: vitamins, tapes, bandages and creams at <b>10% less</b>.</p>',
      '<p>كل ما تحتاجه بعد التمرين: فيتامينات وأشرطة وأربطة وكريمات <b>بخصم 10%</b>.</p>',
    ],
    terms: ONCE,
    ends: 12,
    code: 'GREEN',
  },
  {
    id: 6,
    countries: ['EG'],
    partner: sport,
    title: ['Two tubes of balls for one', 'علبتا كرات بسعر واحدة'],
    picture: 'tennis',
    description: [
      '<p>Buy a tube of tennis or padel balls and take a second one home.</p>',
      '<p>اشترِ علبة كرات تنس أو بادل واحصل على الثانية مجانًا.</p>',
    ],
    terms: ONCE,
    ends: -18,
    code: 'BALLS',
    isHotDeal: true,
  },
  {
    id: 7,
    countries: ['MU'],
    partner: diving,
    title: ['Two dives for the price of one', 'غطستان بسعر واحدة'],
    picture: 'lagoon',
    description: [
      '<p>Discover the reef with a guide. Equipment and the boat are included.</p>',
      '<p>اكتشف الشعاب المرجانية مع مرشد. العرض يشمل المعدات والقارب.</p>',
    ],
    terms: ONCE,
    ends: 28,
    code: 'REEF',
  },
  {
    id: 8,
    countries: ['KE'],
    partner: safari,
    title: ['A morning with the giraffes, 15% off', 'صباح مع الزرافات بخصم 15%'],
    picture: 'safari',
    description: [
      '<p>Four hours in Nairobi National Park with a guide, tea and a packed breakfast: <b>15% less</b> for you and your guests.</p>',
      '<p>أربع ساعات في حديقة نيروبي الوطنية مع مرشد وشاي وإفطار: <b>خصم 15%</b> لك ولضيوفك.</p>',
    ],
    terms: [
      'Cars leave at 6:00 from the club. Park fees are not included.',
      'تنطلق السيارات من النادي في السادسة صباحًا، ولا يشمل العرض رسوم الحديقة.',
    ],
    ends: 40,
    steps: [
      '<ol><li>Book your morning on the page of Acacia Drives.</li><li>Enter your membership number as the voucher.</li><li>Show your membership in the app when you get on.</li></ol>',
      '<ol><li>احجز موعدك من موقع أكاسيا درايفز.</li><li>أدخل رقم عضويتك في خانة القسيمة.</li><li>أظهر عضويتك في التطبيق عند الركوب.</li></ol>',
    ],
    link: { address: 'https://example.com/acacia-drives' },
  },
];

export const typeOf = ({ code }: Offer) => (code ? 'DSQUARES' : 'CUSTOM');

export const writePartner = ({ say, picture }: Writer, { id, name, sign, category }: Partner) => ({
  velkoraPartnerId: id,
  name: say(...name),
  image: picture(sign),
  category: { velkoraPartnerCategoryId: category.id, title: say(...category.title) },
});

/** The offer as the main API sends it. */
export function write(writer: Writer, offer: Offer, code: string | undefined) {
  const { say, picture, day } = writer;
  const { id, partner, steps, link } = offer;
  return {
    offerId: id,
    title: say(...offer.title),
    description: say(...offer.description),
    terms: say(...offer.terms),
    image: picture(offer.picture),
    partner: writePartner(writer, partner),
    status: code ? 'subscribed' : 'unsubscribed',
    expirationDate: day(offer.ends),
    type: typeOf(offer),
    isHotDeal: offer.isHotDeal ?? false,
    code,
    steps: steps && say(...steps),
    ...(link &&
      ('route' in link
        ? { navigationType: 'INTERNAL', navigationEntityId: link.route }
        : { navigationType: 'EXTERNAL', navigationURI: link.address })),
  };
}
