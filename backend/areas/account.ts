import type { AreaRoutes } from '../http';

export const account: AreaRoutes = () => {};
