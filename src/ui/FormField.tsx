import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Pressable,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import { createStyles, Typography, useTheme } from '@/core/theme';
import { TEXT_START } from '@/platform/direction';

export interface FormFieldProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  /** The caption, translated. */
  label: string;
  /** Stands before the typed text as if it were part of it. */
  prefix?: string;
  /** Controls at the end of the box. */
  end?: ReactNode;
  /** Draws the text in the error colour. */
  isInvalid?: boolean;
  isMarked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A captioned text box: a press anywhere on it starts typing, and its outline shows where one types. */
export function FormField({
  ref,
  label,
  prefix,
  end,
  isInvalid = false,
  isMarked = false,
  style,
  placeholder,
  onFocus,
  onBlur,
  editable = true,
  ...input
}: FormFieldProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const inputRef = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  useImperativeHandle(ref, () => inputRef.current as TextInput);

  const outline = isInvalid ? palette.error.value : palette.primary.value;
  return (
    <Pressable
      accessible={false}
      focusable={false}
      disabled={!editable}
      style={[styles.box, (isFocused || isMarked || isInvalid) && { borderColor: outline }, style]}
      onPress={() => inputRef.current?.focus()}
    >
      <View style={styles.texts}>
        <Typography variant="caption" color="onSurfaceMediumEmphasis" numberOfLines={1}>
          {label}
        </Typography>
        <View style={styles.line}>
          {prefix ? <Typography style={styles.prefix}>{prefix}</Typography> : null}
          <TextInput
            {...input}
            ref={inputRef}
            accessibilityLabel={label}
            editable={editable}
            placeholder={isFocused ? '' : placeholder}
            placeholderTextColor={palette.others.surfaceDisabled}
            style={[styles.input, isInvalid && { color: palette.error.value }]}
            onFocus={event => {
              setIsFocused(true);
              onFocus?.(event);
            }}
            onBlur={event => {
              setIsFocused(false);
              onBlur?.(event);
            }}
          />
        </View>
      </View>
      {end}
    </Pressable>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: spacing(8),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  texts: { flex: 1, gap: spacing(0.5) },
  line: { flexDirection: 'row', alignItems: 'center' },
  prefix: { fontWeight: '700', marginEnd: 2 },
  input: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    borderWidth: 0,
    outlineWidth: 0,
    fontFamily: 'Open Sans',
    fontSize: 16,
    lineHeight: 22,
    color: palette.others.onSurface,
    textAlign: TEXT_START,
  },
}));
