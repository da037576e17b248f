import type { Text } from '../../http';

/** When a gate is open, by the first and the last day of the week that starts on Saturday. */
type Hours = [from: number, to: number, opens: string, closes: string];

interface Gate {
  name: Text;
  hours: Hours[];
}

/** What a branch's page shows beyond its name and position. */
interface Place {
  picture: string;
  gallery: string[][];
  gates: Gate[];
  /** How full it is at the start, in percent; nobody counts at a gate that is being rebuilt. */
  occupancyRate: number | null;
}

const MAIN: Text = ['Main gate', 'البوابة الرئيسية'];
const FAMILY: Text = ['Family gate', 'بوابة العائلات'];
const PARKING: Text = ['Parking', 'موقف السيارات'];

export const places: Record<number, Place> = {
  1: {
    picture: 'club-cairo',
    gallery: [['club-cairo', 'pool-night', 'restaurant-terrace'], ['tennis', 'padel'], ['gym']],
    gates: [
      {
        name: MAIN,
        hours: [
          [0, 5, '06:00', '23:30'],
          [6, 6, '08:00', '23:30'],
        ],
      },
      { name: FAMILY, hours: [[0, 6, '09:00', '21:00']] },
      {
        name: PARKING,
        hours: [
          [0, 4, '06:00', '22:00'],
          [5, 6, '08:00', '00:30'],
        ],
      },
    ],
    occupancyRate: 38,
  },
  2: {
    picture: 'pool-cairo',
    gallery: [
      ['pool-cairo', 'padel-night'],
      ['football-night', 'squash', 'athletics'],
    ],
    gates: [
      { name: MAIN, hours: [[0, 6, '06:00', '00:00']] },
      { name: PARKING, hours: [[0, 6, '06:00', '00:30']] },
    ],
    occupancyRate: 82,
  },
  3: {
    picture: 'nile',
    gallery: [['swimming', 'cafe']],
    gates: [
      {
        name: MAIN,
        hours: [
          [0, 4, '07:00', '22:00'],
          [5, 6, '08:00', '23:00'],
        ],
      },
    ],
    occupancyRate: 38,
  },
  4: {
    picture: 'club-nairobi',
    gallery: [['club-nairobi', 'pool-nairobi'], ['tennis']],
    gates: [
      {
        name: MAIN,
        hours: [
          [2, 6, '05:30', '22:00'],
          [0, 1, '07:00', '22:00'],
        ],
      },
    ],
    occupancyRate: 45,
  },
  5: {
    picture: 'club-mauritius',
    gallery: [['club-mauritius', 'pool-mauritius', 'lagoon']],
    gates: [{ name: MAIN, hours: [[0, 6, '06:00', '21:30']] }],
    occupancyRate: 71,
  },
};

export const WEEK = ['Saturday', 'Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'];

/** The kinds of facility, by their id. */
export const categories: Record<number, Text> = {
  1: ['Water', 'المسابح'],
  2: ['Courts and pitches', 'الملاعب'],
  3: ['Fitness and rest', 'اللياقة والاسترخاء'],
  4: ['For children', 'للأطفال'],
};

export interface FacilityKind {
  name: Text;
  area: Text;
  picture: string;
  categoryId: number;
  branchIds: number[];
}

const POOLS: Text = ['Pool garden', 'حديقة المسابح'];
const SPORTS: Text = ['Sports ground', 'المنطقة الرياضية'];
const HOUSE: Text = ['Clubhouse', 'المبنى الرئيسي'];

/** A facility's id is its place here, counted from 1, after its branch's id: 201 is New Cairo's first. */
export const facilityKinds: FacilityKind[] = [
  {
    name: ['Padel courts', 'ملاعب البادل'],
    area: SPORTS,
    picture: 'padel',
    categoryId: 2,
    branchIds: [1, 2, 5],
  },
  {
    name: ['Olympic pool', 'المسبح الأولمبي'],
    area: POOLS,
    picture: 'swimming',
    categoryId: 1,
    branchIds: [1, 2, 3, 4],
  },
  {
    name: ['Family pool with shallow water and sunbeds', 'مسبح العائلات بمياهه الضحلة وكراسيه'],
    area: POOLS,
    picture: 'pool-mauritius',
    categoryId: 1,
    branchIds: [1, 2, 4, 5],
  },
  {
    name: ['Clay tennis courts', 'ملاعب التنس الترابية'],
    area: SPORTS,
    picture: 'tennis',
    categoryId: 2,
    branchIds: [1, 3, 4, 5],
  },
  {
    name: ['Football pitch', 'ملعب كرة القدم'],
    area: SPORTS,
    picture: 'football-night',
    categoryId: 2,
    branchIds: [1, 2, 3],
  },
  {
    name: ['Squash courts', 'ملاعب الإسكواش'],
    area: HOUSE,
    picture: 'squash',
    categoryId: 2,
    branchIds: [1, 2, 4],
  },
  {
    name: ['Gym', 'الجيم'],
    area: HOUSE,
    picture: 'gym',
    categoryId: 3,
    branchIds: [1, 2, 3, 4, 5],
  },
  {
    name: ['Coffee bar and reading room', 'ركن القهوة وغرفة القراءة'],
    area: HOUSE,
    picture: 'cafe',
    categoryId: 3,
    branchIds: [1, 3, 4],
  },
  {
    name: ['Paddling pool', 'مسبح الأطفال'],
    area: POOLS,
    picture: 'kids-swimming',
    categoryId: 4,
    branchIds: [1, 2, 3, 4, 5],
  },
  {
    name: ['Small football ground', 'ملعب الصغار'],
    area: SPORTS,
    picture: 'kids-football',
    categoryId: 4,
    branchIds: [1, 2],
  },
];
