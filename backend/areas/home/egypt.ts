import { joinAcademies, offersToSee } from './everywhere';
import {
  button,
  card,
  forLeads,
  greeting,
  outing,
  poster,
  redirect,
  row,
  shortcuts,
  slider,
  story,
  title,
  ways,
  widget,
  type ScreenText,
  type Writer,
} from './layout';
import { membership, price } from './membership';
import { branchesAndRestaurants, occupancy } from './places';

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

const trips = (writer: Writer) => {
  const { say, day } = writer;
  return slider(16, {
    itemWidth: 15,
    items: [
      outing(writer, {
        picture: 'siwa',
        label: say('New', 'جديد'),
        title: say('Siwa Oasis, 4 days', 'واحة سيوة، 4 أيام'),
        terms: say(`${day(12)} · from EGP 6,120`, `${day(12)} · من 6120 جنيهًا`),
        opens: { route: 'travelMain' },
      }),
      outing(writer, {
        picture: 'red-sea',
        title: say('Dahab, Blue Hole', 'دهب والبلو هول'),
        terms: say(`${day(19)} · from EGP 5,200`, `${day(19)} · من 5200 جنيه`),
        opens: { route: 'travelMain' },
      }),
      outing(writer, {
        picture: 'pool-cairo',
        title: say('A day at Marivel with friends', 'يوم في ماريفيل مع الأصدقاء'),
        terms: say('Guest tickets from EGP 150', 'تذاكر الضيوف من 150 جنيهًا'),
        opens: { route: 'ETicketingHomeScreen' },
      }),
      outing(writer, {
        picture: 'camp-desert',
        label: say('Ages 8–14', '8–14 سنة'),
        labelColor: 'error',
        title: say('Desert sports camp', 'معسكر الصحراء'),
        terms: say(`${day(24)} · 12 places left`, `${day(24)} · باقي 12 مكانًا`),
        opens: { route: 'campusMain' },
      }),
    ],
  });
};

const academies = ({ say, picture }: Writer, heading: string) =>
  slider(12, {
    header: [heading, 'academies'],
    itemWidth: 8,
    items: (
      [
        ['kids-football', say('Football', 'كرة القدم')],
        ['swimming', say('Swimming', 'السباحة')],
        ['tennis', say('Tennis', 'التنس')],
        ['gymnastics', say('Gymnastics', 'الجمباز')],
        ['martial-arts', say('Karate', 'الكاراتيه')],
        ['horse-riding', say('Riding', 'الفروسية')],
      ] as const
    ).map(([file, name]) =>
      widget('THUMBNAIL_WIDGET', {
        title: name,
        imageURL: picture(file),
        ...redirect('academies'),
      }),
    ),
  });

const places = (writer: Writer) => {
  const { say } = writer;
  return row(
    9,
    poster(
      writer,
      'restaurant-terrace',
      say('Dinner by the Nile', 'عشاء على النيل'),
      say(
        'Grill, pizza and lemonade with mint on the terrace in Zamalek, every evening until midnight.',
        'مشويات وبيتزا وليمون بالنعناع على تراس فرع الزمالك، كل مساء حتى منتصف الليل.',
      ),
    ),
    poster(
      writer,
      'gym',
      say('A gym for early birds', 'جيم للمبكرين'),
      say(
        'Weights, machines and a trainer who has time for you, from 6:00 in all three branches.',
        'أوزان وأجهزة ومدرب متفرغ لك، من السادسة صباحًا في الفروع الثلاثة.',
      ),
    ),
  );
};

export const members: ScreenText = writer => {
  const { say, figure, hasSurvey, isCardSent, isRenewalDue } = writer;
  return [
    ...greeting(writer),
    ...shortcuts(writer, [
      [['My card', 'بطاقتي'], 'qr', 'qrModalScreen'],
      [['Sports', 'الرياضة'], 'basketball', 'SrsNewHomeScreen'],
      [['Trainings', 'التدريبات'], 'calendar', 'srsCalendarScreen'],
      [['Offers', 'العروض'], 'offer', 'velkoraOffersScreen'],
      [['My details', 'بياناتي'], 'user', 'profileScreen'],
      [['News', 'الأخبار'], 'news', 'newsList'],
      [['Chat', 'الدردشة'], 'chat', 'freshChatScreen'],
      [['Call me', 'اتصلوا بي'], 'phone', 'contactUs'],
    ]),
    ...membership(writer),
    news(writer),
    row(
      12,
      widget('IMAGE_WIDGET', {
        isExternalTitle: true,
        title: say('Renewed? Spin the wheel', 'جددت؟ أدِر العجلة'),
        imageURL: writer.picture('wheel-of-fortune'),
        ...card('leadWheelOfFortuneScreen'),
        cardActionEntityId: '1',
      }),
    ),
    title(say('Trips and camps', 'رحلات ومعسكرات')),
    trips(writer),
    academies(writer, say('Academies for the new season', 'أكاديميات الموسم الجديد')),
    ...joinAcademies(writer),
    row(
      5,
      widget('HOME_POINTS_WIDGET', {
        title: say('Velkora points', 'نقاط فيلكورا'),
        pointsSpan: say('points', 'نقطة'),
      }),
    ),
    row(
      20,
      widget(
        'VERTICAL_WIDGET',
        {
          colorPalette: 'CONTRAST',
          imageURL: figure('gift'),
          title: say('Spend your points', 'استخدم نقاطك'),
          description: say('Meals, sports gear, travel.', 'وجبات ومستلزمات رياضية وسفر.'),
          ...button(say('See offers', 'العروض'), 'velkoraOffersScreen'),
        },
        12,
      ),
      widget(
        'VERTICAL_WIDGET',
        {
          colorPalette: 'SURFACE',
          imageURL: figure('done'),
          title: say('How was your visit?', 'كيف كانت زيارتك؟'),
          ...(hasSurvey
            ? {
                description: say('Six short questions.', 'ستة أسئلة قصيرة.'),
                ...button(say('Answer', 'أجب'), 'surveyModal'),
              }
            : {
                description: say('Tell us in the chat.', 'أخبرنا في الدردشة.'),
                ...button(say('Chat', 'دردشة'), 'freshChatScreen'),
              }),
        },
        12,
      ),
    ),
    places(writer),
    title(say('Your branch', 'فرعك')),
    occupancy(),
    ...branchesAndRestaurants(writer),
    ...(isCardSent || isRenewalDue
      ? ways(writer, [[['Have my card delivered', 'توصيل بطاقتي'], 'card', 'cardsDeliveryScreen']])
      : [row(9, widget('CARD_RECEIVAL_WIDGET'))]),
    ...ways(writer, [
      [['More benefits for members', 'مزايا أخرى لعضويتك'], 'crown', 'otherBenfitsCustomScreen'],
      [['Internet at the club', 'باقات الإنترنت في النادي'], 'wifi', 'wifiServices'],
      [['Cheer for our teams', 'شجّع فرق النادي'], 'fans', 'Talent'],
    ]),
  ];
};

export const guests: ScreenText = writer => {
  const { say, figure } = writer;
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
          say('22 sports, from 4 years up', '22 رياضة، من سن 4 سنوات'),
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
          'Sign in for your card, your academies and your points.',
          'سجّل الدخول لتعرض بطاقتك وتتابع أكاديمياتك وتستخدم نقاطك.',
        ),
        isFullButton: true,
        ...button(say('Sign in', 'تسجيل الدخول'), 'welcomeScreen'),
      }),
    ),
    price(writer),
    title(say('Have a look around', 'تعرّف على النادي')),
    ...shortcuts(writer, [
      [['Sports', 'الرياضة'], 'basketball', 'clubs'],
      [['News', 'الأخبار'], 'news', 'newsList'],
      [['Chat', 'الدردشة'], 'chat', 'freshChatScreen'],
      [['Call me', 'اتصلوا بي'], 'phone', 'contactUs'],
    ]),
    news(writer),
    academies(writer, say('Our academies', 'أكاديمياتنا')),
    places(writer),
    ...branchesAndRestaurants(writer),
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
        imageURL: picture('club-cairo'),
        ...card('contactUs'),
      }),
    ),
    row(
      12,
      widget('IMAGE_WIDGET', {
        isExternalTitle: true,
        title: say('One turn on the house', 'لفة هدية من النادي'),
        imageURL: picture('wheel-of-fortune'),
        ...card('leadWheelOfFortuneScreen'),
        cardActionEntityId: '1',
      }),
    ),
    ...forLeads(
      writer,
      say('Your gift: a trial class', 'هديتك: حصة تجريبية'),
      say('Choose a sport, and we call you to find a day.', 'اختر رياضتك وسنتصل بك لتحديد الموعد.'),
    ),
    price(writer),
    title(say('Have a look around', 'تعرّف على النادي')),
    ...shortcuts(writer, [
      [['Sports', 'الرياضة'], 'basketball', 'clubs'],
      [['Velkora', 'فيلكورا'], 'velkora', 'Offers'],
      [['Chat', 'الدردشة'], 'chat', 'freshChatScreen'],
      [['Call me', 'اتصلوا بي'], 'phone', 'contactUs'],
    ]),
    news(writer),
    academies(writer, say('Classes that you can try', 'حصص يمكنك تجربتها')),
    ...branchesAndRestaurants(writer),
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
  const { say } = writer;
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
    offersToSee(writer),
    row(14, widget('POINTS_WIDGET')),
    ...ways(writer, [[['Show my membership card', 'عرض بطاقة عضويتي'], 'qr', 'qrModalScreen']]),
  ];
};
