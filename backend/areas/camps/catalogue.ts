import type { Text } from '../../http';
import { feature, group, type Group } from '../trips/features';
import type { Outing } from '../trips/outings';

export interface AgeBracket {
  ageBracketId: number;
  name: Text;
  ages: [from: number, to: number];
}

export const ageBrackets: AgeBracket[] = [
  { ageBracketId: 1, name: ['Adults', 'بالغون'], ages: [21, 99] },
  { ageBracketId: 2, name: ['Children (8–14)', 'أطفال (8–14)'], ages: [8, 14] },
  { ageBracketId: 3, name: ['Small children (4–7)', 'أطفال صغار (4–7)'], ages: [4, 7] },
];

export interface Team {
  teamId: number;
  name: string;
  ageBracketId: number;
  capacity: number;
  /** Those who were there before the backend started. */
  members: Text[];
}

export interface Camp extends Outing {
  campId: number;
  title: Text;
  type: Text;
  needsContact: boolean;
  pictures: string[];
  description: Text;
  groups: Group<number>[];
  teams: Team[];
}

const adam: Text = ['Adam Farouk', 'آدم فاروق'];
const malak: Text = ['Malak Sherif', 'ملك شريف'];
const yassin: Text = ['Yassin Adel', 'ياسين عادل'];
const jana: Text = ['Jana Hesham', 'جنى هشام'];
const omar: Text = ['Omar Tamer', 'عمر تامر'];
const farida: Text = ['Farida Nabil', 'فريدة نبيل'];
const aarav: Text = ['Aarav Doorgakant', 'أراف دورجاكانت'];
const chloe: Text = ['Chloé Lagesse', 'كلوي لاجيس'];

const OVERNIGHT: Text = ['Overnight', 'مبيت'];
const DAY_CAMP: Text = ['Day camp', 'معسكر نهاري'];

export const camps: Camp[] = [
  {
    campId: 1,
    title: ['Desert sports camp', 'معسكر الصحراء الرياضي'],
    type: OVERNIGHT,
    needsContact: true,
    pictures: ['camp-desert', 'siwa'],
    leavesIn: 24,
    days: 5,
    description: [
      '<p>Five days of games, climbing and campfires with our coaches. The children sleep in tents of four, each team with a coach of its own.</p><p>Bring <b>a warm sleeping bag, a torch and a water bottle</b>. Phones stay at home.</p>',
      '<p>خمسة أيام من الألعاب والتسلق وسهرات النار مع مدربينا. ينام الأطفال في خيام لأربعة، ولكل فريق مدربه.</p><p>أحضر <b>كيس نوم دافئًا وكشافًا وزجاجة ماء</b>، واترك الهاتف في البيت.</p>',
    ],
    groups: [
      group(51, ['Insurance', 'التأمين'], { isMandatory: true }, [
        feature(511, ['Accident insurance', 'تأمين الحوادث'], 500, 0, { 1: 85.35, 2: 85.35 }),
      ]),
      group(52, ['Tent and meals', 'الخيمة والوجبات'], { isMandatory: true }, [
        feature(521, ['Tent for four', 'خيمة لأربعة'], 48, 31, { 1: 1980.2, 2: 3450.1 }),
        feature(522, ['Tent for two', 'خيمة لاثنين'], 12, 7, { 1: 2340.4, 2: 3990.25 }),
      ]),
      group(53, ['Bus', 'الحافلة'], { maxSelectCount: 1 }, [
        feature(531, ['From Zamalek', 'من الزمالك'], 49, 30, { 1: 240.15, 2: 240.15 }),
        feature(532, ['From New Cairo', 'من القاهرة الجديدة'], 49, 49, { 1: 220.05, 2: 220.05 }),
      ]),
      group(54, ['Adventures', 'مغامرات'], { maxSelectCount: 2 }, [
        feature(541, ['Climbing', 'تسلق'], 20, 11, { 2: 320.3 }),
        feature(542, ['Archery', 'رماية بالقوس'], 24, 9, { 2: 180.1 }),
        feature(543, ['Stargazing', 'رصد النجوم'], 40, 18, { 1: 95.5, 2: 95.5 }),
      ]),
    ],
    teams: [
      { teamId: 11, name: 'Falcons', ageBracketId: 2, capacity: 6, members: [adam, malak, yassin] },
      { teamId: 12, name: 'Foxes', ageBracketId: 2, capacity: 2, members: [jana, omar] },
      { teamId: 13, name: 'Gazelles', ageBracketId: 2, capacity: 8, members: [farida] },
      { teamId: 14, name: 'Camp crew', ageBracketId: 1, capacity: 4, members: [] },
    ],
  },
  {
    campId: 2,
    title: ['Little dolphins', 'الدلافين الصغيرة'],
    type: DAY_CAMP,
    needsContact: false,
    pictures: ['kids-swimming', 'pool-cairo'],
    leavesIn: 31,
    days: 3,
    description: [
      '<p>Three mornings in the small pool for children from 4 to 7: floating, diving for rings and a first length without armbands.</p>',
      '<p>ثلاث فترات صباحية في المسبح الصغير للأطفال من 4 إلى 7 سنوات: الطفو والغوص لجمع الحلقات وأول طول دون عوامات.</p>',
    ],
    groups: [
      group(61, ['Course', 'الدورة'], { isMandatory: true }, [
        feature(611, ['Three mornings', 'ثلاث فترات صباحية'], 24, 15, { 3: 750.5 }),
      ]),
    ],
    teams: [{ teamId: 21, name: 'Starfish', ageBracketId: 3, capacity: 12, members: [] }],
  },
  {
    campId: 3,
    title: ['Football week', 'أسبوع كرة القدم'],
    type: DAY_CAMP,
    needsContact: false,
    pictures: ['kids-football', 'football-night'],
    leavesIn: 38,
    days: 5,
    description: [
      '<p>Training in the morning, a shared lunch and matches in the afternoon. On Thursday the teams play for the cup, and families are welcome.</p>',
      '<p>تدريب في الصباح وغداء جماعي ومباريات بعد الظهر. تتنافس الفرق على الكأس يوم الخميس بحضور العائلات.</p>',
    ],
    groups: [
      group(71, ['Week', 'الأسبوع'], { isMandatory: true }, [
        feature(711, ['Training and lunch', 'تدريب وغداء'], 44, 20, { 2: 1650.75 }),
      ]),
      group(72, ['Kit', 'الملابس'], { maxSelectCount: 2 }, [
        feature(721, ['Shirt', 'قميص'], 60, 12, { 2: 280.2 }),
        { featureId: 722, name: ['Ball', 'كرة'], prices: { 2: 340.1 }, capacity: 30, taken: 30 },
      ]),
    ],
    teams: [
      { teamId: 31, name: 'Reds', ageBracketId: 2, capacity: 11, members: [omar, yassin] },
      { teamId: 32, name: 'Blues', ageBracketId: 2, capacity: 11, members: [adam, jana] },
    ],
  },
  {
    campId: 4,
    title: ['Riding camp', 'معسكر الفروسية'],
    type: DAY_CAMP,
    needsContact: false,
    pictures: ['horse-riding'],
    leavesIn: -30,
    days: 4,
    description: [
      '<p>Four days in the arena and the stables.</p>',
      '<p>أربعة أيام في الميدان والإسطبلات.</p>',
    ],
    groups: [],
    teams: [],
  },
  {
    campId: 5,
    title: ['Red Sea camp', 'معسكر البحر الأحمر'],
    type: OVERNIGHT,
    needsContact: true,
    pictures: ['red-sea', 'camp-highlands'],
    leavesIn: -74,
    days: 6,
    description: [
      '<p>Snorkelling, sailing and evenings on the beach.</p>',
      '<p>غطس سطحي وإبحار وأمسيات على الشاطئ.</p>',
    ],
    groups: [],
    teams: [],
  },
  {
    campId: 6,
    country: 'MU',
    title: ['Highland camp', 'معسكر المرتفعات'],
    type: OVERNIGHT,
    needsContact: true,
    pictures: ['camp-highlands', 'lagoon'],
    leavesIn: 20,
    days: 5,
    description: [
      '<p>Five days by the lake: hikes to the waterfalls, canoes, and games until the fire is lit.</p><p>Nights are cool up there. Bring <b>a jumper and a raincoat</b>.</p>',
      '<p>خمسة أيام على ضفاف البحيرة: نزهات إلى الشلالات وقوارب الكانو وألعاب حتى إشعال النار.</p><p>الليل بارد في المرتفعات، فأحضر <b>سترة ومعطفًا للمطر</b>.</p>',
    ],
    groups: [
      group(91, ['Tent and meals', 'الخيمة والوجبات'], { isMandatory: true }, [
        feature(911, ['Tent for four', 'خيمة لأربعة'], 32, 18, { 1: 4200, 2: 7500.5 }),
        feature(912, ['Cabin by the lake', 'كوخ على البحيرة'], 8, 5, { 1: 5600, 2: 8900.25 }),
      ]),
      group(92, ['Adventures', 'مغامرات'], { maxSelectCount: 2 }, [
        feature(921, ['Canoe', 'كانو'], 16, 7, { 2: 450.5 }),
        feature(922, ['Waterfall hike', 'نزهة الشلالات'], 30, 12, { 1: 180, 2: 180 }),
      ]),
    ],
    teams: [
      { teamId: 61, name: 'Kestrels', ageBracketId: 2, capacity: 8, members: [aarav, chloe] },
      { teamId: 62, name: 'Camp crew', ageBracketId: 1, capacity: 3, members: [] },
    ],
  },
];

export const grades: Text[] = [
  ['Kindergarten', 'رياض الأطفال'],
  ['Primary 1–3', 'الابتدائي 1–3'],
  ['Primary 4–6', 'الابتدائي 4–6'],
  ['Preparatory', 'الإعدادي'],
  ['Secondary', 'الثانوي'],
  ['Not at school', 'خارج المدرسة'],
];

/** The first one means that there is nothing to tell. */
export const medicalIssues: Text[] = [
  ['All well', 'بصحة جيدة'],
  ['Allergy', 'حساسية'],
  ['Asthma', 'ربو'],
  ['Diabetes', 'سكري'],
  ['Something else', 'أخرى'],
];
