import { View } from 'react-native';

import { createStyles } from '@/core/theme';
import { ValueRow } from '@/ui/ValueRow';

/** Labels with their values, row by row. */
export function ReservationData({ data }: { data: Record<string, string | number | undefined> }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {Object.entries(data).map(([label, value]) => (
        <ValueRow key={label} label={label} value={value} />
      ))}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(1.5),
    padding: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
}));
