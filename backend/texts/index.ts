import { coreTexts } from './core';

/** A key's English and Arabic text. */
export type Texts = Record<string, [english: string, arabic: string]>;

/** Every feature area's texts; a new area adds its line. */
export const texts: Texts = { ...coreTexts };

export const textsIn = (language: 'en' | 'ar') =>
  Object.entries(texts).map(([textKey, [english, arabic]]) => ({
    textKey,
    value: language === 'ar' ? arabic : english,
  }));
