import type { AreaRoutes } from '../../http';

/** News, galleries and events. */
export const content: AreaRoutes = () => {};
