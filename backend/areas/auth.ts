import type { AreaRoutes } from '../http';

export const auth: AreaRoutes = () => {};
