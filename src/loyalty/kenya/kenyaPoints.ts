/** The points wallet of a Kenyan member. Dates are ISO texts, of which the app shows the day. */
export interface WalletSummary {
  pointBalance?: number;
  /** The points that expire next, and when. */
  pointExpiryValue?: number;
  pointExpiryDate?: string;
  /** What one point is worth one of. */
  currency?: string;
  transactions?: WalletTransaction[];
}

export enum TransactionType {
  ACCUMULATION = 1,
  REDEMPTION = 2,
}

export interface WalletTransaction {
  transactionTypeId: number;
  pointsValue: number;
  consumedValue: number;
  validFrom?: string;
  validTo?: string;
}

/** The server knows more of them, which are shown by their name only. */
export enum RequestStatus {
  PENDING = 1,
  APPROVED = 2,
  REJECTED = 4,
}

/** Somebody in the club wants to take points from the member's wallet. */
export interface RedemptionRequest {
  redemptionRequestId: number;
  redemptionRequestStatusId: number;
  redemptionRequestStatus?: { name: string; nameArabic: string };
  /** What the points are for. */
  item?: { name: string };
  image?: string;
  pointsValue: number;
  validTo?: string;
  /** Shown in the club once the member has approved. */
  requestCode?: string;
}

const LEFT_TO_RIGHT = '\u200E';

/** The day of a date; among Arabic words its figures would otherwise change places. */
export const dayOf = (date: string | undefined): string =>
  date ? LEFT_TO_RIGHT + date.split('T')[0] : '';
