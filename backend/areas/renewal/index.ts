import type { AreaRoutes } from '../../http';

/** Renewal of the membership, delivery of its card, separation of family members. */
export const renewal: AreaRoutes = () => {};
