import type { Request } from 'express';

import type { Club } from '../../club';
import { bearer, Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { requirePassword, signedInAnswer, suspended } from './people';

export const signIn: AreaRoutes = ({ main }, club) => {
  main.post('/auth/login', (request, response) => {
    const person = checkPassword(club(), request);
    response.json({ data: signedInAnswer(club(), person) });
  });

  main.post('/auth/login-kenya', (request, response) => {
    const person = checkPassword(club(), request);
    if (person.country !== 'KE') throw wrongPassword(request);
    response.json({ data: signedInAnswer(club(), person) });
  });

  main.post('/auth/refresh', (request, response) => {
    const token = bearer(request);
    const owner = club().ownerOf('refresh', token);
    const person = owner && club().person(owner);
    if (!person) {
      throw new Refusal(401, {
        code: 401,
        reason: 'UNAUTHORIZED',
        message: say(request, 'Please sign in again.', 'يرجى تسجيل الدخول مرة أخرى.'),
      });
    }
    response.json({
      data: { accessToken: club().issueToken('access', person.membershipId), refreshToken: token },
    });
  });

  main.put('/auth/changePassword', (request, response) => {
    const person = signedInMember(club(), request);
    if (request.body.oldPassword !== person.password) throw wrongPassword(request, 422);
    person.password = requirePassword(request, request.body.newPassword);
    person.mustChangePassword = false;
    response.json({
      message: say(request, 'Your password has been changed.', 'تم تغيير كلمة المرور.'),
    });
  });

  main.post('/auth/delete', (request, response) => {
    const person = signedInMember(club(), request);
    person.registered = false;
    person.password = '';
    club().expireTokens('access', person.membershipId);
    club().expireTokens('refresh', person.membershipId);
    response.json({ data: {} });
  });
};

/** One answer for an unknown member and a wrong password: it tells nobody who is a member. */
function checkPassword(club: Club, request: Request): Person {
  const { membershipId, password } = request.body;
  const person = club.person(String(membershipId));
  if (!person?.registered || person.password !== password) throw wrongPassword(request);
  if (person.isSuspended) throw suspended(request);
  return person;
}

const wrongPassword = (request: Request, status = 401) =>
  new Refusal(status, {
    code: 'INVALID_CREDENTIALS',
    reason: 'INVALID_CREDENTIALS',
    message: say(
      request,
      'The membership number or the password is not right.',
      'رقم العضوية أو كلمة المرور غير صحيحة.',
    ),
  });
