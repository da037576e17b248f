import { useState, type RefObject } from 'react';
import { Keyboard, useWindowDimensions, View } from 'react-native';

import { KENYA_PHONENUMBER_REGEX } from '@/account/phoneNumber/phoneNumbers';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { alert } from '@/platform/alert';
import { KeyboardAwareScroll } from '@/platform/KeyboardAwareScroll';
import { TextField } from '@/ui/fields/TextField';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

interface MpesaPhoneSheetProps {
  ref: RefObject<Sheet | null>;
  onConfirm(phone: string): void;
}

const isValid = (phone: string) => KENYA_PHONENUMBER_REGEX.test(phone);

/** The number whose M-Pesa account pays, typed twice. */
export function MpesaPhoneSheet({ ref, onConfirm }: MpesaPhoneSheetProps) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const [phone, setPhone] = useState('');
  const [repeated, setRepeated] = useState('');

  const close = () => {
    Keyboard.dismiss();
    ref.current?.snapTo(1);
  };

  const confirm = () => {
    if (!isValid(phone) || phone !== repeated) {
      alert(translate('ERROR'), translate('RENEWALS_REPHONENUMBER_KENYA_VALIDATION_ERROR'));
      return;
    }
    onConfirm(phone);
    close();
  };

  const field = (label: string, value: string, onChangeText: (text: string) => void) => (
    <TextField
      label={translate(label)}
      kind="phone"
      placeholder="254700000000"
      value={value}
      error={value && !isValid(value) ? '' : undefined}
      onChangeText={onChangeText}
    />
  );

  return (
    <BottomSheetWrapper
      setRef={ref}
      hideLine
      disableGesture
      // High enough for the fields to stay in sight above the keypad.
      snapPoints={[height * 0.65, 0]}
      content={
        <KeyboardAwareScroll
          extraHeight={24}
          style={styles.scroll}
          contentContainerStyle={styles.content}
        >
          <Typography textAlign="center" style={styles.title}>
            {translate('RENEALS_PHONENUMBER_HEADER_KENYA')}
          </Typography>
          {field('RENEWALS_PHONENUMBER_KENYA', phone, setPhone)}
          {field('RENEWALS_REPHONENUMBER_KENYA', repeated, setRepeated)}
          <View style={styles.answers}>
            <Button style={styles.answer} onPress={confirm}>
              {translate('CONFIRM')}
            </Button>
            <Button variant="outlined" style={styles.answer} onPress={close}>
              {translate('DISMISS')}
            </Button>
          </View>
        </KeyboardAwareScroll>
      }
    />
  );
}

const useStyles = createStyles(({ spacing }) => ({
  scroll: { alignSelf: 'stretch' },
  content: { gap: spacing(2), paddingHorizontal: spacing(3) },
  title: { fontWeight: '700' },
  answers: { flexDirection: 'row', gap: spacing(2) },
  answer: { flex: 1, minWidth: 0 },
}));
