import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';
import {
  contactsAnswer,
  openPhoneSettings,
  readContacts,
  type PhoneContact,
} from '@/platform/contacts';

import { parseArabic } from '../fields/parseArabic';

/** A contact as the forms for visitors and family members take it. */
export interface VisitorContact {
  visitorName: string;
  /** Digits only. */
  visitorMobileNumber: string;
  thumbnailPath?: string;
}

const formatName = ({ givenName, middleName, familyName }: PhoneContact): string =>
  `${givenName ? `${givenName} ` : ''}${middleName ? `${middleName} ` : ''}${familyName ?? ''}`;

const nameForOrder = ({ visitorName }: VisitorContact) => visitorName.toLowerCase();

export const toVisitorContacts = (contacts: PhoneContact[]): VisitorContact[] =>
  contacts
    .map(contact => ({
      ...contact,
      visitorName: formatName(contact),
      visitorMobileNumber: parseArabic(contact.phoneNumbers[0]?.number ?? '').replace(/\D/g, ''),
    }))
    .sort((a, b) => (nameForOrder(a) < nameForOrder(b) ? -1 : 1));

/** The phone's address book for `ContactsModal`; nothing when it may not be read. */
export async function readVisitorContacts(): Promise<VisitorContact[] | undefined> {
  if ((await contactsAnswer()) === 'blocked') {
    alert(translate('CONTACTS_BLOCKED'), translate('CONTACTS_BLOCKED_TEXT'), [
      { text: translate('NOT_NOW'), style: 'cancel' },
      { text: translate('GO_TO_SETTINGS'), onPress: () => void openPhoneSettings() },
    ]);
    return undefined;
  }
  const contacts = await readContacts();
  return contacts && toVisitorContacts(contacts);
}
