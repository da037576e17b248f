import { useEffect, useRef } from 'react';
import { TextInput, type StyleProp, type TextInputProps, type TextStyle } from 'react-native';

import { createStyles, getTypographyVariant, useTheme } from '@/core/theme';
import { INPUT_START } from '@/platform/direction';

import { FieldFrame, type FieldState } from './FieldFrame';

interface TextInputWithErrorsProps
  extends
    FieldState,
    Pick<
      TextInputProps,
      | 'placeholder'
      | 'secureTextEntry'
      | 'keyboardType'
      | 'returnKeyType'
      | 'selectTextOnFocus'
      | 'clearTextOnFocus'
      | 'onBlur'
      | 'onFocus'
    > {
  value?: string;
  handleChange(text: string): void;
  onChange?(text: string): void;
  /** The field takes the focus while these two are equal. */
  index?: number;
  focusedIndex?: number;
  /** The keyboard's return key was pressed. */
  focusOnNext?(): void;
  hasLabel?: boolean;
  label?: string;
  /** Replace the field's look. */
  correctFieldStyle?: StyleProp<TextStyle>;
  incorrectFieldStyle?: StyleProp<TextStyle>;
}

/** A text field whose focus the form moves. Forms that are typed by hand use `TextField`. */
export function TextInputWithErrors({
  value,
  handleChange,
  onChange,
  index,
  focusedIndex,
  focusOnNext,
  hasLabel = false,
  label,
  touched,
  error,
  correctFieldStyle,
  incorrectFieldStyle,
  returnKeyType = 'next',
  ...input
}: TextInputWithErrorsProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const field = useRef<TextInput>(null);
  const isWrong = !!error && touched;

  useEffect(() => {
    if (index === focusedIndex) field.current?.focus();
    else field.current?.blur();
  }, [index, focusedIndex]);

  return (
    <FieldFrame label={hasLabel ? label : undefined} touched={touched} error={error}>
      <TextInput
        allowFontScaling={false}
        ref={field}
        accessibilityLabel={label ?? input.placeholder}
        aria-invalid={isWrong}
        value={value}
        returnKeyType={returnKeyType}
        placeholderTextColor={palette.others.placeholder}
        style={
          isWrong
            ? (incorrectFieldStyle ?? [styles.field, styles.wrong])
            : (correctFieldStyle ?? styles.field)
        }
        onChangeText={text => {
          handleChange(text);
          onChange?.(text);
        }}
        onSubmitEditing={focusOnNext}
        {...input}
      />
    </FieldFrame>
  );
}

const useStyles = createStyles(({ palette, shape, spacing }) => ({
  field: {
    height: spacing(5),
    paddingHorizontal: spacing(2),
    borderWidth: shape.borderWidth,
    borderRadius: shape.borderRadius,
    borderColor: palette.others.surfaceContrast,
    fontFamily: getTypographyVariant('body1').fontFamily,
    fontSize: 16,
    textAlign: INPUT_START,
    color: palette.others.surfaceContrast,
  },
  wrong: { borderColor: palette.error.value },
}));
