import { TouchableOpacity, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

interface NumericInputProps {
  value: number;
  /** Only the caller knows how far it goes. */
  setValue(change: 'plus' | 'minus'): void;
}

const BUTTONS = {
  minus: { sign: '−', label: 'ET_FEWER_TICKETS' },
  plus: { sign: '+', label: 'ET_MORE_TICKETS' },
} as const;

/** The number of tickets between a minus and a plus. */
export function NumericInput({ value, setValue }: NumericInputProps) {
  const styles = useStyles();
  const button = (change: keyof typeof BUTTONS) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={translate(BUTTONS[change].label)}
      style={[styles.cell, styles.button]}
      onPress={() => setValue(change)}
    >
      <Typography style={styles.sign}>{BUTTONS[change].sign}</Typography>
    </TouchableOpacity>
  );
  return (
    <View style={styles.row}>
      {button('minus')}
      <View style={styles.cell}>
        <Typography style={styles.value}>{value}</Typography>
      </View>
      {button('plus')}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: palette.others.outlineMain,
    borderRadius: spacing(1),
    overflow: 'hidden',
  },
  cell: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  button: { backgroundColor: palette.primary.value },
  sign: { fontSize: 22, lineHeight: 28, color: palette.primary.contrast },
  value: { fontWeight: '700' },
}));
