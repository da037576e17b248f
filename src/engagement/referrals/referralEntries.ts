import { formulateName } from '@/account/member/contacts';
import type { PhoneContact } from '@/platform/contacts';
import { plain } from '@/ui/fields/plain';

/** Somebody who is to be referred. */
export type Entry = PhoneContact & { recordID: string };

export const MOST = 3;

let added = 0;
/** Tells an entry that was typed from all others. */
const newId = (): string => `typed-${++added}`;

export interface EntryForm {
  name: string;
  number: string;
}

/** The first three words of a typed name. */
function namePartsOf(name: string) {
  const [givenName = '', middleName = '', familyName = ''] = name.trimStart().split(' ');
  return { givenName, middleName, familyName };
}

export const canSave = ({ name, number }: EntryForm): boolean =>
  namePartsOf(name).givenName !== '' && number !== '';

export const formOf = (entry: Entry): EntryForm => ({
  name: formulateName(entry).trimStart(),
  number: entry.phoneNumbers[0]?.number ?? '',
});

/** The entries with what was typed: in the place of the one that was opened, or as a new one. */
export function withForm(entries: Entry[], form: EntryForm, recordID: string | undefined): Entry[] {
  const phoneNumbers = [{ number: form.number }];
  if (recordID === undefined) {
    return [...entries, { ...namePartsOf(form.name), phoneNumbers, recordID: newId() }];
  }
  return entries.map(entry => {
    if (entry.recordID !== recordID) return entry;
    // A name that nobody touched keeps its parts, which may have blanks of their own.
    const isRenamed = form.name !== formOf(entry).name;
    return { ...entry, ...(isRenamed && namePartsOf(form.name)), phoneNumbers };
  });
}

/** What was there stays; new picks follow while there is room, none of them twice. */
export const withPicks = (entries: Entry[], picks: Entry[]): Entry[] =>
  [
    ...entries,
    ...picks.filter(pick => !entries.some(each => each.recordID === pick.recordID)),
  ].slice(0, MOST);

export interface ContactSection {
  title: string;
  data: (Entry & { displayName: string })[];
}

/** The name in the picker, which begins with a capital. */
const displayNameOf = (contact: PhoneContact): string => {
  const name = formulateName(contact).trimStart();
  return name.charAt(0).toUpperCase() + name.slice(1);
};

const digitsOf = (text: string): string => plain(text).replace(/\D/g, '');

/** The address book by the first letters of its names, as far as they or the numbers hold the text. */
export function contactSections(contacts: PhoneContact[], search = ''): ContactSection[] {
  const wanted = plain(search).trim();
  // Numbers are written with blanks, brackets and hyphens.
  const digits = /^[\d\s()+-]+$/.test(wanted) ? digitsOf(wanted) : '';
  const named = contacts
    .map((contact, index) => ({
      ...contact,
      recordID: contact.recordID ?? `contact-${index}`,
      displayName: displayNameOf(contact),
    }))
    .filter(
      ({ displayName, phoneNumbers }) =>
        plain(displayName).includes(wanted) ||
        (digits && phoneNumbers.some(({ number }) => digitsOf(number).includes(digits))),
    )
    .sort((one, other) => (one.displayName < other.displayName ? -1 : 1));
  const sections: ContactSection[] = [];
  for (const contact of named) {
    // Not `charAt`, which cuts an emoji in two.
    const title = [...contact.displayName][0].toUpperCase();
    const last = sections.at(-1);
    if (last?.title === title) last.data.push(contact);
    else sections.push({ title, data: [contact] });
  }
  return sections;
}
