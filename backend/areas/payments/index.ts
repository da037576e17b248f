import type { AreaRoutes } from '../../http';
import { erpPayments } from './erp';
import { orders } from './orders';
import { paymentPages } from './pages';
import { plugin } from './plugin';
import { prime } from './prime';
import { receipts } from './receipts';

/** Payments: bills, the pages of the payment providers, and the history of what was paid. */
export const payments: AreaRoutes = (services, club) => {
  erpPayments(services, club);
  paymentPages(services, club);
  orders(services, club);
  plugin(services, club);
  prime(services, club);
  receipts(services, club);
};
