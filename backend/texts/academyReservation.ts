import type { Texts } from '.';

export const academyReservationTexts: Texts = {};
