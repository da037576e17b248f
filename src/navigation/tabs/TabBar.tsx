import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { Platform, Pressable, View } from 'react-native';

import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { createStyles, MODES } from '@/core/theme';

import {
  BranchTab,
  EticketTab,
  HomeTab,
  PointsTab,
  RenewalsTab,
  SideMenuItem,
  SportTabBarIcon,
  TabBarIcon,
  type TabIconProps,
} from './TabIcons';

const LOOKS: Record<string, { textKey: string; Icon: ComponentType<TabIconProps> }> = {
  [TABS.HOME]: { textKey: 'HOME', Icon: HomeTab },
  [TABS.OFFERS]: { textKey: 'TAB_VELKORA', Icon: TabBarIcon },
  [TABS.SPORTS]: { textKey: 'SPORTS', Icon: SportTabBarIcon },
  [TABS.MENU]: { textKey: 'MENU', Icon: SideMenuItem },
  [TABS.kenyaPointsMain]: { textKey: 'POINTS', Icon: PointsTab },
  ETicketingHomeScreen: { textKey: 'ET_HEADER_TITLE', Icon: EticketTab },
  newRenewalTab: { textKey: 'RENEWAL_TITLE_TAB', Icon: RenewalsTab },
  branchesTab: { textKey: 'BRANCHES', Icon: BranchTab },
};

// The Android bar is higher, with its icons raised above the edge from which the system swipes.
const { height: HEIGHT, raised: RAISED } = Platform.select({
  android: { height: 72, raised: 12 },
  default: { height: 60, raised: 0 },
});

/** The bar under the tab area. */
export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  const styles = useStyles();
  const edge = RAISED + insets.bottom;
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.bar, { height: HEIGHT + insets.bottom, paddingBottom: edge }]}
    >
      {state.routes.map((route, index) => {
        const focused = index === state.index;
        const { textKey, Icon } = LOOKS[route.name];
        const label = translate(textKey);
        const choose = () => {
          const press = navigation.emit({
            type: 'tabPress',
            target: route.key,
            canPreventDefault: true,
          });
          if (focused || press.defaultPrevented) return;
          navigation.dispatch({
            ...CommonActions.navigate(route.name, route.params),
            target: state.key,
          });
        };
        return (
          <Pressable
            key={route.key}
            accessibilityRole="tab"
            aria-selected={focused}
            accessibilityLabel={label}
            style={styles.tab}
            onPress={choose}
          >
            <Icon focused={focused} label={label} />
          </Pressable>
        );
      })}
    </View>
  );
}

const useStyles = createStyles(({ mode, palette }) => ({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: palette.others.outline,
    backgroundColor: mode === MODES.LIGHT ? palette.others.surface : palette.others.background,
  },
  tab: { flex: 1 },
}));
