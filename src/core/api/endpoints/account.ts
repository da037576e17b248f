import type { Id } from '../../ids';
import { segment, value } from './encode';

/** Registration, passwords and the member's own data. */
export const accountEndpoints = {
  // Registration and passwords.
  verifyMembershipRequest: '/auth/registration/membershipVerification',
  selectPhoneNumberRequest: '/auth/registration/registrationMethodSelection',
  verifyPhoneSMSRequest: '/auth/registration/smsPhoneCodeVerification',
  documentIdVerificationRequest: '/auth/registration/documentIdVerification',
  sendDocumentIdSMSRequest: '/auth/registration/sendDocumentIdSMS',
  verifyDocumentIdSMSRequest: '/auth/registration/smsDocumentIdCodeVerification',
  registerPhoneRequest: '/auth/registration/phoneRegistration',
  registerDocumentIdRequest: '/auth/registration/documentIdRegistration',
  validatePhonenumber: '/auth/phonenumber/validate',
  changePasswordRequest: '/auth/changePassword',
  changePasswordKenyaRequest: '/auth/kenya/changePassword',
  ForgotPasswordOtpKenya: '/auth/kenya/password-otp',
  getForgotPasswordMethods: (membershipId: Id) =>
    `/auth/users/${segment(membershipId)}/forgotPasswordMethods/`,
  forgotPasswordBySms: (membershipId: Id) =>
    `/auth/users/${segment(membershipId)}/forgotPasswordMethods/SMS`,
  forgotPasswordByEmail: (membershipId: Id) =>
    `/auth/users/${segment(membershipId)}/forgotPasswordMethods/email`,
  forgotPasswordCodeVerification: (membershipId: Id) =>
    `/auth/users/${segment(membershipId)}/forgotPasswordMethods/codeVerification`,
  resetPassword: (membershipId: Id) =>
    `/auth/users/${segment(membershipId)}/forgotPasswordMethods/resetPassword`,

  // Visitors of the fan shop.
  preregistration: '/auth/fanshop-visitor/preregistration',
  resendPreregistrationOTP: '/auth/fanshop-visitor/preregistration/otp-resend',
  registerVisitor: '/auth/fanshop-visitor/registration',
  loginVisitor: '/auth/fanshop-visitor/login',
  sendVisitorResetCode: '/auth/fanshop-visitor/password/reset-code',
  verifyVisitorResetCode: '/auth/fanshop-visitor/password/code-verification',
  resetVisitorPassword: '/auth/fanshop-visitor/password/',

  // The member's data and addresses.
  verifyPhoneNumber: '/users/me/phoneNumber/verification',
  updatePhoneNumber: '/users/me/phoneNumber',
  verifyEmail: '/users/email-activation',
  uploadImage: '/imageUpload',
  userShopAddresses: (userId: Id) => `/address/${segment(userId)}`,
  shopAddresses: '/address',
  updateUserShopAddress: (addressId: Id) => `/address/${segment(addressId)}`,
  deleteShopAddresses: (addressId: Id) => `/address/${segment(addressId)}/delete`,
  getBrelioSignitureMember: '/users/me/brelioApp/signature',
  getBrelioSignitureGuest: '/users/guest/brelioApp/signature',
  userAddresses: (userId: Id) => `/users/${segment(userId)}/addresses`,
  updateUserAddress: (addressId: Id) => `/users/addresses/${segment(addressId)}`,
  requestCustomerServiceCall: '/tvk/call',
  sendReferrals: '/referrals/tvk',
  getMembershipMembers: (membershipId: Id) =>
    `/Members/GetMembershipMembers?membershipNumber=${value(membershipId)}`,
};
