import { canSave, contactSections, formOf, withForm, withPicks } from './referralEntries';

const ann = {
  recordID: '1',
  givenName: 'Ann',
  middleName: 'Marie',
  familyName: 'Lee',
  phoneNumbers: [{ number: '1' }, { number: '2' }],
};
const ben = { recordID: '2', givenName: 'ben', phoneNumbers: [{ number: '010' }] };
const lee = { recordID: '3', familyName: 'Lee', phoneNumbers: [] };

test('saving changes the entry that was opened, and no namesake', () => {
  const twin = { ...ann, recordID: '9' };
  const saved = withForm([twin, ann], { name: 'Ann Lee', number: '5' }, '1');
  expect(saved[0]).toBe(twin);
  expect(saved[1]).toMatchObject({
    givenName: 'Ann',
    middleName: 'Lee',
    familyName: '',
    phoneNumbers: [{ number: '5' }],
  });
});

test('a new number leaves the name as it was', () => {
  const amr = { ...ann, givenName: 'Abd El Rahman', familyName: 'Nagy Taha' };
  const nameless = { recordID: '1', phoneNumbers: [{ number: '+20 1' }] };
  for (const entry of [amr, nameless]) {
    const phoneNumbers = [{ number: '5' }];
    const [saved] = withForm([entry], { ...formOf(entry), number: '5' }, '1');
    expect(saved).toEqual({ ...entry, phoneNumbers });
  }
});

test('entries that are typed can be told apart', () => {
  const form = { name: 'Sara', number: '1' };
  const [one, other] = withForm(withForm([], form, undefined), form, undefined);
  expect(one.recordID).not.toBe(other.recordID);
});

test.each([
  [' Ann', '1', true],
  ['', '1', false],
  ['Ann', '', false],
])('"%s" with "%s" can be saved: %s', (name, number, isComplete) => {
  expect(canSave({ name, number })).toBe(isComplete);
});

test('somebody without a given name can be saved as they are', () => {
  expect(canSave({ ...formOf(lee), number: '1' })).toBe(true);
});

test('picks join what was there, none twice, three in all', () => {
  const four = { recordID: '4', phoneNumbers: [] };
  expect(withPicks([ann, ben], [ben, lee, four]).map(({ recordID }) => recordID)).toEqual([
    '1',
    '2',
    '3',
  ]);
});

test('the address book is sorted by names, and searched by names and numbers', () => {
  const titles = (search?: string) =>
    contactSections([lee, ben, ann], search).map(({ title, data }) => [title, data.length]);
  expect(titles()).toEqual([
    ['A', 1],
    ['B', 1],
    ['L', 1],
  ]);
  expect(titles('lee')).toEqual([
    ['A', 1],
    ['L', 1],
  ]);
  expect(titles('010')).toEqual([['B', 1]]);
  const ahmed = { ...lee, familyName: 'أحمد', phoneNumbers: [{ number: '0100 765 4321' }] };
  const found = ['01007654321', '٠١٠٠٧٦٥', '(0100) 765', 'احمد', '0100 Lee'].map(
    search => contactSections([ahmed], search).length,
  );
  expect(found).toEqual([1, 1, 1, 1, 0]);
  const [{ title }] = contactSections([{ ...ann, givenName: '🏊 Ann' }]);
  expect(title).toBe('🏊');
});
