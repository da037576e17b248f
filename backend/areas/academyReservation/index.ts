import type { AreaRoutes } from '../../http';
import { booking } from './booking';
import { evaluations } from './evaluations';
import { instalments } from './instalments';
import { skillsProduct } from './skillsProduct';
import { validity } from './validity';

/** Places in the groups of the academies, their payment, and how players do there. */
export const academyReservation: AreaRoutes = (services, club) => {
  for (const routes of [validity, booking, instalments, evaluations, skillsProduct])
    routes(services, club);
};
