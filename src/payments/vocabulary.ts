/** The state of a member's renewal payment; the servers send most of the words. */
export enum RenewalStatus {
  ERROR = 'error',
  UNAVAILABLE = 'unavailable',
  /** Nothing is known yet. */
  INITIATED = 'initiated',
  PENDING = 'pending',
  /** Paid, but the club's systems haven't confirmed it yet. */
  PROCESSING = 'processing',
  SUCCEEDED = 'succeeded',
  FAILED = 'failed',
  CANCELED = 'canceled',
}

export enum TRANSACTIONS_STATUS {
  NEW = 'new',
  PAID = 'paid',
}

export enum OrderType {
  WIFI_PACKAGE = 'wifi_package',
  RENEWAL = 'renewal',
  SPORT_RESERVATION = 'SPORTS_RESERVATION',
  STORE_PAYMENT = 'STORE_PAYMENT',
}

export enum OrderPaymentMethods {
  POINTS = 'points',
  FAWRY = 'fawry',
  PAYMOB = 'paymob',
  CASH_ON_DELIVERY = 'cash_on_delivery',
}

export enum FawryVersion {
  V1 = 'V1',
  V2 = 'V2',
}

/** What a payment is for, as the ERP counts it. */
export enum TransactionSystemIdEnum {
  Renewals = 7,
}

export enum PaymentMethodERP {
  CASH = 1,
  FAWRY,
  PAYMOB,
  POINTS,
  VISA,
  FAWRY_SDK,
  CASHONDELIVERY,
  MPESA,
  PAYMOBCHECKOUT,
}
