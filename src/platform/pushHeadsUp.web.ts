import type { PushMessage } from './push';

const SHOWN_FOR = 6000;
const STYLE = `
  position: fixed; z-index: 10; top: 12px; left: 50%; transform: translateX(-50%);
  width: min(440px, calc(100vw - 24px)); padding: 14px 18px; border: 0; border-radius: 20px;
  font: 14px/1.4 'Open Sans', system-ui, sans-serif; text-align: start; cursor: pointer;
  color: #141414; background: #fff; box-shadow: 0 8px 32px rgba(0, 0, 0, 0.4);`;

/** Shows a notification as a phone does: above the app for a moment, to be tapped. */
export function showHeadsUp({ title = '', body = '' }: PushMessage, onTap: () => void): void {
  if (!globalThis.document?.body) return;
  const card = document.createElement('button');
  card.style.cssText = STYLE;
  const heading = document.createElement('strong');
  heading.textContent = title;
  const text = document.createElement('div');
  text.textContent = body;
  card.append(heading, text);
  card.onclick = () => {
    card.remove();
    onTap();
  };
  document.body.append(card);
  setTimeout(() => card.remove(), SHOWN_FOR);
}
