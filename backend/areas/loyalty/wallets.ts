import type { Request } from 'express';

import type { Club } from '../../club';
import { Refusal, say } from '../../http';
import type { Person } from '../../people';
import { coffee, diving, sport, terrace, theClub, travel, type Partner } from './partners';

/** Money and points that changed hands at a partner. */
export interface Entry {
  partner: Partner;
  cash: number;
  points: number;
  /** Days until the points, or what was given for them, expire. */
  ends: number;
}

/** Belongs to the main member; others of the family use it once they were taken in. */
export interface Wallet {
  points: number;
  spentPoints: number;
  /** The newest first. */
  collected: Entry[];
  exchanged: Entry[];
  members: string[];
  /** Who asks to be taken in. */
  requests: string[];
  /** The ids of offers that were redeemed. */
  usedOffers: number[];
}

/** Points for one pound. */
export const RATE = 20;
/** Points that a pound brings when it is spent at a partner. */
const REWARD = 4;

const earn = (partner: Partner, cash: number, ends: number): Entry => ({
  partner,
  cash,
  points: cash * REWARD,
  ends,
});

const spend = (partner: Partner, cash: number, ends: number): Entry => ({
  partner,
  cash,
  points: cash * RATE,
  ends,
});

const sum = (entries: Entry[]) => entries.reduce((total, { points }) => total + points, 0);

const wallet = (
  membership: string,
  { collected = [], exchanged = [], ...more }: Partial<Wallet> = {},
): [membership: string, wallet: Wallet] => [
  membership,
  {
    collected,
    exchanged,
    points: sum(collected) - sum(exchanged),
    spentPoints: sum(exchanged),
    members: [`${membership}_1`],
    requests: [],
    usedOffers: [],
    ...more,
  },
];

/** By membership number. Nobody has opened one for 1005 yet. */
export const createWallets = () =>
  new Map([
    wallet('1001', {
      collected: [
        earn(terrace, 1_250, 350),
        earn(sport, 980, 322),
        earn(travel, 1_290, 240),
        earn(coffee, 500, 96),
      ],
      exchanged: [spend(terrace, 80, 25), spend(coffee, 100, 11)],
      requests: ['1001_2'],
      usedOffers: [6],
    }),
    wallet('1002', { collected: [earn(coffee, 225, 180)] }),
    wallet('1004'),
    wallet('1006'),
    wallet('TVQ3001', { collected: [earn(diving, 537.5, 290)] }),
  ]);

/** The codes that members were given, by member and offer. */
export const createCodes = () => new Map([['1001_1 6', 'BALLS-4601']]);

export const familyWallet = (club: Club, { membershipId }: Person): Wallet | undefined =>
  club.part(createWallets).get(membershipId.split('_')[0]);

export function walletOf(club: Club, person: Person): Wallet | undefined {
  const shared = familyWallet(club, person);
  return shared?.members.includes(person.membershipId) ? shared : undefined;
}

/** All that ever came into the wallet; spending doesn't lessen it. */
export const lifetimePoints = ({ points, spentPoints }: Wallet): number => points + spentPoints;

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
  wallet.exchanged.unshift({ partner: theClub, cash: amount, points, ends: 30 });
  return points;
}

/** What the club gives, such as for a turn of the wheel. Somebody without a wallet gets nothing. */
export function earnPoints(club: Club, person: Person, points: number): void {
  const own = walletOf(club, person);
  if (!own) return;
  own.points += points;
  own.collected.unshift({ partner: theClub, cash: 0, points, ends: 365 });
}
