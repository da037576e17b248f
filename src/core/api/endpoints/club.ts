import { isRTL } from '@/platform/direction';

import { segment, value, type Id } from './encode';

const LANG_CODE = isRTL ? 'ar' : 'en';
const LANGUAGE = isRTL ? 'arabic' : 'english';
const LANGUAGE_FLAG = isRTL ? '1' : '0';

/** Paths of the club server and of the member database. */
export const clubEndpoints = {
  // E-ticketing, with the member's token.
  getBranchesETicketing: (branchTypeId: Id) =>
    `/AccessControl/Lookups/GetBranchesByBranchType?branchTypeId=${value(branchTypeId)}&language=${LANGUAGE}`,
  getCalendarDetails: (branchTypeId: Id) =>
    `/eticketing/ticket/price?branchTypeID=${value(branchTypeId)}`,
  getBundleList: (branchType: Id) => `/eticketing/bundle/all?branchType=${value(branchType)}`,
  createTicketsReservation: () => '/eticketing/Ticket/CreateReservation',
  editTicketsReservation: () => '/eticketing/Ticket/EditReservation',
  checkoutTicketsReservation: () => '/eticketing/Ticket/CheckoutTicket',
  checkoutBundleReservation: () => '/eticketing/Bundle/CheckoutBundle',
  getWalletPoints: (membershipNumber: Id) =>
    `/eticketing/bundle/${segment(membershipNumber)}/balance/total`,
  getUserBundles: (membershipNumber: Id) =>
    `/eticketing/bundle/${segment(membershipNumber)}/balance/details`,
  getUnUsedTickets: (membershipNumber: Id) =>
    `/eticketing/Ticket/GetUnUsedTickets?membershipNumber=${value(membershipNumber)}`,
  getReservations: (membershipNumber: Id, kind: Id) =>
    `/eticketing/Ticket/${segment(membershipNumber)}/requests/${segment(kind)}`,
  getReservationDetails: (requestId: Id) =>
    `/eticketing/Ticket/request/${segment(requestId)}/Tickets`,
  assignVisitor: () => '/eticketing/Ticket/AssignVisitor',
  assignVisitors: () => '/eticketing/Ticket/request/AssignVisitors',
  getTicketQR: (ticketId: Id) => `/eticketing/Ticket/${segment(ticketId)}/qr`,
  cancelTicketRequest: (ticketRequestId: Id) =>
    `/eticketing/Ticket/CancelReservation?TicketRequestId=${value(ticketRequestId)}`,
  startBundlePurchase: () => '/eticketing/bundle/purchase/start',
  startTicketsPurchase: () => '/eticketing/Ticket/buy/cash',
  payWithUnits: () => '/eticketing/ticket/buy/points',

  // Access control and payments.
  getTavrosaSettings: () => '/SystemSettings',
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

  // Sports reservation.
  getAcademies: `SRS/MasterData/GetAcademyList?langCode=${LANG_CODE}`,
  getSRSmembersSameMembership: (membershipId: Id) =>
    `SRS/Members/GetMembershipMembers?fileNumber=${value(membershipId)}&langCode=${LANG_CODE}`,
  getSRSmemberAcadmies: (playerId: Id) =>
    `/SRS/Registration/MemberRegistrations?langCode=${LANG_CODE}&loginMemberId=${value(playerId)}&playerId=${value(playerId)}`,
  cancelSportReservation: () => '/SRS/Reservation/CancelReservation',
  initiateSRSFawryPayment: '/SRS/Payment/StartV2',

  // Member database.
  getServiceToken: () => '/Login',
  getMembershipMembers: (membershipId: Id) =>
    `/Members/GetMembershipMembers?membershipNumber=${value(membershipId)}`,
};
