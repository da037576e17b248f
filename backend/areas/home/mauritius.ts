import { joinAcademies } from './everywhere';
import {
  button,
  forLeads,
  greeting,
  outing,
  poster,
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
import { branchesAndRestaurants, occupancy } from './places';

const news = (writer: Writer) => {
  const { say, day } = writer;
  return slider(15, {
    pages: true,
    items: [
      story(
        writer,
        'pool-mauritius',
        say(
          'The pool by the sea now opens at 6:00',
          'المسبح المطل على البحر يفتح الآن في السادسة صباحًا',
        ),
        say(
          'Swim before work, with coffee on the terrace from 6:30.',
          'اسبح قبل العمل، والقهوة على الشرفة من السادسة والنصف.',
        ),
      ),
      story(
        writer,
        'lagoon',
        say(`Family beach day on ${day(9)}`, `يوم العائلة على الشاطئ، ${day(9)}`),
        say(
          'Boats, beach games and a barbecue. The bus leaves the club at 9:00.',
          'قوارب وألعاب شاطئية وشواء. تنطلق الحافلة من النادي في التاسعة صباحًا.',
        ),
      ),
      story(
        writer,
        'padel',
        say('The padel courts are open until 23:00', 'ملاعب البادل مفتوحة حتى الحادية عشرة مساءً'),
        say(
          'New lights on all four courts. Rackets are at the reception.',
          'إضاءة جديدة في الملاعب الأربعة، والمضارب متاحة في الاستقبال.',
        ),
      ),
    ],
  });
};

const places = (writer: Writer) => {
  const { say } = writer;
  return row(
    9,
    poster(
      writer,
      'restaurant-terrace',
      say('Dinner at sunset', 'عشاء مع الغروب'),
      say(
        'Grilled fish and curry on the terrace, every evening until 22:00.',
        'سمك مشوي وكاري على الشرفة، كل مساء حتى العاشرة.',
      ),
    ),
    poster(
      writer,
      'kids-swimming',
      say('Little swimmers', 'سبّاحون صغار'),
      say(
        'Lessons for children from 4 years, every Saturday morning in the warm pool.',
        'دروس للأطفال من 4 سنوات، صباح كل سبت في المسبح الدافئ.',
      ),
    ),
  );
};

export const members: ScreenText = writer => {
  const { say, figure, day, hasSurvey } = writer;
  return [
    ...greeting(writer),
    ...shortcuts(writer, [
      [['My card', 'بطاقتي'], 'qr', 'qrModalScreen'],
      [['Offers', 'العروض'], 'offer', 'velkoraOffersScreen'],
      [['Trips', 'الرحلات'], 'plane', 'travelMain'],
      [['Sports', 'الرياضة'], 'basketball', 'SrsNewHomeScreen'],
      [['My details', 'بياناتي'], 'user', 'profileScreen'],
      [['News', 'الأخبار'], 'news', 'newsList'],
      [['Chat', 'الدردشة'], 'chat', 'freshChatScreen'],
      [['Call me', 'اتصلوا بي'], 'phone', 'contactUs'],
    ]),
    ...(hasSurvey
      ? ways(writer, [[['How was your season?', 'كيف كان موسمك؟'], 'survey', 'surveyModal']])
      : []),
    news(writer),
    title(say('Out on the island', 'على أرض الجزيرة')),
    slider(16, {
      itemWidth: 15,
      items: [
        outing(writer, {
          picture: 'lagoon',
          title: say('Le Morne lagoon', 'بحيرة لو مورن'),
          terms: say(`${day(13)} · with lunch on board`, `${day(13)} · مع غداء على متن القارب`),
          opens: { route: 'travelMain' },
        }),
        outing(writer, {
          picture: 'camp-highlands',
          label: say('Ages 8–14', '8–14 سنة'),
          title: say('Highland camp', 'معسكر المرتفعات'),
          terms: say(`From ${day(20)} · 5 days`, `من ${day(20)} · 5 أيام`),
          opens: { route: 'campusMain' },
        }),
      ],
    }),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: figure('points-card'),
        title: say('Your membership card', 'بطاقة عضويتك'),
        description: say(
          'Show its QR code at the gate, even without a connection.',
          'أظهر رمز QR الخاص بها عند بوابة النادي، حتى من دون اتصال.',
        ),
        isFullButton: true,
        ...button(say('Show the code', 'عرض الرمز'), 'qrModalScreen'),
      }),
    ),
    ...joinAcademies(writer),
    occupancy(),
    ...branchesAndRestaurants(writer),
    places(writer),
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
          'club-mauritius',
          say('The club by the sea', 'النادي على شاطئ البحر'),
          say(
            'Ten minutes from Port Louis, between the mountain and the lagoon.',
            'على بعد عشر دقائق من بورت لويس، بين الجبل والبحيرة.',
          ),
        ),
        story(
          writer,
          'pool-mauritius',
          say('Swim, play, unwind', 'اسبح والعب واسترخِ'),
          say(
            'A pool, four padel courts and a terrace for the sunset.',
            'مسبح وأربعة ملاعب بادل وشرفة لمشاهدة الغروب.',
          ),
        ),
      ],
    }),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: figure('points-card'),
        title: say('Already a member?', 'هل أنت عضو؟'),
        description: say(
          'Sign in to carry your card on your phone and to see your offers.',
          'سجّل الدخول لتحمل بطاقتك على هاتفك وتشاهد عروضك.',
        ),
        isFullButton: true,
        ...button(say('Sign in', 'تسجيل الدخول'), 'welcomeScreen'),
      }),
    ),
    title(say('Have a look around', 'تعرّف على النادي')),
    ...shortcuts(writer, [
      [['Sports', 'الرياضة'], 'basketball', 'clubs'],
      [['News', 'الأخبار'], 'news', 'newsList'],
      [['Chat', 'الدردشة'], 'chat', 'freshChatScreen'],
      [['Call me', 'اتصلوا بي'], 'phone', 'contactUs'],
    ]),
    news(writer),
    title(say('Around the club', 'في أرجاء النادي')),
    places(writer),
    ...branchesAndRestaurants(writer),
  ];
};

export const leads: ScreenText = writer => [
  ...forLeads(writer, writer.say('Your gift: a day by the sea', 'هديتك: يوم على البحر')),
  ...guests(writer),
];
