import type { ReactNode } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { createStyles, Spinner } from '@/core/theme';
import { NotLoaded } from '@/ui/pages/NotLoaded';

interface LoadedProps {
  state: LoadingState;
  isEmpty: boolean;
  load(): Promise<unknown>;
  /** Stands where there is nothing. */
  empty: ReactNode;
  children?: ReactNode;
}

/** What a screen has loaded, or how that goes. A failed load leaves what was there before it. */
export function Loaded({ state, isEmpty, load, empty, children }: LoadedProps) {
  const styles = useStyles();
  // A member's load begins right after the first drawing; for guests there is none.
  const isToCome = state === LoadingState.IDLE && isEmpty && memberStore.isLoggedIn;
  if (state === LoadingState.LOADING || isToCome) {
    return (
      <View style={styles.waiting}>
        <Spinner />
      </View>
    );
  }
  if (!isEmpty) return children;
  return state === LoadingState.ERROR ? <NotLoaded load={load} /> : empty;
}

const useStyles = createStyles(({ spacing }) => ({
  waiting: { flexGrow: 1, justifyContent: 'center', minHeight: spacing(20) },
}));
