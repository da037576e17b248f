import type { Texts } from '.';

export const uiTexts: Texts = {};
