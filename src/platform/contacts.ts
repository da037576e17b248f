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

const answerIn = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }) =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

/** The answer that holds, without asking; "denied" before the first question. */
export async function contactsAnswer(): Promise<ContactsAnswer> {
  const { getPermissionsAsync } = await import('expo-contacts');
  return answerIn(await getPermissionsAsync());
}

export async function askForContacts(): Promise<ContactsAnswer> {
  const { requestPermissionsAsync } = await import('expo-contacts');
  return answerIn(await requestPermissionsAsync());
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
