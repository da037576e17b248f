const handlers: (() => boolean)[] = [];

/** For where no phone keeps the handlers of the back key. Returns how to take it away. */
export function addBackHandler(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}

/** The newest handler is asked first; one that returns true has dealt with the key. */
export const pressBackKey = (): boolean => [...handlers].reverse().some(handler => handler());

export const hasBackHandlers = (): boolean => handlers.length > 0;
