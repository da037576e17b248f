import type { AreaRoutes } from '../../http';
import { family } from './family';
import { leads } from './leads';
import { pages } from './pages';
import { passwords } from './passwords';
import { profile } from './profile';
import { registration } from './registration';
import { services } from './services';
import { signIn } from './signIn';

const parts: AreaRoutes[] = [
  signIn,
  profile,
  services,
  registration,
  passwords,
  leads,
  family,
  pages,
];

/** Members, leads and the ways to become one. */
export const account: AreaRoutes = (routers, club) => {
  for (const part of parts) part(routers, club);
};
