import type { ReactNode } from 'react';
import { View } from 'react-native';

import { isRTL } from './direction';

// The page's kit mirrors the styles of the start and the end of a line by this property alone.
const direction = { dir: isRTL ? 'rtl' : 'ltr' };

/** What a second press would turn back. */
const TURNS = '[aria-checked], [aria-expanded]';

// Many double-click whatever they press, and a browser draws the next page at once: the second click would meet
// what has opened there. Only a button that still says the same, such as a plus, gets both.
let pressed: string | null | undefined;
window.addEventListener(
  'click',
  event => {
    const button = (event.target as Element).closest('[role], [tabindex]');
    const name = button?.getAttribute('aria-label') ?? button?.textContent;
    if (event.detail === 2 && (name !== pressed || button?.matches(TURNS))) {
      event.preventDefault();
      event.stopPropagation();
    } else pressed = name;
  },
  true,
);

/** A browser brings gestures and keyboard handling itself. */
export const PhoneRoot = ({ children }: { children: ReactNode }) => (
  <View {...direction} style={{ flex: 1 }}>
    {children}
  </View>
);
