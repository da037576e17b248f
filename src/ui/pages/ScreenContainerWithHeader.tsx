import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles } from '@/core/theme';
import { KeyboardAwareScroll } from '@/platform/KeyboardAwareScroll';
import { useInternetReachable } from '@/platform/network';

import NoInternetPlaceHolder from './NoInternetPlaceHolder';

interface ScreenContainerProps {
  /** Usually a `Header`. */
  headerRender?: ReactNode;
  children?: ReactNode;
  containerStyles?: StyleProp<ViewStyle>;
  /** Replaces the style of the scroll view. */
  scrollViewStyles?: StyleProp<ViewStyle>;
  /** For a body with margins of its own. */
  noPadding?: boolean;
  /**
   * Shows the offline placeholder instead of the children while the internet can't be reached. The
   * children start anew afterwards, so keep what the person types in the screen itself.
   */
  shouldBlockContent?: boolean;
  /** Whether the body scrolls. */
  enabled?: boolean;
}

/** The frame of most screens: a header above a body that scrolls. */
export function ScreenContainerWithHeader({
  headerRender,
  children,
  containerStyles,
  scrollViewStyles,
  noPadding = false,
  shouldBlockContent = false,
  enabled,
}: ScreenContainerProps) {
  const styles = useStyles();
  const isOffline = !useInternetReachable();
  return (
    <View style={styles.frame}>
      {headerRender}
      <View style={[styles.fill, !noPadding && styles.padding]}>
        <KeyboardAwareScroll
          // Pages that hold only text scroll by the keyboard too.
          tabIndex={0}
          extraHeight={24}
          keyboardShouldPersistTaps="always"
          showsHorizontalScrollIndicator={false}
          scrollEnabled={enabled}
          style={scrollViewStyles ?? styles.fill}
          contentContainerStyle={[styles.content, containerStyles]}
        >
          {shouldBlockContent && isOffline ? <NoInternetPlaceHolder /> : children}
        </KeyboardAwareScroll>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  frame: { flex: 1, overflow: 'visible', backgroundColor: palette.others.background },
  padding: { paddingHorizontal: 10 },
  fill: { flex: 1 },
  content: { minHeight: '90%', flexDirection: 'column' },
}));
