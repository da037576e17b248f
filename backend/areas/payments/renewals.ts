import type { Request } from 'express';

import type { Club } from '../../club';
import { say, type Text } from '../../http';
import type { Person } from '../../people';

/** How long the club's systems take to hear of a payment. */
const NOTICE = 60_000;

/** What each of the family pays for a year, in the country's money. */
export const FEES: Record<Person['country'], Record<Person['relation'], number>> = {
  EG: { main: 6500, spouse: 2100.5, child: 1250.25 },
  KE: { main: 48_000, spouse: 18_500, child: 9500 },
  MU: { main: 21_000, spouse: 8200, child: 4100.5 },
};

const TITLES: Record<Person['relation'], Text> = {
  main: ['Annual membership', 'العضوية السنوية'],
  spouse: ['Spouse', 'الزوج أو الزوجة'],
  child: ['Child', 'عضوية الأبناء'],
};

export interface RenewalLine {
  title: string;
  amount: number;
  documentCode: string;
  subCategoryCode: string;
  dueDate: string;
}

const numberOf = ({ membershipId }: Person) => membershipId.split('_')[0];

/** When a membership's renewal was paid, by its number. */
const createPaidRenewals = () => new Map<string, Date>();

export const paidRenewal = (club: Club, person: Person): Date | undefined =>
  club.part(createPaidRenewals).get(numberOf(person));

const isNoticed = (paidOn: Date) => Date.now() - paidOn.getTime() > NOTICE;

export function payRenewal(club: Club, person: Person): void {
  club.part(createPaidRenewals).set(numberOf(person), new Date());
}

export const isRenewalDue = (club: Club, person: Person): boolean =>
  !paidRenewal(club, person) && club.family(person).some(({ dueForRenewal }) => dueForRenewal);

/** The membership's open bill; it stays until the club's systems have heard of its payment. */
export function renewalLines(club: Club, person: Person, request: Request): RenewalLine[] {
  const paidOn = paidRenewal(club, person);
  const family = club.family(person);
  if (!family.some(({ dueForRenewal }) => dueForRenewal) || (paidOn && isNoticed(paidOn)))
    return [];
  const year = new Date().getFullYear();
  return family.map(({ country, relation, firstName, firstNameAr }, index) => ({
    title: say(
      request,
      `${TITLES[relation][0]} ${year}: ${firstName}`,
      `${TITLES[relation][1]} ${year}: ${firstNameAr}`,
    ),
    amount: FEES[country][relation],
    documentCode: `RN${year}${numberOf(person).replace(/\D/g, '')}`,
    subCategoryCode: String(index + 1).padStart(2, '0'),
    dueDate: `${year}-01-31`,
  }));
}

/** The payments of the current renewal, as the ERP lists them. */
export function paidTransactions(club: Club, person: Person) {
  const paidOn = paidRenewal(club, person);
  return paidOn ? [{ paidOn: paidOn.toISOString(), isSystemNotified: isNoticed(paidOn) }] : [];
}

export const renewalTotal = (club: Club, person: Person, request: Request): number =>
  renewalLines(club, person, request).reduce(
    (cents, line) => cents + Math.round(line.amount * 100),
    0,
  ) / 100;

/** How a payment stands that hasn't brought the money: the member pays at an outlet, or it was refused. */
export type Attempt = 'pending' | 'failed';

const createAttempts = () => new Map<string, Attempt>();

export function noteAttempt(club: Club, person: Person, attempt: Attempt): void {
  club.part(createAttempts).set(numberOf(person), attempt);
}

/** The word of the main API for the latest payment of the renewal. */
export function latestStatus(club: Club, person: Person): string | undefined {
  const paidOn = paidRenewal(club, person);
  if (paidOn) return isNoticed(paidOn) ? 'succeeded' : 'processing';
  return club.part(createAttempts).get(numberOf(person));
}
