import type { AreaRoutes } from '../../http';

/** Trips of the club. */
export const trips: AreaRoutes = () => {};
