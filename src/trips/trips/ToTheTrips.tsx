import { useEffect } from 'react';

import { navigationStore } from '@/core/navigation';

/** Gives way to the list of trips. */
export default function ToTheTrips() {
  useEffect(() => navigationStore.replace('travelMain'), []);
  return null;
}
