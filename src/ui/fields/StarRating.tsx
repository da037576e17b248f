import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { ExtendedSVG, useTheme } from '@/core/theme';

const STARS = [1, 2, 3, 4, 5];

interface StarRatingProps {
  value?: number | null;
  /** What is rated, for screen readers. */
  label: string;
  size?: number;
  /** Without it the stars only show the value. A press on the only star takes it back. */
  onChange?(value: number): void;
}

/** Five stars, as many of them lit as the value says. */
export function StarRating({ value, label, size = 20, onChange }: StarRatingProps) {
  const { palette, spacing } = useTheme();
  const lit = Math.round(value ?? 0);
  const star = (number: number) => (
    <ExtendedSVG
      key={number}
      svgFile={number <= lit ? images.cartBullet : images.shared.star}
      color={number <= lit ? palette.primary.value : palette.others.surfaceBold}
      width={size}
      height={size}
    />
  );
  const row = { flexDirection: 'row', gap: spacing(0.5) } as const;

  if (!onChange) {
    return (
      <View
        style={row}
        accessible
        accessibilityRole="image"
        accessibilityLabel={`${label}: ${lit}`}
      >
        {STARS.map(star)}
      </View>
    );
  }
  return (
    <View style={row} accessibilityRole="radiogroup" accessibilityLabel={label}>
      {STARS.map(number => (
        <TouchableOpacity
          key={number}
          accessibilityRole="radio"
          accessibilityLabel={String(number)}
          aria-checked={number === lit}
          hitSlop={8}
          onPress={() => onChange(number === 1 && lit === 1 ? 0 : number)}
        >
          {star(number)}
        </TouchableOpacity>
      ))}
    </View>
  );
}
