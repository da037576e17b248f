import { useCallback, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { createStyles } from '@/core/theme';
import { useNewest, useScreenBackButton } from '@/ui/hooks';

import { CartTripsHeader } from './CartTripsHeader';
import { TabRow } from './TabRow';

/** Which of some lists is shown, and what of it stands in its place. The back key goes through them. */
export function useListTabs<T extends string, S extends object>(tabs: readonly T[], first: T) {
  const [tab, setTab] = useState(first);
  const [shown, show] = useState<S>();
  const [visit, setVisit] = useState(0);

  const press = (pressed: T) => {
    show(undefined);
    setTab(pressed);
    setVisit(visit + 1);
  };

  const before = tabs[tabs.indexOf(tab) - 1];
  const goBack = useNewest(() => {
    if (before) setTab(before);
    else navigationStore.leaveTo('main');
  });
  useScreenBackButton(
    useCallback(() => {
      // The views that cover the list go back themselves.
      if (!shown) goBack();
      return !shown;
    }, [goBack, shown]),
    !shown && !!before,
  );

  /** With `listKey` as its key, a list is fresh after each press on a tab. */
  return { tabs, tab, press, shown, show, listKey: `${tab} ${visit}` };
}

interface ListTabsProps<T extends string> {
  title: string;
  lists: { tabs: readonly T[]; tab: T; press(tab: T): void };
  children: ReactNode;
}

/** The frame of the homes of trips and camps. */
export function ListTabs<T extends string>({ title, lists, children }: ListTabsProps<T>) {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <CartTripsHeader title={title} />
      <TabRow tabs={lists.tabs} shown={lists.tab} onPress={lists.press} />
      {children}
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
