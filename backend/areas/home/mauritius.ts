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

const places = ({ say, picture }: Writer) =>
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
        imageURL: picture('club-mauritius'),
        ...redirect('gallery'),
      },
      12,
    ),
  );

export const members: ScreenText = writer => {
  const { say, picture, figure, icon, day } = writer;
  return [
    ...greeting(writer),
    ...shortcuts(writer, [
      [['Book a court', 'حجز ملعب'], 'racket', 'SrsNewHomeScreen'],
      [['Guest tickets', 'تذاكر الضيوف'], 'ticket', 'ETicketingHomeScreen'],
      [['Trips', 'الرحلات'], 'plane', 'travelMain'],
      [['Support', 'الدعم'], 'support', 'contactUs'],
    ]),
    news(writer),
    title(say('Out on the island', 'على أرض الجزيرة')),
    slider(16, {
      itemWidth: 15,
      items: [
        widget('IMAGE_WIDGET', {
          imageURL: picture('lagoon'),
          iconImage: '',
          descriptionTitle: say('Le Morne and the lagoon', 'لو مورن والبحيرة'),
          descriptionSubTitle: say(`${day(13)} · Rs 2,900`, `${day(13)} · ٢٩٠٠ روبية`),
          ...card('travelMain'),
        }),
        widget('IMAGE_WIDGET', {
          imageURL: picture('camp-highlands'),
          iconImage: '',
          descriptionLabel: say('Children', 'للأطفال'),
          descriptionTitle: say('Holiday sports camp', 'معسكر العطلة الرياضي'),
          descriptionSubTitle: say(`From ${day(20)} · Rs 7,500`, `من ${day(20)} · ٧٥٠٠ روبية`),
          ...card('campusMain'),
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
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle: say('Sports academies', 'الأكاديميات الرياضية'),
        imageURL: icon('basketball'),
        isImageArrow: true,
        ...redirect('clubs'),
      }),
    ),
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
          'Sign in to book courts, trips and tickets for your guests.',
          'سجّل الدخول لتحجز الملاعب والرحلات وتشتري تذاكر لضيوفك.',
        ),
        isFullButton: true,
        ...button(say('Sign in', 'تسجيل الدخول'), 'welcomeScreen'),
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
    title(say('Around the club', 'في أرجاء النادي')),
    places(writer),
  ];
};
