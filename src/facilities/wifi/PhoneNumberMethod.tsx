import { TouchableOpacity } from 'react-native';

import { createStyles, Typography } from '@/core/theme';
import { RadioMark } from '@/ui/fields/marks';

import { PhoneNumberType } from './phoneNumbers';

interface PhoneNumberMethodProps {
  /** 0 for the member's own number, any other for one that is typed. */
  index: number;
  text: string;
  selected: boolean;
  setSelectedMethod(method: PhoneNumberType): void;
}

/** One of the answers to whose number pays. */
export function PhoneNumberMethod({
  index,
  text,
  selected,
  setSelectedMethod,
}: PhoneNumberMethodProps) {
  const styles = useStyles();
  const method = index === 0 ? PhoneNumberType.MY_NUMBER : PhoneNumberType.OTHER_NUMBER;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={selected}
      style={[styles.row, selected && styles.selected]}
      onPress={() => setSelectedMethod(method)}
    >
      <RadioMark isChosen={selected} />
      <Typography color={selected ? 'primaryInk' : 'onSurface'} style={styles.text}>
        {text}
      </Typography>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    minHeight: spacing(7),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(2),
  },
  selected: { backgroundColor: palette.others.primaryBackground },
  text: { flex: 1 },
}));
