import { useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';

import { useBackButton } from '@/ui/hooks';

/** Handles the back key while no other screen covers this one. */
export function useScreenBackButton(handler: () => boolean): void {
  const isFocused = useIsFocused();
  useBackButton(useCallback(() => isFocused && handler(), [isFocused, handler]));
}
