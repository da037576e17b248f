import type { AreaRoutes } from '../../http';
import { paymentPages } from './pages';

export { paymentPage } from './pages';

/** Payments: bills, the pages of the payment providers, and the history of what was paid. */
export const payments: AreaRoutes = (services, club) => {
  paymentPages(services, club);
};
