import { TouchableOpacity, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

interface CounterProps {
  /** What is counted, for screen readers. */
  label: string;
  counter: number;
  decreaseCounter(): void;
  increaseCounter(): void;
}

/** A number between a minus and a plus. Only the caller knows how far it goes. */
export function Counter({ label, counter, decreaseCounter, increaseCounter }: CounterProps) {
  const styles = useStyles();
  const isLeast = counter <= 0;
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${translate('FEWER')}: ${label}`}
        disabled={isLeast}
        style={[styles.button, isLeast && styles.disabled]}
        onPress={decreaseCounter}
      >
        <Typography style={styles.sign}>−</Typography>
      </TouchableOpacity>
      <Typography textAlign="center" style={styles.value}>
        {counter}
      </Typography>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${translate('MORE')}: ${label}`}
        style={styles.button}
        onPress={increaseCounter}
      >
        <Typography style={styles.sign}>+</Typography>
      </TouchableOpacity>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: palette.primary.value,
  },
  disabled: { opacity: 0.35 },
  sign: { fontSize: 22, lineHeight: 28, color: palette.primary.contrast },
  value: { minWidth: spacing(5), fontWeight: '700' },
}));
