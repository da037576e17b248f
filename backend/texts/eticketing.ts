import type { Texts } from '.';

export const eticketingTexts: Texts = {};
