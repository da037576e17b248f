import { isSameDay } from 'date-fns/isSameDay';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** A moment of the day it is; another one once the app comes to the front on another day. */
export function useToday(): Date {
  const [today, setToday] = useState(() => new Date());
  useEffect(() => {
    const waking = AppState.addEventListener('change', () => {
      const now = new Date();
      setToday(before => (isSameDay(before, now) ? before : now));
    });
    return () => waking.remove();
  }, []);
  return today;
}
