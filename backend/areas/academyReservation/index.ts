import type { AreaRoutes } from '../../http';

/** Places in academy groups, their instalments, and skills evaluations. */
export const academyReservation: AreaRoutes = () => {};
