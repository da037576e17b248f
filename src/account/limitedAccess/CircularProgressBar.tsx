import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { Vector } from '@/assets/Vector';
import { createStyles, useTheme } from '@/core/theme';

interface CircularProgressBarProps {
  /** The diameter. */
  size: number;
  /** The thickness of the arc and of the track beneath it. */
  width: number;
  backgroundWidth: number;
  tintColor?: string;
  backgroundColor: string;
  /** 0 to 100. */
  fill: number;
  /** Where the arc starts, in degrees from the top. */
  rotation?: number;
  withoutBackground?: boolean;
  disabled?: boolean;
  onPress?(): void;
  children?: ReactNode;
}

/** A ring that shows how much of something is left, with room for a word in its centre. */
export function CircularProgressBar({
  size,
  width,
  backgroundWidth,
  tintColor,
  backgroundColor,
  fill,
  rotation = 0,
  withoutBackground = false,
  disabled = false,
  onPress,
  children,
}: CircularProgressBarProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const centre = size / 2;
  const radius = centre - Math.max(width, backgroundWidth) / 2;
  const drawn = Math.min(Math.max(fill, 0), 100) || 0;

  const defaultTint = () => {
    if (fill === 100) return palette.others.disabledBlack;
    if (fill < 50) return palette.others.safeGreen;
    return fill < 75 ? palette.others.warningYellow : palette.error.value;
  };

  return (
    <TouchableOpacity
      disabled={disabled}
      style={[
        styles.disc,
        { width: size, height: size, borderRadius: centre },
        !withoutBackground && styles.background,
      ]}
      onPress={onPress}
    >
      <Vector
        width={size}
        height={size}
        viewBox={`0 0 ${size} ${size}`}
        fill="none"
        shapes={`
          <circle cx="${centre}" cy="${centre}" r="${radius}" stroke="${backgroundColor}" stroke-width="${backgroundWidth}"/>
          <circle cx="${centre}" cy="${centre}" r="${radius}" stroke="${tintColor ?? defaultTint()}" stroke-width="${width}"
            stroke-dasharray="${(drawn / 100) * 2 * Math.PI * radius} ${size * 4}"
            transform="rotate(${rotation - 90} ${centre} ${centre})"/>`}
      />
      <View style={styles.centre}>{children}</View>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette }) => ({
  disc: { alignItems: 'center', justifyContent: 'center' },
  background: { backgroundColor: palette.others.onSurface },
  centre: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
