import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { View } from 'react-native';

/** Tells each turn of the mouse's wheel over an area, which then scrolls nothing. */
export function useWheel(
  area: RefObject<View | null>,
  onTurn: (towardsPerson: boolean) => void,
): void {
  const turn = useEffectEvent((event: WheelEvent) => {
    event.preventDefault();
    onTurn(event.deltaY > 0);
  });
  useEffect(() => {
    const element = area.current as unknown as HTMLElement | null;
    element?.addEventListener('wheel', turn, { passive: false });
    return () => element?.removeEventListener('wheel', turn);
  }, [area]);
}
