import type { AreaRoutes } from '../http';

export const navigation: AreaRoutes = () => {};
