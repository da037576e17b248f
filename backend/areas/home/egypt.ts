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

const news = ({ say, picture }: Writer) =>
  slider(15, {
    pages: true,
    items: [
      widget('IMAGE_WIDGET', {
        title: say(
          'The new 50-metre pool in New Cairo is open',
          'افتتاح المسبح الأولمبي الجديد بفرع القاهرة الجديدة',
        ),
        titleColor: 'primary',
        imageURL: picture('pool.jpg'),
        ...card({ route: 'branchDetails', id: 2 }),
      }),
      widget('IMAGE_WIDGET', {
        title: say(
          'Padel league: four weeks, three branches, one cup',
          'دوري البادل: أربعة أسابيع وثلاثة فروع وكأس واحدة',
        ),
        titleColor: 'primary',
        imageURL: picture('padel.jpg'),
        ...card('newsList'),
      }),
      widget('IMAGE_WIDGET', {
        title: say(
          'Open-air cinema every Thursday in Zamalek',
          'سينما في الهواء الطلق كل خميس بفرع الزمالك',
        ),
        titleColor: 'primary',
        imageURL: picture('cinema.jpg'),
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
        imageURL: picture('siwa.jpg'),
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
        imageURL: picture('dahab.jpg'),
        iconImage: '',
        descriptionTitle: say('Dahab and the Blue Hole', 'دهب والبلو هول'),
        descriptionSubTitle: say(
          `Leaves ${day(19)} · from EGP 5,200`,
          `تنطلق ${day(19)} · من ٥٢٠٠ جنيه`,
        ),
        ...card({ route: 'tripDetails', id: 2 }),
      }),
      widget('IMAGE_WIDGET', {
        imageURL: picture('camp.jpg'),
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

const academies = ({ say, picture }: Writer) =>
  row(
    8,
    ...(
      [
        [1, 'football.jpg', say('Football', 'كرة القدم')],
        [2, 'swimming.jpg', say('Swimming', 'السباحة')],
        [3, 'tennis.jpg', say('Tennis', 'التنس')],
        [4, 'gymnastics.jpg', say('Gymnastics', 'الجمباز')],
      ] as const
    ).map(([id, file, name]) =>
      widget(
        'THUMBNAIL_WIDGET',
        { title: name, imageURL: picture(file), ...redirect('academyDetails', id) },
        6,
      ),
    ),
  );

export const members: ScreenText = writer => {
  const { say, picture } = writer;
  return [
    greeting(writer),
    ...shortcuts(writer, [
      [['Renewal', 'التجديد'], 'renewal.svg', 'renewalScreen'],
      [['Book a court', 'حجز ملعب'], 'court.svg', 'SrsNewHomeScreen'],
      [['Guest tickets', 'تذاكر الضيوف'], 'ticket.svg', 'ETicketingHomeScreen'],
      [
        ['Order food', 'اطلب طعامك'],
        'food.svg',
        { native: ['OnlineOrderingModule', 'startOrdering'] },
      ],
      [['Academies', 'الأكاديميات'], 'academy.svg', 'academies'],
      [['Trips', 'الرحلات'], 'trip.svg', 'travelMain'],
      [['My branch', 'فرعي'], 'branch.svg', { route: 'branchDetails', id: 1 }],
      [['Support', 'الدعم'], 'support.svg', 'contactUs'],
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
    title(say('Academies for the new season', 'أكاديميات الموسم الجديد')),
    academies(writer),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: picture('card.png'),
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
      17,
      widget(
        'VERTICAL_WIDGET',
        {
          colorPalette: 'CONTRAST',
          imageURL: picture('gift.png'),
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
          imageURL: picture('stars.png'),
          title: say('How was your visit?', 'كيف كانت زيارتك؟'),
          description: say('Rate what you used today.', 'قيّم ما استخدمته اليوم.'),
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
          imageURL: picture('restaurant.jpg'),
          ...redirect('restaurantsList'),
        },
        12,
      ),
      widget(
        'GENERAL_WIDGET',
        {
          title: say('Gallery', 'معرض الصور'),
          imageURL: picture('gallery.jpg'),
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
        imageURL: picture('benefits.svg'),
        isImageArrow: true,
        ...redirect('otherBenfitsCustomScreen'),
      }),
    ),
  ];
};

export const guests: ScreenText = writer => {
  const { say, picture } = writer;
  return [
    slider(19, {
      pages: true,
      items: [
        widget('IMAGE_WIDGET', {
          title: say('One club, three homes in Egypt', 'نادٍ واحد وثلاثة بيوت في مصر'),
          imageURL: picture('club.jpg'),
          ...card('branchesList'),
        }),
        widget('IMAGE_WIDGET', {
          title: say('22 sports, from 4 years up', '٢٢ رياضة، من سن ٤ سنوات'),
          imageURL: picture('football.jpg'),
          ...card('clubs'),
        }),
        widget('IMAGE_WIDGET', {
          title: say('Evenings by the pool', 'أمسيات على حافة المسبح'),
          imageURL: picture('pool.jpg'),
          ...card('gallery'),
        }),
      ],
    }),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: picture('card.png'),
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
      [['Branches', 'الفروع'], 'branch.svg', 'branchesList'],
      [['Sports', 'الرياضات'], 'academy.svg', 'clubs'],
      [['News', 'الأخبار'], 'news.svg', 'newsList'],
      [['Contact us', 'اتصل بنا'], 'support.svg', 'contactUs'],
    ]),
    news(writer),
    title(say('Our academies', 'أكاديمياتنا')),
    academies(writer),
    row(
      9,
      widget(
        'GENERAL_WIDGET',
        {
          title: say('Restaurants', 'المطاعم'),
          imageURL: picture('restaurant.jpg'),
          ...redirect('restaurantsList'),
        },
        12,
      ),
      widget(
        'GENERAL_WIDGET',
        {
          title: say('Gallery', 'معرض الصور'),
          imageURL: picture('gallery.jpg'),
          ...redirect('gallery'),
        },
        12,
      ),
    ),
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle: say('How to become a member', 'كيف تصبح عضوًا'),
        imageURL: picture('benefits.svg'),
        isImageArrow: true,
        ...redirect('contactUs'),
      }),
    ),
  ];
};

export const leads: ScreenText = writer => {
  const { say, picture } = writer;
  return [
    row(
      13,
      widget('IMAGE_WIDGET', {
        isExternalTitle: true,
        title: say('Your day at the club is on us', 'يومك في النادي علينا'),
        imageURL: picture('club.jpg'),
        ...card('contactUs'),
      }),
    ),
    row(
      10,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'ERROR',
        imageURL: picture('wheel.png'),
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
      [['Branches', 'الفروع'], 'branch.svg', 'branchesList'],
      [['Sports', 'الرياضات'], 'academy.svg', 'clubs'],
      [['Day tickets', 'تذاكر اليوم'], 'ticket.svg', 'ETicketingHomeScreen'],
      [['Contact us', 'اتصل بنا'], 'support.svg', 'contactUs'],
    ]),
    news(writer),
    title(say('Classes that you can try', 'حصص يمكنك تجربتها')),
    academies(writer),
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
  const { say, picture } = writer;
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
          imageURL: picture('restaurant.jpg'),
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
          imageURL: picture('gallery.jpg'),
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
        imageURL: picture('wifi.svg'),
        isImageArrow: true,
        ...redirect('wifiServices'),
      }),
    ),
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle: say('Offers for your points', 'عروض مقابل نقاطك'),
        imageURL: picture('gift.svg'),
        isImageArrow: true,
        ...redirect('velkoraOffersScreen'),
      }),
    ),
  ];
};
