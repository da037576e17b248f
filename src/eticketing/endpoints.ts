import { isRTL } from '@/platform/direction';

import { segment, value } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

const LANGUAGE = isRTL ? 'arabic' : 'english';

/** Visitor tickets. */
export const eticketingEndpoints = {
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
};
