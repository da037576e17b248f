import { isRTL } from '@/platform/direction';

import { Languages } from './enums';
import { ownTexts } from './ownTexts';

export interface StaticText {
  textKey: string;
  value: string;
}

let table = new Map<string, string>();
let language = Languages.EN;

/** Chooses between the languages of the app's own texts; the server's come in one only. */
export function setTextLanguage(chosen: Languages): void {
  language = chosen;
}

/**
 * The text of a key in the installed table, else among the app's own, with `%{name}` in it replaced by
 * `options.name`. A key without a text shows as the key, so that a gap is seen rather than blank.
 */
export function translate(key: string, options: Record<string, unknown> = {}): string {
  const text = table.get(key) ?? ownTexts[key]?.[language === Languages.AR ? 1 : 0] ?? key;
  return text.replace(/%\{(\w+)\}/g, (placeholder, name) => String(options[name] ?? placeholder));
}

export const isText = (entry: Partial<StaticText> | null): entry is StaticText =>
  typeof entry?.textKey === 'string' && entry.value != null;

/**
 * Makes the server's texts of one language, which `useStaticTexts` asks for, the only table; a later
 * entry of the same key wins, and what is no entry is left out.
 */
export function installTexts(texts: StaticText[]): void {
  table = new Map(texts.filter(isText).map(({ textKey, value }) => [textKey, String(value)]));
}

/** Fills the gaps of the table: those that an update of the app has opened. */
export function addTexts(texts: StaticText[]): void {
  for (const { textKey, value } of texts.filter(isText)) {
    if (!table.has(textKey)) table.set(textKey, String(value));
  }
}

/** For what services send in both languages: the layout's text, else the one that there is. */
export const inLanguage = (english?: string | null, arabic?: string | null): string =>
  (isRTL ? arabic || english : english || arabic) ?? '';

/** Keeps numbers, dates and signs in their order among Arabic words: "+20 100", "1001_1", "08-01-2027". */
export const inOrder = (text: string): string => `\u2066${text}\u2069`;
