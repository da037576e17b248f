import {
  button,
  card,
  greeting,
  redirect,
  row,
  shortcuts,
  slider,
  story,
  title,
  widget,
  type ScreenText,
  type Writer,
} from './layout';

const news = (writer: Writer) => {
  const { say } = writer;
  return slider(15, {
    pages: true,
    items: [
      story(
        writer,
        'pool-cairo',
        say(
          'The new 50-metre pool in New Cairo is open',
          'افتتاح المسبح الأولمبي الجديد بفرع القاهرة الجديدة',
        ),
        say(
          'Ten lanes, warm all winter. Early swimmers start at 6:00.',
          'عشر حارات ومياه دافئة طوال الشتاء. السباحة المبكرة من السادسة صباحًا.',
        ),
      ),
      story(
        writer,
        'padel-night',
        say(
          'Padel league: four weeks, three branches, one cup',
          'دوري البادل: أربعة أسابيع وثلاثة فروع وكأس واحدة',
        ),
        say(
          'Bring a partner and sign up at any reception until Thursday.',
          'أحضر زميلك وسجّل في استقبال أي فرع قبل يوم الخميس.',
        ),
      ),
      story(
        writer,
        'champions-cup',
        say(
          'Champions again: our basketball team brings the cup home',
          'أبطال من جديد: فريق كرة السلة يعود بالكأس',
        ),
        say(
          'Come and celebrate with the team on Friday evening in Zamalek.',
          'احتفل مع الفريق مساء الجمعة في فرع الزمالك.',
        ),
      ),
    ],
  });
};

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
      [['Sports', 'الرياضات'], 'basketball', 'clubs'],
      [['Trips', 'الرحلات'], 'plane', 'travelMain'],
      [['My branch', 'فرعي'], 'pin', { route: 'branchDetails', id: 1 }],
      [['Support', 'الدعم'], 'support', 'contactUs'],
    ]),
    news(writer),
    trips(writer),
    academies(writer, say('Academies for the new season', 'أكاديميات الموسم الجديد')),
    row(
      5,
      widget('HOME_POINTS_WIDGET', {
        title: say('Velkora points', 'نقاط فيلكورا'),
        pointsSpan: say('points', 'نقطة'),
      }),
    ),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: figure('card-renewal'),
        title: say('Renew before the end of the month', 'جدّد قبل نهاية الشهر'),
        description: say(
          'Early renewals save 10%, and your locker stays yours for a year.',
          'التجديد المبكر يوفر لك ١٠٪، وتبقى خزانتك محجوزة باسمك لعام آخر.',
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
    title(say('Your branch', 'فرعك')),
    row(9, widget('CLUB_OCCUPANCY_WIDGET')),
    row(9, widget('CARD_RECEIVAL_WIDGET')),
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle: say('More benefits for members', 'مزايا أخرى لعضويتك'),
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
        story(
          writer,
          'club-cairo',
          say('One club, three homes in Egypt', 'نادٍ واحد وثلاثة بيوت في مصر'),
          say(
            'Zamalek, New Cairo and Alexandria: one membership opens all of them.',
            'الزمالك والقاهرة الجديدة والإسكندرية: عضوية واحدة تفتح لك أبوابها جميعًا.',
          ),
        ),
        story(
          writer,
          'kids-football',
          say('22 sports, from 4 years up', '٢٢ رياضة، من سن ٤ سنوات'),
          say(
            'Every academy starts with a free training, for girls and boys.',
            'كل أكاديمية تبدأ بتدريب مجاني، للبنات والأولاد.',
          ),
        ),
        story(
          writer,
          'pool-night',
          say('Evenings by the pool', 'أمسيات على حافة المسبح'),
          say(
            'Lights on the water, music on Thursdays, dinner until midnight.',
            'أضواء على الماء وموسيقى كل خميس وعشاء حتى منتصف الليل.',
          ),
        ),
      ],
    }),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: figure('card-renewal'),
        title: say('Already a member?', 'هل أنت عضو؟'),
        description: say(
          'Sign in to book courts, renew online and collect your points.',
          'سجّل الدخول لتحجز الملاعب وتجدد عضويتك وتجمع نقاط فيلكورا.',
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
      4,
      widget('DESCRIPTION_WIDGET', {
        textColor: 'onSurfaceMediumEmphasis',
        text: say(
          'Show your card at our partners, or use the code of the offer.',
          'أظهر بطاقة عضويتك لدى شركائنا، أو استخدم رمز العرض.',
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
