import { waitFor } from '@testing-library/dom';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { Languages, LoadingState } from '@/core/enums';
import { loyalty as port } from '@/core/services';
import { translate } from '@/core/texts';
import { customScreens } from '@/home/customScreens/CustomScreensStore';
import { recordedCalls } from '@/platform/twin';
import { createWallets } from '~backend/areas/loyalty/wallets';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { loyalty } from '.';
import { nameIn, velkoraFamilyStore } from './family/VelkoraFamilyStore';
import { velkoraOffersStore } from './offers/VelkoraOffersStore';
import { emptyVelkoraUser } from './velkoraTypes';
import { refreshLoyaltyTab } from './wallet/loyaltyScreen';
import { velkoraStore } from './wallet/VelkoraStore';

const backend = testBackend();
account.start?.();
loyalty.start?.();

const signIn = (membershipId: string) => authStore.login({ membershipId, password: PASSWORD });
const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
const asked = (path: string, method = 'GET') =>
  backend().desk.requests.filter(seen => seen.path === path && seen.method === method);
const requesting = () => port.current?.familyMembersWithRequests;

beforeEach(async () => {
  await authStore.logout();
  notificationBannerStore.notificationBannerQueue = [];
  memberStore.localLanguage = 'en';
});

describe('the wallet', () => {
  test('is gone with the member', async () => {
    await signIn('1001_1');
    await velkoraStore.getVelkoraUserData();
    expect(port.current?.velkoraUserData).toMatchObject({ pointsBalance: 12_480, hasWallet: true });
    await authStore.logout();
    expect(port.current?.velkoraUserData).toMatchObject({ pointsBalance: 0 });
  });

  test.each([
    ['an answer', {}],
    ['a refusal', { status: 400 }],
  ])('takes no notice of %s to the member before', async (_what, fault) => {
    await signIn('1001_1');
    backend().desk.faults.push({ path: '/velkora/users/me', delay: 50, times: 3, ...fault });
    const late = velkoraStore.getVelkoraUserData();
    await authStore.logout();
    await signIn('1004_1');
    await late;
    expect(velkoraStore.velkoraUserData.pointsBalance).toBe(0);
    expect(banners()).toEqual([]);
  });

  test.each([
    ['somebody without one', { velkoraUserId: 0, hasWallet: false, isMainMember: false }, true],
    ['nobody', {}, false],
  ])('tells of %s', async (_who, data, isLoaded) => {
    await signIn('1001_1');
    backend().desk.faults.push({ path: '/velkora/users/me', status: 200, body: { data } });
    await velkoraStore.getVelkoraUserData();
    expect(velkoraStore.isWalletLoaded).toBe(isLoaded);
    expect(banners()).toHaveLength(isLoaded ? 0 : 1);
  });

  test('stays when it fails to load again', async () => {
    await signIn('1001_1');
    await velkoraStore.getVelkoraUserData();
    backend().desk.faults.push({ path: '/velkora/users/me', status: 400, times: 3 });
    await velkoraStore.getVelkoraUserData();
    expect(velkoraStore.velkoraUserData.pointsBalance).toBe(12_480);
    expect(banners()).toEqual(['Made to fail']);
  });

  test('comes with a later request when the first one hangs', async () => {
    await signIn('1001_1');
    backend().desk.faults.push({ path: '/velkora/users/me', noAnswer: true, times: 1 });
    void velkoraStore.getVelkoraUserData();
    await waitFor(() => expect(asked('/velkora/users/me')).toHaveLength(1));
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
    await velkoraStore.getVelkoraUserData();
    clock.mockRestore();
    expect(velkoraStore.velkoraUserData.pointsBalance).toBe(12_480);
  });

  test('is asked for once by all who want it, but anew for the next member', async () => {
    await signIn('1001_1');
    backend().desk.faults.push({ path: '/velkora/users/me', delay: 100 });
    const late = [velkoraStore.getVelkoraUserData(), velkoraStore.getVelkoraUserData()];
    await waitFor(() => expect(asked('/velkora/users/me')).toHaveLength(1));
    await authStore.logout();
    await signIn('1002_1');
    await velkoraStore.getVelkoraUserData();
    await Promise.all(late);
    expect(asked('/velkora/users/me')).toHaveLength(2);
    expect(velkoraStore.velkoraUserData.pointsBalance).toBe(900);
    expect(velkoraStore.isLoadingUserData).toBe(false);
  });
});

test.each([
  ['nothing', 0, 0, 100, true],
  ['anything, before the wallet is there', 0.01, 0, 100, false],
  ['all that the wallet holds', 1.1, 110, 100, true],
  ['a point too many', 1.11, 110, 100, false],
  ['half a point too many', 110.5, 110, 1, false],
])('points pay %s', (_what, amount, pointsBalance, pointsConversionRate, isPaid) => {
  velkoraStore.velkoraUserData = { ...emptyVelkoraUser, pointsBalance, pointsConversionRate };
  expect(port.current?.canPayAmountWithPoints(amount)).toBe(isPaid);
});

describe('a request to join the wallet', () => {
  const ask = async (language?: string) => {
    await signIn('1001_1');
    await velkoraFamilyStore.getVelkoraFamilyMembersWithRequests(language);
  };
  const approve = () =>
    velkoraFamilyStore.addVelkoraFamilyMembers(velkoraFamilyStore.familyMembersWithRequests);

  test('is approved with the name that was shown', async () => {
    memberStore.localLanguage = 'ar';
    await ask('ar');
    await approve();
    expect(asked('/velkora/users/me/familyMembers', 'POST')[0].body).toEqual({
      members: [
        {
          mainMemberPhoneNumber: '+201001234561',
          memberPhoneNumber: '+201001234562',
          memberName: 'سلمى منصور',
          memberMembershipId: '1001_2',
        },
      ],
    });
    expect(requesting()).toEqual([]);

    await authStore.logout();
    await signIn('1001_2');
    await velkoraStore.getVelkoraUserData();
    expect(velkoraStore.velkoraUserData).toMatchObject({ hasWallet: true, pointsBalance: 12_480 });
  });

  test('is not looked for once the member has signed out', async () => {
    await signIn('1001_1');
    backend().desk.faults.push({ path: '/velkora/users/me', delay: 100, times: 1 });
    const late = refreshLoyaltyTab(Languages.EN);
    await authStore.logout();
    await late;
    expect(banners()).toEqual([]);
  });

  test('is declined', async () => {
    await ask();
    expect(requesting()).toMatchObject([{ name: 'Salma Mansour' }]);
    await velkoraFamilyStore.rejectNonMainMemberRequest('1001_2');
    await ask();
    expect(requesting()).toEqual([]);
    expect(banners()).toEqual([]);
  });

  test('can’t be declined once another phone has approved it, and the member hears so', async () => {
    await ask();
    Object.assign(backend().club.part(createWallets).get('1001')!, {
      members: ['1001_1', '1001_2'],
      requests: [],
    });
    await velkoraFamilyStore.rejectNonMainMemberRequest('1001_2');
    expect(banners()).toEqual([translate('SHARES_WALLET_ALREADY')]);
  });

  test('is gone once answered, even when the others can’t be loaded', async () => {
    await ask();
    backend().desk.faults.push({ path: '/familyMembers', method: 'GET', status: 400 });
    await approve();
    expect(requesting()).toEqual([]);
    expect(banners()).toEqual(['Made to fail']);
  });

  test('can’t be declined while nobody knows whether it was approved', async () => {
    await ask();
    const fault = { path: '/familyMembers', times: 9 };
    backend().desk.faults.push(
      { ...fault, method: 'POST', answerLost: true },
      { ...fault, disconnect: true },
    );
    await approve();
    expect(requesting()).toEqual([]);
    expect(banners()).toEqual([translate('ANSWER_LOST')]);
  });

  test('stays when the answer to it fails', async () => {
    await ask();
    backend().desk.faults.push({ path: '/familyMembers', method: 'POST', status: 400 });
    await approve();
    expect(requesting()).toHaveLength(1);
    expect(velkoraFamilyStore.isLoadingAddFamilyMembers).toBe(false);
    expect(banners()).toEqual(['Made to fail']);
  });
});

describe('the family wallet', () => {
  beforeEach(() => signIn('1001_1'));

  test('lets a member go, even where no screen has loaded the wallet before', async () => {
    backend().club.part(createWallets).get('1001')!.members.push('1001_2');
    await velkoraFamilyStore.getNewVelkoraFamilyMembers();
    expect(velkoraFamilyStore.newFamilyMembers).toMatchObject([{ name: 'Salma Mansour' }]);
    await expect(velkoraFamilyStore.deleteVelkoraFamilyMember('+201001234562')).resolves.toBe(true);
    expect(asked('/velkora/users/me/familyMembers', 'PUT')[0].body).toEqual({
      memberPhoneNumber: '+201001234562',
      mainMemberPhoneNumber: '+201001234561',
    });
    expect(velkoraFamilyStore.newFamilyMembers).toEqual([]);
  });

  test('lets one child go of two with the same number, though the answer gets lost', async () => {
    const { club, desk } = backend();
    club.person('1001_3')!.phoneNumber = '+201001234562';
    const wallet = club.part(createWallets).get('1001')!;
    wallet.members.push('1001_2', '1001_3');
    await velkoraFamilyStore.getNewVelkoraFamilyMembers();
    desk.faults.push({ path: '/familyMembers', method: 'PUT', answerLost: true });
    await expect(velkoraFamilyStore.deleteVelkoraFamilyMember('+201001234562')).resolves.toBe(true);
    expect(velkoraFamilyStore.newFamilyMembers).toMatchObject([{ membershipId: '1001_3' }]);
  });

  test('tells that nobody could be reached', async () => {
    await velkoraStore.getVelkoraUserData();
    backend().desk.faults.push({ path: '/familyMembers', disconnect: true, times: 9 });
    await expect(velkoraFamilyStore.deleteVelkoraFamilyMember('+201001234562')).resolves.toBe(
      false,
    );
    expect(banners()).toEqual([translate('ANSWER_LOST')]);
  });
});

test.each([
  ['ar', 'سلمى', 'سلمى'],
  ['ar', undefined, 'Salma'],
  ['ar', '', 'Salma'],
  ['en', 'سلمى', 'Salma'],
])('in "%s" somebody also called %s is %s', (language, nameAr, name) => {
  const member = { name: 'Salma', nameAr, membershipId: '1001_2', phoneNumber: '' };
  expect(nameIn(language, member)).toBe(name);
});

describe('offers', () => {
  beforeEach(() => signIn('1001_1'));

  test('come in two lists, of which one may fail', async () => {
    backend().desk.faults.push({ path: '/velkora/users/offers', status: 400, times: 1 });
    await velkoraOffersStore.getVelkoraUserUsedOffers();
    await velkoraOffersStore.getVelkoraUserUnusedOffers();
    expect(velkoraOffersStore.newIsLoadingUsedOffers).toBe(LoadingState.ERROR);
    expect(velkoraOffersStore.newIsLoadingUnusedOffers).toBe(LoadingState.SUCCESS);
    expect(velkoraOffersStore.velkoraUserUnusedOffers).toHaveLength(5);
    const query = { status: 'unused', type: 'ALL' };
    expect(asked('/velkora/users/offers').at(-1)?.query).toMatchObject(query);
  });

  test('give their code to the one that asked for it', async () => {
    await velkoraOffersStore.getVelkoraUserOfferById(2, 'DSQUARES');
    backend().desk.faults.push({ path: '/offers/2/subscribe', delay: 100 });
    const code = velkoraOffersStore.subscribeToVelkoraOffer(2);
    await velkoraOffersStore.getVelkoraUserOfferById(3);
    await code;
    expect(velkoraOffersStore.selectedVelkoraUserOffer).toMatchObject({ offerId: 3 });
    expect(velkoraOffersStore.selectedVelkoraUserOffer?.code).toBeUndefined();

    await velkoraOffersStore.getVelkoraUserOfferById(2);
    expect(velkoraOffersStore.selectedVelkoraUserOffer).toMatchObject({ code: 'BEAN-4601' });
  });

  test('keep a code that came before their latest details', async () => {
    await velkoraOffersStore.getVelkoraUserOfferById(2);
    backend().desk.faults.push({
      path: '/offers/2',
      method: 'GET',
      delay: 60,
      status: 200,
      body: { data: { offerId: 2 } },
    });
    const late = velkoraOffersStore.getVelkoraUserOfferById(2);
    await velkoraOffersStore.subscribeToVelkoraOffer(2);
    await late;
    expect(velkoraOffersStore.selectedVelkoraUserOffer?.code).toBe('BEAN-4601');
  });

  test('say why the club no longer takes a code that the member has', async () => {
    await velkoraOffersStore.getVelkoraUserOfferById(2);
    await velkoraOffersStore.subscribeToVelkoraOffer(2);
    const body = { message: 'It has ended' };
    backend().desk.faults.push({ path: '/offers/2/subscribe', status: 422, body });
    await velkoraOffersStore.subscribeToVelkoraOffer(2);
    expect(banners()).toEqual(['It has ended']);
  });

  test('show a code that the member has without internet too', async () => {
    await velkoraOffersStore.getVelkoraUserOfferById(2);
    await velkoraOffersStore.subscribeToVelkoraOffer(2);
    backend().desk.faults.push({ path: '/offers/2', disconnect: true });
    await velkoraOffersStore.subscribeToVelkoraOffer(2);
    expect(velkoraOffersStore.selectedVelkoraUserOffer?.code).toBe('BEAN-4601');
    expect(banners()).toEqual([]);
  });

  test('are reported as redeemed with their first code', async () => {
    const reports = () =>
      recordedCalls('analytics').filter(({ args }) => args[0] === 'velkora_offer_redeemed');
    const before = reports().length;
    await velkoraOffersStore.getVelkoraUserOfferById(2);
    await velkoraOffersStore.subscribeToVelkoraOffer(2);
    await velkoraOffersStore.subscribeToVelkoraOffer(2);
    expect(reports()).toHaveLength(before + 1);
    const { title, partner } = velkoraOffersStore.selectedVelkoraUserOffer!;
    expect(reports().at(-1)?.args[1]).toEqual({
      offer_id: '2',
      offer_title: title,
      partner_id: String(partner?.velkoraPartnerId),
      partner_title: partner?.name,
    });
  });

  test('that arrive late don’t replace the one opened since', async () => {
    backend().desk.faults.push({ path: '/offers/2', delay: 100 });
    const late = velkoraOffersStore.getVelkoraUserOfferById(2);
    await velkoraOffersStore.getVelkoraUserOfferById(3);
    await late;
    expect(velkoraOffersStore.selectedVelkoraUserOffer?.offerId).toBe(3);
  });
});

test('the tab’s first showing fetches the screen that the wallet asks for', async () => {
  await signIn('1001_1');
  await refreshLoyaltyTab(Languages.EN);
  await waitFor(() =>
    expect(customScreens.velkoraWithPointsScreen).toHaveProperty('widgetInstances'),
  );
});
