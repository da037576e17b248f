import { useEffect } from 'react';

import { navigationStore } from '@/core/navigation';

/** Gives way to the list of camps. */
export default function ToTheCamps() {
  useEffect(() => navigationStore.replace('campusMain'), []);
  return null;
}
