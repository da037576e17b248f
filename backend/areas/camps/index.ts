import type { AreaRoutes } from '../../http';

/** Camps of the club. */
export const camps: AreaRoutes = () => {};
