import { createEvent, createPort } from './ports';

/** The customer-service chat, as start-up, sign-in and sign-out use it. */
export interface SupportChat {
  init(): void;
  login(): Promise<void>;
  logout(): Promise<void>;
}

export const supportChat = createPort<SupportChat>();

/** The language or the country is about to change: content that the server sent for the old one goes. */
export const cachedContentCleared = createEvent();

/** The member's loyalty wallet; empty until it has loaded. */
export interface LoyaltyWallet {
  isMainMember?: boolean;
  hasWallet?: boolean;
  isEgyptianPhoneNumber?: boolean;
  pointsBalance?: number;
}

/** The loyalty programme, as start-up, the tab bar and the side menu use it. */
export interface Loyalty {
  readonly velkoraUserData: LoyaltyWallet | undefined;
  /** Family members who ask to join the main member's wallet. */
  readonly familyMembersWithRequests: readonly object[];
  getVelkoraUserData(): Promise<void>;
  getVelkoraFamilyMembersWithRequests(): Promise<void>;
}

export const loyalty = createPort<Loyalty>();

/** The lists that the trips and camps screens open with; the side menu loads them ahead. */
export interface Trips {
  getTripsList(): Promise<void>;
  getCampusList(): Promise<void>;
  getMemberReservations(): Promise<void>;
  getMemberCampusReservations(): Promise<void>;
}

export const trips = createPort<Trips>();
