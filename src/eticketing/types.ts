import type { Id } from '@/core/ids';
import type { Amount } from '@/core/money';

/** The frame of every answer of the e-ticketing service. */
export interface ETicketingEnvelope<T> {
  /** 200 when the work was done. */
  code?: number | string;
  data?: T;
  message?: string;
  reason?: string;
}

/** Somebody for whom a ticket is. */
export interface VisitorContact {
  visitorName: string;
  visitorMobileNumber: string;
  /** Absent for visitors from the phone book. */
  visitorNationalId?: string;
}

/** The member's units, with which tickets are paid. */
export interface WalletDetails {
  totalBalance: number;
  /** What can be spent now. */
  availableBalace: number;
  membershipNumber: string;
  totalConsumedBalace: number;
  firstExpiryDate?: string;
  lastExpiryDate?: string;
}

export interface BundleBalance {
  expiryDate: string;
  noOfUnits: number;
  noOfConsumedUnits: number;
  remainigUnits: number;
}

export interface UserBundles {
  balancDetails?: BundleBalance[];
}

/** Units on sale. */
export interface Bundle {
  bundleId: Id;
  bundlePrice: Amount;
  bundleNameArabic: string;
  bundleNameEnglish: string;
  imageLink?: string;
}

/** What a ticket costs on one date, or on some days of the week. */
export interface TicketPrice {
  isSpecialEvent?: boolean;
  spcialEventDate?: string;
  /** "(1,7)" for Sundays and Saturdays. */
  weekDayId?: string;
  /** Tickets are sold for units, for money or for both. */
  unitsNumber?: Amount;
  ticketPrice?: Amount;
  ticketPriceId: Id;
}

export interface BranchOption {
  label: string;
  value: Id;
}

export interface Ticket {
  ticketId: Id;
  /** Empty while the ticket is nobody's. */
  visitorName?: string;
  visitorMobileNumber?: string;
  visitorNationalId?: string;
  generationDate: string;
  ticketDate: string;
  ticketPrice: Amount;
  numberOfConsumedUnits: number;
  isPaidByUnits?: boolean;
  ticketTypeDescriptionAr: string;
  ticketTypeDescriptionEn: string;
}

export enum RequestStatus {
  /** Its visitors can still be changed. */
  OPEN = 1,
  PAID = 2,
  CANCELLED = 6,
}

/** The tickets that a member has asked for at once, all for one day. */
export interface TicketRequest {
  id: Id;
  statusId: number;
  statusArabic: string;
  statusEnglish: string;
  creationDate: string;
  ticketDate: string;
  numberOfTickets?: number;
  requestTickets?: Ticket[];
  /** For one ticket. */
  ticketPriceUnits?: Amount;
  ticketPrice?: Amount;
  isPaidByPoints?: boolean;
}

export interface UpcomingTickets {
  requests?: TicketRequest[];
  count?: number;
}

export interface TicketsOrder {
  fileNumber: string;
  ticketPricingId: Id;
  /** "2027-01-08". */
  ticketDate: string;
  clubBranchId: Id;
  numberOfTicket: number;
  visitors: VisitorContact[];
  /** These two only go with online payments. */
  email?: string;
  mobile?: string;
}

export interface CreatedRequest {
  ticketRequestId?: Id;
  message?: string;
  created?: boolean;
}

export interface BundleOrder {
  bundleId: Id;
  paymentMethod: number;
  fileNumber: string;
  email?: string;
  mobile?: string;
  source: number;
}
