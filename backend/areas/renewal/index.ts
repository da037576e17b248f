import type { AreaRoutes } from '../../http';
import { delivery } from './delivery';

/** Renewal of the membership, delivery of its card, separation of family members. */
export const renewal: AreaRoutes = (services, club) => {
  delivery(services, club);
};
