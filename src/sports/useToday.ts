import { isSameDay } from 'date-fns/isSameDay';
import { useState } from 'react';

import { useAppReturn } from '@/ui/hooks';

/** A moment of the day it is; another one once the app comes to the front on another day. */
export function useToday(): Date {
  const [today, setToday] = useState(() => new Date());
  useAppReturn(() => {
    const now = new Date();
    if (!isSameDay(today, now)) setToday(now);
  });
  return today;
}
