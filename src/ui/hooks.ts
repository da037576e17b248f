import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { onBackKey } from '@/platform/backKey';
import { countIntervals } from '@/platform/countdown';
import { useInternetReachable } from '@/platform/network';
import { useIsShown } from '@/platform/useIsShown';

import { useSwipeBack } from './pages/SwipeBack';

/**
 * A function that stays the same and calls the newest `callback`. React's own `useEffectEvent` keeps
 * calling the first one in components that are wrapped in `observer` or `memo`.
 */
export function useNewest<A extends unknown[], R>(callback: (...args: A) => R) {
  const newest = useRef(callback);
  useLayoutEffect(() => {
    newest.current = callback;
  });
  return useCallback((...args: A) => newest.current(...args), []);
}

/** Calls the newest `callback` every `delay` milliseconds; null stops the timer. */
export function useInterval(callback: () => void, delay: number | null): void {
  const tick = useNewest(callback);
  useEffect(() => {
    if (delay === null) return;
    const timer = setInterval(tick, delay);
    return () => clearInterval(timer);
  }, [delay, tick]);
}

/** How often `interval` has passed since this `run` began, `most` times at the most; without a run, never. */
export function usePassed(run: object | null, interval: number, most: number): number {
  const [seen, setSeen] = useState({ run, passed: 0 });
  useEffect(() => {
    if (run) return countIntervals(most, interval, passed => setSeen({ run, passed }));
  }, [run, interval, most]);
  return seen.run === run ? seen.passed : 0;
}

/** Calls the newest `callback` whenever the app comes back to the front, as from the phone's settings. */
export function useAppReturn(callback: () => void): void {
  const come = useNewest(callback);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') come();
    });
    return () => subscription.remove();
  }, [come]);
}

/** Calls the newest `callback` whenever the internet is back. */
export function useReconnected(callback: () => void): void {
  const isOnline = useInternetReachable();
  const wasOnline = useRef(isOnline);
  const come = useNewest(callback);
  useEffect(() => {
    if (isOnline && !wasOnline.current) come();
    wasOnline.current = isOnline;
  }, [isOnline, come]);
}

/** The same while no other screen covers the one around. */
export function useReconnectedInFront(callback: () => unknown): void {
  const isShown = useIsShown();
  useReconnected(() => {
    if (isShown) void callback();
  });
}

/** Calls the newest `callback` whenever the member comes back to the screen from another one. */
export function useScreenReturn(callback: () => unknown): void {
  const hasBeenLeft = useRef(false);
  const come = useNewest(callback);
  useFocusEffect(
    useCallback(() => {
      if (hasBeenLeft.current) void come();
      return () => {
        hasBeenLeft.current = true;
      };
    }, [come]),
  );
}

/** Handles the phone's back key; a handler that returns false leaves it to the navigator. */
export function useBackButton(handler: () => boolean): void {
  // One that was registered anew at each drawing would come before those of windows above it.
  const newest = useNewest(handler);
  useEffect(() => onBackKey(newest), [newest]);
}

/** Lets the back key close what has opened above the screen, before it does anything there. */
export function useClosingBackButton(isOpen: boolean, close?: () => void): void {
  const isTaken = useIsShown() && isOpen;
  const press = useNewest(() => {
    close?.();
    return true;
  });
  useSwipeBack(isTaken);
  useEffect(() => (isTaken ? onBackKey(press) : undefined), [isTaken, press]);
}

/**
 * Handles the back key while no other screen covers this one, and with it an iPhone's swipe from the
 * edge, unless `takesSwipes` leaves that to the navigator: it goes one screen back.
 */
export function useScreenBackButton(handler: () => boolean, takesSwipes = true): void {
  const isFocused = useIsFocused();
  useSwipeBack(isFocused && takesSwipes);
  useBackButton(() => isFocused && handler());
}
