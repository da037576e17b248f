import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** Moves the keyboard into a dialog while it is shown, and back to where it was. */
export function useModalFocus(dialog: RefObject<View | null>): void {
  useEffect(() => {
    const before = document.activeElement as HTMLElement | null;
    (dialog.current as unknown as HTMLElement).focus({ preventScroll: true });
    return () => before?.focus({ preventScroll: true });
  }, [dialog]);
}
