import {
  button,
  card,
  forLeads,
  greeting,
  redirect,
  row,
  shortcuts,
  slider,
  title,
  ways,
  widget,
  type ScreenText,
  type Writer,
} from './layout';
import { membership, price } from './membership';

const club = { route: 'branchDetails', id: 4 };

const news = ({ say, picture, day }: Writer) =>
  slider(15, {
    pages: true,
    items: [
      widget('IMAGE_WIDGET', {
        title: say(
          `Nairobi 10K: register before ${day(16)}`,
          `سباق نيروبي 10 كم: سجّل قبل ${day(16)}`,
        ),
        imageURL: picture('athletics'),
        ...card('contactUs'),
      }),
      widget('IMAGE_WIDGET', {
        title: say('Swimming lessons for all ages', 'دروس سباحة لكل الأعمار'),
        imageURL: picture('pool-nairobi'),
        ...card('contactUs'),
      }),
      widget('IMAGE_WIDGET', {
        title: say('The garden terrace is open again', 'افتتاح شرفة الحديقة من جديد'),
        imageURL: picture('restaurant-garden'),
        ...card('newsList'),
      }),
    ],
  });

const places = ({ say, picture }: Writer) =>
  row(
    9,
    widget(
      'GENERAL_WIDGET',
      {
        title: say('Learn to play tennis', 'تعلّم التنس'),
        imageURL: picture('tennis'),
        ...redirect('contactUs'),
      },
      12,
    ),
    widget(
      'GENERAL_WIDGET',
      {
        title: say('Club news', 'أخبار النادي'),
        imageURL: picture('club-nairobi'),
        ...redirect('newsList'),
      },
      12,
    ),
  );

export const members: ScreenText = writer => {
  const { say, figure } = writer;
  return [
    ...greeting(writer),
    ...shortcuts(writer, [
      [['My details', 'بياناتي'], 'user', 'profileScreen'],
      [['News', 'الأخبار'], 'news', 'newsList'],
      [['Call me', 'اتصلوا بي'], 'phone', 'contactUs'],
      [['Offers', 'العروض'], 'offer', 'KenyaOffersScreen'],
    ]),
    news(writer),
    ...membership(writer),
    title(say('This week in Nairobi', 'هذا الأسبوع في نيروبي')),
    places(writer),
    row(
      20,
      widget(
        'VERTICAL_WIDGET',
        {
          colorPalette: 'CONTRAST',
          imageURL: figure('friends'),
          title: say('Bring a friend', 'اصطحب صديقًا'),
          description: say('We call them to arrange a free day.', 'سنتصل به لترتيب يوم مجاني.'),
          ...button(say('Invite', 'دعوة'), 'referalIntro'),
        },
        12,
      ),
      widget(
        'VERTICAL_WIDGET',
        {
          colorPalette: 'SURFACE',
          imageURL: figure('done'),
          title: say('Are your details right?', 'هل بياناتك صحيحة؟'),
          description: say('Check them in a minute.', 'راجعها في دقيقة.'),
          ...button(say('Check', 'مراجعة'), 'profileScreen'),
        },
        12,
      ),
    ),
    ...ways(writer, [
      [['About your membership', 'عن عضويتك'], 'crown', 'kenyaMemberInfoCustomScreen'],
    ]),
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
          ...card(club),
        }),
        widget('IMAGE_WIDGET', {
          title: say('Eleven sports under one roof', 'إحدى عشرة رياضة تحت سقف واحد'),
          imageURL: picture('tennis'),
          ...card(club),
        }),
      ],
    }),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: figure('points-card'),
        title: say('Already a member?', 'هل أنت عضو؟'),
        description: say(
          'Sign in for your messages and to update your details.',
          'سجّل الدخول لتقرأ رسائلك وتحدّث بياناتك.',
        ),
        isFullButton: true,
        ...button(say('Sign in', 'تسجيل الدخول'), 'welcomeScreen'),
      }),
    ),
    price(writer),
    title(say('Have a look around', 'تعرّف على النادي')),
    ...shortcuts(writer, [
      [['News', 'الأخبار'], 'news', 'newsList'],
      [['Call me', 'اتصلوا بي'], 'phone', 'contactUs'],
      [['Settings', 'الإعدادات'], 'settings', 'Settings'],
      [['Sign in', 'الدخول'], 'login', 'welcomeScreen'],
    ]),
    news(writer),
    title(say('Around the club', 'في أرجاء النادي')),
    places(writer),
  ];
};

export const leads: ScreenText = writer => [
  ...forLeads(writer, writer.say('Your gift: a day in Nairobi', 'هديتك: يوم في نادي نيروبي')),
  ...guests(writer),
];

export const memberInfo: ScreenText = writer => {
  const { say } = writer;
  return [
    title(say('Your membership', 'عضويتك')),
    row(
      4,
      widget('DESCRIPTION_WIDGET', {
        textColor: 'onSurfaceMediumEmphasis',
        text: say(
          'It covers you, your spouse and children under 21 for a calendar year.',
          'تسري لمدة عام ميلادي وتشملك أنت وشريك حياتك وأبناءك دون 21 عامًا.',
        ),
      }),
    ),
    ...ways(writer, [
      [['Your details', 'بياناتك'], 'user', 'profileScreen'],
      [['Have the club call you', 'اطلب اتصالًا من النادي'], 'phone', 'contactUs'],
      [['Terms and conditions', 'الشروط والأحكام'], 'shield', 'termsAndConditionsScreen'],
    ]),
  ];
};
