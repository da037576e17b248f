import type { AlertButton } from 'react-native';

import { onBackKey } from './backKey.web';
import { isRTL } from './direction.web';

const STYLE = `
  max-width: min(320px, 80vw); padding: 24px; border-radius: 16px;
  font: 16px/1.4 'Open Sans', system-ui, sans-serif; white-space: pre-line;`;
const COLORS = {
  dark: 'color: #fff; background: #242424; border: 1px solid #535353;',
  light: 'color: #141414; background: #fff; border: 1px solid #d9d9d9;',
};
const BUTTON_STYLE = `
  margin: 16px 0 0 8px; padding: 10px 20px; border: 0; border-radius: 20px; cursor: pointer;
  font: inherit; font-weight: 700; color: #141414; background: #fdd72f;`;

let colors = COLORS.dark;

/** Makes the questions look like the app. */
export function setAlertTheme(theme: keyof typeof COLORS): void {
  colors = COLORS[theme];
}

/** Asks the person something above all screens, even when the app itself can't draw any more. */
export function alert(title: string, message?: string, buttons: AlertButton[] = [{}]): void {
  const dialog = document.createElement('dialog');
  const stopBackKey = onBackKey(() => {
    dialog.close();
    return true;
  });
  const answer = ({ onPress }: AlertButton) => {
    stopBackKey();
    dialog.remove();
    onPress?.();
  };
  dialog.style.cssText = STYLE + colors;
  dialog.ariaLabel = title;
  // What went wrong is told in English, whatever the app speaks.
  dialog.dir = 'auto';
  const heading = document.createElement('strong');
  heading.textContent = title;
  const text = document.createElement('div');
  text.textContent = message ?? '';
  const row = document.createElement('div');
  row.style.textAlign = 'end';
  for (const choice of buttons) {
    const button = document.createElement('button');
    button.style.cssText = BUTTON_STYLE;
    button.textContent = choice.text ?? (isRTL ? 'حسنًا' : 'OK');
    button.onclick = () => answer(choice);
    row.append(button);
  }
  dialog.append(heading, text, row);
  // The Escape key does nothing behind the dialog. It gives the only answer, or the one that cancels;
  // a choice without such a one stays open.
  dialog.onkeydown = event => event.stopPropagation();
  dialog.onclose = () => {
    const way = buttons.length > 1 ? buttons.find(({ style }) => style === 'cancel') : buttons[0];
    if (way) answer(way);
    else dialog.showModal();
  };
  document.body.append(dialog);
  dialog.showModal();
}
