import type { ReactNode } from 'react';
import { View } from 'react-native';

import { isRTL } from './direction';

// The page's kit mirrors the styles of the start and the end of a line by this property alone.
const direction = { dir: isRTL ? 'rtl' : 'ltr' };

/** What a second press would turn back. */
const TURNS = '[aria-checked], [aria-expanded], [aria-pressed]';

// Many double-click whatever they press, and a browser draws the next page at once: the second click would meet
// what has opened there, such as a question whose answer has the button's name. Only a button that is still there
// and says the same, such as a plus, gets both.
let pressed: Element | null = null;
let said: string | null | undefined;
window.addEventListener(
  'click',
  event => {
    const button = (event.target as Element).closest('[role], [tabindex]');
    const name = button?.getAttribute('aria-label') ?? button?.textContent;
    const isSame = button === pressed && name === said;
    if (button?.matches(TURNS) ? event.detail > 1 : event.detail === 2 && !isSame) {
      event.preventDefault();
      event.stopPropagation();
    } else [pressed, said] = [button, name];
  },
  true,
);

/** What the space bar presses besides buttons, which the page's kit sees to. */
const CHOICES = ['checkbox', 'radio', 'menuitem', 'tab'].map(role => `[role=${role}]`).join();

window.addEventListener('keydown', event => {
  const choice = event.target as HTMLElement;
  if (event.key !== ' ' || !choice.matches(CHOICES)) return;
  event.preventDefault();
  if (!event.repeat) choice.click();
});

/** A browser brings gestures and keyboard handling itself. */
export const PhoneRoot = ({ children }: { children: ReactNode }) => (
  <View {...direction} style={{ flex: 1 }}>
    {children}
  </View>
);
