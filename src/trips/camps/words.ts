import { inLanguage } from '@/core/texts';
import { isFound } from '../words';
import type { Camp, CampFeature } from './campTypes';

export const campTitle = ({ campTitleEnglish, campTitleArabic }: Partial<Camp> = {}): string =>
  inLanguage(campTitleEnglish, campTitleArabic);

export const isCampFound = (query: string, camp?: Camp): boolean =>
  isFound(query, camp?.campTitleEnglish, camp?.campTitleArabic);

export const campPictures = ({ campPhoto = [] }: Partial<Camp> = {}): string[] =>
  campPhoto.map(({ campPhotoLink }) => campPhotoLink);

export const featureLabel = ({ featureName, featureNameArabic }: CampFeature): string =>
  inLanguage(featureName, featureNameArabic);
