import { useRef } from 'react';

/**
 * Web views report one address several times, which must not do its work again. `judge` returns true
 * once it has heard the last word.
 */
export function useNewAddresses(judge: (address: string) => boolean): (address: string) => void {
  const seen = useRef(new Set<string>());
  const hasEnded = useRef(false);
  return address => {
    if (!address || hasEnded.current || seen.current.has(address)) return;
    seen.current.add(address);
    hasEnded.current = judge(address);
  };
}
