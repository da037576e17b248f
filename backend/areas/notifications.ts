import type { AreaRoutes } from '../http';

export const notifications: AreaRoutes = () => {};
