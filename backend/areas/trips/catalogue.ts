import type { Text } from '../../http';
import { feature, group, type Feature, type Group } from './features';
import type { Outing } from './outings';

/** Who travels: the age brackets, and whether the club knows them. */
export const ageBrackets = [
  { ageBracketId: 1, nameEnglish: 'Adults', nameArabic: 'بالغون', toAge: 99 },
  { ageBracketId: 2, nameEnglish: 'Extra adults', nameArabic: 'بالغون إضافيون', toAge: 99 },
  { ageBracketId: 3, nameEnglish: 'Children (4–11)', nameArabic: 'أطفال (4–11)', toAge: 11 },
];
export const travellerTypes = [
  { travelerTypeId: 1, nameEnglish: 'Member', nameArabic: 'عضو' },
  { travelerTypeId: 2, nameEnglish: 'Visitor', nameArabic: 'زائر' },
];

type Price = [member: number, visitor: number];
export type TripFeature = Feature<Price>;

/** Who fits into a room of a kind: those who have to be there, and those who may. */
export interface RoomKind {
  required: number[];
  optional: number[];
}

export interface Trip extends Outing {
  tripId: number;
  title: Text;
  byRooms: boolean;
  pictures: string[];
  description: Text;
  programme: Text[];
  groups: Group<Price>[];
  rates?: {
    stars: [trip: number, programme: number, team: number, price: number];
    comment: string;
  }[];
}

const ROOMS = 1;

/** By the ids of the features that are kinds of rooms. */
export const roomKinds: Record<number, RoomKind> = {
  201: { required: [1], optional: [] },
  202: { required: [1, 1], optional: [3] },
  203: { required: [1, 1], optional: [2, 3] },
  301: { required: [1], optional: [] },
  302: { required: [1, 1], optional: [3] },
};

const insurance: TripFeature = feature(151, ['Travel insurance', 'تأمين السفر'], 500, 0, {
  1: [85.35, 85.35],
  2: [85.35, 85.35],
  3: [42.7, 42.7],
});

export const trips: Trip[] = [
  {
    tripId: 1,
    title: ['Ain Sokhna, a day by the sea', 'العين السخنة، يوم على البحر'],
    byRooms: false,
    pictures: ['pool-cairo', 'red-sea'],
    leavesIn: 9,
    days: 1,
    description: [
      '<p>Leave the city at seven and be in the water by nine. The hotel keeps a stretch of beach for us, with parasols, towels and a buffet lunch.</p><p>Bring <b>sun cream and good shoes</b>: the reef begins a few steps from the shore.</p>',
      '<p>ننطلق في السابعة صباحًا ونصل إلى الشاطئ قبل التاسعة. يخصص لنا الفندق جزءًا من الشاطئ بالمظلات والمناشف وغداء مفتوح.</p><p>أحضر <b>واقي الشمس وحذاءً مناسبًا</b>، فالشعاب المرجانية على بعد خطوات.</p>',
    ],
    programme: [
      ['07:00 Buses leave from the club', '7:00 انطلاق الحافلات من النادي'],
      ['09:00 Beach, pool and games with our coaches', '9:00 شاطئ ومسبح وألعاب مع مدربينا'],
      ['13:30 Lunch by the sea', '13:30 غداء على البحر'],
      ['18:00 Back home', '18:00 العودة'],
    ],
    groups: [
      group(11, ['Day pass', 'تذكرة اليوم'], { isMandatory: true }, [
        feature(111, ['Beach and lunch', 'الشاطئ والغداء'], 120, 64, {
          1: [650.1, 895.5],
          3: [325.2, 450.75],
        }),
        feature(112, ['Beach, lunch and cabin', 'الشاطئ والغداء وكابينة'], 20, 11, {
          1: [890.35, 1190],
          3: [445.15, 595],
        }),
      ]),
      group(12, ['On the water', 'أنشطة بحرية'], { maxSelectCount: 2 }, [
        feature(121, ['Snorkelling', 'سنوركل'], 30, 9, { 1: [220.1, 260.1], 3: [180.2, 210.2] }),
        feature(122, ['Kayak', 'كاياك'], 16, 4, { 1: [150.05, 175.05] }),
        feature(123, ['Glass-bottom boat', 'قارب بقاع زجاجي'], 40, 22, {
          1: [95.4, 120.4],
          3: [60.3, 75.3],
        }),
        feature(124, ['Parasailing', 'باراسيلنج'], 8, 8, { 1: [480, 520] }),
      ]),
      group(13, ['Getting there', 'المواصلات'], { perTraveller: false }, [
        feature(131, ['Bus from Zamalek', 'حافلة من الزمالك'], 49, 31, {
          1: [120.15, 140.15],
          3: [60.05, 70.05],
        }),
        feature(132, ['Bus from New Cairo', 'حافلة من القاهرة الجديدة'], 49, 49, {
          1: [110.1, 130.1],
          3: [55.05, 65.05],
        }),
      ]),
    ],
  },
  {
    tripId: 2,
    title: ['Siwa Oasis, 4 days', 'واحة سيوة، 4 أيام'],
    byRooms: true,
    pictures: ['siwa', 'camp-desert'],
    leavesIn: 12,
    days: 4,
    description: [
      '<p>Salt lakes, palm groves and a night under the stars. We stay at a lodge of clay and palm wood at the foot of the old town.</p><ul><li>Three nights with breakfast and dinner</li><li>A comfortable bus and our own guide</li></ul>',
      '<p>بحيرات ملحية وبساتين نخيل وليلة تحت النجوم. نقيم في نُزل من الطين وخشب النخيل عند سفح المدينة القديمة.</p><ul><li>ثلاث ليالٍ تشمل الإفطار والعشاء</li><li>حافلة مريحة ومرشد خاص بنا</li></ul>',
    ],
    programme: [
      ['To the oasis, dinner at the lodge', 'الوصول إلى الواحة والعشاء في النُزل'],
      ['Shali, the oracle and the springs', 'شالي ومعبد الوحي والعيون'],
      ['Salt lakes, dunes and a camp fire', 'البحيرات الملحية والكثبان وسهرة النار'],
      ['Market and the way home', 'السوق ثم العودة'],
    ],
    groups: [
      group(ROOMS, ['Rooms', 'الغرف'], { perTraveller: false }, [
        feature(201, ['Single room', 'غرفة فردية'], 4, 4, { 1: [8250.4, 9400] }),
        feature(202, ['Double room', 'غرفة مزدوجة'], 12, 7, {
          1: [6450.1, 7390.5],
          3: [3225.05, 3695.25],
        }),
        feature(203, ['Family room', 'غرفة عائلية'], 5, 4, {
          1: [6120.2, 6980.2],
          2: [4890.15, 5590],
          3: [2980.35, 3420.1],
        }),
      ]),
      group(21, ['View', 'إطلالة الغرفة (View)'], { perTraveller: false, isMandatory: true }, [
        feature(211, ['Palm grove', 'بستان النخيل'], 60, 20, { 1: [0, 0], 2: [0, 0], 3: [0, 0] }),
        feature(212, ['Salt lake', 'البحيرة الملحية'], 24, 14, {
          1: [310.3, 310.3],
          2: [310.3, 310.3],
          3: [155.15, 155.15],
        }),
        feature(213, ['Old town', 'المدينة القديمة'], 8, 8, {
          1: [250.2, 250.2],
          2: [250.2, 250.2],
          3: [125.1, 125.1],
        }),
      ]),
      group(15, ['Insurance', 'التأمين'], { isMandatory: true }, [insurance]),
      group(22, ['Excursions', 'رحلات داخلية'], { maxSelectCount: 2 }, [
        feature(221, ['Jeep over the dunes', 'سفاري الكثبان'], 18, 6, {
          1: [520.25, 590.25],
          2: [520.25, 590.25],
          3: [390.2, 440.2],
        }),
        feature(222, ['Salt cave and spa', 'كهف الملح والسبا'], 10, 3, {
          1: [275.1, 310.1],
          2: [275.1, 310.1],
        }),
        feature(223, ['Sunset by bicycle', 'الغروب بالدراجة'], 12, 12, {
          1: [90.05, 110.05],
          2: [90.05, 110.05],
          3: [90.05, 110.05],
        }),
      ]),
    ],
  },
  {
    tripId: 3,
    title: ['Dahab and the Blue Hole', 'دهب والبلو هول'],
    byRooms: true,
    pictures: ['red-sea', 'camp-desert'],
    leavesIn: 19,
    days: 3,
    description: [
      '<p>Three days by the reef, with a diving lesson for beginners and an evening in the Bedouin village.</p>',
      '<p>ثلاثة أيام بين الشعاب المرجانية مع درس غوص للمبتدئين وأمسية في القرية البدوية.</p>',
    ],
    programme: [
      ['Flight to Sharm, bus to Dahab', 'طيران إلى شرم ثم حافلة إلى دهب'],
      ['Blue Hole and lagoon', 'البلو هول واللاجونا'],
      ['Coloured canyon and the flight home', 'الوادي الملون ثم العودة جوًا'],
    ],
    groups: [
      group(ROOMS, ['Rooms', 'الغرف'], { perTraveller: false }, [
        feature(301, ['Single room', 'غرفة فردية'], 6, 2, { 1: [6890.9, 7950] }),
        feature(302, ['Double room', 'غرفة مزدوجة'], 10, 5, { 1: [5200, 5980], 3: [2600, 2990] }),
      ]),
      group(15, ['Insurance', 'التأمين'], { isMandatory: true }, [insurance]),
    ],
  },
  {
    tripId: 4,
    title: ['Felucca evening on the Nile', 'أمسية فلوكة على النيل'],
    byRooms: false,
    pictures: ['nile'],
    leavesIn: 26,
    days: 1,
    description: [
      '<p>Two hours under sail at sunset, with mezze and an oud player on board. All boats are taken; the next date follows soon.</p>',
      '<p>ساعتان تحت الشراع وقت الغروب مع مقبلات وعازف عود. جميع المراكب محجوزة، وسنعلن عن الموعد التالي قريبًا.</p>',
    ],
    programme: [['17:30 Meet at the club’s landing', '17:30 اللقاء عند مرسى النادي']],
    groups: [group(41, ['Boats', 'المراكب'], { perTraveller: false }, [])],
  },
  {
    tripId: 5,
    title: ['Luxor, temples and balloons', 'الأقصر، معابد ومناطيد'],
    byRooms: true,
    pictures: ['luxor', 'nile'],
    leavesIn: -24,
    days: 4,
    description: [
      '<p>Karnak before the crowds, the west bank by bicycle, and the valley from above at sunrise.</p>',
      '<p>الكرنك قبل الزحام، والبر الغربي بالدراجات، ومشهد الوادي من السماء عند الشروق.</p>',
    ],
    programme: [
      ['Night train to Luxor', 'قطار النوم إلى الأقصر'],
      ['Karnak and Luxor temple', 'الكرنك ومعبد الأقصر'],
      ['Balloon and west bank', 'المنطاد والبر الغربي'],
    ],
    groups: [],
    rates: [
      { stars: [5, 5, 5, 4], comment: 'The balloon at sunrise was worth every pound.' },
      { stars: [4, 4, 5, 3], comment: 'تنظيم ممتاز ومرشد يعرف كل حجر. كنا نتمنى يومًا إضافيًا.' },
      { stars: [4, 5, 4, 4], comment: '' },
    ],
  },
  {
    tripId: 6,
    title: ['Camping at Mount Sinai', 'تخييم عند جبل موسى'],
    byRooms: false,
    pictures: ['camp-highlands'],
    leavesIn: -52,
    days: 2,
    description: [
      '<p>Up with torches, tea at the last hut, and the sun over the Gulf of Aqaba.</p>',
      '<p>صعود على ضوء المصابيح، وشاي في آخر كوخ، ثم شروق الشمس على خليج العقبة.</p>',
    ],
    programme: [
      ['22:00 From the monastery to the top', '22:00 من الدير إلى القمة'],
      ['05:30 Sunrise and breakfast', '5:30 الشروق والإفطار'],
    ],
    groups: [],
    rates: [{ stars: [5, 5, 5, 5], comment: 'Cold, steep and unforgettable.' }],
  },
  {
    tripId: 7,
    country: 'MU',
    title: ['Le Morne lagoon', 'بحيرة لو مورن'],
    byRooms: false,
    pictures: ['lagoon', 'pool-mauritius'],
    leavesIn: 13,
    days: 1,
    description: [
      '<p>A catamaran takes us from the club’s jetty to the foot of Le Morne. We swim over the reef, and lunch is cooked on board.</p>',
      '<p>ينقلنا القارب من رصيف النادي إلى سفح جبل لو مورن. نسبح فوق الشعاب المرجانية ونتناول الغداء على متنه.</p>',
    ],
    programme: [
      ['08:30 On board at the club’s jetty', '8:30 الصعود إلى القارب من رصيف النادي'],
      ['10:00 Over the reef', '10:00 سباحة فوق الشعاب المرجانية'],
      ['12:30 Lunch on board', '12:30 غداء على متن القارب'],
      ['16:00 Back at the club', '16:00 العودة إلى النادي'],
    ],
    groups: [
      group(81, ['On board', 'على متن القارب'], { isMandatory: true }, [
        feature(811, ['Sailing and lunch', 'الإبحار والغداء'], 24, 9, {
          1: [2900.5, 3400.5],
          3: [1450.25, 1700.25],
        }),
      ]),
      group(82, ['In the water', 'في الماء'], { maxSelectCount: 2 }, [
        feature(821, ['Snorkel and fins', 'سنوركل وزعانف'], 20, 6, {
          1: [240, 240],
          3: [240, 240],
        }),
        feature(822, ['Kitesurfing lesson', 'درس كايت سيرف'], 4, 4, { 1: [1850, 2100] }),
      ]),
    ],
  },
];
