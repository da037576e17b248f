import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { groupsOf } from '~backend/areas/academyReservation/groups';
import { testBackend } from '~backend/testing';

import { srsStore } from '../SRSstore';
import AcademyReservationDetailsScreen from './AcademyReservationDetailsScreen';
import AcademyReservationForm from './AcademyReservationForm';
import AcademyReservationScreen from './AcademyReservationScreen';
import { academyReservationStore } from './AcademyReservationStore';
import SrsZentaro from './evaluation/SrsZentaro';
import SrsZentaroSkills from './evaluation/SrsZentaroSkills';
import { zentaroEvaluationStore } from './evaluation/ZentaroEvaluationStore';
import { zentaroStore } from './evaluation/ZentaroStore';
import { handleNameLength } from './handleNameLength';
import { InstallmentComponent } from './payment/InstallmentComponent';
import SportReservationPayCashScreen from './payment/SportReservationPayCashScreen';
import SRSPaymentScreen from './payment/SRSPaymentScreen';
import { drawScreen, place } from './testing';
import ValidationScreen from './ValidationScreen';

const backend = testBackend();
account.start?.();

const YOUSSEF = 70_503;
const SWIMMING = 2;
const KARATE = 5;

const button = (name: string) => screen.findByRole('button', { name });
const isDisabled = (element: HTMLElement) => element.getAttribute('aria-disabled') === 'true';
const asked = (path: string) =>
  backend().desk.requests.filter(request => request.path.includes(path));
const banner = () => notificationBannerStore.currentBanner?.text;

beforeEach(async () => {
  place.reset();
  notificationBannerStore.notificationBannerQueue = [];
  const { club } = backend();
  await memberStore.setTokens(club.signIn(club.person('1001_1')!));
  await memberStore.getCurrentUser();
  backend().desk.clear();
});
afterEach(() => authStore.logout());

/** The validity answer with which the form opens. */
async function acceptedPlayer() {
  await srsStore.reservations.getAcademyReservation(YOUSSEF, SWIMMING);
  return { reservationInfo: srsStore.reservations.academyReservations };
}

async function choose(field: string, item: string) {
  fireEvent.click(await screen.findByRole('button', { name: new RegExp(`^${field}`) }));
  fireEvent.click(await screen.findByRole('menuitem', { name: item }));
}

test.each([
  ['AcademyReservationScreen', AcademyReservationScreen, { membershipId: YOUSSEF }],
  ['AcademyReservationForm', AcademyReservationForm, { reservationInfo: 'text' }],
  ['validationScreen', ValidationScreen, { screenProps: 'text' }],
  ['academyReservationDetailsScreen', AcademyReservationDetailsScreen, { data: 'text' }],
  ['SRSPaymentScreen', SRSPaymentScreen, {}],
  ['sportReservationPayCashScreen', SportReservationPayCashScreen, undefined],
  ['SrsZentaroSkills', SrsZentaroSkills, { academy: 'text', membershipId: YOUSSEF }],
  ['SrsZentaro', SrsZentaro, undefined],
])(
  '%s without what it needs sends nothing, and has a way back',
  async (name, component, params) => {
    drawScreen(name, component, params);
    expect(await screen.findByText('ERROR')).toBeTruthy();
    expect(await button('BACK')).toBeTruthy();
    expect(backend().desk.requests).toEqual([]);
  },
);

test.each([
  [
    'AcademyReservationScreen',
    AcademyReservationScreen,
    { membershipId: YOUSSEF, academyId: SWIMMING },
  ],
  ['SRSPaymentScreen', SRSPaymentScreen, { memberId: YOUSSEF, reservationId: 9004 }],
  [
    'sportReservationPayCashScreen',
    SportReservationPayCashScreen,
    { memberId: YOUSSEF, reservationId: 9004, instalmentId: 1, remainingAmount: 500 },
  ],
])('%s offers another try when the answer holds nothing', async (name, component, params) => {
  backend().desk.faults.push({ path: '/sportReservation', status: 200, body: {} });
  drawScreen(name, component, params);
  expect(await button('Try again')).toBeTruthy();
});

describe('the way into a booking', () => {
  const refuse = (isValid: boolean, reason: string) =>
    backend().desk.faults.push({
      path: '/academies/2',
      status: 200,
      body: { data: { isValid, reason, message: 'Too young' } },
    });

  test.each([
    [true, 'ANYTHING', 'SRS_ACCEPTED_BUTTON', false],
    [false, 'REGISTRATION_NOT_APPROVED', 'SRS_PENDING_CONFIRMATION_HEADER', false],
    [false, 'NO_EVALUATION_TEST', 'SRS_NO_EVALUATION_TEST_HEADER', false],
    [false, 'INVALID_RESERVATION_PERIOD', 'SRS_INVALID_PERIOD_HEADER', false],
    [false, 'ALREADY_RESERVED', 'SRS_NO_SESSIONS_HEADER', false],
    [false, 'INELIGIBLE_TO_REGISTER', 'SRS_NO_SESSIONS_HEADER', true],
  ])('valid %s, %s', async (isValid, reason, text, isExplainedElsewhere) => {
    refuse(isValid, reason);
    drawScreen('AcademyReservationScreen', AcademyReservationScreen, {
      membershipId: YOUSSEF,
      academyId: SWIMMING,
    });
    expect(await screen.findByText(text)).toBeTruthy();
    const explanation = { responseType: reason, message: 'Too young', body: 'Too young' };
    expect(place.opened).toEqual(isExplainedElsewhere ? [['TVKVerifyScreen', explanation]] : []);
  });
});

describe('the booking form', () => {
  test('leads from the choices to a confirmed group, and asks anew for every duration', async () => {
    drawScreen('AcademyReservationForm', AcademyReservationForm, await acceptedPlayer());
    await choose('RESERVATION_OPTIONS', 'Two trainings a week');
    await choose('DURATION', 'Three months');
    expect(await screen.findAllByText('AVAILABLE')).toHaveLength(2);
    const [{ value: firstDay }, { label: nextMonth, value: nextDay }] =
      academyReservationStore.choices.startDatesList;
    expect(asked('/groups')[0].query).toMatchObject({ startDate: firstDay, priceOptionId: '1' });

    await choose('Start Date', nextMonth);
    await choose('DURATION', 'Three months');
    await waitFor(() => expect(asked('/groups')).toHaveLength(2));
    expect(asked('/groups')[1].query).toMatchObject({ startDate: nextDay });

    fireEvent.click((await screen.findAllByRole('button', { name: 'SELECT' }))[0]);
    // The other groups are dead until the answer is there.
    for (const other of screen.getAllByRole('button', { name: 'SELECT' })) fireEvent.click(other);
    await waitFor(() => expect(place.opened).toHaveLength(1));
    expect(asked('/confirm')).toHaveLength(1);
    expect(asked('/confirm')[0].body).toMatchObject({ priceId: '103', startMonth: nextDay });
    expect(place.opened[0]).toEqual([
      'academyReservationDetailsScreen',
      expect.objectContaining({ memberId: YOUSSEF, groupID: 201, academyId: SWIMMING }),
    ]);
  });

  test('books no group of a former choice', async () => {
    drawScreen('AcademyReservationForm', AcademyReservationForm, await acceptedPlayer());
    await choose('RESERVATION_OPTIONS', 'Two trainings a week');
    await choose('DURATION', 'One month');
    const [select] = await screen.findAllByRole('button', { name: 'SELECT' });
    expect(isDisabled(select)).toBe(false);
    await choose('RESERVATION_OPTIONS', 'Three trainings a week');
    expect(isDisabled((await screen.findAllByRole('button', { name: 'SELECT' }))[0])).toBe(true);
  });

  test('offers the waiting list of a group whose last place has just gone', async () => {
    drawScreen('AcademyReservationForm', AcademyReservationForm, await acceptedPlayer());
    await choose('RESERVATION_OPTIONS', 'Two trainings a week');
    await choose('DURATION', 'One month');
    const [, last] = await screen.findAllByRole('button', { name: 'SELECT' });
    groupsOf(backend().club, SWIMMING)[1].others += 1;
    fireEvent.click(last);
    await waitFor(() =>
      expect(screen.getAllByRole('button', { name: 'ADD_TO_WAITING_LIST' })).toHaveLength(2),
    );
    expect(banner()).toBe('The last place in this group has just been taken.');
    expect(place.opened).toEqual([]);
  });

  test('tries again what it needs for the choices', async () => {
    const params = await acceptedPlayer();
    backend().desk.faults.push({ path: '/payment-options', status: 400, times: 1 });
    drawScreen('AcademyReservationForm', AcademyReservationForm, params);
    fireEvent.click(await button('Try again'));
    expect(await screen.findByRole('button', { name: /^RESERVATION_OPTIONS/ })).toBeTruthy();
  });
});

test('a failed load of the groups empties them and keeps what the server said', async () => {
  const { choices } = academyReservationStore;
  await choices.getAvailableGroupList(YOUSSEF, SWIMMING, '2027-02-01', 1);
  expect(choices.availableGroups).toHaveLength(3);
  backend().desk.faults.push({ path: '/groups', status: 400 });
  await choices.getAvailableGroupList(YOUSSEF, SWIMMING, '2027-02-01', 1);
  expect(choices).toMatchObject({ availableGroups: [], availableGroupsError: 'Made to fail' });
  expect(banner()).toBe('SRS_NO_AVAILABLE_GROUPS');
});

describe('the waiting list', () => {
  const join = () =>
    academyReservationStore.addToWaitingList(YOUSSEF, SWIMMING, 203, {
      priceId: 101,
      startMonth: '2027-02-01',
      registrationId: 8008,
      priceOption: 1,
    });

  test.each([
    ['closes the question', 'validationScreen', [['POP', undefined]]],
    ['moves nobody who has left it', 'SportsReservations', []],
  ])('%s', async (_what, later, moves) => {
    place.front = 'validationScreen';
    const joining = Promise.all([join(), join()]);
    place.front = later;
    await joining;
    expect(asked('/waiting-list')).toHaveLength(1);
    expect(place.opened).toEqual(moves);
    const joined = academyReservationStore.choices.availableGroups.find(
      ({ groupId }) => groupId === 203,
    );
    expect(joined).toMatchObject({ isFull: true, isMemberInWaitingList: true });
  });
});

const CHOICE = {
  priceId: 101,
  startMonth: '2027-02-01',
  academyReservationDateId: 1,
  leadTypeId: 1,
  branchId: 2,
};

test('the confirmed terms go back as they came, empty fields included', async () => {
  const terms = { AcademyName: 'Swimming', Discount: null, Notes: [null] };
  backend().desk.faults.push({ path: '/confirm', status: 200, body: { data: terms } });
  await academyReservationStore.selectGroup(SWIMMING, YOUSSEF, 201, CHOICE);
  await academyReservationStore.createAcademyReservation(SWIMMING, YOUSSEF, 201, '5 May');
  expect(asked('/groups/201').at(-1)?.body).toEqual(terms);
});

test.each([
  ['made', {}, 'SRS_PAY_BEFORE_DUE_DATE 5 May'],
  ['refused', { path: '/groups/201', status: 400 }, 'Made to fail'],
])('a reservation is told that is %s once another is being booked', async (_how, fault, text) => {
  place.front = 'academyReservationDetailsScreen';
  await academyReservationStore.selectGroup(SWIMMING, YOUSSEF, 201, CHOICE);
  if ('path' in fault) backend().desk.faults.push(fault);
  const making = academyReservationStore.createAcademyReservation(SWIMMING, YOUSSEF, 201, '5 May');
  place.front = 'AcademyReservationForm';
  academyReservationStore.cleanUp();
  await making;
  expect(place.opened).toEqual([]);
  expect(banner()).toBe(text);
});

test.each([
  ['', []],
  [
    ', though nobody knew of it',
    [
      { path: /groups\/201$/, answerLost: true },
      { path: '/MemberRegistrations', disconnect: true },
    ],
  ],
])('who has a place already is told so%s, and can pay for it', async (_known, faults) => {
  const book = async (groupId: number) => {
    await academyReservationStore.selectGroup(SWIMMING, YOUSSEF, groupId, CHOICE);
    await academyReservationStore.createAcademyReservation(SWIMMING, YOUSSEF, groupId, '5 May');
  };
  backend().desk.faults.push(...faults);
  await book(201);
  backend().desk.faults = [];
  place.opened = [];
  await book(202);
  expect(banner()).toBe('This player already has a place in this academy.');
  const bill = expect.objectContaining({ memberId: YOUSSEF, academyId: SWIMMING });
  await waitFor(() => expect(place.opened).toEqual([['SRSPaymentScreen', bill]]));
});

test('whoever has gone on from a booking isn’t called to a bill', async () => {
  await academyReservationStore.selectGroup(SWIMMING, YOUSSEF, 201, CHOICE);
  await academyReservationStore.createAcademyReservation(SWIMMING, YOUSSEF, 201, '5 May');
  await academyReservationStore.selectGroup(SWIMMING, YOUSSEF, 202, CHOICE);
  place.opened = [];
  const late = academyReservationStore.createAcademyReservation(SWIMMING, YOUSSEF, 202, '5 May');
  place.front = 'Home';
  await late;
  expect(banner()).toBe('This player already has a place in this academy.');
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(place.opened).toEqual([]);
});

describe('instalments', () => {
  test.each([
    [500, 0, 500, true],
    [500, 500, 0, false],
    [500, 300, 200, true],
    ['500.00', '499.50', '0.50', true],
    ['500.00', '500.00', '0.00', false],
  ])('of %s with %s paid and %s left', (amount, paidAmount, remainingAmount, canPay) => {
    const instalment = { instalmentId: 1, reservationId: 9, amount, paidAmount, remainingAmount };
    const payNow = jest.fn();
    render(<InstallmentComponent installmentInfo={instalment} payNowButton={payNow} />);
    fireEvent.click(screen.getByRole('button', { name: 'PAY_NOW' }));
    expect(payNow.mock.calls).toEqual(canPay ? [[remainingAmount, 1, 9]] : []);
  });

  test('of one reservation aren’t shown for another that fails', async () => {
    drawScreen('SRSPaymentScreen', SRSPaymentScreen, { memberId: YOUSSEF, reservationId: 9004 });
    expect(await screen.findAllByRole('button', { name: 'PAY_NOW' })).toHaveLength(3);
    cleanup();
    backend().desk.faults.push({ path: '/reservations/9003', status: 400 });
    drawScreen('SRSPaymentScreen', SRSPaymentScreen, { memberId: YOUSSEF, reservationId: 9003 });
    expect(await screen.findByText('ERROR')).toBeTruthy();
    expect(screen.queryByRole('button', { name: 'PAY_NOW' })).toBeNull();
  });
});

test.each([
  ['Laila Nabil', 'Laila Nabil'],
  ['Laila Nabila', 'Laila Nabil...'],
  [undefined, ''],
])('the name %s beside its label', (name, shown) => {
  expect(handleNameLength(name)).toBe(shown);
});

describe('skills evaluations', () => {
  const evaluation = () => zentaroEvaluationStore.evaluationData?.data;
  const openSkills = () =>
    drawScreen('SrsZentaroSkills', SrsZentaroSkills, {
      membershipId: YOUSSEF,
      academy: { academyId: KARATE },
    });

  test('only the newest question fills the page, whichever way it was asked', async () => {
    backend().desk.faults.push({ path: 'GetLatestEvaluation', delay: 200, times: 1 });
    const late = zentaroEvaluationStore.getSportsEvaluations(YOUSSEF, KARATE);
    await zentaroEvaluationStore.getSportsEvaluationsById(YOUSSEF, KARATE, 50);
    await late;
    expect(evaluation()?.period?.evaluationPeriodEnglish).toBe('Spring');
    expect(zentaroEvaluationStore.isLoading).toBe(LoadingState.SUCCESS);
  });

  test.each([
    [{ code: 500 }, LoadingState.SUCCESS, false],
    [{ code: 400 }, LoadingState.ERROR, true],
  ])('after a failure with %j', async (body, state, isKept) => {
    await zentaroEvaluationStore.getSportsEvaluations(YOUSSEF, KARATE);
    backend().desk.faults.push({ path: 'GetLatestEvaluation', status: 500, body });
    await zentaroEvaluationStore.getSportsEvaluations(YOUSSEF, KARATE);
    expect(zentaroEvaluationStore.isLoading).toBe(state);
    expect(!!evaluation()).toBe(isKept);
  });

  test('show each period, and go back to the one shown when another doesn’t come', async () => {
    openSkills();
    const period = () => screen.getByText(/ - \d{4}$/).textContent;
    const turnTo = async (name: string) => {
      fireEvent.click(await button('Period of the evaluation'));
      fireEvent.click(await screen.findByRole('menuitem', { name }));
    };
    await screen.findByText('SRS_ZENTARO_OVERALL_SCORE');
    expect(period()).toMatch(/^Autumn/);
    await turnTo('Summer');
    await waitFor(() => expect(evaluation()?.period?.evaluationPeriodEnglish).toBe('Summer'));
    backend().desk.faults.push({ path: 'GetLatestEvaluation', status: 400 });
    await turnTo('Spring');
    expect(period()).toMatch(/^Spring/);
    await waitFor(() => expect(period()).toMatch(/^Summer/));
  });

  test('that lack parts show them as 0 or not at all', async () => {
    const body = { data: { evaluation: { total: 50 } } };
    backend().desk.faults.push({ path: 'GetLatestEvaluation', status: 200, body });
    openSkills();
    expect(await screen.findAllByText('0/50')).toHaveLength(1);
    expect(screen.queryByText('SRS_ZENTARO_TOP_SCORE')).toBeNull();
  });
});

describe('the skills product', () => {
  test('leads from a linked relative to the report of a quarter', async () => {
    await zentaroStore.subScribe(YOUSSEF);
    expect(zentaroStore.zentaro).toMatchObject({ relatives: [{ name: 'Youssef Mansour' }] });
    await zentaroStore.getMemberData(YOUSSEF);
    expect(zentaroStore.sportsList).toMatchObject([{ sportId: KARATE }]);
    const selection = { sport: KARATE, year: 2026, quarter: 1 };
    await zentaroStore.yearSelect(YOUSSEF, selection);
    await zentaroStore.viewReport(selection, YOUSSEF);
    expect(zentaroStore.quarterList).toHaveLength(3);
    expect(zentaroStore.report).toMatchObject({ period: { evaluationPeriodEnglish: 'Summer' } });
  });

  test('asks for no sports of a member who didn’t load', async () => {
    backend().desk.faults.push({ path: '/zentaro/members', status: 400, times: 1 });
    await zentaroStore.getMemberData(YOUSSEF);
    expect(banner()).toBe('GET_MEMBER_ERROR');
    expect(asked('/sports')).toEqual([]);
    expect(zentaroStore.loading).toBe(false);
  });
});

test('nothing of the family’s bookings and skills is left after the sign-out', async () => {
  const { choices } = academyReservationStore;
  const load = () =>
    Promise.all([
      academyReservationStore.getReservationInfoAndInstallments(YOUSSEF, 9004),
      choices.getAvailableGroupList(YOUSSEF, SWIMMING, '2027-02-01', 1),
      zentaroEvaluationStore.getSportsEvaluations(YOUSSEF, KARATE),
      zentaroStore.getZentaro(),
    ]);
  await load();
  const held = () => [
    academyReservationStore.reservationDetails,
    choices.availableGroups[0],
    zentaroEvaluationStore.evaluationData,
    zentaroStore.zentaro,
  ];
  expect(held().every(Boolean)).toBe(true);
  const late = load();
  await authStore.logout();
  await late;
  expect(held().some(Boolean)).toBe(false);
});
