import type { AreaRoutes } from '../../http';

/** The sports reservation server: courts, lockers, training, and the cart. */
export const sports: AreaRoutes = () => {};
