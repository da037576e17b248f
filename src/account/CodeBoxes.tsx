import { useRef, useState } from 'react';
import { Pressable, TextInput, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { parseArabic } from '@/ui/fields/parseArabic';

interface CodeBoxesProps {
  value: string;
  onChangeText(code: string): void;
  length?: number;
}

/** Entry of a short code, one digit a box. */
export function CodeBoxes({ value, onChangeText, length = 4 }: CodeBoxesProps) {
  const styles = useStyles();
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const active = Math.min(value.length, length - 1);
  return (
    <Pressable style={styles.row} onPress={() => input.current?.focus()}>
      {Array.from({ length }, (_box, index) => (
        <View key={index} style={[styles.box, isFocused && index === active && styles.active]}>
          <Typography textAlign="center" style={styles.digit}>
            {value[index]}
          </Typography>
        </View>
      ))}
      {/* One field over all boxes takes pasted and suggested codes as they come. */}
      <TextInput
        allowFontScaling={false}
        ref={input}
        accessibilityLabel={translate('CODE')}
        value={value}
        maxLength={length}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        autoFocus
        caretHidden
        style={styles.input}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onChangeText={text => onChangeText(parseArabic(text).replace(/\D/g, ''))}
      />
    </Pressable>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  // The digits read from left to right in Arabic too.
  row: { direction: 'ltr', flexDirection: 'row', alignSelf: 'center', gap: spacing(1.5) },
  box: {
    width: spacing(6.5),
    height: spacing(7),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.others.outlineMain,
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  active: { borderWidth: 2, borderColor: palette.primary.value },
  digit: { fontSize: 24, lineHeight: 32, fontWeight: '700' },
  input: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    opacity: 0.01,
    color: 'transparent',
    backgroundColor: 'transparent',
  },
}));
