import { navigationStore } from '@/core/navigation';

/** Closes the current screen and puts the route in place of the one below it. */
export function _navigation(route: string, id: number | undefined, isSearching: boolean): void {
  navigationStore.back();
  navigationStore.replaceRoute(route, { id, isSearching });
}
