import { I18n, type TranslateOptions } from 'i18n-js';

export interface StaticText {
  textKey: string;
  value: string;
}

const i18n = new I18n();
// Keys are flat; a server's reason code may hold a full stop.
i18n.defaultSeparator = '\u0000';
// A key without a text shows as the key, so that a gap is seen rather than blank.
i18n.missingTranslation.register('key', (_i18n, scope) => String(scope));
i18n.missingBehavior = 'key';

const cache = new Map<string, string>();

/** The text of a key in the language of the installed table. */
export function translate(key: string, options?: TranslateOptions): string {
  const cacheKey = options ? key + JSON.stringify(options) : key;
  let text = cache.get(cacheKey);
  if (text === undefined) {
    text = String(i18n.t(key, options));
    cache.set(cacheKey, text);
  }
  return text;
}

/** Makes the server's texts the only table; a later entry of the same key wins. */
export function installTexts(locale: 'ar' | 'en', texts: StaticText[]): void {
  const table = Object.fromEntries(texts.map(({ textKey, value }) => [textKey, value]));
  cache.clear();
  i18n.translations = {};
  i18n.store({ [locale]: table });
  i18n.locale = locale;
}
