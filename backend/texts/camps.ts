import type { Texts } from '.';

export const campsTexts: Texts = {};
