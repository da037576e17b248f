import type { Request } from 'express';

import { Refusal, say, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { checkCode, sendCode, spendCode, wrongCode } from '../../sms';
import { hidden, hiddenEmail, requirePassword, requirePerson, requirePhone } from './people';

/** Forgotten passwords, and phone numbers that the club wants changed before the next sign-in. */
export const passwords: AreaRoutes = ({ main }, club) => {
  const recovery = '/auth/users/:membershipId/forgotPasswordMethods';
  const named = (request: Request): Person =>
    requirePerson(club(), request, request.params.membershipId);

  main.get(recovery, (request, response) => {
    const { email, phoneNumber } = withAccount(request, named(request));
    response.json({ data: { email: hiddenEmail(email), phoneNumber: hidden(phoneNumber) } });
  });

  main.post(`${recovery}/SMS`, (request, response) => {
    const person = named(request);
    sendCode(club(), person.phoneNumber, purposeOf(person));
    response.json({ data: {} });
  });

  main.post(`${recovery}/email`, (request, response) => {
    const person = named(request);
    sendCode(club(), person.email, purposeOf(person));
    response.json({ data: {} });
  });

  main.post(`${recovery}/codeVerification`, (request, response) => {
    const person = named(request);
    const code = request.body.verificationCode;
    checkCode(club(), request, { code, purpose: purposeOf(person) });
    club().part(createConfirmed).add(person.membershipId);
    response.json({ data: {} });
  });

  main.put(`${recovery}/resetPassword`, (request, response) => {
    const person = named(request);
    const confirmed = club().part(createConfirmed);
    if (!confirmed.delete(person.membershipId)) throw wrongCode(request);
    person.password = requirePassword(request, request.body.newPassword);
    spendCode(club(), purposeOf(person));
    response.json({ data: {} });
  });

  main.post('/auth/kenya/password-otp', (request, response) => {
    const member = requirePerson(club(), request, request.body.membershipId);
    const person = withAccount(request, member);
    if (request.body.email !== person.email) {
      throw new Refusal(422, {
        code: 'INVALID_EMAIL',
        reason: 'INVALID_EMAIL',
        message: say(
          request,
          'This is not the e-mail address on file.',
          'هذا ليس البريد الإلكتروني المسجل لدينا.',
        ),
      });
    }
    sendCode(club(), person.email, purposeOf(person));
    response.json({ data: {} });
  });

  main.put('/auth/kenya/changePassword', (request, response) => {
    const { membershipId, oldPassword, newPassword } = request.body;
    const id = String(membershipId);
    const person = requirePerson(club(), request, id.includes('_') ? id : `${id}_1`);
    if (oldPassword !== person.password) {
      checkCode(club(), request, { code: oldPassword, purpose: purposeOf(person) });
    }
    person.password = requirePassword(request, newPassword);
    person.mustChangePassword = false;
    spendCode(club(), purposeOf(person));
    response.json({
      message: say(request, 'Your password has been changed.', 'تم تغيير كلمة المرور.'),
    });
  });

  main.post('/auth/phonenumber/validate', (request, response) => {
    const person = requirePerson(club(), request, request.body.membershipId);
    const phoneNumber = requirePhone(request, request.body.newPhoneNumber);
    const token = sendCode(club(), phoneNumber, `update ${person.membershipId}`, 4);
    response.json({ data: { token } });
  });

  main.put('/auth/phonenumber/validate', (request, response) => {
    const { membershipId, newPhoneNumber, token, code } = request.body;
    const person = requirePerson(club(), request, membershipId);
    const purpose = `update ${person.membershipId}`;
    checkCode(club(), request, { token, code, purpose });
    spendCode(club(), purpose);
    person.phoneNumber = newPhoneNumber;
    person.mustUpdatePhoneNumber = false;
    response.json({ data: {} });
  });
};

/** Nobody else has a password to forget. */
function withAccount(request: Request, person: Person): Person {
  if (person.registered) return person;
  throw new Refusal(409, {
    code: 'NOT_REGISTERED',
    reason: 'NOT_REGISTERED',
    message: say(
      request,
      'This member has no account yet. Please register.',
      'لا يوجد حساب لهذا العضو بعد. يرجى إنشاء حساب.',
    ),
  });
}

/** The members whose code has been accepted: only they may set a new password. */
const createConfirmed = () => new Set<string>();

const purposeOf = (person: Person) => `password ${person.membershipId}`;
