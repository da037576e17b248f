import type { AreaRoutes } from '../../http';
import { banners } from './banners';
import { delivery } from './delivery';
import { separation } from './separation';

/** Renewal of the membership, delivery of its card, separation of family members. */
export const renewal: AreaRoutes = (services, club) => {
  banners(services, club);
  delivery(services, club);
  separation(services, club);
};
