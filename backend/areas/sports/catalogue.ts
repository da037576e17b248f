import type { Text } from '../../http';
import type { Person } from '../../people';

export enum Kind {
  ACADEMY = 1,
  COURT = 6,
  LOCKERS = 9,
}

/** A package, or for how long it is booked. */
export interface Detail {
  id: string;
  name: Text;
  amount: number;
  /** How many hours a week the member picks from a coach's. */
  trainingSessionsCount?: number;
  months?: number;
  /** The length of a game. */
  minutes?: number;
}

interface Option {
  id: string;
  name: Text;
  /** How many of the details, or of a court's hours, may be chosen. */
  most: number;
  details: Detail[];
}

export interface Hours {
  /** 1 is Sunday. */
  dayId: number;
  fromHour: number;
  fromMinute: number;
  toHour: number;
  toMinute: number;
}

interface Coach {
  id: string;
  name: Text;
  hours: Hours[];
}

export interface Court {
  id: string;
  name: Text;
  coaches: Coach[];
}

export interface Group {
  id: string;
  days: Hours[];
  court: Text;
  coach: Text;
  isFull?: boolean;
}

/** What can be booked at the club: an academy, a sport with courts, or lockers. */
export interface Offer {
  /** An academy has the same one everywhere in the club. */
  academyId: number;
  kind: Kind;
  /** Its number in the catalogue of the academies' pages. */
  sportGroupId: number;
  name: Text;
  /** Names of pictures in `media`. */
  icon: string;
  picture: string;
  ages?: [from: number, to: number];
  hasRules?: boolean;
  /** Until when a booking can be cancelled, in minutes before it. */
  notice?: number;
  options: Option[];
  groups?: Group[];
  courts?: Court[];
}

const at = (dayId: number, fromHour: number, fromMinute = 0, minutes = 90): Hours => {
  const end = fromHour * 60 + fromMinute + minutes;
  return { dayId, fromHour, fromMinute, toHour: Math.floor(end / 60), toMinute: end % 60 };
};

const [SUNDAY, MONDAY, TUESDAY, WEDNESDAY, THURSDAY, FRIDAY, SATURDAY] = [1, 2, 3, 4, 5, 6, 7];

const season = (id: string, monthly: number): Option[] => [
  {
    id: `${id}-months`,
    name: ['Month by month', 'شهر بشهر'],
    most: 2,
    details: [
      { id: `${id}-month-1`, name: ['First month', 'الشهر الأول'], amount: monthly, months: 1 },
      { id: `${id}-month-2`, name: ['Second month', 'الشهر الثاني'], amount: monthly, months: 1 },
    ],
  },
  {
    id: `${id}-season`,
    name: ['Whole season', 'الموسم كاملًا'],
    most: 1,
    details: [
      {
        id: `${id}-season-6`,
        name: ['6 months, in 3 instalments', '6 أشهر على 3 أقساط'],
        amount: monthly * 5,
        months: 6,
      },
    ],
  },
];

const lessons = (id: string, hourly: number): Option[] =>
  (
    [
      [1, 'One hour a week', 'ساعة أسبوعيًا'],
      [2, 'Two hours a week', 'ساعتان أسبوعيًا'],
      [3, 'Three hours a week', 'ثلاث ساعات أسبوعيًا'],
    ] as const
  ).map(([hours, ...name]) => ({
    id: `${id}-hours-${hours}`,
    name,
    most: 1,
    details: [
      {
        id: `${id}-hours-${hours}-1`,
        name: ['1 month', 'شهر واحد'] as Text,
        amount: hourly * hours * 4,
        months: 1,
        trainingSessionsCount: hours,
      },
      {
        id: `${id}-hours-${hours}-3`,
        name: ['3 months', '3 أشهر'] as Text,
        amount: hourly * hours * 11,
        months: 3,
        trainingSessionsCount: hours,
      },
    ],
  }));

const games = (id: string, hour: number): Option[] => [
  {
    id: `${id}-games`,
    name: ['Court', 'ملعب'],
    most: 2,
    details: [
      { id: `${id}-60`, name: ['60 minutes', '60 دقيقة'], amount: hour, minutes: 60 },
      { id: `${id}-90`, name: ['90 minutes', '90 دقيقة'], amount: hour * 1.4, minutes: 90 },
    ],
  },
];

const numbered = (id: string, count: number, name: Text): Court[] =>
  Array.from({ length: count }, (_, index) => ({
    id: `${id}-court-${index + 1}`,
    name: [`${name[0]} ${index + 1}`, `${name[1]} ${index + 1}`],
    coaches: [],
  }));

const DAY = 24 * 60;

export const offers: Offer[] = [
  {
    academyId: 2,
    kind: Kind.ACADEMY,
    sportGroupId: 102,
    name: ['Swimming', 'السباحة'],
    icon: 'swimming',
    picture: 'kids-swimming',
    options: season('swimming', 950),
    groups: [
      {
        id: 'swimming-early',
        days: [at(SUNDAY, 16), at(TUESDAY, 16)],
        court: ['Training pool', 'حوض التدريب'],
        coach: ['Mai Rashad', 'مي رشاد'],
      },
      {
        id: 'swimming-late',
        days: [at(SUNDAY, 18), at(TUESDAY, 18)],
        court: ['Training pool', 'حوض التدريب'],
        coach: ['Hossam Adly', 'حسام عدلي'],
        isFull: true,
      },
      {
        id: 'swimming-weekend',
        days: [at(FRIDAY, 9, 30), at(SATURDAY, 9, 30)],
        court: ['Olympic pool', 'الحوض الأولمبي'],
        coach: ['Mai Rashad', 'مي رشاد'],
      },
    ],
  },
  {
    academyId: 3,
    kind: Kind.ACADEMY,
    sportGroupId: 103,
    name: ['Tennis', 'التنس'],
    icon: 'tennis',
    picture: 'tennis',
    options: lessons('tennis', 220),
    courts: [
      {
        id: 'tennis-clay',
        name: ['Clay court', 'الملعب الترابي'],
        coaches: [
          {
            id: 'coach-farah',
            name: ['Farah Nabil', 'فرح نبيل'],
            hours: [
              ...[15, 16, 17].map(hour => at(SUNDAY, hour, 0, 60)),
              ...[15, 16, 17, 18].map(hour => at(TUESDAY, hour, 0, 60)),
              ...[10, 11].map(hour => at(SATURDAY, hour, 0, 60)),
            ],
          },
          {
            id: 'coach-sherif',
            name: ['Sherif Lotfy', 'شريف لطفي'],
            hours: [
              ...[17, 18, 19].map(hour => at(MONDAY, hour, 30, 60)),
              ...[17, 18].map(hour => at(THURSDAY, hour, 30, 60)),
            ],
          },
        ],
      },
      {
        id: 'tennis-hard',
        name: ['Hard court', 'الملعب الصلب'],
        coaches: [
          {
            id: 'coach-farah',
            name: ['Farah Nabil', 'فرح نبيل'],
            hours: [18, 19].map(hour => at(WEDNESDAY, hour, 0, 60)),
          },
        ],
      },
    ],
  },
  {
    academyId: 1,
    kind: Kind.ACADEMY,
    sportGroupId: 101,
    name: ['Football', 'كرة القدم'],
    icon: 'football',
    picture: 'kids-football',
    ages: [6, 16],
    options: season('football', 800),
    groups: [
      {
        id: 'football-juniors',
        days: [at(MONDAY, 17), at(WEDNESDAY, 17)],
        court: ['Pitch 2', 'ملعب 2'],
        coach: ['Amr Galal', 'عمرو جلال'],
      },
      {
        id: 'football-weekend',
        days: [at(FRIDAY, 10)],
        court: ['Pitch 1', 'ملعب 1'],
        coach: ['Amr Galal', 'عمرو جلال'],
      },
    ],
  },
  {
    academyId: 4,
    kind: Kind.ACADEMY,
    sportGroupId: 104,
    name: ['Gymnastics', 'الجمباز'],
    icon: 'gymnastics',
    picture: 'gymnastics',
    ages: [4, 18],
    options: season('gymnastics', 1100),
    groups: [
      {
        id: 'gymnastics-week',
        days: [at(SUNDAY, 15, 30), at(WEDNESDAY, 15, 30)],
        court: ['Gymnastics hall', 'صالة الجمباز'],
        coach: ['Yara Fouad', 'يارا فؤاد'],
      },
    ],
  },
  {
    academyId: 5,
    kind: Kind.ACADEMY,
    sportGroupId: 105,
    name: ['Martial arts', 'الفنون القتالية'],
    icon: 'martial-arts',
    picture: 'martial-arts',
    options: season('martial-arts', 700),
    groups: [
      {
        id: 'martial-arts-week',
        days: [at(MONDAY, 19), at(THURSDAY, 19)],
        court: ['Dojo', 'صالة الفنون القتالية'],
        coach: ['Bassem Fathy', 'باسم فتحي'],
      },
    ],
  },
  {
    academyId: 61,
    kind: Kind.COURT,
    sportGroupId: 103,
    name: ['Padel', 'البادل'],
    icon: 'racket',
    picture: 'padel',
    hasRules: true,
    notice: 180,
    options: games('padel', 300),
    courts: numbered('padel', 3, ['Padel court', 'ملعب بادل']),
  },
  {
    academyId: 62,
    kind: Kind.COURT,
    sportGroupId: 103,
    name: ['Tennis', 'التنس'],
    icon: 'tennis',
    picture: 'tennis',
    hasRules: true,
    notice: 180,
    options: games('tennis', 200),
    courts: numbered('tennis', 2, ['Tennis court', 'ملعب تنس']),
  },
  {
    academyId: 63,
    kind: Kind.COURT,
    sportGroupId: 108,
    name: ['Squash', 'الإسكواش'],
    icon: 'squash',
    picture: 'squash',
    notice: 120,
    options: games('squash', 150),
    courts: numbered('squash', 2, ['Squash court', 'ملعب إسكواش']),
  },
  {
    academyId: 64,
    kind: Kind.COURT,
    sportGroupId: 101,
    name: ['Football', 'كرة القدم'],
    icon: 'football',
    picture: 'football-night',
    hasRules: true,
    notice: 240,
    options: games('football', 500),
    courts: numbered('football', 2, ['Pitch', 'ملعب']),
  },
  {
    academyId: 65,
    kind: Kind.COURT,
    sportGroupId: 107,
    name: ['Basketball', 'كرة السلة'],
    icon: 'basketball',
    picture: 'basketball',
    options: games('basketball', 250),
    courts: numbered('basketball', 1, ['Basketball court', 'ملعب سلة']),
  },
  {
    academyId: 91,
    kind: Kind.LOCKERS,
    sportGroupId: 0,
    name: ['Lockers', 'الخزائن'],
    icon: 'reservation',
    picture: 'gym',
    hasRules: true,
    notice: 2 * DAY,
    options: (
      [
        ['small', 90, 'Small locker', 'خزانة صغيرة'],
        ['large', 150, 'Large locker', 'خزانة كبيرة'],
      ] as const
    ).map(([size, monthly, ...name]) => ({
      id: `locker-${size}`,
      name,
      most: 1,
      details: [
        {
          id: `locker-${size}-1`,
          name: ['1 month', 'شهر واحد'] as Text,
          amount: monthly,
          months: 1,
        },
        {
          id: `locker-${size}-6`,
          name: ['6 months', '6 أشهر'] as Text,
          amount: monthly * 5,
          months: 6,
        },
      ],
    })),
  },
];

export const offerOf = (academyId: unknown): Offer | undefined =>
  offers.find(offer => offer.academyId === Number(academyId));

/** Whether somebody of that age may train there; the club counts years alone. */
export function isOfAge({ ages }: Offer, { birthDate }: Person): boolean {
  const age = new Date().getFullYear() - Number(birthDate.slice(0, 4));
  return !ages || (age >= ages[0] && age <= ages[1]);
}

export const detailsOf = ({ options }: Offer): Detail[] =>
  options.flatMap(({ details }) => details);
