import type { AreaRoutes } from '../../http';

/** Payments: bills, the pages of the payment providers, and the history of what was paid. */
export const payments: AreaRoutes = () => {};
