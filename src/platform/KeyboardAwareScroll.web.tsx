import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

export interface KeyboardAwareScrollProps extends ScrollViewProps {
  children?: ReactNode;
  /** How far above the keyboard the focused field stays. */
  extraHeight?: number;
}

/** Browsers bring the focused field into view themselves; the padding gives it room to move. */
export const KeyboardAwareScroll = ({ extraHeight = 0, ...scroll }: KeyboardAwareScrollProps) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    {...scroll}
    style={[{ scrollPaddingBottom: extraHeight } as object, scroll.style]}
  />
);
