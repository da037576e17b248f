import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

export interface KeyboardAwareScrollProps extends ScrollViewProps {
  children?: ReactNode;
  /** How far above the keyboard the focused field stays. */
  extraHeight?: number;
}

/** A scroll view that keeps the focused text field above the keyboard. */
export const KeyboardAwareScroll = ({ extraHeight = 0, ...scroll }: KeyboardAwareScrollProps) => (
  <KeyboardAwareScrollView
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    bottomOffset={extraHeight}
    {...scroll}
  />
);
