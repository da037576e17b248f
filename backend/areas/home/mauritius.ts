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
          'The pool by the sea now opens at 6:00',
          'المسبح المطل على البحر يفتح الآن في السادسة صباحًا',
        ),
        imageURL: picture('pool-mauritius'),
        ...card('travelMain'),
      }),
      widget('IMAGE_WIDGET', {
        title: say(`Family beach day on ${day(9)}`, `يوم العائلة على الشاطئ، ${day(9)}`),
        imageURL: picture('lagoon'),
        ...card('newsList'),
      }),
      widget('IMAGE_WIDGET', {
        title: say(
          'The padel courts are open until 23:00',
          'ملاعب البادل مفتوحة حتى الحادية عشرة مساءً',
        ),
        imageURL: picture('padel'),
        ...card('SrsNewHomeScreen'),
      }),
    ],
  });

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
  const { say, picture, figure, day } = writer;
  return [
    ...greeting(writer),
    ...shortcuts(writer, [
      [['Book a court', 'حجز ملعب'], 'racket', 'SrsNewHomeScreen'],
      [['Guest tickets', 'تذاكر الضيوف'], 'ticket', 'ETicketingHomeScreen'],
      [['Trips', 'الرحلات'], 'plane', 'travelMain'],
      [['Support', 'الدعم'], 'support', 'contactUs'],
    ]),
    row(9, widget('CLUB_OCCUPANCY_WIDGET')),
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
        description: say('Show its QR code at the gate.', 'أظهر رمز QR عند البوابة.'),
        isFullButton: true,
        ...button(say('Show the code', 'عرض الرمز'), 'qrModalScreen'),
      }),
    ),
    places(writer),
  ];
};

export const guests: ScreenText = writer => {
  const { say, picture, figure } = writer;
  return [
    slider(19, {
      pages: true,
      items: [
        widget('IMAGE_WIDGET', {
          title: say('The club by the sea', 'النادي على شاطئ البحر'),
          imageURL: picture('club-mauritius'),
          ...card('branchesList'),
        }),
        widget('IMAGE_WIDGET', {
          title: say('Swim, play, unwind', 'اسبح والعب واسترخِ'),
          imageURL: picture('pool-mauritius'),
          ...card('clubs'),
        }),
      ],
    }),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: figure('points-card'),
        title: say('Already a member?', 'هل أنت عضو؟'),
        description: say('Sign in to book courts and trips.', 'سجّل الدخول لتحجز الملاعب والرحلات.'),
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
