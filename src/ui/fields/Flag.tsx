import EG from 'country-flag-icons/string/3x2/EG';
import KE from 'country-flag-icons/string/3x2/KE';
import MU from 'country-flag-icons/string/3x2/MU';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Vector } from '@/assets/Vector';

/** The other countries' flags load when the first of them is shown. */
let flags: Record<string, string | undefined> = { EG, KE, MU };

interface FlagProps {
  country: string;
  height: number;
  /** Without it the flag is mere decoration to a screen reader. */
  accessibilityLabel?: string;
}

export function Flag({ country, height, accessibilityLabel }: FlagProps) {
  const [, redraw] = useState(flags);
  const drawing = flags[country];

  useEffect(() => {
    if (drawing) return;
    import('country-flag-icons/string/3x2').then(
      all => {
        flags = { ...all };
        redraw(flags);
      },
      () => undefined, // without a connection the flag stays empty
    );
  }, [drawing]);

  const shapes = drawing?.replace(/^<svg[^>]*>|<\/svg>$/g, '') ?? '';
  const viewBox = drawing && /viewBox="([^"]+)"/.exec(drawing)?.[1];
  return (
    <View
      accessibilityRole={accessibilityLabel ? 'image' : undefined}
      accessibilityLabel={accessibilityLabel}
      aria-hidden={!accessibilityLabel}
      style={{ width: height * 1.5, height, borderRadius: height / 6, overflow: 'hidden' }}
    >
      <Vector width="100%" height="100%" viewBox={viewBox} shapes={shapes} />
    </View>
  );
}
