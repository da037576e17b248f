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
        title: say('Sunset sailing from Port Louis', 'إبحار عند الغروب من بورت لويس'),
        imageURL: picture('sailing.jpg'),
        ...card('travelMain'),
      }),
      widget('IMAGE_WIDGET', {
        title: say(`Family beach day on ${day(9)}`, `يوم العائلة على الشاطئ، ${day(9)}`),
        imageURL: picture('beach.jpg'),
        ...card('newsList'),
      }),
      widget('IMAGE_WIDGET', {
        title: say(
          'The padel courts are open until 23:00',
          'ملاعب البادل مفتوحة حتى الحادية عشرة مساءً',
        ),
        imageURL: picture('padel.jpg'),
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
  );

export const members: ScreenText = writer => {
  const { say, picture, day } = writer;
  return [
    greeting(writer),
    ...shortcuts(writer, [
      [['Book a court', 'حجز ملعب'], 'court.svg', 'SrsNewHomeScreen'],
      [['Guest tickets', 'تذاكر الضيوف'], 'ticket.svg', 'ETicketingHomeScreen'],
      [['Trips', 'الرحلات'], 'trip.svg', 'travelMain'],
      [['Support', 'الدعم'], 'support.svg', 'contactUs'],
    ]),
    row(9, widget('CLUB_OCCUPANCY_WIDGET')),
    news(writer),
    title(say('Out on the island', 'على أرض الجزيرة')),
    slider(16, {
      itemWidth: 15,
      items: [
        widget('IMAGE_WIDGET', {
          imageURL: picture('beach.jpg'),
          iconImage: '',
          descriptionTitle: say('Le Morne and the lagoon', 'لو مورن والبحيرة'),
          descriptionSubTitle: say(`${day(13)} · Rs 2,900`, `${day(13)} · ٢٩٠٠ روبية`),
          ...card('travelMain'),
        }),
        widget('IMAGE_WIDGET', {
          imageURL: picture('camp.jpg'),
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
        imageURL: picture('card.png'),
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
  const { say, picture } = writer;
  return [
    slider(19, {
      pages: true,
      items: [
        widget('IMAGE_WIDGET', {
          title: say('The club by the sea', 'النادي على شاطئ البحر'),
          imageURL: picture('beach.jpg'),
          ...card('branchesList'),
        }),
        widget('IMAGE_WIDGET', {
          title: say('Sail, swim, play', 'أبحر واسبح والعب'),
          imageURL: picture('sailing.jpg'),
          ...card('clubs'),
        }),
      ],
    }),
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: picture('card.png'),
        title: say('Already a member?', 'هل أنت عضو؟'),
        description: say('Sign in to book courts and trips.', 'سجّل الدخول لتحجز الملاعب والرحلات.'),
        isFullButton: true,
        ...button(say('Sign in', 'تسجيل الدخول'), 'welcomeScreen'),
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
    title(say('Around the club', 'في أرجاء النادي')),
    places(writer),
  ];
};
