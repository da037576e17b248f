import { isRTL } from '@/platform/direction';

import { segment, value } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

const LANGUAGE_FLAG = isRTL ? '1' : '0';

/** Payments and orders. */
export const paymentsEndpoints = {
  getMembershipRenewal: '/users/me/membershipRenewal',
  createOrder: '/orders',
  getOrderByRelatedShopId: (shopId: Id) => `/orders/shop/${segment(shopId)}`,
  createTransaction: '/transactions',
  createFawrySignature: (transactionId: Id, fawryVersion: Id) =>
    `/transactions/${segment(transactionId)}/fawry-transaction?fawryVersion=${value(fawryVersion)}`,
  createPayMobTransaction: '/transactions/paymobTransaction',
  payWitPaymob: '/paymob/iframe',
  paymobPaymentStatus: '/paymob/pay',
  cashOnDelivery: (transactionId: Id) => `/transactions/${segment(transactionId)}/cash-on-delivery`,
  sendPaymentVerificationCode: '/transactions/points-transactions/payment-codes',
  payWithPoints: '/transactions/points-transactions',
  payWithMPesa: '/m-pesa/pay',
  initiateSRSFawryPayment: '/SRS/Payment/StartV2',
  createCardDeliveryTransaction: '/cards-delivery/create-transaction',
  createAnonymousOrder: '/orders/anonymous',
  transactionStatus: (transactionId: Id) => `/transactions/${segment(transactionId)}/status`,
  getMessageSignature: '/transactions/fawryTransaction',
  startMarivelPayment: '/payment/startv2',
  getTransactionSystems: () => '/Payment/Lookup/GetTransactionSystems',
  getPaymentMethods: () => '/Payment/Lookup/GetPaymentMethods',
  getMemberPayments: (fileNumber: Id, transactionSystem?: Id, paymentMethod?: Id) =>
    `/Payment/GetMemberPayments?fileNumber=${value(fileNumber)}` +
    (transactionSystem ? `&transactionSystem=${value(transactionSystem)}` : '') +
    (paymentMethod ? `&paymentMethod=${value(paymentMethod)}` : ''),
  getPaymentQR: () => '/Payment/EReciept/GenerateQrCodeFromTransactionRequestId',
  getPrimeDetails: (membershipId: Id) =>
    `/AccessControl/PrimeMember/${segment(membershipId)}/fees/${LANGUAGE_FLAG}`,
  startPrimePayment: '/AccessControl/PrimeMember/PaymentStart',
};

/** The ERP, which bills the renewal and takes payments of several lines. */
export const erpEndpoints = {
  renewalAmount: (membershipNumber: Id) => `ERPApis/RenewalAmount/${segment(membershipNumber)}`,
  paidTransactions: '/Payment/Transaction/GetPaidTransactions',
  clearCart: (membershipId: Id, system: Id) =>
    `/Payment/Cart/ClearCart/${segment(membershipId)}/${segment(system)}`,
  startMultiPayment: '/Payment/Transaction/StartMultiPayment',
  pay: '/Payment/Pay',
};
