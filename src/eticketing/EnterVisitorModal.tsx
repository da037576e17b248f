import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { withoutEgyptsCode } from '@/account/phoneNumber/phoneNumbers';
import { translate } from '@/core/texts';
import { Button, createStyles } from '@/core/theme';
import { Form } from '@/ui/fields/Form';
import { isTooShort } from '@/ui/fields/localPhones';
import { TextField } from '@/ui/fields/TextField';
import { Modal } from '@/ui/sheets/Modal';

import type { VisitorContact } from './types';

/** Digits of an Egyptian number; of one from Mauritius with its calling code, too. */
const MOST_DIGITS = 11;

interface FormProps {
  /** Whom the form is about at first; nobody when one is added. */
  selectedVisitor?: VisitorContact;
  /** `isLast`: the member wants to go back now. */
  onSaveHandler(visitor: VisitorContact, isLast: boolean): unknown;
  closeEnterVistorModal(): void;
  hideAddAnotherButton?: boolean;
}

/** A form for a visitor's name and number. The back key doesn't close it, lest what is typed be lost. */
export const EnterVisitorModal = ({ visible, ...form }: FormProps & { visible: boolean }) => (
  <Modal transparent animationType="slide" visible={visible} onRequestClose={() => {}}>
    {visible && <VisitorForm {...form} />}
  </Modal>
);

function VisitorForm({
  selectedVisitor,
  onSaveHandler,
  closeEnterVistorModal,
  hideAddAnotherButton = false,
}: FormProps) {
  const styles = useStyles();
  const [name, setName] = useState(selectedVisitor?.visitorName ?? '');
  const [mobile, setMobile] = useState(selectedVisitor?.visitorMobileNumber ?? '');
  const [isMobileWrong, setIsMobileWrong] = useState(false);
  const isIncomplete = !name || !mobile || isMobileWrong;

  const changeMobile = (typed: string) => {
    const text = withoutEgyptsCode(typed.replace(/[\s()+-]/g, ''));
    if (!/^\d*$/.test(text)) return;
    setMobile(text);
    setIsMobileWrong(isTooShort(text) || text.length > MOST_DIGITS);
  };

  const save = (isLast: boolean) => () => {
    const visitor = { visitorName: name, visitorMobileNumber: mobile, visitorNationalId: '' };
    setName('');
    setMobile('');
    return onSaveHandler(visitor, isLast);
  };

  return (
    <View style={styles.page}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('CLOSE')}
        style={styles.outside}
        onPress={closeEnterVistorModal}
      />
      <View style={styles.sheet}>
        <Form>
          <TextField
            label={translate('ET_NAME')}
            kind="name"
            autoComplete="off"
            value={name}
            onChangeText={setName}
          />
          <TextField
            label={translate('ET_PHONE')}
            kind="phone"
            autoComplete="off"
            value={mobile}
            error={isMobileWrong ? translate('ET_PHONE_VALIDATION') : undefined}
            onChangeText={changeMobile}
          />
        </Form>
        <Button size="block" disabled={isIncomplete} onPress={save(true)}>
          {translate('ET_SAVE_AND_BACK')}
        </Button>
        {!hideAddAnotherButton && (
          <Button variant="outlined" size="block" disabled={isIncomplete} onPress={save(false)}>
            {translate('ET_SAVE_AND_ADD')}
          </Button>
        )}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { flex: 1, backgroundColor: palette.others.overlay },
  outside: { height: '20%' },
  sheet: {
    flex: 1,
    gap: spacing(2),
    padding: spacing(2),
    paddingTop: spacing(3),
    borderTopStartRadius: spacing(2.5),
    borderTopEndRadius: spacing(2.5),
    backgroundColor: palette.others.surfaceLowerEmphasis,
  },
}));
