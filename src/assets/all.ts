import { academiesImages } from './academies';
import { contentImages } from './content';
import { engagementImages } from './engagement';
import { eticketingImages } from './eticketing';
import { facilitiesImages } from './facilities';
import { feedbackImages } from './feedback';
import { images } from './images';
import { loyaltyImages } from './loyalty';
import { paymentsImages } from './payments';
import { renewalImages } from './renewal';
import { spareImages } from './spare';
import { sportsImages } from './sports';

/** Every picture of the app, for the developers' page and the tests. */
export const allImages = [
  images,
  academiesImages,
  contentImages,
  engagementImages,
  eticketingImages,
  facilitiesImages,
  feedbackImages,
  loyaltyImages,
  paymentsImages,
  renewalImages,
  sportsImages,
  spareImages,
];
