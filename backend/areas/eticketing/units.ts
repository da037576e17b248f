import type { Club } from '../../club';
import type { Text } from '../../http';

/** The units that a membership has bought at once. */
interface BundleBalance {
  /** The membership, without the place in the family. */
  owner: string;
  expiryDate: string;
  noOfUnits: number;
  noOfConsumedUnits: number;
}

export const bundles = [
  { bundleId: 1, units: 10, price: 650, picture: 'pool-cairo' },
  { bundleId: 2, units: 20, price: 1200, picture: 'kids-swimming' },
  { bundleId: 3, units: 40, price: 2200, picture: 'restaurant-terrace' },
  { bundleId: 4, units: 80, price: 4000, picture: 'club-cairo' },
];

export const bundleName = (units: number): Text => [`${units} units`, `عدد الوحدات: ${units}`];

/** A date so many days from now, as the service writes it. */
export function dayFromNow(days: number, hour = 0): string {
  const day = new Date();
  day.setDate(day.getDate() + days);
  const [year, ...rest] = [day.getFullYear(), day.getMonth() + 1, day.getDate()];
  const [month, date, hours] = [...rest, hour].map(part => String(part).padStart(2, '0'));
  return `${year}-${month}-${date}T${hours}:00:00`;
}

/** The consumed ones have paid for the sample tickets. */
const createBalances = (): BundleBalance[] => [
  { owner: '1001', expiryDate: dayFromNow(45), noOfUnits: 4, noOfConsumedUnits: 4 },
  { owner: '1001', expiryDate: dayFromNow(210), noOfUnits: 20, noOfConsumedUnits: 4 },
];

const balancesOf = (club: Club, owner: string) =>
  club
    .part(createBalances)
    .filter(balance => balance.owner === owner)
    .sort((a, b) => a.expiryDate.localeCompare(b.expiryDate));

const sum = (numbers: number[]) => numbers.reduce((total, each) => total + each, 0);

export const balanceDetails = (club: Club, owner: string) => ({
  balancDetails: balancesOf(club, owner).map(
    ({ expiryDate, noOfUnits, noOfConsumedUnits }, index) => ({
      id: index + 1,
      expiryDate,
      noOfUnits,
      noOfConsumedUnits,
      remainigUnits: noOfUnits - noOfConsumedUnits,
    }),
  ),
});

export function totalBalance(club: Club, owner: string) {
  const balances = balancesOf(club, owner);
  const totalBalance = sum(balances.map(({ noOfUnits }) => noOfUnits));
  const totalConsumedBalace = sum(balances.map(({ noOfConsumedUnits }) => noOfConsumedUnits));
  return {
    totalBalance,
    totalConsumedBalace,
    availableBalace: totalBalance - totalConsumedBalace,
    membershipNumber: owner,
    firstExpiryDate: balances[0]?.expiryDate ?? null,
    lastExpiryDate: balances.at(-1)?.expiryDate ?? null,
  };
}

export function addUnits(club: Club, owner: string, noOfUnits: number): void {
  const expiryDate = dayFromNow(365);
  club.part(createBalances).push({ owner, expiryDate, noOfUnits, noOfConsumedUnits: 0 });
}

/** Takes those first that expire first; says whether there were enough. */
export function takeUnits(club: Club, owner: string, units: number): boolean {
  if (totalBalance(club, owner).availableBalace < units) return false;
  let due = units;
  for (const balance of balancesOf(club, owner)) {
    const taken = Math.min(due, balance.noOfUnits - balance.noOfConsumedUnits);
    balance.noOfConsumedUnits += taken;
    due -= taken;
  }
  return true;
}
