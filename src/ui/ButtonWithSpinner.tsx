import type { ReactNode } from 'react';
import { TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { usePress } from '@/core/press';
import { translate } from '@/core/texts';
import { Spinner, StyleConstants } from '@/core/theme';

interface ButtonWithSpinnerProps {
  /** One that returns a promise keeps the button busy until that has ended. */
  onPress?(): unknown;
  /** Keeps presses away; so does a handler that is still at work, but not `isLoading`. */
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
  disabled: isDisabled = false,
  isLoading: isLoadingElsewhere = false,
  onPress,
  children,
  style,
  disabledStyle,
  spinnerColor = StyleConstants.primaryYellow,
  roundedEdges = false,
  ...touchable
}: ButtonWithSpinnerProps) {
  const { press, isBusy } = usePress(onPress);
  const disabled = isDisabled || isBusy;
  const isLoading = isLoadingElsewhere || isBusy;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={isLoading ? translate('PLEASE_WAIT') : undefined}
      aria-busy={isLoading}
      disabled={disabled}
      onPress={() => press()}
      {...touchable}
      style={[
        (disabled || isLoading) && disabledStyle ? disabledStyle : style,
        roundedEdges && { borderRadius: 8 },
      ]}
    >
      {isLoading ? <Spinner color={spinnerColor} /> : children}
    </TouchableOpacity>
  );
}
