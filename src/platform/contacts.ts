import { Linking } from 'react-native';

/** An entry of the phone's address book. */
export interface PhoneContact {
  recordID?: string;
  givenName?: string;
  middleName?: string;
  familyName?: string;
  phoneNumbers: { number: string }[];
  thumbnailPath?: string;
}

/** The person's answer; after "blocked" the phone asks no more, and only its settings help. */
export type ContactsAnswer = 'granted' | 'denied' | 'blocked';

export async function askForContacts(): Promise<ContactsAnswer> {
  const { requestPermissionsAsync } = await import('expo-contacts');
  const { granted, canAskAgain } = await requestPermissionsAsync();
  return granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';
}

export const openPhoneSettings = (): Promise<void> => Linking.openSettings();

/** The whole address book, or nothing when the person keeps it to themselves. */
export async function readContacts(): Promise<PhoneContact[] | undefined> {
  const { Contact, ContactField, requestPermissionsAsync } = await import('expo-contacts');
  if (!(await requestPermissionsAsync()).granted) return undefined;
  const contacts = await Contact.getAllDetails([
    ContactField.GIVEN_NAME,
    ContactField.MIDDLE_NAME,
    ContactField.FAMILY_NAME,
    ContactField.PHONES,
    ContactField.THUMBNAIL,
  ]);
  return contacts.map(({ id, givenName, middleName, familyName, phones, thumbnail }) => ({
    recordID: id,
    givenName: givenName ?? undefined,
    middleName: middleName ?? undefined,
    familyName: familyName ?? undefined,
    // Some address books keep a label without a number.
    phoneNumbers: phones.flatMap(({ number }) => (number?.trim() ? { number } : [])),
    thumbnailPath: thumbnail ?? undefined,
  }));
}
