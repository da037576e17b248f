import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useNewest } from '@/ui/hooks';

/**
 * Web views report one address several times, which must not do its work again. `judge` returns true
 * once it has heard the last word. While another screen covers the page, its addresses wait: what they
 * lead to would take that screen away.
 */
export function useNewAddresses(judge: (address: string) => boolean): (address: string) => void {
  const isFocused = useIsFocused();
  const seen = useRef(new Set<string>());
  const waiting = useRef<string[]>([]);
  const hasEnded = useRef(false);

  const hear = useNewest(() => {
    while (isFocused && !hasEnded.current && waiting.current.length) {
      hasEnded.current = judge(waiting.current.shift()!);
    }
  });
  useEffect(hear, [isFocused, hear]);

  return address => {
    if (!address || seen.current.has(address)) return;
    seen.current.add(address);
    waiting.current.push(address);
    hear();
  };
}
