/** The two-letter code of the language that the browser's owner prefers. */
export const deviceLanguage = (): string | null =>
  globalThis.navigator?.language.slice(0, 2).toLowerCase() ?? null;
