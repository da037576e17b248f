import type { AreaRoutes } from '../http';
import { academies } from './academies';
import { academyReservation } from './academyReservation';
import { account } from './account';
import { auth } from './auth';
import { camps } from './camps';
import { content } from './content';
import { core } from './core';
import { engagement } from './engagement';
import { eticketing } from './eticketing';
import { facilities } from './facilities';
import { feedback } from './feedback';
import { home } from './home';
import { loyalty } from './loyalty';
import { navigation } from './navigation';
import { notifications } from './notifications';
import { payments } from './payments';
import { renewal } from './renewal';
import { sports } from './sports';
import { trips } from './trips';

/** Every feature area's routes; a new area adds its line. */
export const areas: AreaRoutes[] = [
  core,
  navigation,
  academies,
  account,
  auth,
  facilities,
  feedback,
  home,
  loyalty,
  // Before payments: it tells which separations are paid.
  renewal,
  payments,
  sports,
  academyReservation,
  trips,
  camps,
  eticketing,
  engagement,
  content,
  notifications,
];
