import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';

/**
 * Leads home from a page on which all is paid. Whoever has looked at another page meanwhile comes back to
 * nothing that could be paid again.
 */
export function useWayHome(): () => void {
  const [isPaid, setIsPaid] = useState(false);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isPaid && isFocused) navigationStore.resetToTab(TABS.CLUBS);
  }, [isPaid, isFocused]);
  return () => setIsPaid(true);
}
