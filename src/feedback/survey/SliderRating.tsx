import { useRef, useState } from 'react';
import { View, type GestureResponderEvent } from 'react-native';

import { createStyles, Typography } from '@/core/theme';
import { useArrowKeys } from '@/platform/arrowKeys';
import { isRTL } from '@/platform/direction';

const HIGHEST = 10;
const LABEL = 44;

interface SliderRatingProps {
  label: string;
  value: number | undefined;
  isDimmed: boolean;
  onChange(value: number): void;
}

/** A rating from 0 to 10, set by a tap or a drag. */
export function SliderRatingComponent({ label, value, isDimmed, onChange }: SliderRatingProps) {
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  const area = useRef<View>(null);
  const shown = Math.floor(value ?? 0);
  // Untouched it stands at 0 too, which is no answer yet.
  const isAnswer = value !== undefined && !isDimmed;
  const offset = (shown * (width - LABEL)) / HIGHEST;

  const choose = (chosen: number) => onChange(Math.min(HIGHEST, Math.max(0, Math.round(chosen))));
  useArrowKeys(area, step => choose(shown + step));
  const follow = ({ nativeEvent: { locationX } }: GestureResponderEvent) => {
    const way = (isRTL ? width - locationX : locationX) - LABEL / 2;
    if (width > LABEL) choose((way * HIGHEST) / (width - LABEL));
  };

  return (
    <View
      ref={area}
      accessible
      focusable
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={HIGHEST}
      aria-valuenow={shown}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent: { actionName } }) =>
        choose(shown + (actionName === 'increment' ? 1 : -1))
      }
      style={styles.area}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      // The page must not scroll away under the finger.
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
    >
      <View pointerEvents="none" style={styles.drawing}>
        <View style={[styles.label, { marginStart: offset }, isAnswer && styles.active]}>
          <Typography
            variant="textSemiBold"
            textAlign="center"
            color={isAnswer ? 'primaryInk' : 'onSurface'}
          >
            {shown}
          </Typography>
        </View>
        <View style={styles.track}>
          {isAnswer && <View style={[styles.filled, { width: offset + LABEL / 2 }]} />}
        </View>
        <View style={styles.ends}>
          <Typography variant="caption" color="onSurfaceMediumEmphasis">
            0
          </Typography>
          <Typography variant="caption" color="onSurfaceMediumEmphasis">
            {HIGHEST}
          </Typography>
        </View>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  area: { width: '100%', paddingVertical: spacing(1) },
  drawing: { gap: spacing(1) },
  label: {
    width: LABEL,
    height: LABEL,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.others.outlineMain,
    borderRadius: spacing(1),
    backgroundColor: palette.others.surface,
  },
  active: { borderColor: palette.primary.value },
  track: {
    height: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: palette.others.outlineMain,
  },
  filled: { height: '100%', backgroundColor: palette.primary.value },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
}));
