import type { ReactNode } from 'react';
import { ActivityIndicator, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { translate } from '@/core/texts';
import { StyleConstants } from '@/core/theme';

interface ButtonWithSpinnerProps {
  onPress?(): void;
  /** Only this keeps presses away: pass the loading flag here too when acting twice would harm. */
  disabled?: boolean;
  isLoading?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Replaces `style` while disabled or loading. */
  disabledStyle?: StyleProp<ViewStyle>;
  spinnerColor?: string;
  roundedEdges?: boolean;
  activeOpacity?: number;
  accessibilityLabel?: string;
}

/** A press area that shows a spinner in place of its content while an operation runs. */
export function ButtonWithSpinner({
  disabled = false,
  isLoading = false,
  children,
  style,
  disabledStyle,
  spinnerColor = StyleConstants.primaryYellow,
  roundedEdges = false,
  ...touchable
}: ButtonWithSpinnerProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={isLoading ? translate('PLEASE_WAIT') : undefined}
      accessibilityState={{ disabled, busy: isLoading }}
      disabled={disabled}
      {...touchable}
      style={[
        (disabled || isLoading) && disabledStyle ? disabledStyle : style,
        roundedEdges && { borderRadius: 8 },
      ]}
    >
      {isLoading ? <ActivityIndicator color={spinnerColor} /> : children}
    </TouchableOpacity>
  );
}

export default ButtonWithSpinner;
