import { Router, type Request } from 'express';

import type { Club } from './club';
import type { Lead, Person } from './people';

/** One router for each of the club's services, each under its own prefix. */
export interface Services {
  /** The main API, `/main/api/v1`. */
  main: Router;
  /** The travel and points API, `/apic`. */
  apic: Router;
  /** Access control, sports reservation and e-ticketing, `/tv`. */
  tv: Router;
  /** The new sports-reservation server, `/srs`. */
  srs: Router;
  erp: Router;
  shipping: Router;
  /** The member database, `/mdb`. */
  mdb: Router;
  /** The outside service of the customer-service chat, `/chat`. */
  chat: Router;
  /** Static files and pages by path, `/content`. */
  content: Router;
  /** Whole pages that the app opens in a web view or a browser, `/pages`. */
  pages: Router;
}

export const createServices = (): Services => ({
  main: Router(),
  apic: Router(),
  tv: Router(),
  srs: Router(),
  erp: Router(),
  shipping: Router(),
  mdb: Router(),
  chat: Router(),
  content: Router(),
  pages: Router(),
});

/** The routes of one feature area; `club` is looked up at each request, since tests start it afresh. */
export type AreaRoutes = (services: Services, club: () => Club) => void;

/**
 * What the club's services promise of their answers, by service and route. An answer's fields are named
 * once, at whatever depth they stand: `title` is always there, `preview?` may be missing, `id#` is a
 * number, where one without the mark may come as text. `branch.id` means the field within `branch` alone,
 * `*` whatever isn't named, and an empty promise no fields at all. What isn't named is our own addition.
 */
export type Promises = Partial<Record<keyof Services, Record<string, string>>>;

/** An answer that refuses the request; the error handler sends it. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: {
      code?: number | string;
      reason?: string;
      message?: string;
      /** For services that don't hear the app's language, and so answer in both. */
      messageAr?: string;
    },
  ) {
    super(body.message);
  }
}

export type Text = [english: string, arabic: string];

/** Chooses between the two languages of a text. */
export const textIn =
  (language: unknown) =>
  (...[english, arabic]: Text): string =>
    language === 'ar' ? arabic : english;

/** The text in the language of the request. */
export const say = (request: Request, ...text: Text): string =>
  textIn(request.headers['accept-language'])(...text);

/** For services that don't hear the language of the request, and so write in the member's. */
export const speaks = ({ appLanguage }: Person) => textIn(appLanguage);

/** Where a picture of `media` is found, by its name; an address, or none at all, stays as it is. */
export const pictureAddress = (request: Request, picture: string): string =>
  /^[\w/-]+$/.test(picture)
    ? `${request.protocol}://${request.get('host')}/content/media/${picture}.webp`
    : picture;

export const bearer = (request: Request): string | undefined =>
  request.headers.authorization?.match(/^Bearer (.+)$/)?.[1];

const unauthorized = (request: Request) =>
  new Refusal(401, {
    code: 401,
    reason: 'UNAUTHORIZED',
    message: say(request, 'Please sign in again.', 'يرجى تسجيل الدخول مرة أخرى.'),
  });

/** Whose token the request carries, however the account stands. */
export function accountOwner(club: Club, request: Request): Person {
  const owner = club.ownerOf('access', bearer(request));
  const person = owner && club.person(owner);
  if (!person) throw unauthorized(request);
  return person;
}

/** The signed-in member, or a refusal as the main API words it. */
export function signedInMember(club: Club, request: Request): Person {
  const person = accountOwner(club, request);
  if (person.isSuspended) {
    throw new Refusal(403, {
      code: 'SUSPENDED',
      reason: 'SUSPENDED',
      message: say(request, 'Your membership is suspended.', 'عضويتك موقوفة.'),
    });
  }
  if (person.mustUpdatePhoneNumber) {
    throw new Refusal(401, {
      code: 401,
      reason: `SHOULD_UPDATE_PHONENUMBER_${person.membershipId}`,
      message: say(
        request,
        'Please update the mobile number of your account.',
        'يرجى تحديث رقم الموبايل المسجل في حسابك.',
      ),
    });
  }
  if (person.accessLevel === 'limited' && person.remainingDays === 0) {
    throw new Refusal(401, {
      code: 401,
      reason: 'LIMITED_USER_BLOCKED',
      message: say(request, 'Your limited access has ended.', 'انتهت فترة الدخول المحدود.'),
    });
  }
  return person;
}

export function signedInLead(club: Club, request: Request): Lead {
  const owner = club.ownerOf('lead', bearer(request));
  const lead = club.leads.find(({ phoneNumber }) => phoneNumber === owner);
  if (!lead) throw unauthorized(request);
  return lead;
}

export function requireServiceToken(club: Club, request: Request): void {
  if (!club.ownerOf('service', bearer(request))) throw unauthorized(request);
}
