import { useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  Text,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { TabBar, TabView, type TabBarProps } from 'react-native-tab-view';

import { createStyles, TextStyles, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { useTabInView } from '@/platform/tabBar';

export interface TabRoute {
  key: string;
  /** The tab's label. */
  title: string;
}

export interface TabViewProps {
  routes: TabRoute[];
  renderScene(scene: { route: TabRoute; jumpTo(key: string): void }): ReactNode;
  /** The tab shown first; later changes have no effect. */
  initialTab?: number;
  onChangeTabIndex?(index: number): void;
  activeColor?: string;
  inActiveColor?: string;
  tabStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  tabBarStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  tabViewStyle?: StyleProp<ViewStyle>;
  /** Draws more under the tab bar. */
  tabHeader?(bar: TabBarProps<TabRoute>): ReactNode;
  /** Goes over everything else that the tab bar is given. */
  tabBarProps?: Partial<TabBarProps<TabRoute>>;
}

interface WithParallaxHeader {
  isTabsWithParallaxHeader?: boolean;
  /** Keeps the tab bar in view; the parallax header gives it. */
  pinnedStyle?: Animated.WithAnimatedValue<ViewStyle>;
}

/** Pages side by side, under a bar of tabs. */
export function TabViewComponent({
  routes,
  renderScene,
  initialTab = 0,
  onChangeTabIndex,
  activeColor,
  inActiveColor,
  tabStyle,
  labelStyle,
  tabBarStyle,
  indicatorStyle,
  tabViewStyle,
  tabHeader,
  tabBarProps,
  isTabsWithParallaxHeader = false,
  pinnedStyle,
}: TabViewProps & WithParallaxHeader) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(initialTab);
  const bar = useRef<View>(null);
  useTabInView(bar);
  const direction = isRTL ? 'rtl' : 'ltr';
  const { onSurface } = palette.others;

  const renderTabBar = (given: TabBarProps<TabRoute>) => {
    const tabBar = (
      <TabBar
        {...given}
        direction={direction}
        scrollEnabled
        activeColor={
          activeColor ?? (isTabsWithParallaxHeader ? palette.others.primaryInk : onSurface)
        }
        inactiveColor={inActiveColor ?? onSurface}
        style={tabBarStyle ?? styles.bar}
        tabStyle={[styles.tab, tabStyle]}
        indicatorStyle={indicatorStyle ?? styles.indicator}
        {...tabBarProps}
      />
    );
    if (!isTabsWithParallaxHeader) return <View ref={bar}>{tabBar}</View>;
    return (
      <Animated.View ref={bar} style={[styles.layer, { width }, pinnedStyle]}>
        {tabBar}
        {tabHeader?.(given)}
      </Animated.View>
    );
  };

  return (
    <TabView
      navigationState={{ index, routes }}
      renderScene={renderScene}
      renderTabBar={renderTabBar}
      commonOptions={{
        label: ({ labelText, color }) => (
          <Text allowFontScaling={false} style={[styles.label, labelStyle, { color }]}>
            {labelText}
          </Text>
        ),
      }}
      initialLayout={{ width }}
      direction={direction}
      style={[styles.view, isTabsWithParallaxHeader && styles.open, tabViewStyle]}
      onIndexChange={next => {
        setIndex(next);
        onChangeTabIndex?.(next);
      }}
    />
  );
}

const useStyles = createStyles(({ palette }) => ({
  view: { backgroundColor: palette.others.background },
  // A clipped view would keep its tab bar from being pinned to the page.
  open: { overflow: 'visible' },
  layer: { zIndex: 1, backgroundColor: palette.others.surface },
  bar: { backgroundColor: palette.others.surface },
  tab: { width: 137, minHeight: 60 },
  label: { ...TextStyles.btnStyle, margin: 4, fontWeight: '500' },
  indicator: { height: 4, backgroundColor: palette.primary.value },
}));
