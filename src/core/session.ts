import type { HttpFailure } from './api/http';
import { createEvent, createPort } from './ports';

/** Ends what a member began who has signed out since; nobody wants to hear of it. */
export class SessionEnded extends Error {
  constructor() {
    super('The member has signed out');
  }
}

/** What the API clients need of the signed-in member; the account area provides it. */
export interface MemberSession {
  getAccessToken(): string | undefined;
  getRefreshToken(): string | undefined;
  setAccessToken(token: string, persist?: boolean): Promise<void>;
  setRefreshToken(token: string, persist?: boolean): void;
  /** Takes over what another tab of the browser has renewed. */
  takeStoredTokens(): Promise<void>;
  /** The member's record, for trouble reports. */
  readonly user: object | undefined;
  /** How often members have signed out so far, by which requests of an ended session are told. */
  readonly signOuts: number;
  /** The answer, unless the member signs out before it is there. */
  whileSignedIn<T>(answer: Promise<T>): Promise<T>;
  logout(): Promise<void>;
  unsuspendUser(): Promise<void>;
  /** The connections provider tells the language in which the member reads. */
  setLocalLanguage(language: string): void;
}

/** What the leads client needs of a signed-in lead. */
export interface LeadSession {
  readonly accessToken: string | undefined;
  handleUnauthorized(): Promise<void>;
}

export const memberSession = createPort<MemberSession>();
export const leadSession = createPort<LeadSession>();

/** A member has signed in, with the tokens stored and the record loaded. */
export const signedIn = createEvent();

/**
 * A member has signed out, or was signed out by the server. Every store that holds something of the
 * member listens and lets go of it.
 */
export const signedOut = createEvent();

/** The membership's phone numbers, to which one-time codes go. */
export const phonesOnFile = createPort<{ readonly phoneNumbers: string[] }>();

/**
 * The travel client's failures, which the trips area sees before anybody else. It may answer a request
 * with a value of its own; without one the failure takes its usual course.
 */
export interface TripFailures {
  answerFor(failure: HttpFailure): { value: unknown } | undefined;
}

export const tripFailures = createPort<TripFailures>();
