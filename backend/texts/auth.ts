import type { Texts } from '.';

export const authTexts: Texts = {};
