import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { testBackend } from '~backend/testing';
import { banners, history, inFront, open, signIn, startArea } from '~backend/testing/screens';

import { academies } from '..';
import { srsStore } from '../SRSstore';

const backend = testBackend();
account.start?.();

const LAILA = 70_504;
const ZAMALEK = 1;
const FOOTBALL = 101;
const FOOTBALL_SCHOOL = 1;

const { choices, players, registration } = srsStore;
const validate = () =>
  registration.validateSportsRegistration(String(LAILA), ZAMALEK, FOOTBALL_SCHOOL, FOOTBALL);

beforeEach(async () => {
  await players.getSportsFamilyMembers('');
  await signIn(backend());
  await startArea(academies, ['AcademyReservationScreen']);
  open('AddSportScreen');
  await screen.findByRole('button', { name: 'PICK_MEMBER' });
  await waitFor(() => expect(choices.branchesList).not.toEqual([]));
  await act(() => players.getSportsFamilyMembers('1001_1'));
  await act(() => choices.branchSelect(ZAMALEK));
});
afterEach(() => act(authStore.logout));

test('a registration is checked, then sent with its contacts', async () => {
  await act(validate);
  expect(inFront()).toEqual([
    'acadmiesRequestInfo',
    {
      memberName: 'Laila Mansour',
      branchName: 'Tavrosa Zamalek',
      sportsName: 'Football',
      email: 'karim.mansour@example.com',
      phoneNumber: '+201001234561',
    },
  ]);
  const contacts = [{ mobile: '01001234562', name: 'Salma', relationId: 2 }];
  backend().desk.faults.push({ path: '/sports', status: 500, body: { message: 'Later' } });
  await act(() => registration.submitSportsRegistration(contacts));
  expect(banners()).toEqual(['Later']);
  expect(registration.submitSportState).toBe(LoadingState.ERROR);

  backend().desk.clear();
  await act(() => registration.submitSportsRegistration(contacts));
  expect(backend().desk.requests.map(({ body }) => body)).toContainEqual({
    branchId: ZAMALEK,
    academyId: FOOTBALL_SCHOOL,
    email1: 'karim.mansour@example.com',
    mobile: '+201001234561',
    memberContactsList: contacts,
  });
  expect(inFront()).toEqual(['TVKVerifyScreen', { responseType: 'SUCCESS' }]);

  // Whoever goes back doesn't send it again.
  act(() => navigationStore.back());
  await waitFor(() => expect(history()).toEqual(['main', 'AddSportScreen']));
});

test('a slow registration leaves the next one alone', async () => {
  const contacts = [{ mobile: '01001234562', name: 'Salma', relationId: 2 }];
  await act(validate);
  backend().desk.faults.push({ path: '/sports', delay: 300, times: 1 });
  const late = registration.submitSportsRegistration(contacts);
  act(() => navigationStore.back());
  const JUDO = 5;
  await act(() => registration.validateSportsRegistration(LAILA, ZAMALEK, JUDO, FOOTBALL));
  await act(() => late);
  expect(banners()).toEqual(['SRS_SUCCESS_HEADER']);
  expect(registration.addSportBody).toMatchObject({ academyId: JUDO });
});

const FAILED = 'VALIDATE_SRS_ADD_SPORT_ERROR';
const contact = { email: 'a@example.com', phoneNumber: '1' };
test.each([
  [
    { isValid: false, reason: 'FULL_GROUPS' },
    { responseType: 'FULL_GROUPS', body: '' },
  ],
  [
    { isValid: false, reason: 'INELIGIBLE_TO_REGISTER', message: 'Ask a coach' },
    { responseType: 'INELIGIBLE_TO_REGISTER', body: 'Ask a coach' },
  ],
  [{ isValid: true, reason: 'FULL_GROUPS', data: contact }, FAILED],
  [{ isValid: false, reason: null }, FAILED],
  [{ isValid: true, reason: null }, FAILED],
])('the check’s answer %j', async (data, outcome) => {
  backend().desk.faults.push({ path: '/validation', status: 200, body: { data } });
  await act(validate);
  if (outcome === FAILED) {
    expect(inFront()[0]).toBe('AddSportScreen');
    expect(banners()).toEqual([FAILED]);
  } else {
    expect(inFront()).toEqual(['TVKVerifyScreen', outcome]);
  }
  expect(registration.isValidating).toBe(false);
});

test('a form that lacks its lists offers another try', async () => {
  act(() => navigationStore.back());
  players.sportsFamilyMembers = [];
  backend().desk.faults.push({ path: 'GetMembershipMembers', status: 500, times: 1 });
  open('AddSportScreen');
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByRole('button', { name: 'PICK_MEMBER' })).toBeTruthy();
});

test('lists belong to the choice that was made last', async () => {
  backend().desk.faults.push({ path: '/branches/2/sport-groups', delay: 200 });
  const late = choices.branchSelect(2);
  await act(() => choices.branchSelect(3));
  const names = choices.sportsList.map(({ name }) => name);
  expect(names).toEqual(['Football', 'Swimming', 'Tennis', 'Squash']);
  await act(() => late);
  expect(choices.sportsList.map(({ name }) => name)).toEqual(names);

  backend().desk.faults.push({ path: '/sportReservation/branches', delay: 200, times: 1 });
  const branches = choices.getBranches();
  await act(() => choices.branchSelect(3));
  await act(() => branches);
  expect(choices.sportsList).toHaveLength(4);
});

test('the page of an outcome follows what is asked of it', async () => {
  open('TVKVerifyScreen', { responseType: 'SUCCESS' });
  expect(await screen.findByText('SRS_SUCCESS_BODY')).toBeTruthy();
  open('AcademyReservationScreen');
  open('TVKVerifyScreen', { responseType: 'OWE_LAST_RESERVATION_FEES' });
  expect(await screen.findByText('SRS_OWE_LAST_RESERVATION_FEES_BODY')).toBeTruthy();
  fireEvent.keyDown(document.body, { key: 'Escape' });
  // Whoever goes back from there doesn't end up where they came from.
  expect(history()).toEqual(['main', 'AddSportScreen', 'clubs']);

  open('TVKVerifyScreen', { responseType: 'INELIGIBLE_TO_REGISTER', message: 'Ask a coach' });
  expect(await screen.findByText('Ask a coach')).toBeTruthy();
  open('TVKVerifyScreen', { responseType: 'constructor' });
  expect(await screen.findByText('SRS_DEFAULT_ERROR_BODY')).toBeTruthy();
});

test('contacts keep their values, and the form below leaves the back key alone', async () => {
  await act(validate);
  const fields = (label: string) =>
    screen.getAllByLabelText(label).map(field => (field as HTMLInputElement).value);
  const type = (label: string, index: number, value: string) =>
    fireEvent.change(screen.getAllByLabelText(label)[index], { target: { value } });
  const add = await screen.findByRole('button', { name: 'SRS_ADD_RESPONSIBLE_BTN' });
  fireEvent.click(add);
  fireEvent.click(add);
  fireEvent.click(add);
  expect(fields('NAME')).toHaveLength(3);

  ['Karim', 'Salma', 'Hana'].forEach((name, index) => type('NAME', index, name));
  type('MOBILE_NUMBER', 1, '٠١٠٠١٢٣٤٥٦٢');
  type('MOBILE_NUMBER', 1, '010012345621');
  type('MOBILE_NUMBER', 1, '+2010');
  fireEvent.click(screen.getAllByRole('button', { name: 'Remove this contact' })[0]);
  expect(fields('NAME')).toEqual(['Salma', 'Hana']);
  expect(fields('MOBILE_NUMBER')).toEqual(['01001234562', '']);

  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(inFront()[0]).toBe('acadmiesRequestInfo');
});

test('a contact outlives relationships that could not be loaded at first', async () => {
  backend().desk.faults.push({ path: '/relationships', status: 404, times: 1 });
  await act(validate);
  const name = await screen.findByLabelText('NAME');
  fireEvent.change(name, { target: { value: 'Salma' } });
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Relationship to the player' }));
  fireEvent.click(screen.getByRole('menuitem', { name: 'Mother' }));
  expect(screen.getByRole('button', { name: 'Relationship to the player, Mother' })).toBeTruthy();
  expect(screen.getByDisplayValue('Salma')).toBeTruthy();
});
