import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

import type { SrsHours } from '../records';
import { writeHours } from '../words';

interface HourTileProps {
  hour: SrsHours;
  isChosen?: boolean;
  label?: string;
  onPress(): void;
  /** Beside the times. */
  children?: ReactNode;
}

/** An hour of a coach's week; three of them fill a row. */
export function HourTile({ hour, isChosen = false, label, onPress, children }: HourTileProps) {
  const styles = useStyles();
  const [start, end] = writeHours(hour);
  return (
    <View style={styles.third}>
      <TouchableOpacity
        accessibilityRole={children ? 'button' : 'checkbox'}
        accessibilityLabel={label}
        aria-checked={children ? undefined : isChosen}
        style={[styles.tile, isChosen && styles.chosen]}
        onPress={onPress}
      >
        <View>
          {[start, end].map(time => (
            <Typography key={time} variant="caption" textAlign="center" style={styles.time}>
              {time}
            </Typography>
          ))}
        </View>
        {children}
      </TouchableOpacity>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  third: { width: '33.33%', padding: spacing(0.5) },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.75),
    paddingVertical: spacing(1),
    borderWidth: 1,
    borderRadius: spacing(0.5),
    borderColor: palette.others.lightBorder,
  },
  chosen: { borderColor: palette.primary.value },
  time: { lineHeight: 18, fontWeight: '600' },
}));
