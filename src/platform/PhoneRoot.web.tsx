import type { ReactNode } from 'react';
import { View } from 'react-native';

import { isRTL } from './direction';

// The page's kit mirrors the styles of the start and the end of a line by this property alone.
const direction = { dir: isRTL ? 'rtl' : 'ltr' };

/** A browser brings gestures and keyboard handling itself. */
export const PhoneRoot = ({ children }: { children: ReactNode }) => (
  <View {...direction} style={{ flex: 1 }}>
    {children}
  </View>
);
