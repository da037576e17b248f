/**
 * The browser's back button as the phone's back key. One extra entry in the page's history catches the
 * press; it is put back whenever the app dealt with it, and left out when the person wants to leave.
 */
const handlers: (() => boolean)[] = [];
let catches = false;

function catchNextPress(): void {
  if (catches) return;
  catches = true;
  globalThis.history.pushState(null, '');
}

function onPopState(): void {
  catches = false;
  if (handlers.toReversed().some(handler => handler())) catchNextPress();
  else globalThis.history.back();
}

export function onBackKey(handler: () => boolean): () => void {
  if (handlers.length === 0) {
    globalThis.addEventListener('popstate', onPopState);
    // Browsers skip entries that a page added before anybody touched it.
    globalThis.addEventListener('pointerup', catchNextPress);
    catchNextPress();
  }
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length > 0) return;
    globalThis.removeEventListener('popstate', onPopState);
    globalThis.removeEventListener('pointerup', catchNextPress);
  };
}
