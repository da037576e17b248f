import type { Promises } from '../../http';

const LOOKUP = 'id nameAr nameEn';

export const paymentsPromises: Promises = {
  main: {
    'POST /orders': '',
    'POST /transactions': '',
    'POST /transactions/points-transactions/payment-codes': '',
    'POST /transactions/points-transactions': '',
    'POST /transactions/paymobTransaction': 'iframeURL',
    'POST /transactions/:id/fawry-transaction': 'signature',
    'POST /transactions/:id/cash-on-delivery': '',
    'POST /paymob/iframe': '',
    'POST /m-pesa/pay': '',
    'GET /users/me/membershipRenewal': `renewals records members memberType totalAmount
      renewalDocumentCode renewalCategoryCode renewalCategoryName renewalAmount renewalTitle
      renewalDocumentDueDate renewalCompCode latestTransactionStatus?`,
  },
  apic: {
    'GET /ERPApis/RenewalAmount/:membership': `d results documentamount documentdescription documentcode
      documentsubcategorycode`,
    'GET /Payment/Transaction/GetPaidTransactions': 'paidOn isSystemNotified',
    'GET /Payment/Cart/ClearCart/:member/:system': '',
    'POST /Payment/Transaction/StartMultiPayment': 'requestNumber refrenceNumber?',
    'POST /Payment/Pay': 'transaction link',
  },
  tv: {
    'GET /AccessControl/PrimeMember/:member/fees/:isArabic':
      'code# reason? hasPrime paymentId totalAmount#? personNames',
    'POST /AccessControl/PrimeMember/PaymentStart': 'code# paymentUrl',
    'GET /Payment/GetMemberPayments': `transactionRequestId# paidOn amount# paymentMethod transactionSystem
      transactionSystemId# description? hasEReceipt etaDocumentUUID?`,
    'GET /Payment/Lookup/GetTransactionSystems': `${LOOKUP} code`,
    'GET /Payment/Lookup/GetPaymentMethods': LOOKUP,
    'GET /Payment/EReciept/GenerateQrCodeFromTransactionRequestId': 'qrCode qrCodeImageBase64',
  },
};
