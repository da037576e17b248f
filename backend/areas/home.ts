import type { AreaRoutes } from '../http';

export const home: AreaRoutes = () => {};
