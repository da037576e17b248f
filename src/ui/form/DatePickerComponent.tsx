import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useImperativeHandle, useState } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, MODES, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import { isAndroid } from '../platformConstants';
import { Modal } from '../sheets/Modal';
import type { DatePickerProps } from './datePicker';

/** An iPhone shows the nearest date that may be chosen, but doesn't tell of it unless the wheels turn. */
const within = (date: Date, earliest = date, latest = date): Date =>
  date < earliest ? earliest : date > latest ? latest : date;

/** The phone's date picker; it shows once its `ref` is told to open. */
export function DatePickerComponent({
  ref,
  value,
  mode = 'date',
  minDate: minimumDate,
  maxDate: maximumDate,
  confirmBtnText = translate('TO_CONFIRM'),
  cancelBtnText = translate('CANCEL_CHOICE'),
  onDateChange,
}: DatePickerProps) {
  const styles = useStyles();
  const theme = useTheme();
  const [chosen, setChosen] = useState<Date>();

  useImperativeHandle(ref, () => ({
    open() {
      const start = within(value ?? new Date(), minimumDate, maximumDate);
      if (!isAndroid) {
        setChosen(start);
        return;
      }
      DateTimePickerAndroid.open({
        value: start,
        mode,
        minimumDate,
        maximumDate,
        positiveButton: { label: confirmBtnText },
        negativeButton: { label: cancelBtnText },
        onValueChange: (_event, date) => onDateChange(date),
      });
    },
  }));

  if (!chosen) return null;
  const close = () => setChosen(undefined);
  return (
    <Modal transparent animationType="slide" onRequestClose={close}>
      <View style={styles.backdrop}>
        <View style={styles.sheet}>
          <DateTimePicker
            value={chosen}
            mode={mode}
            display="spinner"
            locale={isRTL ? 'ar' : 'en'}
            minimumDate={minimumDate}
            maximumDate={maximumDate}
            themeVariant={theme.mode === MODES.LIGHT ? 'light' : 'dark'}
            onValueChange={(_event, date) => setChosen(date)}
          />
          <View style={styles.buttons}>
            <Button variant="text" onPress={close}>
              {cancelBtnText}
            </Button>
            <Button
              onPress={() => {
                close();
                onDateChange(chosen);
              }}
            >
              {confirmBtnText}
            </Button>
          </View>
        </View>
      </View>
    </Modal>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: palette.others.overlay },
  sheet: {
    padding: spacing(2),
    paddingBottom: spacing(4),
    borderTopStartRadius: spacing(2),
    borderTopEndRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end' },
}));
