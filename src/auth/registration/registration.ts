import { authStore } from '@/account/signIn/AuthStore';
import type { RegistrationPicture } from '@/account/signIn/registrationForms';
import type { Countries } from '@/core/enums';

/** Which phone receives the registration code: one on file, or a new one. */
export type CodeMethod = 'first' | 'second' | 'other';

interface Membership {
  membershipId: string;
  phoneNumbers: string[];
  registered: boolean;
  secondAuthMethod: string | undefined;
}

/** The ways to get the code, in the order in which the member may choose. */
export function codeMethods({
  membershipId,
  phoneNumbers: [first, second],
  registered,
  secondAuthMethod,
}: Membership): CodeMethod[] {
  const methods: CodeMethod[] = [];
  if (first) methods.push('first');
  if (second) methods.push('second');
  const canIdentify = methods.length > 0 || !!secondAuthMethod;
  if (canIdentify && !registered && !membershipId.startsWith('KEN')) methods.push('other');
  return methods;
}

/** The member proves who they are with an identity document rather than a phone on file. */
const takesDocumentRoad = () =>
  authStore.registration.documentId !== '' || !authStore.registration.phoneType;

/** The phone to which the last code went. */
export function codePhone(): string {
  if (takesDocumentRoad()) return authStore.registration.phoneNumber;
  if (authStore.registration.phoneType === 'other')
    return authStore.registration.newPhoneNumber ?? '';
  return (
    authStore.registration.phoneNumbers[authStore.registration.phoneType === 'second' ? 1 : 0] ?? ''
  );
}

const countries = (country: Countries | undefined) => (country ? [country] : []);

export async function checkCode(code: string, country: Countries | undefined): Promise<void> {
  const { token, membershipId, sequenceNumber, documentId, phoneNumber } = authStore.registration;
  const proof = { code, token, membershipId, sequenceNumber };
  if (takesDocumentRoad()) {
    await authStore.registration.verifyDocumentIdSMS({ ...proof, documentId, phoneNumber });
  } else {
    const { phoneType, newPhoneNumber } = authStore.registration;
    await authStore.registration.verifyPhoneSMS({
      ...proof,
      phoneType,
      newPhoneNumber,
      availableCountries: countries(country),
    });
  }
}

export async function resendCode(): Promise<void> {
  const { membershipId, sequenceNumber, documentId, phoneNumber } = authStore.registration;
  const membership = { membershipId, sequenceNumber };
  if (takesDocumentRoad()) {
    await authStore.registration.sendDocumentIdSMS({ ...membership, documentId, phoneNumber });
  } else {
    const { phoneType, newPhoneNumber, nationalId } = authStore.registration;
    await authStore.registration.selectPhoneNumber({
      ...membership,
      phoneType,
      ...(phoneType === 'other' && { newPhoneNumber, nationalId }),
    });
  }
}

export interface NewAccount {
  password: string;
  email: string;
  picture: { uri: string; imageData: RegistrationPicture };
}

/** Creates the account; the store then opens the app. */
export async function register(
  { password, email, picture }: NewAccount,
  country: Countries | undefined,
): Promise<void> {
  const { membershipId, sequenceNumber, token, code, documentId, phoneNumber } =
    authStore.registration;
  const account = {
    membershipId,
    sequenceNumber,
    token,
    code,
    password,
    ...(email && { email }),
    // The server expects the text of the empty picture where there is none.
    profilePicture: JSON.stringify(picture),
  };
  if (takesDocumentRoad()) {
    await authStore.registration.registerDocumentId(
      { ...account, documentId, phoneNumber },
      picture.imageData,
    );
  } else {
    const { phoneType, newPhoneNumber, nationalId } = authStore.registration;
    const form = {
      ...account,
      phoneType,
      newPhoneNumber,
      ...(phoneType === 'other' && { nationalId }),
      availableCountries: countries(country),
    };
    await authStore.registration.registerPhone(form, picture.imageData);
  }
}
