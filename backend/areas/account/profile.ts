import { Buffer } from 'node:buffer';

import { branches } from '../../branches';
import { pictureAddress, Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { checkCode, sendCode, spendCode } from '../../sms';
import { countUnseen } from '../notifications/inbox';
import { requirePhone } from './people';

/** Pictures that members have uploaded, by their number. */
const createPictures = () => [] as Buffer[];

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

export const profile: AreaRoutes = ({ main, content }, club) => {
  main.get('/users/me', (request, response) => {
    const person = signedInMember(club(), request);
    response.json({
      data: {
        ...recordOf(person, request.headers['accept-language'] === 'ar'),
        profilePicture: pictureAddress(request, person.profilePicture),
        unseenNotificationsCount: countUnseen(club(), person),
      },
    });
  });

  main.put('/users/me', (request, response) => {
    const person = signedInMember(club(), request);
    const { email, favoriteBranch } = request.body;
    if (email !== undefined && !EMAIL.test(email)) {
      throw new Refusal(422, {
        code: 'INVALID_EMAIL',
        reason: 'INVALID_EMAIL',
        message: say(request, 'This is no e-mail address.', 'البريد الإلكتروني غير صحيح.'),
      });
    }
    if (email !== undefined && email !== person.email) person.isEmailVerified = false;
    if (favoriteBranch !== undefined) person.favoriteBranchId = favoriteBranch?.branchId;
    for (const field of CHANGEABLE) {
      if (request.body[field] !== undefined)
        Object.assign(person, { [field]: request.body[field] });
    }
    response.json({
      data: {},
      message: say(request, 'Your profile is up to date.', 'تم تحديث ملفك الشخصي.'),
    });
  });

  main.patch('/users/me', (request, response) => {
    signedInMember(club(), request).appVersion = String(request.body.appVersion);
    response.json({ data: {} });
  });

  main.get('/users/me/members', (request, response) => {
    const person = signedInMember(club(), request);
    const registered = club()
      .family(person)
      .filter(member => member.registered);
    response.json({
      data: registered.map(({ membershipId, profilePicture }) => ({
        membershipId,
        userInfo: { profilePicture: pictureAddress(request, profilePicture) },
      })),
    });
  });

  // Registration uploads its picture before anybody has signed in.
  main.post('/imageUpload', (request, response) => {
    const { fileType, fileBase64 } = request.body;
    if (!String(fileType).startsWith('image/') || !fileBase64) {
      throw new Refusal(422, {
        code: 'INVALID_IMAGE',
        reason: 'INVALID_IMAGE',
        message: say(request, 'This picture could not be read.', 'تعذرت قراءة هذه الصورة.'),
      });
    }
    const count = club().part(createPictures).push(Buffer.from(fileBase64, 'base64'));
    const host = `${request.protocol}://${request.get('host')}`;
    response.json({ data: { downloadURL: `${host}/content/members/${count}.jpg` } });
  });

  content.get('/members/:number.jpg', (request, response) => {
    const picture = club().part(createPictures)[Number(request.params.number) - 1];
    if (picture) response.type('jpg').send(picture);
    else response.sendStatus(404);
  });

  main.post('/users/me/phoneNumber/verification', (request, response) => {
    const person = signedInMember(club(), request);
    const phoneNumber = requirePhone(request, request.body.newPhoneNumber);
    sendCode(club(), phoneNumber, `phone ${person.membershipId} ${phoneNumber}`);
    response.json({
      message: say(request, 'A code is on its way to you.', 'الرمز في طريقه إليك.'),
    });
  });

  main.put('/users/me/phoneNumber', (request, response) => {
    const person = signedInMember(club(), request);
    const { newPhoneNumber, code } = request.body;
    const purpose = `phone ${person.membershipId} ${newPhoneNumber}`;
    checkCode(club(), request, { purpose, code });
    spendCode(club(), purpose);
    person.phoneNumber = newPhoneNumber;
    response.json({
      message: say(request, 'Your mobile number has been changed.', 'تم تغيير رقم موبايلك.'),
    });
  });

  main.get('/users/email-activation', (request, response) => {
    signedInMember(club(), request);
    response.json({ data: {} });
  });
};

const CHANGEABLE = [
  'email',
  'profilePicture',
  'appLanguage',
  'freshchatRestoreId',
  'favoriteBranchNotificationsEnabled',
];

export const COUNTRIES = {
  EG: { countryId: 1, name: 'Egypt', isoCode: 'EG', code: '+20' },
  KE: { countryId: 2, name: 'Kenya', isoCode: 'KE', code: '+254' },
  MU: { countryId: 3, name: 'Mauritius', isoCode: 'MU', code: '+230' },
};

function recordOf(person: Person, inArabic: boolean) {
  const { code, ...country } = COUNTRIES[person.country];
  const branch = branches.find(({ branchId }) => branchId === person.favoriteBranchId);
  return {
    userId: person.userId,
    membershipId: person.membershipId,
    firstName: person.firstName,
    lastName: person.lastName,
    firstNameAr: person.firstNameAr,
    email: person.email,
    isEmailVerified: person.isEmailVerified,
    phoneNumber: person.phoneNumber,
    rawPhoneNumber: person.phoneNumber.replace(code, ''),
    countryCode: code,
    appLanguage: person.appLanguage,
    accessLevel: person.accessLevel,
    remainingDays: person.remainingDays,
    kycFilled: person.kycFilled,
    kycStatus: person.kycStatus,
    isMainMember: person.isMainMember,
    isSuspended: false,
    favoriteBranch: branch && {
      branchId: branch.branchId,
      tvkBranchId: branch.tvkBranchId,
      title: inArabic ? branch.titleAr : branch.title,
    },
    favoriteBranchNotificationsEnabled: person.favoriteBranchNotificationsEnabled,
    freshchatRestoreId: person.freshchatRestoreId,
    countries: [country],
    role: { title: 'member' },
  };
}
