import type { Texts } from '.';

export const contentTexts: Texts = {};
