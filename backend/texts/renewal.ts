import type { Texts } from '.';

export const renewalTexts: Texts = {};
