import type { Texts } from '.';

export const accountTexts: Texts = {};
