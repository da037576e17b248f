import { addBackHandler, hasBackHandlers, pressBackKey } from './backHandlers';
import { expose } from './twin';

let catches = false;

/** The browser's back button, or a computer's Escape key, stands for the phone's back key. */
export function onBackKey(handler: () => boolean): () => void {
  const stop = addBackHandler(handler);
  catchNextPress();
  return stop;
}

/** An extra entry in the page's history takes the press that would otherwise leave the app. */
function catchNextPress(): void {
  if (catches || !hasBackHandlers()) return;
  catches = true;
  globalThis.history.pushState(null, '');
}

/** The pages of a frame that has gone leave entries above ours, each of which would swallow a press. */
export function coverOldEntries(): void {
  catches = false;
  catchNextPress();
}

globalThis.addEventListener?.('popstate', () => {
  catches = false;
  if (pressBackKey()) catchNextPress();
  else globalThis.history.back();
});
// Browsers skip entries that a page has added before anybody touched it.
globalThis.addEventListener?.('pointerup', catchNextPress);

globalThis.addEventListener?.('keydown', event => {
  if (event.key === 'Escape' && !event.defaultPrevented && pressBackKey()) event.preventDefault();
});
expose('pressBackKey', pressBackKey);
