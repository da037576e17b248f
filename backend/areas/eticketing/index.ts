import type { AreaRoutes } from '../../http';

/** Tickets for visitors. */
export const eticketing: AreaRoutes = () => {};
