import { Platform, processColor, StyleSheet } from 'react-native';

import { fonts } from '@/assets/fonts';
import { isRTL } from '@/platform/direction';

import { elementsIn, kindOf, textsIn, type Element } from './app';

/** Android's native code throws at any other. */
const ROLES = new Set(
  `none button dropdownlist togglebutton link search image imagebutton keyboardkey text adjustable
  summary header alert checkbox combobox menu menubar menuitem progressbar radio radiogroup scrollbar
  spinbutton switch tab tablist timer list grid pager scrollview horizontalscrollview viewgroup webview
  drawerlayout slidingdrawer iconmenu toolbar`.split(/\s+/),
);

function isWithinText({ parent }: Element): boolean {
  if (!parent) return false;
  const kind = kindOf(parent);
  return kind ? kind === 'Text' : isWithinText(parent);
}

/** A text that neither the club nor the app has, or one whose number is missing. */
const GAP = /\b[A-Z]+(_[A-Z0-9]+)+\b|%\{/;

/** What is read on the screen or by a screen reader. */
const saidBy = ({ children, props }: Element): string[] =>
  [...children, props.accessibilityLabel, props.accessibilityHint, props.placeholder].filter(
    part => typeof part === 'string',
  );

/** Fields, and texts with words in them: the marks of lists are drawn by a library. */
const isWritten = (element: Element): boolean =>
  kindOf(element) === 'TextInput' ||
  (kindOf(element) === 'Text' &&
    !isWithinText(element) &&
    /\p{L}/u.test(textsIn(element).join('')));

/** Letters are typed from the start of the line; the phones' kits don't mirror a field's alignment. */
const beginsAtTheEnd = (element: Element): boolean =>
  kindOf(element) === 'TextInput' &&
  isRTL &&
  !/numeric|pad|email/.test(element.props.keyboardType) &&
  StyleSheet.flatten(element.props.style)?.textAlign === 'left';

/** An iPhone's number pad has a return key only where it is asked for. */
const lacksReturnKey = (element: Element): boolean =>
  kindOf(element) === 'TextInput' &&
  Platform.OS === 'ios' &&
  /numeric|pad/.test(element.props.keyboardType) &&
  !!element.props.onSubmitEditing &&
  !element.props.inputAccessoryViewButtonLabel;

/** Where a page doesn't say otherwise, the first tap beside a field only closes the keyboard. */
function losesTaps(element: Element): boolean {
  if (kindOf(element) !== 'TextInput') return false;
  for (let around = element.parent; around; around = around.parent) {
    const isScrolled = /ScrollView$/.test(kindOf(around) ?? '');
    if (isScrolled && around.props.keyboardShouldPersistTaps === undefined) return true;
  }
  return false;
}

/** What a phone would refuse or not show of what is drawn, though Node and browsers don't mind. */
export function phoneFaults(drawn: Element): string[] {
  const found = new Set<string>();
  for (const element of elementsIn(drawn)) {
    const { props } = element;
    const type = kindOf(element)!;
    const role = props.accessibilityRole;
    if (role && !ROLES.has(role)) found.add(`${type}: accessibilityRole ${role}`);
    for (const text of saidBy(element)) if (GAP.test(text)) found.add(`${type}: says ${text}`);
    if (type === 'Image' && !props.source) found.add('Image: no source');
    if (isWritten(element) && props.allowFontScaling !== false) {
      found.add(`${type}: grows with the phone’s text, for which no screen is laid out`);
    }
    if (beginsAtTheEnd(element)) found.add(`TextInput: Arabic begins at the left`);
    if (lacksReturnKey(element)) found.add('TextInput: nothing to submit it with');
    if (losesTaps(element)) found.add(`TextInput: the first tap beside it is lost`);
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
