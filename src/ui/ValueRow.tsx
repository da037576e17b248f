import { View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

interface ValueRowProps {
  label: string;
  value: string | number | undefined;
  /** The row to which the others lead. */
  isTotal?: boolean;
}

/** A label at the start of a row, and its value at the end. */
export function ValueRow({ label, value, isTotal = false }: ValueRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Typography
        variant={isTotal ? 'subtitle2Bold' : 'body2'}
        color={isTotal ? 'onSurface' : 'onSurfaceMediumEmphasis'}
        style={styles.label}
      >
        {label}
      </Typography>
      <Typography variant="subtitle2Bold" textAlign="end" style={styles.value}>
        {value}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(2) },
  label: { flexShrink: 1 },
  // A long name wraps, an amount never does.
  value: { flexShrink: 0, maxWidth: '65%' },
}));
