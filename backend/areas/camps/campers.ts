import type { Club } from '../../club';
import type { Person } from '../../people';
import { refuse } from '../trips/refuse';
import { ageBrackets, type AgeBracket, type Camp, type Team } from './catalogue';
import { reservationsAt } from './reservations';

const YEAR = 365.25 * 24 * 60 * 60 * 1000;

const ageOf = ({ birthDate }: Person): number =>
  Math.floor((Date.now() - new Date(birthDate).getTime()) / YEAR);

export const bracketsOf = ({ teams }: Camp): AgeBracket[] =>
  ageBrackets.filter(({ ageBracketId }) => teams.some(team => team.ageBracketId === ageBracketId));

/** Who is meant and for what age, if the person can come along. */
export function findCamper(club: Club, camp: Camp, parent: Person, fileNumber: string) {
  const person = club.person(fileNumber);
  const isFamily = person?.membershipId.split('_')[0] === parent.membershipId.split('_')[0];
  if (!person || !isFamily) {
    throw refuse(
      `There is no ${fileNumber} in your membership.`,
      `لا يوجد \u2066${fileNumber}\u2069 في عضويتك.`,
    );
  }
  const { firstName, firstNameAr } = person;
  const booked = reservationsAt(club, camp).flatMap(({ campers }) => campers);
  if (booked.some(camper => camper.fileNumber === fileNumber)) {
    throw refuse(
      `${firstName} has a place at this camp already.`,
      `يوجد مكان محجوز باسم ${firstNameAr} في هذا المعسكر.`,
    );
  }
  const age = ageOf(person);
  const bracket = bracketsOf(camp).find(({ ages: [from, to] }) => age >= from && age <= to);
  if (!bracket) {
    const names = bracketsOf(camp).map(({ name }) => name);
    throw refuse(
      `${firstName} is ${age}. This camp is for: ${names.map(([name]) => name).join(', ')}.`,
      `عمر ${firstNameAr} ${age}. هذا المعسكر مخصص لـ: ${names.map(([, name]) => name).join('، ')}.`,
    );
  }
  return { person, bracket };
}

/** The names of those who are in a team, with those who have booked since. */
export const membersOf = (club: Club, camp: Camp, team: Team) => [
  ...team.members.map(([nameEn, nameAr], index) => ({
    nameEn,
    nameAr,
    fileNumber: `${8000 + team.teamId * 10 + index}_3`,
  })),
  ...reservationsAt(club, camp).flatMap(({ campers }) =>
    campers
      .filter(camper => camper.team === team)
      .map(({ fileNumber }) => ({ ...namesOf(club, fileNumber), fileNumber })),
  ),
];

export function namesOf(club: Club, fileNumber: string) {
  const { firstName, lastName, firstNameAr, lastNameAr } = club.person(fileNumber)!;
  return { nameEn: `${firstName} ${lastName}`, nameAr: `${firstNameAr} ${lastNameAr}` };
}
