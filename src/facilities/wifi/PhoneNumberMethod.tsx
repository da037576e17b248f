import { TouchableOpacity, View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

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
      <View style={[styles.ring, selected && styles.marked]}>
        {selected && <View style={styles.dot} />}
      </View>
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
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: palette.others.onSurface,
  },
  marked: { borderColor: palette.primary.value },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: palette.primary.value },
  text: { flex: 1 },
}));
