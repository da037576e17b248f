import type { AreaRoutes } from '../http';
import { academies } from './academies';
import { account } from './account';
import { auth } from './auth';
import { core } from './core';
import { facilities } from './facilities';
import { feedback } from './feedback';
import { home } from './home';
import { loyalty } from './loyalty';
import { navigation } from './navigation';
import { notifications } from './notifications';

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
  notifications,
];
