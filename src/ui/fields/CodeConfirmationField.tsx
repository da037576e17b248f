import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { TextInput, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { notificationBannerStore } from '@/core/banner';
import { usePress } from '@/core/press';
import { phonesOnFile } from '@/core/session';
import { translate } from '@/core/texts';
import { createStyles, TextStyles, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { listenToCodeMessages } from '@/platform/smsCode';

import AuthFooterComponent from '../AuthFooterComponent';
import { useNewest, usePassed } from '../hooks';
import { parseArabic } from './parseArabic';
import { VerificationStatus } from './VerificationStatus';

const LENGTH = 6;
const LAST = LENGTH - 1;
const SECONDS_TO_RESEND = 60;

interface CodeConfirmationFieldProps {
  verificationHandler(code: string): unknown;
  resendHandler(): void;
  /** A check is running; no other one starts meanwhile. */
  isVerifying?: boolean;
  /** False disables the button for reasons of the screen's own. */
  isVerificationAllowed?: boolean;
  verificationStatus?: VerificationStatus;
  verifyButtonText?: string;
  /** The number to which the code goes; without it, the first number on file. */
  phoneNumber?: string;
  style?: StyleProp<ViewStyle>;
  /** Drawn under the button. */
  children?: ReactNode;
}

/** Entry of the six digits that the club sends by text message. */
const CodeConfirmationField = observer(function CodeConfirmationField({
  verificationHandler,
  resendHandler,
  isVerifying = false,
  isVerificationAllowed = true,
  verificationStatus = VerificationStatus.NONE,
  verifyButtonText = translate('TO_CONFIRM'),
  phoneNumber = phonesOnFile.current?.phoneNumbers[0] ?? '',
  style,
  children,
}: CodeConfirmationFieldProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const [sent, setSent] = useState<string>();
  const [code, setCode] = useState<string[]>(() => Array(LENGTH).fill(''));
  const [focused, setFocused] = useState(0);
  const [request, setRequest] = useState({});
  const secondsLeft = SECONDS_TO_RESEND - usePassed(request, 1000, SECONDS_TO_RESEND);
  const isResendLocked = secondsLeft > 0;
  const boxes = useRef<(TextInput | null)[]>([]);
  const isComplete = code.every(Boolean);

  // The keyboard and the message send the code too: each new one takes back what was said of the last.
  const { press: verify } = usePress((digits: string) => {
    setSent(digits);
    // That a code is on its way must not hide what comes of it.
    notificationBannerStore.dropNews();
    return verificationHandler(digits);
  });

  const write = (index: number, digit: string) =>
    setCode(entries => entries.map((entry, at) => (at === index ? digit : entry)));

  /** Several digits, as they are pasted or come by message, fill the boxes from the given one on. */
  const fill = (digits: string, from = 0) => {
    setCode(entries => entries.map((entry, at) => digits[at - from] ?? entry));
    boxes.current[Math.min(from + digits.length, LAST)]?.focus();
  };

  const readMessage = useNewest((text: string) => {
    const digits = /\d{6}/.exec(parseArabic(text))?.[0];
    if (!digits) return;
    fill(digits);
    if (!isVerifying) verify(digits);
  });

  useEffect(() => {
    let stop: (() => void) | undefined;
    let isShown = true;
    listenToCodeMessages(readMessage).then(
      stopListening => {
        if (isShown) stop = stopListening;
        else stopListening();
      },
      error => console.debug('Problem Fetching SMS , ', error),
    );
    return () => {
      isShown = false;
      stop?.();
    };
    // A phone that was elsewhere when the last message came has stopped reading them.
  }, [readMessage, request]);

  const change = (index: number, text: string) => {
    const digits = parseArabic(text).trim();
    if (!/^\d*$/.test(digits) || (text && !digits)) return;
    // Typed beside the digit that was there.
    const isReplaced = digits.length === 2 && code[index];
    const fresh = isReplaced ? digits.replace(code[index], '') : digits;
    if (fresh) fill(fresh, fresh.length < LENGTH ? index : 0);
    else write(index, '');
  };

  const eraseBefore = (index: number) => {
    if (code[index] || index === 0) return;
    write(index - 1, '');
    boxes.current[index - 1]?.focus();
  };

  const submit = (index: number) => {
    if (index < LAST) {
      if (code[index]) boxes.current[index + 1]?.focus();
    } else if (isComplete && !isVerifying) {
      verify(code.join(''));
    }
  };

  const resend = () => {
    setRequest({});
    resendHandler();
  };

  const borderColor = {
    [VerificationStatus.SUCCESS]: palette.primary.value,
    // A code that is being corrected is no longer the wrong one.
    [VerificationStatus.FAILURE]: code.join('') === sent ? palette.error.value : undefined,
    [VerificationStatus.NONE]: undefined,
  }[verificationStatus];

  return (
    <View style={[styles.container, style]}>
      <View style={styles.boxes}>
        {code.map((digit, index) => (
          <View key={index} style={[styles.box, borderColor && { borderWidth: 1, borderColor }]}>
            <TextInput
              allowFontScaling={false}
              ref={box => {
                boxes.current[index] = box;
              }}
              accessibilityLabel={translate('CODE_DIGIT', { number: index + 1, count: LENGTH })}
              value={digit}
              placeholder="-"
              placeholderTextColor={palette.others.placeholder}
              keyboardType="numeric"
              autoComplete="one-time-code"
              autoFocus={index === 0}
              selectTextOnFocus
              enablesReturnKeyAutomatically
              inputAccessoryViewButtonLabel={translate('DONE')}
              maxLength={index === 0 ? undefined : 1}
              style={styles.input}
              onFocus={() => setFocused(index)}
              onChangeText={text => change(index, text)}
              onKeyPress={({ nativeEvent: { key } }) => {
                if (key === 'Backspace') eraseBefore(index);
                // No change is told when a digit takes the place of its like. The key is still on its way to this
                // box; autofill names none.
                else if (key && parseArabic(key) === digit) setTimeout(() => fill(digit, index));
              }}
              onSubmitEditing={() => submit(index)}
            />
            <View
              style={[
                styles.bar,
                !!digit && styles.filledBar,
                focused === index && styles.focusedBar,
              ]}
            />
          </View>
        ))}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        aria-disabled={isResendLocked}
        disabled={isResendLocked}
        style={styles.resend}
        onPress={resend}
      >
        <Typography variant="button" color={isResendLocked ? 'textGreyColor' : 'onSurface'}>
          {translate('RESEND')}
        </Typography>
        <Typography style={styles.caption}>
          {isResendLocked ? `00:${String(secondsLeft - 1).padStart(2, '0')}` : `${phoneNumber} `}
        </Typography>
      </TouchableOpacity>
      <View style={styles.footer}>
        <AuthFooterComponent
          btnText={verifyButtonText}
          isLoading={isVerifying}
          isDisabled={!isVerificationAllowed || isVerifying || !isComplete}
          onPress={() => verify(code.join(''))}
        >
          {children}
        </AuthFooterComponent>
      </View>
    </View>
  );
});

export default CodeConfirmationField;

const useStyles = createStyles(({ palette, spacing }) => ({
  container: { flex: 1, backgroundColor: palette.others.background },
  // The digits read from left to right in Arabic too.
  boxes: { flexDirection: isRTL ? 'row-reverse' : 'row', gap: spacing(0.625) },
  box: {
    flex: 1,
    height: spacing(7.5),
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: spacing(1),
  },
  input: {
    ...TextStyles.numericBoldSmallStyle,
    width: '100%',
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1.5),
    fontSize: spacing(1.75),
    textAlign: 'center',
    color: palette.others.onSurface,
    outlineWidth: 0,
  },
  bar: {
    width: spacing(6),
    maxWidth: '100%',
    height: spacing(0.5),
    borderRadius: spacing(0.25),
    backgroundColor: palette.others.surfaceDisabled,
  },
  filledBar: { backgroundColor: palette.others.onSurface },
  focusedBar: { backgroundColor: palette.primary.value },
  resend: { alignSelf: 'center', alignItems: 'center', gap: spacing(0.5), marginTop: spacing(2) },
  caption: { ...TextStyles.numericSubStyle, color: palette.others.primaryInk },
  footer: { flex: 1, marginTop: spacing(3.75) },
}));
