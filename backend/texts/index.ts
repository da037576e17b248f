import { academiesTexts } from './academies';
import { accountTexts } from './account';
import { authTexts } from './auth';
import { coreTexts } from './core';
import { feedbackTexts } from './feedback';
import { homeTexts } from './home';
import { loyaltyTexts } from './loyalty';
import { navigationTexts } from './navigation';
import { notificationsTexts } from './notifications';
import { uiTexts } from './ui';

/** A key's English and Arabic text. */
export type Texts = Record<string, [english: string, arabic: string]>;

/** Every feature area's texts; a new area adds its line. */
export const texts: Texts = {
  ...coreTexts,
  ...uiTexts,
  ...navigationTexts,
  ...academiesTexts,
  ...accountTexts,
  ...authTexts,
  ...feedbackTexts,
  ...homeTexts,
  ...loyaltyTexts,
  ...notificationsTexts,
};

export const textsIn = (language: 'en' | 'ar') =>
  Object.entries(texts).map(([textKey, [english, arabic]]) => ({
    textKey,
    value: language === 'ar' ? arabic : english,
  }));
