/** How an offer is redeemed: with a code that the server gives out, or by following steps. */
export enum OfferTypes {
  DSQUARES = 'DSQUARES',
  CUSTOM = 'CUSTOM',
  /** Asks for offers of both types. */
  ALL = 'ALL',
}

/** The signed-in member's wallet. */
export interface VelkoraUser {
  velkoraUserId: number;
  name: string;
  phoneNumber: string;
  profilePicture?: string;
  pointsBalance: number;
  /** What the points are worth, in Egyptian pounds. */
  cashBalance: number;
  spentPoints: number;
  /** Points for one unit of money. */
  pointsConversionRate: number;
  isMainMember: boolean;
  hasWallet: boolean;
  isEgyptianPhoneNumber?: boolean;
}

/** Stands in the wallet's place until it has loaded. */
export const emptyVelkoraUser: VelkoraUser = {
  velkoraUserId: 10,
  name: '',
  phoneNumber: '',
  profilePicture: '',
  pointsBalance: 0,
  cashBalance: 0,
  spentPoints: 0,
  pointsConversionRate: 100,
  isMainMember: true,
  hasWallet: true,
};

export interface VelkoraPartnerCategory {
  velkoraPartnerCategoryId: number;
  title: string;
}

/** A shop or service where members collect and spend points. */
export interface VelkoraPartner {
  velkoraPartnerId: number;
  name: string;
  image?: string;
  category: VelkoraPartnerCategory;
}

/** These stand in the place of what has not been chosen or loaded yet. */
const emptyVelkoraPartnerCategory: VelkoraPartnerCategory = {
  velkoraPartnerCategoryId: -1,
  title: '',
};

const emptyVelkoraPartner: VelkoraPartner = {
  velkoraPartnerId: -1,
  name: '',
  image: '',
  category: emptyVelkoraPartnerCategory,
};

/** Tells partners from whatever else a list of them may hold. */
export const isVelkoraPartner = (item: unknown): item is VelkoraPartner =>
  typeof item === 'object' && item !== null && 'velkoraPartnerId' in item;

export interface VelkoraPartnerBranch {
  name?: string;
}

export interface VelkoraOffer {
  offerId: number;
  title: string;
  /** HTML. */
  description?: string;
  terms?: string;
  image?: string;
  partner?: VelkoraPartner;
  status: string;
  /** Shown as the server writes it. */
  expirationDate?: string;
  type?: string;
  code?: string;
  /** HTML. */
  steps?: string;
  /** Where the offer leads, if anywhere: "INTERNAL", "NATIVE", or any other word for an address. */
  navigationType?: string;
  /** The route that "INTERNAL" opens, and the `id` for it. */
  navigationEntityId?: string;
  navigationEntityParams?: string;
  navigationURI?: string;
  isHotDeal?: boolean;
}

export const emptyVelkoraOffer: VelkoraOffer = {
  offerId: -1,
  title: '',
  description: '',
  terms: '',
  image: '',
  partner: emptyVelkoraPartner,
  status: 'unsubscribed',
  // The phone's own way to write dates takes as long to prepare as a whole tab, at every start.
  expirationDate: String(new Date()),
};

/** Points earned by spending money at a partner. */
export interface VelkoraPointsCollectionEntry {
  partner?: VelkoraPartner;
  spentCash: number;
  wonPoints: number;
  expirationDate: string;
}

/** Points given for money at a partner. */
export interface VelkoraPointsExchangeEntry {
  partner?: VelkoraPartner;
  wonCash: number;
  spentPoints: number;
  expirationDate: string;
}

export const isVelkoraPointsCollection = (
  entry: VelkoraPointsCollectionEntry | VelkoraPointsExchangeEntry | undefined,
): entry is VelkoraPointsCollectionEntry => !!entry && 'wonPoints' in entry;

/** A way to earn points. */
export interface VelkoraFeaturedItem {
  velkoraFeaturedId: number | string;
  title: string;
  points: number;
  /** The short text of the list. */
  preview?: string;
  /** HTML; only where one item was asked for. */
  description?: string;
}

export enum MediaTypes {
  VIDEO = 'VIDEO',
}

export interface VelkoraAbout {
  media?: { type: string; url: string }[];
}

export interface VelkoraTrophy {
  title: string;
  /** The lifetime points that win it. */
  points: number;
  activeImageURL: string;
  dimmedImageURL: string;
}

/** Somebody of the main member's family. */
export interface VelkoraFamilyMember {
  membershipId: string;
  name: string;
  nameAr?: string;
  phoneNumber: string;
  profilePicture?: string;
}
