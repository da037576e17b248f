import type { Request } from 'express';

import type { Club } from '../../club';
import { pictureAddress, Refusal, say, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { checkCode, sendCode, spendCode } from '../../sms';
import { hidden, requirePassword, requirePerson, requirePhone, signedInAnswer } from './people';

/** Days that a member has to prove who they are, when the phone isn't one on file. */
const DAYS_OF_LIMITED_ACCESS = 30;

export const registration: AreaRoutes = ({ main }, club) => {
  main.post('/auth/registration/membershipVerification', (request, response) => {
    const person = named(club(), request);
    response.json({
      data: {
        firstMobile: hidden(person.phoneNumber),
        secondMobile: person.secondPhoneNumber && hidden(person.secondPhoneNumber),
        secondAuthMethod: person.country === 'EG' ? 'NationalID' : 'Passport',
        registered: person.registered,
      },
    });
  });

  main.post('/auth/registration/registrationMethodSelection', (request, response) => {
    const person = named(club(), request);
    const token = sendCode(club(), chosenPhone(person, request), purposeOf(person));
    response.json({ data: { token } });
  });

  main.post('/auth/registration/documentIdVerification', (request, response) => {
    requireDocument(named(club(), request), request, request.body.documentId);
    response.json({ data: {} });
  });

  main.post('/auth/registration/sendDocumentIdSMS', (request, response) => {
    const person = named(club(), request);
    requireDocument(person, request, request.body.documentId);
    const phoneNumber = requirePhone(request, request.body.phoneNumber);
    response.json({ data: { token: sendCode(club(), phoneNumber, purposeOf(person)) } });
  });

  for (const road of ['smsPhoneCodeVerification', 'smsDocumentIdCodeVerification']) {
    main.post(`/auth/registration/${road}`, (request, response) => {
      const person = named(club(), request);
      const { token, code } = request.body;
      checkCode(club(), request, { token, code, purpose: purposeOf(person) });
      response.json({
        data: {
          name: say(request, person.firstName, person.firstNameAr),
          profilePicture: pictureAddress(request, person.profilePicture),
        },
      });
    });
  }

  main.post('/auth/registration/phoneRegistration', (request, response) => {
    const { phoneType, newPhoneNumber, nationalId } = request.body;
    const person = register(club(), request);
    if (phoneType === 'other') {
      requireDocument(person, request, nationalId);
      person.phoneNumber = newPhoneNumber;
      Object.assign(person, {
        accessLevel: 'limited',
        remainingDays: DAYS_OF_LIMITED_ACCESS,
        kycFilled: false,
      });
    }
    response.json({ data: signedInAnswer(club(), person) });
  });

  main.post('/auth/registration/documentIdRegistration', (request, response) => {
    requireDocument(named(club(), request), request, request.body.documentId);
    const person = register(club(), request);
    person.phoneNumber = requirePhone(request, request.body.phoneNumber);
    response.json({ data: signedInAnswer(club(), person) });
  });
};

const named = (club: Club, request: Request): Person =>
  requirePerson(club, request, `${request.body.membershipId}_${request.body.sequenceNumber}`);

const purposeOf = (person: Person) => `registration ${person.membershipId}`;

function chosenPhone(person: Person, request: Request): string {
  const { phoneType, newPhoneNumber, nationalId } = request.body;
  if (phoneType === 'other') {
    requireDocument(person, request, nationalId);
    return requirePhone(request, newPhoneNumber);
  }
  return requirePhone(
    request,
    phoneType === 'second' ? person.secondPhoneNumber : person.phoneNumber,
  );
}

function requireDocument(person: Person, request: Request, documentId: unknown): void {
  if (documentId === person.documentId) return;
  throw new Refusal(422, {
    code: 'DOCUMENT_MISMATCH',
    reason: 'DOCUMENT_MISMATCH',
    message: say(
      request,
      'This id does not belong to the membership.',
      'هذا الرقم لا يخص صاحب العضوية.',
    ),
  });
}

function register(club: Club, request: Request): Person {
  const person = named(club, request);
  const { token, code, password, email, profilePicture } = request.body;
  if (person.registered) {
    throw new Refusal(409, {
      code: 'ALREADY_REGISTERED',
      reason: 'ALREADY_REGISTERED',
      message: say(
        request,
        'This member has an account already. Please sign in.',
        'هذا العضو مسجل بالفعل. يرجى تسجيل الدخول.',
      ),
    });
  }
  checkCode(club, request, { token, code, purpose: purposeOf(person) });
  person.password = requirePassword(request, password);
  spendCode(club, purposeOf(person));
  person.registered = true;
  if (email) Object.assign(person, { email, isEmailVerified: false });
  if (/^https?:/.test(profilePicture)) person.profilePicture = profilePicture;
  return person;
}
