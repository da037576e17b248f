import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { routeTable } from '@/core/services';
import { translate } from '@/core/texts';
import { facilityRatingStore } from '@/facilities/FacilityRatingStore';

import { loadRating } from './loadRating';
import type { Opener } from './useLeave';

const FacilitiesGroupIdPrefix = 'group_';
const NavigationPrefix = 'navigation_';

/** Not a number for whatever isn't written in plain digits. */
export const decimal = (text: string): number => (/^\d+$/.test(text) ? Number(text) : NaN);

export function refuseCode(): void {
  navigationStore.leave();
  showError(translate('INVALID_QR_CODE'));
}

/**
 * Opens the form for a facility, or what the member said of it before. Resolves with whether it did;
 * who has gone elsewhere meanwhile stays there.
 */
export async function openRating(
  id: number,
  isWanted: () => boolean,
  opener: Opener = {},
): Promise<boolean> {
  const isLoaded = await loadRating(id);
  if (!isLoaded || !isWanted()) return false;
  if (facilityRatingStore.userFormResponse) {
    const { backToScreen } = opener;
    navigationStore.navigateTo('PreviouslyRatedFacility', { id, backToScreen });
  } else {
    navigationStore.openAnother('ratingFacility', opener);
  }
  return true;
}

async function openGroup(id: number, isWanted: () => boolean, opener: Opener): Promise<boolean> {
  await facilityRatingStore.getFacilitiesGroup(id);
  const isLoaded = facilityRatingStore.facilitiesGroupLoading === LoadingState.SUCCESS;
  if (!isLoaded || !isWanted()) return false;
  navigationStore.navigateTo('facilitiesGroupScreen', opener);
  return true;
}

function openNamed(name: string): boolean {
  const isStillHere = navigationStore.rememberPlace();
  if (navigationStore.tabs.includes(name)) navigationStore.resetToTab(name);
  else routeTable.current?.openFromLink?.(name);
  return !isStillHere();
}

/** Opens what a code stands for; one that stands for nothing leads back. */
export async function dispatchCode(
  code: string,
  isWanted: () => boolean,
  fromDeepLink?: boolean,
): Promise<void> {
  const opener: Opener = { backToScreen: 'qrScanning', fromDeepLink };
  // Whatever follows a second underscore is left out.
  const named = code.split('_')[1];
  const isOpen = code.startsWith(FacilitiesGroupIdPrefix)
    ? await openGroup(decimal(named), isWanted, opener)
    : code.startsWith(NavigationPrefix)
      ? openNamed(named)
      : await openRating(decimal(code), isWanted, opener);
  if (!isOpen && isWanted()) refuseCode();
}
