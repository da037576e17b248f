import type { Texts } from '.';

export const notificationsTexts: Texts = {};
