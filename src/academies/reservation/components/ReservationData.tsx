import { View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

type Value = string | number | undefined;

/** Labels with their values, row by row. */
export function ReservationData({ data }: { data: Record<string, Value> }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {Object.entries(data).map(([label, value]) => (
        <DataRow key={label} label={label} value={value} />
      ))}
    </View>
  );
}

export function DataRow({ label, value }: { label: string; value: Value }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Typography variant="body2" color="onSurfaceMediumEmphasis">
        {label}
      </Typography>
      <Typography variant="subtitle2Bold" textAlign="end" style={styles.value}>
        {value}
      </Typography>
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
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(2) },
  value: { flexShrink: 1 },
}));
