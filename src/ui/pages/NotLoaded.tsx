import { useInternetReachable } from '@/platform/network';

import { useReconnectedInFront } from '../hooks';
import { LoadFailed } from './LoadFailed';
import NoInternetPlaceHolder from './NoInternetPlaceHolder';

/**
 * Stands in the place of what a page only reads. Without internet it says so, and loads by itself once that
 * is back; a covered page would take the store from the one above it, and loads when it is in front again.
 */
export function NotLoaded({ load }: { load(): unknown }) {
  useReconnectedInFront(load);
  return useInternetReachable() ? <LoadFailed onRetry={load} /> : <NoInternetPlaceHolder />;
}
