import { useFocusEffect } from '@react-navigation/native';

import { navigationStore } from '@/core/navigation';

/** In the place of a page that has nothing to show: leaves it, as soon as it is in front. */
export function ClosePage() {
  useFocusEffect(navigationStore.leave);
  return null;
}
