import type { Texts } from '.';

export const homeTexts: Texts = {};
