import type { Club } from '../../club';
import type { Text } from '../../http';
import { sports } from '../academies/catalogue';
import type { Player } from '../academies/players';

export interface Training {
  /** 0 is Sunday. */
  weekDay: number;
  from: string;
  to: string;
  court: Text;
  coach: Text;
}

export interface Group {
  groupId: number;
  academyId: number;
  players: Players;
  places: number;
  /** How many of the places other families have taken. */
  others: number;
  /** Players who wait for a place, by their member id. */
  waiting: number[];
  trainings: Training[];
}

const COACHES: Text[] = [
  ['Tamer Fouad', 'تامر فؤاد'],
  ['Heba Samir', 'هبة سمير'],
  ['Mostafa Galal', 'مصطفى جلال'],
  ['Rania Adly', 'رانيا عدلي'],
];

/** Where each academy trains. */
const COURTS: Record<number, Text> = {
  1: ['Football pitch 2', 'ملعب كرة القدم 2'],
  2: ['Training pool', 'مسبح التدريب'],
  3: ['Clay court 4', 'الملعب الترابي 4'],
  4: ['Gymnastics hall', 'صالة الجمباز'],
  5: ['Dojo', 'صالة الفنون القتالية'],
  6: ['Riding arena', 'ميدان الفروسية'],
};

/** Whom a group takes, and how it says so. */
interface Players {
  gender?: Player['gender'];
  name: Text;
}

const EVERYBODY: Players = { name: ['Boys and girls', 'بنين وبنات'] };
const GIRLS: Players = { gender: 'female', name: ['Girls', 'بنات'] };
const BOYS: Players = { gender: 'male', name: ['Boys', 'بنين'] };
const HALL: Text = ['Hall 1', 'الصالة 1'];

type Pattern = [
  players: Players,
  places: number,
  taken: number,
  days: number[],
  from: string,
  to: string,
];

/** Every academy has these groups; the third is full, and one place is left in the second. */
const PATTERNS: Pattern[] = [
  [EVERYBODY, 14, 9, [0, 2], '16:00', '17:30'],
  [EVERYBODY, 12, 11, [1, 3], '17:00', '18:30'],
  [BOYS, 12, 12, [1, 3], '18:30', '20:00'],
  [EVERYBODY, 10, 6, [0, 2, 4], '16:30', '18:00'],
  [EVERYBODY, 10, 10, [1, 3, 5], '15:00', '16:30'],
  [GIRLS, 12, 12, [1, 3], '18:30', '20:00'],
];

const academies = sports.flatMap(sport => sport.academies);

/** The groups of every academy, which fill up as players book. */
export const createGroups = (): Group[] =>
  academies.flatMap(({ academyId }) =>
    PATTERNS.map(([players, places, others, days, from, to], index) => {
      return {
        groupId: academyId * 100 + index + 1,
        academyId,
        players,
        places,
        others,
        waiting: [],
        trainings: days.map(weekDay => ({
          weekDay,
          from,
          to,
          court: COURTS[academyId] ?? HALL,
          coach: COACHES[(academyId + index) % COACHES.length],
        })),
      };
    }),
  );

export const groupsOf = (club: Club, academyId: number): Group[] =>
  club.part(createGroups).filter(group => group.academyId === academyId);

export const takes = ({ players }: Group, { gender }: Player): boolean =>
  !players.gender || players.gender === gender;
