import { useEffect, useRef, useState } from 'react';
import { TextInput, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { parseArabic } from '@/ui/fields/parseArabic';
import { useNewest } from '@/ui/hooks';

export const CODE_LENGTH = 6;

/** Six boxes for the digits of a code. */
export function OTPCodeComponent({ onChange }: { onChange(code: string): void }) {
  const styles = useStyles();
  const [digits, setDigits] = useState<string[]>(() => Array(CODE_LENGTH).fill(''));
  const boxes = useRef<(TextInput | null)[]>([]);

  const report = useNewest(onChange);
  useEffect(() => report(digits.join('')), [digits, report]);

  const change = (index: number, text: string) => {
    setDigits(digits.map((digit, at) => (at === index ? parseArabic(text) : digit)));
    // A box that held a digit has just been emptied.
    boxes.current[digits[index] ? index - 1 : index + 1]?.focus();
  };

  return (
    <View style={styles.row}>
      {digits.map((digit, index) => (
        <TextInput
          key={index}
          ref={box => {
            boxes.current[index] = box;
          }}
          allowFontScaling={false}
          accessibilityLabel={translate('CODE_DIGIT', { number: index + 1, count: CODE_LENGTH })}
          keyboardType="numeric"
          maxLength={1}
          autoFocus={index === 0}
          submitBehavior="submit"
          value={digit}
          style={[styles.box, !!digit && styles.filled]}
          onChangeText={text => change(index, text)}
          inputAccessoryViewButtonLabel={translate('DONE')}
          onSubmitEditing={() => {
            if (!digit) boxes.current[index + 1]?.focus();
          }}
        />
      ))}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  // Codes read from left to right in Arabic too.
  row: {
    flexDirection: isRTL ? 'row-reverse' : 'row',
    justifyContent: 'center',
    gap: spacing(1.5),
  },
  box: {
    width: 44,
    minWidth: 0,
    flexShrink: 1,
    height: 56,
    borderBottomWidth: 2,
    borderBottomColor: palette.others.surfaceBold,
    fontSize: 24,
    textAlign: 'center',
    color: palette.others.onSurface,
    outlineWidth: 0,
  },
  filled: { borderBottomColor: palette.others.onSurface },
}));
