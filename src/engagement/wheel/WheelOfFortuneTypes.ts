/** Why the server keeps somebody from playing. */
export enum WOFReasons {
  hasRenewals = 'HAS_RENEWAL',
  notAllowed = 'NOT_ALLOWED',
  /** A wifi package that was won is still to be redeemed. */
  NOT_REDEEM_WIFI_PRIZE = 'NOT_REDEEM_WIFI_PRIZE',
}

export enum EventType {
  RENEWAL = 'RENEWAL',
  WIFI_PACKAGE = 'WIFI_PACKAGE',
  LEADS = 'LEAD',
}

export enum PrizeType {
  points = 'points',
  physical = 'physical',
  WIFI_PACKAGE = 'WIFI_PACKAGE',
}

export interface WheelPrize {
  prizeId: number;
  type: string;
  value: number | string | null;
  textImage?: string;
}
