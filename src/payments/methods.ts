import { settingsStore } from '@/core/settingsStore';

import { isSameId } from '@/core/ids';

import { PaymentMethodERP } from './vocabulary';

interface CataloguedMethod {
  id: PaymentMethodERP;
  /** The key of its name. */
  title: string;
}

const method = (id: PaymentMethodERP): CataloguedMethod => ({ id, title: `PaymentMethod_${id}` });

/** Every way to pay, in the order in which members are offered them. */
const paymentMethodsList = {
  Cash: method(PaymentMethodERP.CASH),
  Fawry: method(PaymentMethodERP.FAWRY),
  PayMob: method(PaymentMethodERP.PAYMOB),
  Visa: method(PaymentMethodERP.VISA),
  FawrySdk: method(PaymentMethodERP.FAWRY_SDK),
  CashOnDelivery: method(PaymentMethodERP.CASHONDELIVERY),
  Mpesa: method(PaymentMethodERP.MPESA),
  PayMobCheckout: method(PaymentMethodERP.PAYMOBCHECKOUT),
  Points: method(PaymentMethodERP.POINTS),
} as const;

/** What takes money, by the name of its system settings. */
export type PayingFeature =
  'Renewal' | 'KenyaRenewal' | 'Separation' | 'SRS' | 'ETicketing' | 'Travel' | 'Camps';

/** A way to pay that a feature offers. */
export interface AllowedPaymentOption {
  /** The key of its name. */
  methodName: string;
  methodId: PaymentMethodERP;
  handler(methodId: PaymentMethodERP): unknown;
}

const WITHOUT_POINTS: PayingFeature[] = ['SRS', 'Travel', 'Camps'];

/**
 * The ways to pay that the club allows for the feature. Call it while an observer draws, so that the
 * choice appears as soon as the system settings have arrived.
 */
export function allowedMethods(
  feature: PayingFeature,
  handler: AllowedPaymentOption['handler'],
): AllowedPaymentOption[] {
  const setting = settingsStore.tavrosaSettings?.[feature]?.allowedPaymentMethodIds ?? '';
  const allowed = String(setting).split(',').map(Number);
  return Object.values(paymentMethodsList)
    .filter(({ id }) => allowed.includes(id))
    .filter(({ id }) => !isSameId(id, PaymentMethodERP.POINTS) || !WITHOUT_POINTS.includes(feature))
    .map(({ id, title }) => ({ methodName: title, methodId: id, handler }));
}
