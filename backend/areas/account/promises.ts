import type { Promises } from '../../http';

const TOKENS = 'accessToken refreshToken';
const SIGNED_IN = `${TOKENS} country`;

const MEMBER = `userId membershipId firstName lastName firstNameAr? email isEmailVerified?
  phoneNumber rawPhoneNumber? countryCode? profilePicture? appLanguage unseenNotificationsCount#?
  accessLevel remainingDays# kycFilled? kycStatus? isMainMember isSuspended? role?
  favoriteBranch? branchId tvkBranchId title? favoriteBranchNotificationsEnabled?
  freshchatRestoreId? countries? countryId? name? isoCode?`;

const ADDRESS = `memberAddressId governorateId addressCategoryId? addressDetails? landmark? zone?
  mobileNumber? lat? long? main?`;

const PRIZE = `prizeId# type value? backgroundColor? backgroundImageUrl? textImage? isActive? weight#?`;

const FAMILY = `statusCode# d results membershipIdKut sequence objectId uuid mMobile1Kut?
  businessPartnerFormattedName businessPartnerFormattedNameEn?`;

const recovery = '/auth/users/:membershipId/forgotPasswordMethods';

export const accountPromises: Promises = {
  main: {
    'POST /auth/login': SIGNED_IN,
    'POST /auth/login-kenya': `${SIGNED_IN} forceUpdatePassword`,
    'POST /auth/refresh': 'accessToken refreshToken?',
    'PUT /auth/changePassword': '',
    'POST /auth/delete': '',

    'GET /users/me': MEMBER,
    'PUT /users/me': '',
    'PATCH /users/me': '',
    'GET /users/me/members': 'membershipId userInfo? profilePicture?',
    'POST /imageUpload': 'downloadURL',
    'POST /users/me/phoneNumber/verification': '',
    'PUT /users/me/phoneNumber': '',
    'GET /users/email-activation': '',
    'GET /users/kyc-application': 'url',
    'GET /users/me/brelioApp/signature': 'brelioSignature',
    'GET /users/guest/brelioApp/signature': 'brelioSignature',
    'POST /tvk/call': '',
    'GET /address/:userId': ADDRESS,
    'POST /address': '',
    'PUT /address/:addressId': '',
    'GET /address/:addressId/delete': '',

    'POST /auth/registration/membershipVerification':
      'firstMobile secondMobile? secondAuthMethod? registered',
    'POST /auth/registration/registrationMethodSelection': 'token',
    'POST /auth/registration/documentIdVerification': '',
    'POST /auth/registration/sendDocumentIdSMS': 'token',
    'POST /auth/registration/smsPhoneCodeVerification': 'name profilePicture?',
    'POST /auth/registration/smsDocumentIdCodeVerification': 'name profilePicture?',
    'POST /auth/registration/phoneRegistration': TOKENS,
    'POST /auth/registration/documentIdRegistration': TOKENS,

    [`GET ${recovery}`]: 'phoneNumber email?',
    [`POST ${recovery}/SMS`]: '',
    [`POST ${recovery}/email`]: '',
    [`POST ${recovery}/codeVerification`]: '',
    [`PUT ${recovery}/resetPassword`]: '',
    'POST /auth/kenya/password-otp': '',
    'PUT /auth/kenya/changePassword': '',
    'POST /auth/phonenumber/validate': 'token',
    'PUT /auth/phonenumber/validate': '',

    'POST /leads/send-otp': '',
    'POST /leads/verifiy-otp': 'accessToken',
    'GET /leads/me': 'name points#?',
    'GET /leads/lead-wheels/:eventId': 'type',
    'GET /leads/lead-wheel-prizes/:eventId': PRIZE,
    'GET /leads/lead-wheel-prize/:eventId': PRIZE,
  },
  erp: {
    'GET /C4CIntegration/GetMembershipMembers': FAMILY,
    'PATCH /C4CIntegration/UpdateMember': FAMILY,
  },
};
