import { createContext, useContext, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { MODES, useTheme } from '@/core/theme';

import { Shimmer } from './Shimmer';

interface Colors {
  backgroundColor?: string;
  highlightColor?: string;
}

const SkeletonColors = createContext<Colors>({});

/** Sets the colours of the shapes that stand for content on its way. */
export const SkeletonPlaceholderWrapper = ({
  backgroundColor,
  highlightColor,
  children,
}: Colors & { children: ReactNode }) => (
  <SkeletonColors.Provider value={{ backgroundColor, highlightColor }}>
    {children}
  </SkeletonColors.Provider>
);

/** One shape of a skeleton. */
export function SkeletonBlock({ style }: { style: StyleProp<ViewStyle> }) {
  const { mode, palette } = useTheme();
  const { backgroundColor, highlightColor = palette.secondary.value } = useContext(SkeletonColors);
  const isLight = mode === MODES.LIGHT;
  const ownColor = isLight ? palette.others.surfaceLowerEmphasis : palette.others.surface;
  return (
    <View
      style={[
        { overflow: 'hidden', backgroundColor: backgroundColor ?? ownColor, borderRadius: 8 },
        style,
      ]}
    >
      <View style={{ flex: 1, opacity: isLight ? 0.08 : 0.6 }}>
        <Shimmer color={highlightColor} />
      </View>
    </View>
  );
}
