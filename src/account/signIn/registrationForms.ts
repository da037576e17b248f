/** Which phone gets the registration code; none on the document road. */
export type PhoneType = 'first' | 'second' | 'other' | undefined;

interface Membership {
  /** With the country's prefix, without the sequence number. */
  membershipId: string;
  sequenceNumber: string;
}

export interface MembershipQuestion extends Membership {
  availableCountries: string[];
}

/** What the club has on file to tell the member by. */
export interface MembershipAnswer {
  firstMobile?: string;
  secondMobile?: string;
  secondAuthMethod?: string;
  /** Whether there is an account already. */
  registered?: boolean;
}

export interface PhoneSelection extends Membership {
  phoneType: PhoneType;
  newPhoneNumber?: string;
  nationalId?: string;
  availableCountries?: string[];
}

export interface PhoneCode extends Membership {
  code: string;
  token: string;
  phoneType: PhoneType;
  newPhoneNumber?: string;
  availableCountries?: string[];
}

export interface DocumentForm extends Membership {
  documentId: string;
}

export interface DocumentPhone extends DocumentForm {
  phoneNumber: string;
}

export interface DocumentCode extends DocumentPhone {
  code: string;
  token: string;
}

export interface CodeAnswer {
  name: string;
  profilePicture: string;
}

export interface RegistrationForm {
  profilePicture?: string;
  [field: string]: unknown;
}

/** A picture for the new account; none when its `fileType` is empty. */
export interface RegistrationPicture {
  fileType: string;
  fileBase64: string;
}
