import type { Texts } from '.';

export const navigationTexts: Texts = {};
