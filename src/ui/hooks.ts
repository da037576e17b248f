import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';

import { onBackKey } from '@/platform/backKey';

export { useCountry, useLanguage } from '@/core/hooks';

/** Calls the newest `callback` every `delay` milliseconds; null stops the timer. */
export function useInterval(callback: () => void, delay: number | null): void {
  const tick = useEffectEvent(callback);
  useEffect(() => {
    if (delay === null) return;
    const timer = setInterval(() => tick(), delay);
    return () => clearInterval(timer);
  }, [delay]);
}

/** Handles the phone's back key; a handler that returns false leaves it to the navigator. */
export function useBackButton(handler: () => boolean): void {
  useEffect(() => onBackKey(handler), [handler]);
}

/** Handles the back key while no other screen covers this one. */
export function useScreenBackButton(handler: () => boolean): void {
  const isFocused = useIsFocused();
  useBackButton(useCallback(() => isFocused && handler(), [isFocused, handler]));
}
