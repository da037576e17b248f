import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { Pressable, TextInput, View, type TextInputProps } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import {
  createStyles,
  ExtendedSVG,
  getTypographyVariant,
  Typography,
  useTheme,
} from '@/core/theme';
import { INPUT_START, isRTL } from '@/platform/direction';

import { FieldError, useFieldBox } from './fieldBox';
import { parseArabic } from './parseArabic';

const KINDS = {
  text: {},
  name: { autoCapitalize: 'words', autoCorrect: false },
  number: { keyboardType: 'numeric' },
  phone: { keyboardType: 'phone-pad', autoComplete: 'tel' },
  email: {
    keyboardType: 'email-address',
    autoComplete: 'email',
    autoCapitalize: 'none',
    autoCorrect: false,
  },
  password: { autoComplete: 'current-password', autoCapitalize: 'none', autoCorrect: false },
} satisfies Record<string, TextInputProps>;

/** An iPhone's number pad has a return key only where it is given a name. */
const returnKeyName = (kind: keyof typeof KINDS, returnKeyType?: string) =>
  kind === 'number' || kind === 'phone'
    ? translate(returnKeyType === 'next' ? 'NEXT' : 'DONE')
    : undefined;

/** Keypads write Arabic digits, and suggestions bring blanks that addresses and numbers can't have. */
const cleaned = (text: string, kind: keyof typeof KINDS): string =>
  ['email', 'number', 'phone'].includes(kind) ? parseArabic(text).replace(/\s/g, '') : text;

export interface TextFieldProps extends Omit<TextInputProps, 'secureTextEntry' | 'style'> {
  ref?: Ref<TextInput>;
  label: string;
  value: string;
  onChangeText(text: string): void;
  /**
   * Chooses the keypad, what the phone may correct, what password managers and autofill offer, and what
   * is taken out of the entry. Passwords get an eye button.
   */
  kind?: keyof typeof KINDS;
  /** What is wrong with the entry, shown under the field; an empty text only colours the field. */
  error?: string;
  /** Outlines the field as if it had the focus: one begins here. */
  isMarked?: boolean;
  /** A fixed beginning of the entry, such as a calling code. */
  prefix?: string;
  /** Whether a password is hidden, for two fields that one eye rules; each rules itself without. */
  isHidden?: boolean;
  onHiddenChange?(isHidden: boolean): void;
  /** Controls at the end of the box. */
  end?: ReactNode;
  style?: React.ComponentProps<typeof View>['style'];
}

/**
 * The text field of all forms:
 *
 *     <Form>
 *       <TextField label={translate('MEMBERSHIP_ID')} kind="number" autoComplete="username" … />
 *       <TextField label={translate('PASSWORD')} kind="password" value={password}
 *         onChangeText={setPassword} onSubmitEditing={signIn} />
 *     </Form>
 *
 * A new password asks for `autoComplete="new-password"`, so that managers offer to make one.
 */
export function TextField({
  ref,
  label,
  value,
  onChangeText,
  kind = 'text',
  error,
  isMarked = false,
  prefix,
  isHidden: isHiddenGiven,
  onHiddenChange,
  end,
  style,
  placeholder,
  onFocus,
  onBlur,
  ...input
}: TextFieldProps) {
  const frame = useFieldBox();
  const styles = useStyles();
  const { palette } = useTheme();
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [isHiddenHere, setIsHiddenHere] = useState(true);
  const isHidden = isHiddenGiven ?? isHiddenHere;

  useImperativeHandle(ref, () => field.current!, []);

  return (
    <View style={style}>
      <Pressable
        focusable={false}
        accessible={false}
        style={[
          frame.box,
          (isFocused || isMarked) && frame.active,
          error !== undefined && frame.refused,
        ]}
        onPress={() => field.current?.focus()}
      >
        <View style={frame.column}>
          <Typography
            variant="caption"
            color={isFocused ? 'onSurface' : 'onSurfaceMediumEmphasis'}
            numberOfLines={1}
            aria-hidden
          >
            {label}
          </Typography>
          <View
            style={[
              styles.line,
              !!prefix && styles.prefixedLine,
              input.editable === false && styles.locked,
            ]}
          >
            {!!prefix && <Typography style={styles.prefix}>{prefix}</Typography>}
            <TextInput
              allowFontScaling={false}
              {...KINDS[kind]}
              inputAccessoryViewButtonLabel={returnKeyName(kind, input.returnKeyType)}
              {...input}
              ref={field}
              accessibilityLabel={label}
              aria-invalid={error !== undefined}
              value={value}
              secureTextEntry={kind === 'password' && isHidden}
              placeholder={isFocused ? '' : placeholder}
              placeholderTextColor={palette.others.placeholder}
              selectionColor={palette.primary.value}
              style={[
                styles.input,
                input.multiline && styles.lines,
                !!prefix && styles.prefixedInput,
                error !== undefined && styles.refusedInput,
              ]}
              onChangeText={text => onChangeText(cleaned(text, kind))}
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
        {kind === 'password' && (
          <ExtendedSVG
            svgFile={isHidden ? images.visibilityOffSvg : images.visibilityOnSvg}
            color={palette.others.onSurfaceMediumEmphasis}
            accessibilityLabel={translate(isHidden ? 'SHOW_PASSWORD' : 'HIDE_PASSWORD')}
            onPress={() => {
              setIsHiddenHere(!isHidden);
              onHiddenChange?.(!isHidden);
            }}
          />
        )}
        {end}
      </Pressable>
      <FieldError text={error} />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  locked: { opacity: 0.6 },
  line: { flexDirection: 'row', alignItems: 'center' },
  // A prefix and its number read from left to right in Arabic too.
  prefixedLine: { flexDirection: isRTL ? 'row-reverse' : 'row' },
  prefixedInput: { textAlign: 'left' },
  prefix: { marginEnd: 2 },
  input: {
    flex: 1,
    minWidth: 0,
    height: spacing(3.5),
    padding: 0,
    fontFamily: getTypographyVariant('body1').fontFamily,
    fontSize: 16,
    textAlign: INPUT_START,
    color: palette.others.onSurface,
    outlineWidth: 0,
  },
  lines: { height: 'auto', minHeight: 96, paddingTop: 4, textAlignVertical: 'top' },
  refusedInput: { color: palette.error.value },
}));
