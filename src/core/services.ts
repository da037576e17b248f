import type { ComponentType } from 'react';

import type { Countries } from './enums';
import { createEvent, createPort } from './ports';

/** The customer-service chat, as start-up, sign-in and sign-out use it. */
export interface SupportChat {
  init(): void;
  login(): Promise<void>;
  logout(): Promise<void>;
  /** Opens the chat, or says when it is open again. */
  showConversations(tag?: string): Promise<void>;
  /** The chat lies over the app's screens, and would hide one that opens now. */
  closeConversations(): void;
}

export const supportChat = createPort<SupportChat>();

/** The language or the country is about to change: content that the server sent for the old one goes. */
export const cachedContentCleared = createEvent();

/** A renewal turns out to be paid, for which the home may still ask. */
export const renewalPaid = createEvent();

/** The member's loyalty wallet; empty until it has loaded. */
export interface LoyaltyWallet {
  isMainMember?: boolean;
  hasWallet?: boolean;
  isEgyptianPhoneNumber?: boolean;
  pointsBalance?: number;
  /** Points for one unit of money. */
  pointsConversionRate?: number;
  /** What the points are worth, in the country's money. */
  cashBalance?: number;
  spentPoints?: number;
  profilePicture?: string;
}

/** The loyalty programme, as start-up, the tab bar, the side menu and whoever takes payments use it. */
export interface Loyalty {
  readonly velkoraUserData: LoyaltyWallet | undefined;
  /** Family members who ask to join the main member's wallet. */
  readonly familyMembersWithRequests: readonly object[];
  getVelkoraUserData(): Promise<void>;
  /** The same quietly, once points may have been won. */
  refreshVelkoraUserData(): Promise<void>;
  getVelkoraFamilyMembersWithRequests(language: string): Promise<void>;
  /** Whether the points that the wallet holds pay the amount; asks no service. */
  canPayAmountWithPoints(amount: number): boolean;
  /** How many points the amount costs. */
  pointsFor(amount: number): number;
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

/** Where the previous renewal road has the membership card delivered to; empty for a pickup. */
export interface CardDelivery {
  readonly cardDeliveryAddress:
    | {
        /** 1 for a home, 2 for an office. */
        addressCategoryId?: number;
        addressDetails: string;
        weekday?: string;
        time?: string;
        main: boolean;
      }
    | undefined;
}

export const cardDelivery = createPort<CardDelivery>();

/** What the member is about to pay for; decides where the success of a payment leads. */
export interface TripPayment {
  readonly moveToMyTrips: boolean;
  readonly moveToMyCapms: boolean;
  /** Another payment begins, which leads elsewhere. */
  forgetPayment(): void;
}

export const tripPayment = createPort<TripPayment>();

/** How crowded the clubs are; its figures are those of the member's favourite branch. */
export interface ClubsOccupancy {
  getAllBranches(): Promise<void>;
  getOccupancyData(mode: 'full' | 'abbr'): {
    /** Absent while nothing is known. */
    percentage?: number;
    /** The level in words. */
    text?: string;
    closed: boolean;
  };
  /** Subscribes to the news of one branch, if wanted, and leaves those of all others. */
  subscribeToBranchTopic(tvkBranchId: number | undefined, isEnabled: boolean): Promise<void>;
}

export const clubsCapacity = createPort<ClubsOccupancy>();

/** The number that a wifi package is billed to, once one is chosen. */
export interface WifiSubscription {
  readonly subscriptionMobileNumber: string | undefined;
}

export const wifiSubscription = createPort<WifiSubscription>();

/** The branch where the member collects the membership card; empty until it is known. */
export interface CardBranch {
  readonly cardBranch: string;
  /** A sentence of the server's that names the branch. */
  readonly cardBranchMessage: string;
  getBranchName(membershipId: string): Promise<void>;
  getCardBranchNameByMembershipID(membershipId: string): Promise<void>;
}

export const cardBranch = createPort<CardBranch>();

/** The academy that the academy screens show. */
export interface Academies {
  setCurrentAcademy(academy: {
    academyId: number | string | undefined;
    isSubscribedTo: boolean;
    /** Whose id it is: the main API's, or "tvk" for the club's own system. */
    dataSource?: string;
  }): Promise<void>;
}

export const academies = createPort<Academies>();

/** How a player does in an academy, by the coaches' evaluations. */
export interface SkillsEvaluation {
  /** False while the player asked about last has an evaluation that nobody has opened yet. */
  readonly isEvaluationDataViewed: boolean;
  getSportsEvaluationsViewed(memberId: string, academyId: number): Promise<unknown>;
  resetSportEvaluationViewedState(): void;
}

export const skillsEvaluation = createPort<SkillsEvaluation>();

/** An article, as lists of news show it. */
interface Article {
  articleId: number;
  title: string;
  preview?: string;
  imageURL?: string;
  startDate?: string;
  articleCategory?: { title: string };
}

/** The news of an academy, for its page. */
export interface AcademyNews {
  academyArticles: Article[];
  readonly isGetArticlesByCategoryIdsLoading: boolean;
  /** It never rejects. */
  getArticlesByCategoryIds(type: 'news', categoryIds: (number | string)[]): Promise<void>;
}

export const academyNews = createPort<AcademyNews>();

/** The headers above the screens of the bottom bar, which the shell draws for all areas. */
export interface TabHeaders {
  /** `count`: the unseen notifications to announce. */
  MainTabsHeader: ComponentType<{ count?: number }>;
  MainTabsProfileHeader: ComponentType<{ count?: number }>;
}

export const tabHeaders = createPort<TabHeaders>();

/** The route table, which only the shell knows. */
export interface RouteTable {
  /** The countries that have the route; none for a name that no screen has. */
  getScreenCountries(name: string): Countries[];
  /**
   * Opens a screen that a link, a message or the server names, once it has what it needs: see
   * `RouteNeeds`.
   */
  openFromOutside(name: string, params?: Record<string, unknown>): void;
  /** The same for a name that anybody may have written, such as into a code on a wall. */
  openFromLink?(name: string): void;
  /** Loads a screen's code before it is opened. */
  preload?(name: string): void;
}

export const routeTable = createPort<RouteTable>();
