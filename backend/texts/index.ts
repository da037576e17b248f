import { textIn, type Text } from '../http';
import { academiesTexts } from './academies';
import { academyReservationTexts } from './academyReservation';
import { accountTexts } from './account';
import { authTexts } from './auth';
import { campsTexts } from './camps';
import { contentTexts } from './content';
import { coreTexts } from './core';
import { engagementTexts } from './engagement';
import { eticketingTexts } from './eticketing';
import { facilitiesTexts } from './facilities';
import { feedbackTexts } from './feedback';
import { homeTexts } from './home';
import { loyaltyTexts } from './loyalty';
import { navigationTexts } from './navigation';
import { notificationsTexts } from './notifications';
import { paymentsTexts } from './payments';
import { renewalTexts } from './renewal';
import { sportsTexts } from './sports';
import { tripsTexts } from './trips';
import { uiTexts } from './ui';

/** A key's English and Arabic text. */
export type Texts = Record<string, Text>;

/**
 * Every feature area's texts; a new area adds its line. They stand in for those of the club's own server, which
 * is where members' phones get theirs: what changes here shows in development and tests alone.
 */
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
  ...paymentsTexts,
  ...renewalTexts,
  ...sportsTexts,
  ...academyReservationTexts,
  ...tripsTexts,
  ...campsTexts,
  ...eticketingTexts,
  ...engagementTexts,
  ...facilitiesTexts,
  ...contentTexts,
};

export const textsIn = (language: 'en' | 'ar') =>
  Object.entries(texts).map(([textKey, text]) => ({
    textKey,
    value: textIn(language)(...text),
  }));
