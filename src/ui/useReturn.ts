import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { useNewest } from './hooks';

/** Acts whenever the member comes back to the screen from another one. */
export function useReturn(act: () => unknown): void {
  const hasBeenLeft = useRef(false);
  const react = useNewest(act);
  useFocusEffect(
    useCallback(() => {
      if (hasBeenLeft.current) void react();
      return () => {
        hasBeenLeft.current = true;
      };
    }, [react]),
  );
}
