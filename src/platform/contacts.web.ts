import type { ContactsAnswer, PhoneContact } from './contacts';
import { expose, record } from './twin';

export type { ContactsAnswer, PhoneContact };

/** A browser has no address book that a page may read, so the app gets a small one of its own. */
const addressBook: { contacts: PhoneContact[]; answer: ContactsAnswer } = {
  answer: 'granted',
  contacts: [
    {
      recordID: '1',
      givenName: 'Dina',
      familyName: 'Shawky',
      phoneNumbers: [{ number: '0100 765 4321' }],
    },
    {
      recordID: '2',
      givenName: 'Amr',
      familyName: 'Nagy',
      phoneNumbers: [{ number: '+20 122 345 6789' }],
    },
    { recordID: '3', givenName: 'Hala', phoneNumbers: [{ number: '0111-234-5678' }] },
    {
      recordID: '4',
      givenName: 'Sherif',
      middleName: 'Adel',
      familyName: 'Taha',
      phoneNumbers: [],
    },
  ],
};
expose('addressBook', addressBook);

export const contactsAnswer = async (): Promise<ContactsAnswer> => addressBook.answer;

export const askForContacts = contactsAnswer;

export async function openPhoneSettings(): Promise<void> {
  record('contacts', 'settings');
}

/** The whole address book, or nothing when the person keeps it to themselves. */
export async function readContacts(): Promise<PhoneContact[] | undefined> {
  record('contacts', 'read');
  return addressBook.answer === 'granted' ? addressBook.contacts : undefined;
}
