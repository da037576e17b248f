import type { Texts } from '.';

export const paymentsTexts: Texts = {};
