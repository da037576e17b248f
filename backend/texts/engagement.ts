import type { Texts } from '.';

export const engagementTexts: Texts = {};
