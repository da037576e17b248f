import {
  button,
  card,
  greeting,
  redirect,
  row,
  shortcuts,
  slider,
  title,
  widget,
  type ScreenText,
  type Writer,
} from './layout';

const news = ({ say, picture, day }: Writer) =>
  slider(15, {
    pages: true,
    items: [
      widget('IMAGE_WIDGET', {
        title: say(
          `Nairobi 10K: register before ${day(16)}`,
          `سباق نيروبي ١٠ كم: سجّل قبل ${day(16)}`,
        ),
        imageURL: picture('athletics'),
        ...card('newsList'),
      }),
      widget('IMAGE_WIDGET', {
        title: say('The garden terrace is open again', 'افتتاح شرفة الحديقة من جديد'),
        imageURL: picture('restaurant-garden'),
        ...card({ route: 'branchDetails', id: 4 }),
      }),
      widget('IMAGE_WIDGET', {
        title: say('Swimming lessons for all ages', 'دروس سباحة لكل الأعمار'),
        imageURL: picture('pool-nairobi'),
        ...card('contactUs'),
      }),
    ],
  });

const places = ({ say, picture }: Writer) =>
  row(
    9,
    widget(
      'GENERAL_WIDGET',
      {
        title: say('Find the club', 'موقع النادي'),
        imageURL: picture('club-nairobi'),
        ...redirect('branchesList'),
      },
      12,
    ),
    widget(
      'GENERAL_WIDGET',
      {
        title: say('Club news', 'أخبار النادي'),
        imageURL: picture('tennis'),
        ...redirect('newsList'),
      },
      12,
    ),
  );

export const members: ScreenText = writer => {
  const { say, figure, icon } = writer;
  return [
    ...greeting(writer),
    ...shortcuts(writer, [
      [['Renewal', 'التجديد'], 'renewal', 'renewalScreen'],
      [['My points', 'نقاطي'], 'gift', 'kenyaPointsMain'],
      [['Branches', 'الفروع'], 'pin', 'branchesList'],
      [['Support', 'الدعم'], 'support', 'contactUs'],
    ]),
    news(writer),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: figure('paid-by-phone'),
        title: say('Renew with M-Pesa', 'جدّد عبر إم-بيسا'),
        description: say(
          'Your membership for the new year in two minutes.',
          'عضويتك للعام الجديد في دقيقتين.',
        ),
        isFullButton: true,
        ...button(say('Renew now', 'جدّد الآن'), 'renewalScreen'),
      }),
    ),
    title(say('This week in Nairobi', 'هذا الأسبوع في نيروبي')),
    places(writer),
    row(
      18,
      widget(
        'VERTICAL_WIDGET',
        {
          colorPalette: 'CONTRAST',
          imageURL: figure('points-cup'),
          title: say('Use your points', 'استخدم نقاطك'),
          description: say('Day passes, lessons and meals.', 'تذاكر يومية ودروس ووجبات.'),
          ...button(say('See offers', 'العروض'), 'KenyaOffersScreen'),
        },
        12,
      ),
      widget(
        'VERTICAL_WIDGET',
        {
          colorPalette: 'SURFACE',
          imageURL: figure('friends'),
          title: say('Invite a friend', 'ادعُ صديقًا'),
          description: say('Both of you get a free day.', 'لكل منكما يوم مجاني.'),
          ...button(say('Invite', 'دعوة'), 'referalIntro'),
        },
        12,
      ),
    ),
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle: say('About your membership', 'عن عضويتك'),
        imageURL: icon('crown'),
        isImageArrow: true,
        ...redirect('kenyaMemberInfoCustomScreen'),
      }),
    ),
  ];
};

export const guests: ScreenText = writer => {
  const { say, picture, figure } = writer;
  return [
    slider(19, {
      pages: true,
      items: [
        widget('IMAGE_WIDGET', {
          title: say('Your club in the heart of Nairobi', 'ناديك في قلب نيروبي'),
          imageURL: picture('club-nairobi'),
          ...card({ route: 'branchDetails', id: 4 }),
        }),
        widget('IMAGE_WIDGET', {
          title: say('Eleven sports under one roof', 'إحدى عشرة رياضة تحت سقف واحد'),
          imageURL: picture('tennis'),
          ...card('contactUs'),
        }),
      ],
    }),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: figure('paid-by-phone'),
        title: say('Already a member?', 'هل أنت عضو؟'),
        description: say(
          'Sign in to renew with M-Pesa and to use the points you have.',
          'سجّل الدخول لتجدد عضويتك عبر إم-بيسا وتستخدم النقاط التي جمعتها.',
        ),
        isFullButton: true,
        ...button(say('Sign in', 'تسجيل الدخول'), 'welcomeScreen'),
      }),
    ),
    title(say('Have a look around', 'تعرّف على النادي')),
    ...shortcuts(writer, [
      [['Branches', 'الفروع'], 'pin', 'branchesList'],
      [['News', 'الأخبار'], 'news', 'newsList'],
      [['Wi-Fi', 'واي فاي'], 'wifi', 'wifiServices'],
      [['Contact us', 'اتصل بنا'], 'support', 'contactUs'],
    ]),
    news(writer),
    title(say('Around the club', 'في أرجاء النادي')),
    places(writer),
  ];
};

export const memberInfo: ScreenText = writer => {
  const { say, icon } = writer;
  return [
    title(say('Your membership', 'عضويتك')),
    row(
      4,
      widget('DESCRIPTION_WIDGET', {
        textColor: 'onSurfaceMediumEmphasis',
        text: say(
          'It covers you, your spouse and children under 21 for a calendar year.',
          'تسري لمدة عام ميلادي وتشملك أنت وشريك حياتك وأبناءك دون ٢١ عامًا.',
        ),
      }),
    ),
    ...(
      [
        ['renewal', say('Renew the membership', 'تجديد العضوية'), 'renewalScreen'],
        ['pin', say('Opening hours and directions', 'مواعيد العمل والطريق'), 'branchesList'],
        ['support', say('Talk to the club', 'تحدث مع النادي'), 'contactUs'],
      ] as const
    ).map(([name, subTitle, route]) =>
      row(
        4,
        widget('TAB_WIDGET', {
          subTitle,
          imageURL: icon(name),
          isImageArrow: true,
          ...redirect(route),
        }),
      ),
    ),
  ];
};
