import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { View } from 'react-native';

import { isRTL } from './direction';

const STEPS: Record<string, 1 | -1> = {
  ArrowUp: 1,
  ArrowDown: -1,
  ArrowRight: isRTL ? -1 : 1,
  ArrowLeft: isRTL ? 1 : -1,
};

/** Lets the arrow keys move a control that has the focus, up or forward and back. */
export function useArrowKeys(
  control: RefObject<View | null>,
  onStep: (step: 1 | -1) => void,
): void {
  const press = useEffectEvent((event: KeyboardEvent) => {
    const step = STEPS[event.key];
    if (!step) return;
    event.preventDefault();
    onStep(step);
  });
  useEffect(() => {
    const element = control.current as unknown as HTMLElement | null;
    element?.addEventListener('keydown', press);
    return () => element?.removeEventListener('keydown', press);
  }, [control]);
}
