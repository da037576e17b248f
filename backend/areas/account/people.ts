import type { Request } from 'express';

import type { Club } from '../../club';
import { Refusal, say } from '../../http';
import type { Person } from '../../people';

/** The person of a membership identifier, or a refusal. */
export function requirePerson(club: Club, request: Request, membershipId: unknown): Person {
  const person = club.person(String(membershipId ?? ''));
  if (person) return person;
  throw new Refusal(404, {
    code: 'MEMBERSHIP_NOT_FOUND',
    reason: 'MEMBERSHIP_NOT_FOUND',
    message: say(
      request,
      'We know no membership with these numbers.',
      'لا توجد عضوية بهذه الأرقام.',
    ),
  });
}

/** The answer to a sign-in: both tokens and where the account belongs. */
export const signedInAnswer = (club: Club, person: Person) => ({
  ...club.signIn(person),
  country: person.country,
  forceUpdatePassword: person.mustChangePassword ?? false,
});

export const suspended = (request: Request) =>
  new Refusal(403, {
    code: 'SUSPENDED',
    reason: 'SUSPENDED',
    message: say(request, 'Your membership is suspended.', 'عضويتك موقوفة.'),
  });

const isPassword = (text: unknown): text is string => typeof text === 'string' && text.length >= 6;

export function requirePassword(request: Request, password: unknown): string {
  if (isPassword(password)) return password;
  throw new Refusal(422, {
    code: 'WEAK_PASSWORD',
    reason: 'WEAK_PASSWORD',
    message: say(request, 'This password is too short.', 'كلمة المرور هذه قصيرة جدًا.'),
  });
}

const PHONE = /^\+\d{10,14}$/;

export function requirePhone(request: Request, phoneNumber: unknown): string {
  if (typeof phoneNumber === 'string' && PHONE.test(phoneNumber)) return phoneNumber;
  throw new Refusal(422, {
    code: 'INVALID_PHONE_NUMBER',
    reason: 'INVALID_PHONE_NUMBER',
    message: say(request, 'This is no mobile number.', 'رقم الموبايل غير صحيح.'),
  });
}

/** What somebody who hasn't signed in may see of a phone number: enough to recognise it. */
export const hidden = (phoneNumber: string): string =>
  phoneNumber && `${phoneNumber.slice(0, 5)}****${phoneNumber.slice(-3)}`;

export const hiddenEmail = (email: string): string => email.replace(/^(.).*(?=@)/, '$1****');
