import type { Texts } from '.';

export const tripsTexts: Texts = {};
