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

const news = ({ say, picture, icon }: Writer) =>
  slider(15, {
    pages: true,
    items: [
      widget('IMAGE_WIDGET', {
        title: say(
          'The new 50-metre pool in New Cairo is open',
          'افتتاح المسبح الأولمبي الجديد بفرع القاهرة الجديدة',
        ),
        titleColor: 'primary',
        imageURL: picture('pool-cairo'),
        ...card({ route: 'branchDetails', id: 2 }),
      }),
      widget('IMAGE_WIDGET', {
        title: say(
          'Padel league: four weeks, three branches, one cup',
          'دوري البادل: أربعة أسابيع وثلاثة فروع وكأس واحدة',
        ),
        titleColor: 'primary',
        imageURL: picture('padel-night'),
        ...card('newsList'),
      }),
      widget('IMAGE_WIDGET', {
        title: say(
          'Champions again: our basketball team brings the cup home',
          'أبطال من جديد: فريق كرة السلة يعود بالكأس',
        ),
        titleColor: 'primary',
        imageURL: picture('champions-cup'),
        ...card('newsList'),
      }),
    ],
  });

const trips = ({ say, picture, day }: Writer) =>
  slider(18, {
    header: [say('Trips and camps', 'رحلات ومعسكرات'), 'travelMain'],
    itemWidth: 15,
    items: [
      widget('IMAGE_WIDGET', {
        imageURL: picture('siwa'),
        iconImage: '',
        descriptionLabel: say('New', 'جديد'),
        descriptionTitle: say('Siwa Oasis, 4 days', 'واحة سيوة، ٤ أيام'),
        descriptionSubTitle: say(
          `Leaves ${day(12)} · from EGP 6,450`,
          `تنطلق ${day(12)} · من ٦٤٥٠ جنيهًا`,
        ),
        ...card({ route: 'tripDetails', id: 1 }),
      }),
      widget('IMAGE_WIDGET', {
        imageURL: picture('red-sea'),
        iconImage: '',
        descriptionTitle: say('Dahab and the Blue Hole', 'دهب والبلو هول'),
        descriptionSubTitle: say(
          `Leaves ${day(19)} · from EGP 5,200`,
          `تنطلق ${day(19)} · من ٥٢٠٠ جنيه`,
        ),
        ...card({ route: 'tripDetails', id: 2 }),
      }),
      widget('IMAGE_WIDGET', {
        imageURL: picture('camp-desert'),
        iconImage: '',
        descriptionLabel: say('Ages 8–14', '٨–١٤ سنة'),
        descriptionLabelColor: 'error',
        descriptionTitle: say('Winter sports camp', 'معسكر الشتاء الرياضي'),
        descriptionSubTitle: say(
          `Starts ${day(24)} · 12 places left`,
          `يبدأ ${day(24)} · باقي ١٢ مكانًا`,
        ),
        ...card('campusMain'),
      }),
    ],
  });

const academies = ({ say, picture }: Writer, heading: string) =>
  slider(12, {
    header: [heading, 'academies'],
    itemWidth: 8,
    items: (
      [
        [1, 'kids-football', say('Football', 'كرة القدم')],
        [2, 'swimming', say('Swimming', 'السباحة')],
        [3, 'tennis', say('Tennis', 'التنس')],
        [4, 'gymnastics', say('Gymnastics', 'الجمباز')],
        [5, 'martial-arts', say('Karate', 'الكاراتيه')],
        [6, 'horse-riding', say('Riding', 'الفروسية')],
      ] as const
    ).map(([id, file, name]) =>
      widget('THUMBNAIL_WIDGET', {
        title: name,
        imageURL: picture(file),
        ...redirect('academyDetails', id),
      }),
    ),
  });

export const members: ScreenText = writer => {
  const { say, picture, figure, icon } = writer;
  return [
    ...greeting(writer),
    ...shortcuts(writer, [
      [['Renewal', 'التجديد'], 'renewal', 'renewalScreen'],
      [['Book a court', 'حجز ملعب'], 'racket', 'SrsNewHomeScreen'],
      [['Guest tickets', 'تذاكر الضيوف'], 'ticket', 'ETicketingHomeScreen'],
      [
        ['Order food', 'اطلب طعامك'],
        'dining',
        { native: ['OnlineOrderingModule', 'startOrdering'] },
      ],
      [['Academies', 'الأكاديميات'], 'basketball', 'academies'],
      [['Trips', 'الرحلات'], 'plane', 'travelMain'],
      [['My branch', 'فرعي'], 'pin', { route: 'branchDetails', id: 1 }],
      [['Support', 'الدعم'], 'support', 'contactUs'],
    ]),
    row(9, widget('CLUB_OCCUPANCY_WIDGET')),
    row(
      5,
      widget('HOME_POINTS_WIDGET', {
        title: say('Velkora points', 'نقاط فيلكورا'),
        pointsSpan: say('points', 'نقطة'),
      }),
    ),
    news(writer),
    trips(writer),
    academies(writer, say('Academies for the new season', 'أكاديميات الموسم الجديد')),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: figure('card-renewal'),
        title: say('Renew before the end of the month', 'جدّد قبل نهاية الشهر'),
        description: say(
          'Early renewals save 10% and keep your locker.',
          'التجديد المبكر يوفر ١٠٪ ويحفظ لك خزانتك.',
        ),
        isFullButton: true,
        ...button(say('Renew now', 'جدّد الآن'), 'renewalScreen'),
      }),
    ),
    row(
      18,
      widget(
        'VERTICAL_WIDGET',
        {
          colorPalette: 'CONTRAST',
          imageURL: figure('friends'),
          title: say('Invite a friend', 'ادعُ صديقًا'),
          description: say('500 points for each who joins.', '٥٠٠ نقطة عن كل صديق ينضم.'),
          ...button(say('Invite', 'دعوة'), 'referalIntro'),
        },
        12,
      ),
      widget(
        'VERTICAL_WIDGET',
        {
          colorPalette: 'SURFACE',
          imageURL: figure('done'),
          title: say('Rate your visit', 'قيّم زيارتك'),
          description: say('Tell us in a minute.', 'أخبرنا في دقيقة.'),
          ...button(say('Rate', 'قيّم'), 'ratingFacilityIntroScreen'),
        },
        12,
      ),
    ),
    row(
      9,
      widget(
        'GENERAL_WIDGET',
        {
          title: say('Restaurants', 'المطاعم'),
          imageURL: picture('restaurant-terrace'),
          ...redirect('restaurantsList'),
        },
        12,
      ),
      widget(
        'GENERAL_WIDGET',
        {
          title: say('Gallery', 'معرض الصور'),
          imageURL: picture('nile'),
          ...redirect('gallery'),
        },
        12,
      ),
    ),
    row(9, widget('CARD_RECEIVAL_WIDGET')),
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle: say('More benefits of your membership', 'مزايا أخرى لعضويتك'),
        imageURL: icon('crown'),
        isImageArrow: true,
        ...redirect('otherBenfitsCustomScreen'),
      }),
    ),
  ];
};

export const guests: ScreenText = writer => {
  const { say, picture, figure, icon } = writer;
  return [
    slider(19, {
      pages: true,
      items: [
        widget('IMAGE_WIDGET', {
          title: say('One club, three homes in Egypt', 'نادٍ واحد وثلاثة بيوت في مصر'),
          imageURL: picture('club-cairo'),
          ...card('branchesList'),
        }),
        widget('IMAGE_WIDGET', {
          title: say('22 sports, from 4 years up', '٢٢ رياضة، من سن ٤ سنوات'),
          imageURL: picture('kids-football'),
          ...card('clubs'),
        }),
        widget('IMAGE_WIDGET', {
          title: say('Evenings by the pool', 'أمسيات على حافة المسبح'),
          imageURL: picture('pool-cairo'),
          ...card('gallery'),
        }),
      ],
    }),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: figure('card-renewal'),
        title: say('Already a member?', 'هل أنت عضو؟'),
        description: say(
          'Sign in to book, renew and collect points.',
          'سجّل الدخول لتحجز وتجدد وتجمع النقاط.',
        ),
        isFullButton: true,
        ...button(say('Sign in', 'تسجيل الدخول'), 'welcomeScreen'),
      }),
    ),
    title(say('Have a look around', 'تعرّف على النادي')),
    ...shortcuts(writer, [
      [['Branches', 'الفروع'], 'pin', 'branchesList'],
      [['Sports', 'الرياضات'], 'basketball', 'clubs'],
      [['News', 'الأخبار'], 'news', 'newsList'],
      [['Contact us', 'اتصل بنا'], 'support', 'contactUs'],
    ]),
    news(writer),
    academies(writer, say('Our academies', 'أكاديمياتنا')),
    row(
      9,
      widget(
        'GENERAL_WIDGET',
        {
          title: say('Restaurants', 'المطاعم'),
          imageURL: picture('restaurant-terrace'),
          ...redirect('restaurantsList'),
        },
        12,
      ),
      widget(
        'GENERAL_WIDGET',
        {
          title: say('Gallery', 'معرض الصور'),
          imageURL: picture('nile'),
          ...redirect('gallery'),
        },
        12,
      ),
    ),
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle: say('How to become a member', 'كيف تصبح عضوًا'),
        imageURL: icon('crown'),
        isImageArrow: true,
        ...redirect('contactUs'),
      }),
    ),
  ];
};

export const leads: ScreenText = writer => {
  const { say, picture, figure } = writer;
  return [
    row(
      13,
      widget('IMAGE_WIDGET', {
        isExternalTitle: true,
        title: say('Your day at the club is on us', 'يومك في النادي علينا'),
        imageURL: picture('club-cairo'),
        ...card('contactUs'),
      }),
    ),
    row(
      10,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'ERROR',
        imageURL: figure('gift'),
        title: say('Spin the wheel', 'أدر العجلة'),
        description: say(
          'A free trial class, a meal for two or points to start with.',
          'حصة تجريبية مجانية أو وجبة لشخصين أو نقاط للبداية.',
        ),
        isFullButton: false,
        ...button(say('Spin now', 'أدر الآن'), 'leadWheelOfFortuneScreen'),
      }),
    ),
    title(say('Have a look around', 'تعرّف على النادي')),
    ...shortcuts(writer, [
      [['Branches', 'الفروع'], 'pin', 'branchesList'],
      [['Sports', 'الرياضات'], 'basketball', 'clubs'],
      [['Day tickets', 'تذاكر اليوم'], 'ticket', 'ETicketingHomeScreen'],
      [['Contact us', 'اتصل بنا'], 'support', 'contactUs'],
    ]),
    news(writer),
    academies(writer, say('Classes that you can try', 'حصص يمكنك تجربتها')),
    row(
      5,
      widget('DESCRIPTION_WIDGET', {
        textColor: 'onSurfaceMediumEmphasis',
        text: say(
          'Our membership team calls you within two working days.',
          'سيتصل بك فريق العضوية خلال يومي عمل.',
        ),
      }),
    ),
  ];
};

export const otherBenefits: ScreenText = writer => {
  const { say, picture, icon } = writer;
  return [
    row(
      6,
      widget('DESCRIPTION_WIDGET', {
        textColor: 'onSurfaceMediumEmphasis',
        text: say(
          'Show your digital membership card at our partners, or use the code that the offer gives you.',
          'أظهر بطاقة عضويتك الرقمية لدى شركائنا، أو استخدم الرمز الذي يمنحه لك العرض.',
        ),
      }),
    ),
    row(
      13,
      widget(
        'IMAGE_WIDGET',
        {
          imageURL: picture('restaurant-terrace'),
          iconImage: '',
          descriptionLabel: '15%',
          descriptionTitle: say('Nile-side dining', 'مطاعم على النيل'),
          descriptionSubTitle: say('Sunday to Thursday', 'من الأحد إلى الخميس'),
          ...card('velkoraPartnersScreen'),
        },
        12,
      ),
      widget(
        'IMAGE_WIDGET',
        {
          imageURL: picture('nile'),
          iconImage: '',
          descriptionLabel: '20%',
          descriptionTitle: say('Sports shops', 'متاجر رياضية'),
          descriptionSubTitle: say('Shoes and rackets', 'أحذية ومضارب'),
          ...card('velkoraPartnersScreen'),
        },
        12,
      ),
    ),
    row(14, widget('POINTS_WIDGET')),
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle: say('Wi-Fi at the club', 'واي فاي النادي'),
        imageURL: icon('wifi'),
        isImageArrow: true,
        ...redirect('wifiServices'),
      }),
    ),
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle: say('Offers for your points', 'عروض مقابل نقاطك'),
        imageURL: icon('gift'),
        isImageArrow: true,
        ...redirect('velkoraOffersScreen'),
      }),
    ),
  ];
};
