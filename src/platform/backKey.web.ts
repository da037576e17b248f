import { expose } from './twin';

const handlers: (() => boolean)[] = [];

/** A computer's Escape key stands for the phone's back key. */
export function onBackKey(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}

const pressBackKey = (): boolean => [...handlers].reverse().some(handler => handler());

globalThis.addEventListener?.('keydown', event => {
  if (event.key === 'Escape' && !event.defaultPrevented && pressBackKey()) event.preventDefault();
});
expose('pressBackKey', pressBackKey);
