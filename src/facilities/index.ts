import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea, type RouteNeeds } from '@/core/area';
import { Countries } from '@/core/enums';
import type { Id } from '@/core/ids';
import { route } from '@/core/route';
import { cardBranch, clubsCapacity } from '@/core/services';
import { signedOut } from '@/core/session';
import { withPhoneLibrary } from '@/ui/fields/phoneLibrary';

import { cardBranchStore } from './branches/CardBranchStore';
import { clubsCapacityStore } from './occupancy/ClubsCapacity';

declare module '@/core/navigation' {
  interface RouteParams {
    branchesList: undefined;
    /** A link gives ids as text. */
    branchDetails: { id: Id };
    clubCapacityScreen: undefined;
    /** `onSave` runs after the choice has been saved; without it the screen stays. */
    clubCapacitySettingsScreen: { onSave?(): void } | undefined;
    /** With both, the restaurants of the branch `id`; else all. */
    restaurantsList: { id?: Id; isSearching?: boolean } | undefined;
    restaurantBranchSearch: undefined;
    restaurantDetails: { id: Id };
    menuItemsDetailsScreen: { itemId: Id };
    menuItemDetailsScreen: { itemId: Id };
    wifiServices: undefined;
    wifiPackageListScreen: { mobileNumber: string | null; selectedMethod: string };
    wifiTutorialScreen: undefined;
  }
}

const FOR_MEMBERS = { member: true };

const OF_A_MEAL: RouteNeeds = { params: { itemId: 'id' }, instead: 'restaurantsList' };

const branchesList = () => import('./branches/BranchesListScreen');

export const facilities: FeatureArea = {
  routes: {
    branchesList: route(EVERYWHERE, branchesList),
    branchDetails: route(EVERYWHERE, () => import('./branches/BranchDetailsScreen'), {
      params: { id: 'id' },
      instead: 'branchesList',
    }),
    clubCapacityScreen: route(
      EGYPT_AND_GULF,
      () => import('./occupancy/ClubCapacityScreen'),
      FOR_MEMBERS,
    ),
    clubCapacitySettingsScreen: route(
      EGYPT_AND_GULF,
      () => import('./occupancy/ClubCapacitySettingsScreen'),
      FOR_MEMBERS,
    ),
    restaurantsList: route(EGYPT_AND_GULF, () => import('./restaurants/RestaurantsListScreen'), {
      optional: { id: 'id', isSearching: 'flag' },
    }),
    restaurantBranchSearch: route(
      EGYPT_AND_GULF,
      () => import('./restaurants/RestaurantBranchSearchScreen'),
    ),
    restaurantDetails: route(EVERYWHERE, () => import('./restaurants/RestaurantDetailsScreen'), {
      params: { id: 'id' },
      instead: 'restaurantsList',
    }),
    menuItemsDetailsScreen: route(
      EGYPT_AND_GULF,
      () => import('./restaurants/MenuItemDetailsScreen'),
      OF_A_MEAL,
    ),
    menuItemDetailsScreen: route(
      EGYPT_AND_GULF,
      () => import('./restaurants/RestaurantMenuItemScreen'),
      OF_A_MEAL,
    ),
    wifiServices: route([Countries.EGYPT, Countries.KENYA], () =>
      withPhoneLibrary(import('./wifi/WifiServices')),
    ),
    wifiPackageListScreen: route(EGYPT_AND_GULF, () => import('./wifi/WifiPackageListScreen')),
    wifiTutorialScreen: route(EGYPT_AND_GULF, () => import('./wifi/WifiTutorialScreen')),
  },
  tabs: {
    branchesTab: route([Countries.KENYA], branchesList),
  },
  start() {
    cardBranch.fill(cardBranchStore);
    clubsCapacity.fill(clubsCapacityStore);
    signedOut.listen(() => clubsCapacityStore.subscribeToBranchTopic(undefined, false));
  },
};
