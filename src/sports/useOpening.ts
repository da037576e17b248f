import { useLayoutEffect, useState } from 'react';

import { useNewest } from '@/ui/hooks';

/**
 * Prepares the store before a page is drawn for the first time, so that it tells nothing of an earlier
 * visit. The page draws its content once this is true.
 */
export function useOpening(open: () => unknown, close: () => void): boolean {
  const [isOpen, setIsOpen] = useState(false);
  const opened = useNewest(open);
  const closed = useNewest(close);
  useLayoutEffect(() => {
    opened();
    // The second drawing is the first one that anybody sees.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    setIsOpen(true);
    return closed;
  }, [opened, closed]);
  return isOpen;
}
