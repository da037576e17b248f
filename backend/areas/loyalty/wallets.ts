import type { Request } from 'express';

import type { Club } from '../../club';
import { Refusal, say } from '../../http';
import type { Person } from '../../people';

/** Belongs to the main member; others of the family use it once they were taken in. */
export interface Wallet {
  points: number;
  spentPoints: number;
  members: string[];
  /** Who asks to be taken in. */
  requests: string[];
  /** The ids of offers that were redeemed. */
  usedOffers: number[];
}

/** Points for one pound. */
export const RATE = 20;

const wallet = (
  membership: string,
  points: number,
  more: Partial<Wallet> = {},
): [membership: string, wallet: Wallet] => [
  membership,
  {
    points,
    spentPoints: 0,
    members: [`${membership}_1`],
    requests: [],
    usedOffers: [],
    ...more,
  },
];

/** By membership number. Nobody has opened one for 1005 yet. */
export const createWallets = () =>
  new Map([
    wallet('1001', 12_480, { spentPoints: 3_600, requests: ['1001_2'], usedOffers: [6] }),
    wallet('1002', 900),
    wallet('1004', 0),
    wallet('TVQ3001', 2_150),
  ]);

/** The codes that members were given, by member and offer. */
export const createCodes = () => new Map([['1001_1 6', 'BALLS-4601']]);

export const familyWallet = (club: Club, { membershipId }: Person): Wallet | undefined =>
  club.part(createWallets).get(membershipId.split('_')[0]);

export function walletOf(club: Club, person: Person): Wallet | undefined {
  const shared = familyWallet(club, person);
  return shared?.members.includes(person.membershipId) ? shared : undefined;
}

/**
 * Pays an amount in the club with the member's points, and tells how many they were; refuses what the
 * wallet doesn't hold.
 */
export function payWithPoints(
  request: Request,
  club: Club,
  person: Person,
  amount: number,
): number {
  const points = Math.ceil(Number((amount * RATE).toPrecision(15)));
  const wallet = walletOf(club, person);
  if (!wallet || !(points >= 0 && points <= wallet.points)) {
    throw new Refusal(422, {
      code: 'NOT_ENOUGH_POINTS',
      message: say(
        request,
        'Your wallet does not hold enough points for this.',
        'لا تكفي النقاط في محفظتك لهذا المبلغ.',
      ),
    });
  }
  wallet.points -= points;
  wallet.spentPoints += points;
  return points;
}
