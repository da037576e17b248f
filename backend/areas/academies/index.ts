import type { AreaRoutes } from '../../http';
import { adding } from './adding';
import { pages } from './pages';
import { registering } from './registering';
import { registrations } from './registrations';
import { subscriptions } from './subscriptions';

/** The club's sports academies and who trains there. */
export const academies: AreaRoutes = (services, club) => {
  pages(services, club);
  adding(services, club);
  registering(services, club);
  registrations(services, club);
  subscriptions(services, club);
};
