import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useState,
  type ReactElement,
} from 'react';

import { pressBackKey } from '@/platform/backHandlers';

import { isIOS } from '../platformConstants';

const TakeSwipes = createContext<(() => () => void) | undefined>(undefined);

/** While `isTaken`, an iPhone's swipe from the edge does what the back key does on Android. */
export function useSwipeBack(isTaken: boolean): void {
  const take = useContext(TakeSwipes);
  useEffect(() => (isTaken ? take?.() : undefined), [isTaken, take]);
}

/** The layout of a stack's screens. A swipe that nothing in a screen takes leaves it. */
export const withSwipeBack = ({ children }: { children: ReactElement }) => (
  <SwipeBack>{children}</SwipeBack>
);

function SwipeBack({ children }: { children: ReactElement }) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [takers, setTakers] = useState(0);
  const take = useCallback(() => {
    setTakers(count => count + 1);
    return () => setTakers(count => count - 1);
  }, []);

  usePreventRemove(isIOS && takers > 0, ({ data: { action } }) => {
    const isSwipe = action.type === 'POP' && action.source === key;
    if (isSwipe) pressBackKey();
    else navigation.dispatch(action);
  });
  return <TakeSwipes.Provider value={take}>{children}</TakeSwipes.Provider>;
}
