import { memberDataStore } from '@/account/family/MemberDataStore';
import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';

import { showFailure } from '@/core/failure';

import { CODE, PASSWORD } from '../../people';
import type { Backend } from '../../server';
import type { Change } from './change';

const newPhoneNumber = '+201000000099';
const newPassword = 'Fresh1234';

const NEWCOMER = { membershipId: '1005', sequenceNumber: '1' };
const NO_PICTURE = { fileType: '', fileBase64: '' };
const SHORT_CODE = CODE.slice(0, 4);

const HOME = { addressDetails: '9 Road 9', governorateId: 1, zone: 'Maadi' };

const askForCode = async () => {
  await authStore.registration.verifyMembership({ ...NEWCOMER, availableCountries: ['EG'] });
  await authStore.registration.selectPhoneNumber({ ...NEWCOMER, phoneType: 'first' });
};
const recover = async () => {
  await authStore.recovery.selectResetPasswordMethod({ membershipId: '1001', sequenceNumber: '1' });
  await authStore.recovery.sendResetCodeBySMS();
  await authStore.recovery.verifyResetPasswordCode({ verificationCode: CODE });
};
const account = () => ({
  ...NEWCOMER,
  token: authStore.registration.token,
  code: CODE,
  password: PASSWORD,
});
const document = ({ club }: Backend) => club.person('1005_1')!.documentId;

export const accountChanges: Change[] = [
  {
    route: 'main PUT /users/me/phoneNumber',
    prepare: () => memberStore.services.verifyPhoneNumber({ newPhoneNumber }),
    press: () => memberStore.services.updatePhoneNumber({ newPhoneNumber, code: Number(CODE) }),
  },
  {
    route: 'main PUT /users/me',
    press: () => memberStore.updateCurrentUser({ email: 'Karim@example.com' }),
    isRepeatable: true,
  },
  {
    route: 'main GET /users/email-activation',
    press: memberStore.services.verifyEmail,
    isUnknown: 'CODE_MAY_COME',
  },
  {
    route: 'main POST /auth/delete',
    press: authStore.deleteAccount,
  },
  {
    route: 'main PUT /auth/changePassword',
    press: () => authStore.changePassword({ oldPassword: PASSWORD, newPassword }),
    isUnknown: 'PASSWORD_MAY_BE_CHANGED',
    isCopyRefused: 'USE_NEW_PASSWORD',
  },
  {
    route: 'main PUT /auth/kenya/changePassword',
    member: null,
    press: () =>
      authStore.changePasswordKenya({
        membershipId: 'KEN2001_1',
        oldPassword: PASSWORD,
        newPassword,
      }),
    isUnknown: 'PASSWORD_MAY_BE_CHANGED',
    isCopyRefused: 'USE_NEW_PASSWORD',
  },
  {
    route: 'main PUT /auth/users/:membershipId/forgotPasswordMethods/resetPassword',
    member: null,
    prepare: recover,
    press: () => authStore.recovery.resetPassword({ newPassword }),
    isUnknown: 'PASSWORD_MAY_BE_CHANGED',
    isCopyRefused: 'USE_NEW_PASSWORD',
  },
  {
    route: 'main PUT /auth/phonenumber/validate',
    member: null,
    prepare: () =>
      authStore.recovery.validatePhoneNumber({
        membershipId: '1001_1',
        newPhoneNumber,
        nationalId: '',
      }),
    press: () => authStore.recovery.validatePhoneNumberVerification(SHORT_CODE),
    isUnknown: 'CODE_MAY_BE_USED',
    isCopyRefused: 'ASK_FOR_NEW_CODE',
  },
  {
    route: 'main POST /auth/registration/phoneRegistration',
    member: null,
    prepare: askForCode,
    press: () =>
      authStore.registration.registerPhone({ ...account(), phoneType: 'first' }, NO_PICTURE),
  },
  {
    route: 'main POST /auth/registration/documentIdRegistration',
    member: null,
    prepare: askForCode,
    press: backend =>
      authStore.registration.registerDocumentId(
        { ...account(), documentId: document(backend), phoneNumber: newPhoneNumber },
        NO_PICTURE,
      ),
  },
  {
    route: 'main POST /leads/verifiy-otp',
    member: null,
    prepare: () => leadStore.login('01000000001', 'Mona'),
    press: () => leadStore.verifyPhone('01000000001', 'Mona', SHORT_CODE),
    isUnknown: 'CODE_MAY_BE_USED',
    isCopyRefused: 'ASK_FOR_NEW_CODE',
  },
  {
    route: 'erp PATCH /C4CIntegration/UpdateMember',
    press: ({ club }) =>
      memberDataStore.updatetMemberData({
        membershipNumber: '1001',
        mobileNumber: '01000000098',
        objectId: `00163E${club.person('1001_3')!.userId}`,
      }),
    isRepeatable: true,
  },
  {
    route: 'main POST /address',
    press: () => memberStore.addresses.addUserAddresses(HOME).catch(showFailure),
    isUnknown: true,
  },
  {
    route: 'main PUT /address/:addressId',
    press: () =>
      memberStore.addresses.updateUserAddresses({ ...HOME, memberAddressId: 1 }).catch(showFailure),
    isUnknown: true,
  },
  {
    route: 'main GET /address/:addressId/delete',
    prepare: memberStore.getCurrentUser,
    press: () => memberStore.addresses.deleteUserAddresses(1).catch(showFailure),
  },
];

export const accountWithoutTrace = [
  // Let somebody in, or ask who somebody is.
  'main POST /auth/login',
  'main POST /auth/login-kenya',
  'main POST /auth/refresh',
  'main POST /auth/registration/membershipVerification',
  'main POST /auth/registration/documentIdVerification',
  // Send a code, of which a further press sends another one.
  'main POST /auth/registration/registrationMethodSelection',
  'main POST /auth/registration/sendDocumentIdSMS',
  'main POST /auth/users/:membershipId/forgotPasswordMethods/SMS',
  'main POST /auth/users/:membershipId/forgotPasswordMethods/email',
  'main POST /auth/kenya/password-otp',
  'main POST /auth/phonenumber/validate',
  'main POST /users/me/phoneNumber/verification',
  'main POST /leads/send-otp',
  // Compare a code, which stays good until it is used.
  'main POST /auth/registration/smsPhoneCodeVerification',
  'main POST /auth/registration/smsDocumentIdCodeVerification',
  'main POST /auth/users/:membershipId/forgotPasswordMethods/codeVerification',
  // A picture is nobody's until a record names it.
  'main POST /imageUpload',
  // The app tells its version by itself.
  'main PATCH /users/me',
];
