import { useCallback, useEffect, useRef } from 'react';

/** Tells whether the component is still there, for what comes late. */
export function useShown(): () => boolean {
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return useCallback(() => isShown.current, []);
}
