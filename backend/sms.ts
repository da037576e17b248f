import { randomUUID } from 'node:crypto';

import type { Request } from 'express';

import type { Club } from './club';
import { Refusal, say } from './http';
import { CODE } from './people';

/** In tests the messages would drown the results. */
const isTest = Boolean(process.env.JEST_WORKER_ID || process.env.TEST_WORKER_INDEX);

/** Shows in the console what would reach the phone. */
function sendSms(phoneNumber: string, text: string): void {
  if (!isTest) console.log(`SMS to ${phoneNumber}: ${text}`);
}

/** The codes that are on their way: what each is for, by the token that belongs to it. */
const createCodes = () => new Map<string, string>();

/**
 * Sends a one-time code and returns the token with which it comes back. `purpose` names what the code
 * allows, so that it opens nothing else. Some forms take no more than four digits.
 */
export function sendCode(club: Club, to: string, purpose: string, digits = CODE.length): string {
  sendSms(to, `${CODE.slice(0, digits)} is your Tavrosa code.`);
  const token = randomUUID();
  club.part(createCodes).set(token, purpose);
  return token;
}

/** Refuses a code that wasn't sent for this. It stays good until it is used up. */
export function checkCode(
  club: Club,
  request: Request,
  { token, purpose, code }: { token?: unknown; purpose: string; code: unknown },
): void {
  const codes = club.part(createCodes);
  const wasSent = token
    ? codes.get(String(token)) === purpose
    : [...codes.values()].includes(purpose);
  const typed = String(code ?? '');
  if (!wasSent || typed.length < 4 || !CODE.startsWith(typed)) throw wrongCode(request);
}

export const wrongCode = (request: Request) =>
  new Refusal(422, {
    code: 'INVALID_CODE',
    reason: 'INVALID_CODE',
    message: say(request, 'This code is not right.', 'هذا الرمز غير صحيح.'),
  });

/** The code has done its work. */
export function spendCode(club: Club, purpose: string): void {
  const codes = club.part(createCodes);
  for (const [token, sentFor] of codes) if (sentFor === purpose) codes.delete(token);
}
