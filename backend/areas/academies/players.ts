import type { Club } from '../../club';
import type { Text } from '../../http';
import { born, type Person } from '../../people';

/** Somebody whom the sports server can register in an academy. */
export interface Player {
  /** Their id on that server. */
  memberId: number;
  membershipId: string;
  name: Text;
  /** Empty while the club doesn't know it. */
  birthDate: string;
  gender: Person['gender'];
}

const playerId = (userId: number) => 70_000 + userId;

const asPlayer = (person: Person): Player => ({
  memberId: playerId(person.userId),
  membershipId: person.membershipId,
  name: [`${person.firstName} ${person.lastName}`, `${person.firstNameAr} ${person.lastNameAr}`],
  birthDate: person.birthDate,
  gender: person.gender,
});

/** Belongs to the family since last week, and plays nowhere yet. */
const newcomer: Player = {
  memberId: 71_001,
  membershipId: '1001_5',
  name: ['Mariam Mansour', 'مريم منصور'],
  birthDate: born(7, '05-14'),
  gender: 'female',
};

/** The ids of those whom a membership has added to its own players. */
const createAdded = () => new Map<string, Set<number>>();

const membershipOf = (membershipId: string) => membershipId.split('_')[0];

const everybody = (club: Club): Player[] => [...club.people.map(asPlayer), newcomer];

export const findPlayer = (club: Club, memberId: number): Player | undefined =>
  everybody(club).find(player => player.memberId === memberId);

export const findByMembership = (club: Club, membershipId: string): Player | undefined =>
  everybody(club).find(player => player.membershipId === membershipId);

/** Whom a membership can register: the family, and players of others who agreed to it. */
export function playersOf(club: Club, membershipId: string): Player[] {
  const membership = membershipOf(membershipId);
  const added = club.part(createAdded).get(membership);
  return everybody(club).filter(
    player =>
      added?.has(player.memberId) ||
      (player !== newcomer && membershipOf(player.membershipId) === membership),
  );
}

export function addPlayer(club: Club, membershipId: string, { memberId }: Player): void {
  const added = club.part(createAdded);
  const membership = membershipOf(membershipId);
  added.set(membership, (added.get(membership) ?? new Set()).add(memberId));
}
