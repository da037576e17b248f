import type { AreaRoutes } from '../../http';
import { registrations } from './registrations';
import { subscriptions } from './subscriptions';

/** The club's sports academies and who trains there. */
export const academies: AreaRoutes = (services, club) => {
  registrations(services, club);
  subscriptions(services, club);
};
