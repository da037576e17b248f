import type { ContactsAnswer } from '@/platform/contacts';

import { sectionsOf } from './ContactsModal';
import { readVisitorContacts, toVisitorContacts } from './visitorContacts';

const contacts = toVisitorContacts([
  {
    familyName: 'Nagy',
    givenName: 'Amr',
    phoneNumbers: [{ number: '+20 122-345 6789' }, { number: '010' }],
  },
  { givenName: 'hala', phoneNumbers: [] },
  { givenName: '3arabeya', phoneNumbers: [{ number: '١٩٠٠٠' }] },
  { phoneNumbers: [{ number: '123' }] },
  { givenName: 'أحمد', phoneNumbers: [] },
]);

test('contacts carry a name and the digits of their first number', () => {
  expect(contacts).toMatchObject([
    { visitorName: '', visitorMobileNumber: '123' },
    { visitorName: '3arabeya ', visitorMobileNumber: '19000' },
    { visitorName: 'Amr Nagy', visitorMobileNumber: '201223456789' },
    { visitorName: 'hala ', visitorMobileNumber: '' },
    { visitorName: 'أحمد ' },
  ]);
});

test.each([
  ['', ['3', '#', 'A', 'H', 'أ']],
  ['A', ['3', 'A', 'H']],
  ['nagy', ['A']],
  ['احمد', ['أ']],
  ['122', []],
])('a search for "%s" finds names under %j', (search, titles) => {
  expect(sectionsOf(contacts, search).map(({ title }) => title)).toEqual(titles);
});

test('whoever has refused the contacts for good reads where to allow them', async () => {
  type Twin = { addressBook: { answer: ContactsAnswer } };
  const { addressBook } = (globalThis as unknown as { tavrosa: Twin }).tavrosa;
  HTMLDialogElement.prototype.showModal = () => {};
  addressBook.answer = 'blocked';
  expect(await readVisitorContacts()).toBeUndefined();
  expect(document.querySelector('dialog')?.textContent).toContain('device settings');
  addressBook.answer = 'granted';
  expect(await readVisitorContacts()).toHaveLength(4);
});
