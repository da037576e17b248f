import { navigationTexts } from '../../texts/navigation';
import { offers, typeOf } from '../loyalty/offers';
import {
  button,
  card,
  redirect,
  row,
  slider,
  title,
  ways,
  widget,
  type ScreenText,
  type Writer,
} from './layout';

/** What the app shows without internet; it must not need any picture. */
export const offlineGuests: ScreenText = ({ country, say }) => {
  const number = country === 'KE' ? 'KENYA_MENU_CALL_US_NUMBER' : 'MENU_CALL_US_NUMBER';
  return [
    row(
      10,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'CONTRAST',
        title: say('You are offline', 'أنت غير متصل بالإنترنت'),
        description: say(
          'Call us any day from 9:00 to 21:00, or pull down once you are back online.',
          'اتصل بنا يوميًا من 9 صباحًا إلى 9 مساءً، أو اسحب الشاشة لأسفل عند عودة الاتصال.',
        ),
        isFullButton: true,
        ...button(say('Call the club', 'اتصل بالنادي'), {
          link: `tel:${navigationTexts[number][0]}`,
        }),
      }),
    ),
  ];
};

export const offlineMembers: ScreenText = writer => {
  const { country, say } = writer;
  // The Kenyan club has no card in the app.
  if (country === 'KE') return offlineGuests(writer);
  return [
    row(
      8,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'CONTRAST',
        title: say('You are offline', 'أنت غير متصل بالإنترنت'),
        description: say(
          'Your membership card works all the same. Pull down once you are back online.',
          'بطاقة عضويتك تعمل رغم ذلك. اسحب الشاشة لأسفل عند عودة الاتصال.',
        ),
      }),
    ),
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle: say('Show my membership card', 'عرض بطاقة عضويتي'),
        isImageArrow: true,
        ...redirect('qrModalScreen'),
      }),
    ),
  ];
};

export const offersToSee = (writer: Writer) => {
  const current = offers.filter(
    ({ countries, ends }) => countries.includes(writer.country) && ends > 0,
  );
  return slider(15, {
    header: [writer.say('For your points', 'مقابل نقاطك'), 'velkoraOffersScreen'],
    itemWidth: 18,
    items: current.slice(0, 4).map(offer =>
      widget('IMAGE_WIDGET', {
        imageURL: writer.picture(offer.picture),
        iconImage: '',
        descriptionTitle: writer.say(...offer.title),
        descriptionSubTitle: writer.say(...offer.partner.name),
        ...card({
          route: 'velkoraOfferDetailsScreen',
          id: offer.id,
          params: { offerType: typeOf(offer) },
        }),
      }),
    ),
  });
};

export const joinAcademies = (writer: Writer) =>
  ways(writer, [
    [['My academies', 'أكاديمياتي'], 'ball', 'SportsReservations'],
    [['Register for an academy', 'سجّل في أكاديمية'], 'plusCircle', 'AddSportScreen'],
    [['Add a player to your account', 'أضف لاعبًا إلى حسابك'], 'userAdd', 'AddPlayerScreen'],
  ]);

export const velkoraWithPoints: ScreenText = writer => [
  row(14, widget('POINTS_WIDGET')),
  offersToSee(writer),
  ...ways(writer, [
    [['Where to spend points', 'أين تستخدم نقاطك'], 'pin', 'velkoraPartnersScreen'],
    [['Ways to earn', 'طرق كسب النقاط'], 'points', 'VelkoraFeaturedScreen'],
  ]),
];

export const velkoraNoPoints: ScreenText = writer => [
  row(13, widget('NO_POINTS_WIDGET')),
  offersToSee(writer),
];

const accountControl =
  (isMainMember: boolean): ScreenText =>
  writer => [
    row(23, widget('ACCOUNT_CONTROL_WIDGET')),
    ...(isMainMember
      ? ways(writer, [[['Family wallet', 'محفظة العائلة'], 'users', 'velkoraFamilyMembersScreen']])
      : []),
    ...ways(writer, [
      [['Points history', 'سجل النقاط'], 'renewal', 'velkoraLogScreen'],
      [['Trophies', 'الجوائز'], 'trophy', 'velkoraTrophiesDetails'],
      [['Pay in instalments', 'الدفع بالتقسيط'], 'cash', 'easyFinanceAboutScreen'],
      [['About Velkora', 'عن فيلكورا'], 'velkora', 'velkoraAboutScreen'],
    ]),
  ];

export const accountControlMain = accountControl(true);
export const accountControlOthers = accountControl(false);

export const returnPolicy: ScreenText = ({ say }) => [
  title(say('Returns', 'الإرجاع')),
  row(
    8,
    widget('DESCRIPTION_WIDGET', {
      text: say(
        'Bring unworn items with their label back to any branch within 14 days. The money returns the way it was paid.',
        'أعد المنتجات غير المستخدمة ببطاقتها إلى أي فرع خلال 14 يومًا، ويُرد المبلغ بطريقة الدفع نفسها.',
      ),
    }),
  ),
];

export const shopTerms: ScreenText = ({ say }) => [
  title(say('Terms of the club shop', 'شروط متجر النادي')),
  row(
    8,
    widget('DESCRIPTION_WIDGET', {
      text: say(
        'Prices include taxes. Orders are ready at the branch that you choose within three working days.',
        'الأسعار شاملة الضرائب. تكون الطلبات جاهزة في الفرع الذي تختاره خلال ثلاثة أيام عمل.',
      ),
    }),
  ),
];
