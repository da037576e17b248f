import { isValidElement, type ReactNode } from 'react';
import {
  type GestureResponderEvent,
  StyleSheet,
  TouchableOpacity,
  type StyleProp,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';

import { usePress } from '../press';
import { Spinner } from './Spinner';
import { createStyles, useTheme } from './theme';
import { Typography } from './Typography';

export interface ButtonProps extends Omit<TouchableOpacityProps, 'style' | 'children' | 'onPress'> {
  /** A text, or an element that is drawn as it is. */
  children: ReactNode;
  /** One that returns a promise keeps the button busy until that has ended. */
  onPress?(event: GestureResponderEvent): unknown;
  variant?: 'contained' | 'outlined' | 'text';
  color?: 'primary' | 'secondary';
  size?: 'xsmall' | 'small' | 'medium' | 'block' | 'full';
  /** Shows a spinner in place of the label and takes no press. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: TextStyle;
}

/** The theme's button. */
export function Button({
  children,
  variant = 'contained',
  color = 'primary',
  size = 'medium',
  isLoading: isLoadingElsewhere = false,
  disabled = false,
  style,
  textStyle,
  onPress,
  ...touchable
}: ButtonProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { press, isBusy } = usePress(onPress);
  const isLoading = isLoadingElsewhere || isBusy;
  const { value, contrast, disabledValue, disabledContrast } = palette[color];
  const fill = disabled ? disabledValue : value;
  // Gold words are hard to read on a light screen.
  const written = color === 'primary' && !disabled ? palette.others.primaryInk : fill;
  const ink = variant !== 'contained' ? written : disabled ? disabledContrast : contrast;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      // The spinner says nothing of what the button does.
      accessibilityLabel={typeof children === 'string' ? children : undefined}
      activeOpacity={0.7}
      hitSlop={size === 'xsmall' ? 8 : undefined}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={press}
      {...touchable}
      style={[
        styles.button,
        styles[size],
        variant === 'contained' && { backgroundColor: fill },
        variant === 'outlined' && { borderWidth: 1, borderColor: fill },
        style,
      ]}
    >
      {isLoading ? (
        <Spinner color={ink} />
      ) : isValidElement(children) ? (
        children
      ) : (
        <Typography
          variant="textSemiBold"
          textAlign="center"
          style={StyleSheet.flatten([{ color: ink }, textStyle])}
        >
          {children}
        </Typography>
      )}
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  button: {
    minHeight: spacing(6),
    paddingHorizontal: spacing(2),
    borderRadius: spacing(3),
    alignItems: 'center',
    justifyContent: 'center',
  },
  xsmall: { minHeight: spacing(4), alignSelf: 'flex-start' },
  small: { minHeight: spacing(5), alignSelf: 'flex-start' },
  medium: { minWidth: spacing(18), alignSelf: 'center' },
  block: { alignSelf: 'stretch' },
  full: { alignSelf: 'stretch', borderRadius: 0 },
}));
