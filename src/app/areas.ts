import { academies } from '@/academies';
import { account } from '@/account';
import { auth } from '@/auth';
import type { FeatureArea } from '@/core/area';
import { facilities } from '@/facilities';
import { feedback } from '@/feedback';
import { home } from '@/home';
import { loyalty } from '@/loyalty';
import { navigation } from '@/navigation';
import { ui } from '@/ui';

/** The feature areas of the app; a new one adds its folder and its line here. */
export const areas: FeatureArea[] = [
  ui,
  academies,
  account,
  auth,
  facilities,
  feedback,
  home,
  loyalty,
  navigation,
];
