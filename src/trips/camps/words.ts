import { isRTL } from '@/platform/direction';

import type { Camp, CampFeature } from '../campTypes';
import { nameOf } from '../words';

export const campTitle = ({ campTitleEnglish, campTitleArabic }: Partial<Camp> = {}): string =>
  nameOf({ nameEnglish: campTitleEnglish, nameArabic: campTitleArabic });

export const campPictures = ({ campPhoto = [] }: Partial<Camp> = {}): string[] =>
  campPhoto.map(({ campPhotoLink }) => campPhotoLink);

export const featureLabel = ({ featureName, featureNameArabic }: CampFeature): string =>
  nameOf({ nameEnglish: featureName, nameArabic: featureNameArabic });

/** What the camps' service says in both languages. */
export const inLanguage = (english?: string | null, arabic?: string | null): string =>
  (isRTL ? arabic || english : english || arabic) ?? '';
