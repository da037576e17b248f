import { trimMobileNumber } from '@/account/phoneNumber/phoneNumbers';
import { isValidPhoneNumber } from '@/account/phoneNumber/phoneValidity';
import { Countries } from '@/core/enums';
import { isSameId } from '@/core/ids';
import type { BranchListItem } from '@/facilities/branches/BranchStore';

const KENYA_ID = 2;

/** What the club is to dial. */
export const numberToCall = (callingCode: string, typed: string): string =>
  callingCode + trimMobileNumber(typed);

/** Whether the number typed so far exists; nothing while it has other characters than digits. */
export function phoneExists(callingCode: string, typed: string): boolean | undefined {
  if (!/^\d+$/.test(typed.replace(/^0/, ''))) return undefined;
  return isValidPhoneNumber(numberToCall(callingCode, typed));
}

/** The branch that calls back: the chosen one, or in Kenya, where nobody is asked, the club's own. */
export const callingBranch = (
  country: Countries,
  branches: BranchListItem[],
  chosen: number | undefined,
): number | undefined =>
  country === Countries.KENYA
    ? [...branches]
        .reverse()
        .find(branch => isSameId(branch.availableCountries?.[0]?.countryId, KENYA_ID))?.tvkBranchId
    : chosen;
