import type { AreaRoutes } from '../../http';

/** The wheel of fortune, fan support, referrals. */
export const engagement: AreaRoutes = () => {};
