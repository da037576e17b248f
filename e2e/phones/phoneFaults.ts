import { processColor, StyleSheet } from 'react-native';

import { fonts } from '@/assets/fonts';

import type { Element } from './app';

/** Android's native code throws at any other. */
const ROLES = new Set(
  `none button dropdownlist togglebutton link search image imagebutton keyboardkey text adjustable
  summary header alert checkbox combobox menu menubar menuitem progressbar radio radiogroup scrollbar
  spinbutton switch tab tablist timer list grid pager scrollview horizontalscrollview viewgroup webview
  drawerlayout slidingdrawer iconmenu toolbar`.split(/\s+/),
);

/** What a phone would refuse or not show of what is drawn, though Node and browsers don't mind. */
export function phoneFaults(drawn: Element): string[] {
  const found = new Set<string>();
  for (const { type, props } of drawn.queryAll(() => true)) {
    const role = props.accessibilityRole;
    if (role && !ROLES.has(role)) found.add(`${type}: accessibilityRole ${role}`);
    if (type === 'Image' && !props.source) found.add('Image: no source');
    if (type.startsWith('RNSVG')) continue;
    for (const [name, value] of Object.entries(StyleSheet.flatten(props.style) ?? {})) {
      const isWrong =
        (typeof value === 'number' && !Number.isFinite(value)) ||
        (typeof value === 'string' && /(px|vh|vw|em)$/.test(value)) ||
        (typeof value === 'string' && /color$/i.test(name) && processColor(value) == null) ||
        (name === 'fontFamily' && !(String(value) in fonts));
      if (isWrong) found.add(`${type}: ${name} ${String(value)}`);
    }
  }
  return [...found];
}
