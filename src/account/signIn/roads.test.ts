import { notificationBannerStore } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { supportChat } from '@/core/services';
import { translate } from '@/core/texts';
import { storage } from '@/platform/storage';
import { CODE, PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { account } from '..';
import { loadFamily } from '../family/familyNumbers';
import { memberDataStore } from '../family/MemberDataStore';
import { leadStore } from '../leads/LeadStore';
import { memberStore } from '../member/MemberStore';
import { authStore } from './AuthStore';

const backend = testBackend();
account.start?.();

const NEWCOMER = { membershipId: '1005', sequenceNumber: '1' };
const DOCUMENT = { ...NEWCOMER, documentId: '29001010101008' };
const NO_PICTURE = { fileType: '', fileBase64: '' };

let moves: string[];
let screen: string;
const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);

beforeEach(async () => {
  await authStore.logout();
  await storage.clear();
  notificationBannerStore.notificationBannerQueue = [];
  moves = [];
  screen = 'form';
  const dispatch = ({ payload }: { payload: { name?: string; routes?: { name: string }[] } }) =>
    moves.push(payload.name ?? payload.routes?.[0].name ?? '');
  const getCurrentRoute = () => ({ key: screen, name: moves.at(-1) });
  const getRootState = () => undefined;
  navigationStore.setRef({
    isReady: () => true,
    dispatch,
    getCurrentRoute,
    getRootState,
  } as never);
});
afterEach(() => navigationStore.setRef(null));

describe('registration', () => {
  const verifyPhone = async () => {
    await authStore.registration.selectPhoneNumber({ ...NEWCOMER, phoneType: 'first' });
    const { token, phoneType } = authStore.registration;
    await authStore.registration.verifyPhoneSMS({ ...NEWCOMER, phoneType, token, code: CODE });
  };
  const register = () => {
    const { token, code, phoneType } = authStore.registration;
    const form = { ...NEWCOMER, phoneType, token, code, password: PASSWORD };
    return authStore.registration.registerPhone(form, NO_PICTURE);
  };

  test('ends in a session whose token can be refreshed', async () => {
    await authStore.registration.verifyMembership({ ...NEWCOMER, availableCountries: ['EG'] });
    expect(authStore.registration.phoneNumbers).toHaveLength(2);
    await verifyPhone();
    const chat = { login: jest.fn(async () => {}) };
    supportChat.fill(chat as never);
    await register();
    expect(moves).toEqual(['chooseRegistrationMethodScreen', 'smsVerification', 'main']);
    // The conversations may still be those of somebody else.
    expect(chat.login).toHaveBeenCalled();
    supportChat.fill(undefined as never);
    backend().club.expireTokens('access');
    await memberStore.getCurrentUser();
    expect(memberStore.newIsLoadingDate).toBe(LoadingState.SUCCESS);
  });

  test('stands once the server has taken it, even without the record', async () => {
    await verifyPhone();
    backend().desk.faults.push({ path: '/users/me', disconnect: true });
    await register();
    expect(memberStore.isLoggedIn).toBe(true);
    expect(moves.at(-1)).toBe('main');
  });

  test('that is refused leaves the form in place', async () => {
    await authStore.registration.verifyMembership({ ...NEWCOMER, availableCountries: ['EG'] });
    await verifyPhone();
    backend().desk.faults.push({
      path: '/phoneRegistration',
      status: 422,
      body: { message: 'No' },
    });
    await expect(register()).rejects.toBeDefined();
    expect(banners()).toEqual(['No']);
    expect(moves.at(-1)).toBe('smsVerification');
    expect(authStore.registration.code).toBe(CODE);

    // There was an account before, which the refusal may be about.
    authStore.registration.registered = true;
    await expect(register()).rejects.toBeDefined();
    expect(banners()).toEqual([`No ${translate('USE_NEW_PASSWORD')}`]);
  });

  test.each([
    ['there was no account before', false, 'ANSWER_LOST'],
    ['there was one before', true, 'PASSWORD_MAY_BE_CHANGED'],
  ])('can be sent again after a break of the line, where %s', async (_case, hadAccount, text) => {
    await authStore.registration.verifyMembership({ ...NEWCOMER, availableCountries: ['EG'] });
    await verifyPhone();
    authStore.registration.registered = hadAccount;
    backend().desk.faults.push(
      { path: '/phoneRegistration', disconnect: true, times: 1 },
      { path: '/membershipVerification', disconnect: true, times: 1 },
    );
    await expect(register()).rejects.toBeDefined();
    expect(banners()).toEqual([translate(text)]);
    await register();
    expect(moves.at(-1)).toBe('main');
    expect(backend().desk.requests.some(({ path }) => path === '/auth/login')).toBe(false);
  });

  test('that is accepted without a word is found with the next press', async () => {
    await authStore.registration.verifyMembership({ ...NEWCOMER, availableCountries: ['EG'] });
    backend().desk.faults.push({ path: '/smsPhoneCode', status: 200, body: {} });
    await verifyPhone();
    expect(authStore.registration.isValidCode).toBe(true);

    const registering = backend().club.person('1005_1')!;
    backend().desk.faults.push({ path: '/phoneRegistration', status: 200, body: {}, times: 1 });
    await expect(register()).rejects.toBeDefined();
    expect(banners()).toEqual([translate('ERROR')]);
    Object.assign(registering, { registered: true, password: PASSWORD });
    await register();
    expect(moves.at(-1)).toBe('main');
  });

  test('that was left before the answer came stays left', async () => {
    const answer = authStore.registration.verifyMembership({
      ...NEWCOMER,
      availableCountries: ['EG'],
    });
    screen = 'welcome';
    await answer;
    expect(authStore.registration.phoneNumbers).toHaveLength(2);
    expect(moves).toEqual([]);
  });

  test('takes no refused code for one that was accepted before', async () => {
    await verifyPhone();
    expect(authStore.registration.isValidCode).toBe(true);
    const phoneNumber = '+201007777777';
    await authStore.registration.verifyDocumentId(DOCUMENT);
    await authStore.registration.sendDocumentIdSMS({ ...DOCUMENT, phoneNumber });
    const { token } = authStore.registration;
    await authStore.registration.verifyDocumentIdSMS({
      ...DOCUMENT,
      phoneNumber,
      token,
      code: '999999',
    });
    expect(authStore.registration.isValidCode).toBe(false);

    await verifyPhone();
    expect(authStore.registration.documentId).toBe('');
  });
});

test('a typed membership number reaches no other operation', async () => {
  const form = { membershipId: '1001/../../me?', sequenceNumber: '1' };
  await authStore.recovery.selectResetPasswordMethod(form);
  expect(backend().desk.requests.at(-1)?.path).toContain('1001%2F..%2F..%2Fme%3F_1');
});

describe('a lead', () => {
  const signIn = async () => {
    await leadStore.login('01000000001', 'Mona');
    await leadStore.verifyPhone('01000000001', 'Mona', CODE.slice(0, 4));
  };

  test('is signed in once the code is used up, whatever comes of the details', async () => {
    backend().desk.faults.push({ path: '/leads/me', status: 404, body: {} });
    await signIn();
    expect(leadStore.verifyPhoneState).toBe(LoadingState.SUCCESS);
    expect(await storage.getItem('LEAD_TOKEN')).toBe(leadStore.accessToken);
  });

  test('whose new token is refused at once is not', async () => {
    backend().desk.faults.push({ path: '/leads/me', status: 401, body: {} });
    await expect(signIn()).rejects.toBeDefined();
    expect(leadStore.accessToken).toBe('');
    expect(moves).toContain('welcomeScreen');
  });

  test('goes on to the code, which may come though the answer got lost', async () => {
    backend().desk.faults.push({ path: '/send-otp', answerLost: true });
    await signIn();
    expect(banners()[0]).toBe(translate('CODE_MAY_COME'));
    expect(leadStore.accessToken).not.toBe('');
  });

  test('whom the club does not know gets to the contact form', async () => {
    await expect(leadStore.login('01000000009', 'Ali')).rejects.toBeDefined();
    expect(moves).toEqual(['contactUs']);
    expect(banners()).toEqual([]);
  });

  test('whom the club does not know reads so where there is no contact form', async () => {
    navigationStore.setRef(null);
    await expect(leadStore.login('01000000009', 'Ali')).rejects.toBeDefined();
    expect(banners()).toEqual(['We do not know this number yet.']);
  });

  test('spins the wheel once, and lets go of the prize with the session', async () => {
    await signIn();
    // The prize counts, whatever comes of the lead's new details.
    backend().desk.faults.push({ path: '/leads/me', status: 404, body: {}, times: 1 });
    const asked = backend().desk.requests.length;
    await leadStore.spinTheWheel(7);
    expect(leadStore.spinWheelState).toBe(LoadingState.SUCCESS);
    expect(
      backend()
        .desk.requests.slice(asked)
        .map(({ path }) => path),
    ).toEqual(['/leads/lead-wheel-prize/7', '/leads/me']);
    const { prizeId, value } = leadStore.prize;
    expect(prizeId).toBeGreaterThan(0);
    await leadStore.spinTheWheel(7);
    expect(leadStore.spinWheelState).toBe(LoadingState.ERROR);
    expect(leadStore.prize).toMatchObject({ prizeId, value });
    await leadStore.handleUnauthorized(false);
    expect(leadStore.prize.value).toBeNull();
  });
});

describe('the family', () => {
  beforeEach(() => authStore.login({ membershipId: '1001_1', password: PASSWORD }));

  test('counts as registered by the list of accounts, with or without a picture', async () => {
    await loadFamily();
    expect(memberDataStore.members.map(({ isRegistered }) => isRegistered)).toEqual([
      true,
      true,
      false,
      false,
    ]);
  });

  test('is not read while it is unknown who has an account', async () => {
    backend().desk.faults.push({ path: '/users/me/members', status: 500 });
    await loadFamily();
    expect(memberDataStore.members).toEqual([]);
    expect(backend().desk.requests.some(({ path }) => path.includes('C4C'))).toBe(false);
  });

  test('is let go of with the session', async () => {
    await loadFamily();
    await authStore.logout();
    expect(memberDataStore.members).toEqual([]);
  });
});
