import type { Texts } from '.';

export const sportsTexts: Texts = {};
