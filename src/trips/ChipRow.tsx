import { View } from 'react-native';

import type { Id } from '@/core/ids';
import { Button, createStyles, Typography } from '@/core/theme';

interface Chip {
  id: Id;
  label: string;
  isLit: boolean;
  isFull?: boolean;
  /** Nobody can do without it. */
  isFixed?: boolean;
  onPress?(): void;
}

interface ChipRowProps {
  title: string;
  chips: Chip[];
  /** What is wrong with the choice. */
  error?: string;
}

/** Things to choose from, under what they have in common. */
export function ChipRow({ title, chips, error }: ChipRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.group}>
      <Typography variant="body2" color="onSurfaceMediumEmphasis">
        {title}
      </Typography>
      <View style={styles.chips}>
        {chips.map(({ id, label, isLit, isFull = false, isFixed = false, onPress }) => (
          <Button
            key={id}
            size="small"
            variant={isLit ? 'contained' : 'outlined'}
            aria-pressed={isLit}
            // Phones know of no pressed buttons.
            accessibilityState={{ selected: isLit }}
            disabled={isFixed}
            style={[isFull && !isLit && styles.full, isFixed && styles.fixed]}
            textStyle={isFixed ? styles.fixedText : undefined}
            onPress={onPress}
          >
            {label}
          </Button>
        ))}
      </View>
      {!!error && (
        <Typography variant="caption" color="error" accessibilityRole="alert">
          {error}
        </Typography>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  group: { gap: spacing(1) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
  full: { opacity: 0.45 },
  fixed: { backgroundColor: palette.primary.value },
  fixedText: { color: palette.primary.contrast },
}));
