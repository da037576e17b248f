import { academies } from '@/academies';
import { academyReservation } from '@/academies/reservation';
import { account } from '@/account';
import { auth } from '@/auth';
import { content } from '@/content';
import type { FeatureArea } from '@/core/area';
import { engagement } from '@/engagement';
import { eticketing } from '@/eticketing';
import { facilities } from '@/facilities';
import { feedback } from '@/feedback';
import { home } from '@/home';
import { loyalty } from '@/loyalty';
import { navigation } from '@/navigation';
import { payments } from '@/payments';
import { renewal } from '@/renewal';
import { sports } from '@/sports';
import { trips } from '@/trips';
import { camps } from '@/trips/camps';
import { ui } from '@/ui';

/** The feature areas of the app; a new one adds its folder and its line here. */
export const areas: FeatureArea[] = [
  ui,
  account,
  auth,
  home,
  payments,
  renewal,
  sports,
  academies,
  academyReservation,
  trips,
  camps,
  loyalty,
  eticketing,
  facilities,
  feedback,
  engagement,
  content,
  navigation,
];
