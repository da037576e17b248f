import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { LoadingState, PaymentMethod } from '@/core/enums';
import { renewalPaid } from '@/core/services';
import { tripFailures } from '@/core/session';
import { payRenewal } from '~backend/areas/payments/renewals';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { paymentStore } from '../NewPaymentStore';
import { getLatestDateObjectFromArray, toViewMapper } from '../renewalBill';
import type { MultiPaymentRequest } from './erpRequests';
import { paymentServiceERP } from './PaymentServiceStoreERP';

const backend = testBackend();
account.start?.();

const signIn = (membershipId: string) => authStore.login({ membershipId, password: PASSWORD });
const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
const fail = (path: string, fault: object = { status: 500 }) =>
  backend().desk.faults.push({ path, ...fault });
const { SUCCESS, ERROR } = LoadingState;

beforeEach(async () => {
  await authStore.logout();
  await signIn('1004_1');
  notificationBannerStore.notificationBannerQueue = [];
});

const line = (documentamount: number | string) => ({
  documentamount,
  documentdescription: 'Fee',
  documentcode: 'RN1',
  documentsubcategorycode: '01',
});

test('the bill adds up to the cent and keeps its lines as they came', () => {
  const { records, totalAmount } = toViewMapper([line('100.1'), line(200.2)]);
  expect(totalAmount).toBe(300.3);
  expect(records[0]).toEqual({
    amount: '100.1',
    title: 'Fee',
    documentCode: 'RN1',
    documentSubCategoryCode: '01',
  });
  expect(toViewMapper([])).toEqual({ records: [], totalAmount: 0 });
  expect(() => toViewMapper([line('100'), line('free')])).toThrow();
});

test('of payments on the same day the last one counts', () => {
  const on = (paidOn: string, id: number) => ({ paidOn, id });
  const latest = (...records: ReturnType<typeof on>[]) =>
    getLatestDateObjectFromArray(records, 'paidOn').id;
  expect(latest(on('2026-01-02', 1), on('2026-01-02', 2), on('2026-01-01', 3))).toBe(2);
  expect(latest(on('2026-01-02', 1), on('?', 2))).toBe(2);
});

describe('the renewal', () => {
  const paid = (isSystemNotified: boolean, paidOn: string) => ({ isSystemNotified, paidOn });
  const answer = (body: unknown) => ({ status: 200, body });

  test.each([
    ['is due', answer([]), 'succeeded', 6500, true],
    [
      'is being processed after a late payment',
      answer([paid(false, '2027-02-01'), paid(true, '2027-01-01')]),
      'processing',
      0,
      true,
    ],
    ['is paid', answer([paid(true, '2027-01-01')]), 'succeeded', 0, false],
    ['is due to a member who has never paid', { status: 404 }, 'succeeded', 6500, true],
    ['is due without any word of payments', { status: 200, text: '' }, 'succeeded', 6500, true],
    ['is uncertain when its payments are unknown', { status: 400 }, 'error', 6500, true],
  ])('%s', async (_what, payments, renewalStatus, totalAmount, isHasRenewal) => {
    fail('/GetPaidTransactions', payments);
    await paymentStore.getMemberRenewal();
    expect(paymentStore).toMatchObject({
      renewalStatus,
      isHasRenewal,
      bill: { totalAmount, errorFetchingRenewals: false, isLoadingRenewals: false },
    });
    expect(paymentStore.bill.paymentRecords).toHaveLength(1);
    expect(banners()).toEqual([]);
  });

  test('paid by somebody of the family counts for all, and the home hears of it once', async () => {
    const home = jest.fn();
    const stop = renewalPaid.listen(home);
    await paymentStore.getMemberRenewal();
    expect(paymentStore.bill.totalAmount).toBe(6500);
    payRenewal(backend().club, backend().club.person('1004_1')!);
    await paymentStore.getMemberRenewal();
    await paymentStore.getMemberRenewal();
    stop();
    expect(home).toHaveBeenCalledTimes(1);
    expect(paymentStore).toMatchObject({ renewalStatus: 'processing', bill: { totalAmount: 0 } });
    const { query } = backend().desk.requests.find(({ path }) => path.endsWith('Transactions'))!;
    expect(query).toEqual({ memberShipNumber: '1004_1', transactionSystem: '7' });
  });

  test.each([
    ['refused', { status: 400 }],
    ['answered without lines', answer({})],
    ['answered with an amount that is none', answer({ d: { results: [line('free')] } })],
    [
      'answered without any amount',
      answer({ d: { results: [{ ...line(1), documentamount: null }] } }),
    ],
    ['cut off', { disconnect: true }],
  ])('%s is an error without a bill', async (_what, fault) => {
    await paymentStore.getMemberRenewal();
    fail('/RenewalAmount', fault);
    await expect(paymentStore.getMemberRenewal()).rejects.toThrow();
    expect(paymentStore).toMatchObject({
      renewalStatus: 'error',
      bill: {
        errorFetchingRenewals: true,
        isLoadingRenewals: false,
        totalAmount: 0,
        paymentRecords: [],
      },
    });
  });

  test('lists what has no amount with 0', async () => {
    fail(
      '/RenewalAmount',
      answer({ d: { results: [line(12), { ...line(1), documentamount: null }] } }),
    );
    await paymentStore.getMemberRenewal();
    expect(paymentStore.bill).toMatchObject({
      totalAmount: 12,
      paymentRecords: [{ amount: 12 }, { amount: 0 }],
    });
  });

  test('is forgotten at a sign-out, even what comes late', async () => {
    const first = JSON.stringify(paymentStore);
    fail('/RenewalAmount', { delay: 60 });
    const late = paymentStore.getMemberRenewal().catch(() => {});
    await authStore.logout();
    await late;
    expect(JSON.stringify(paymentStore)).toBe(first);
  });
});

describe('the member database', () => {
  test('knows who is active, whoever else belongs to the membership', async () => {
    const member = { membershipNumber: 1004, sequenceNumber: 1, personStatusId: '101' };
    const other = { ...member, sequenceNumber: 2, personStatusId: 102 };
    fail('/GetMembershipMembers', { status: 200, body: { data: [other, member] } });
    await paymentStore.getMemberStatus('1004_1');
    expect(paymentStore).toMatchObject({ userStatus: '101', userStatusMessage: undefined });
  });

  test.each([
    ['suspended', 102, 'Suspended'],
    ['of a status without a text', 777, expect.stringMatching(/^We could not find/)],
    ['missing', undefined, expect.stringMatching(/^We could not find/)],
  ])('a member who is %s reads why', async (_what, personStatusId, text) => {
    const { installTexts } = await import('@/core/texts');
    installTexts([{ textKey: 'USER_STATUS_102', value: 'Suspended' }]);
    const member = { membershipNumber: 1004, sequenceNumber: 1, personStatusId };
    const data = personStatusId ? [member] : [];
    fail('/GetMembershipMembers', { status: 200, body: { data } });
    await paymentStore.getMemberStatus('1004_1');
    expect(paymentStore.userStatusMessage).toEqual(text);
    paymentStore.resetUserStatus();
    expect(paymentStore).toMatchObject({ userStatus: undefined, userStatusMessage: undefined });
    installTexts([]);
  });

  test('isn’t asked about nobody, and its failure goes to the caller', async () => {
    await paymentStore.getMemberStatus('');
    expect(paymentStore.userStatusMessage).toBe('USER_STATUS_NOT_LOGGED_IN');
    fail('/GetMembershipMembers', { status: 400 });
    await expect(paymentStore.getMemberStatus('1004_1')).rejects.toMatchObject({ status: 400 });
    expect(paymentStore.bill.isLoadingRenewals).toBe(false);
  });
});

describe('the prime membership', () => {
  const buy = () =>
    paymentStore.prime.startPrimePayment({
      fileNumber: '1004_1',
      paymentMethod: PaymentMethod.Fawry,
      paymentId: 1,
      totalAmount: 3000,
    });

  test('is offered, or refused with a reason', async () => {
    expect(paymentStore.prime.isLoadingPrime).toBe(true);
    await paymentStore.prime.getPrimeDetails('1004_1');
    expect(paymentStore.prime.primeDetails).toMatchObject({
      hasPrime: false,
      totalAmount: 3000,
      personNames: ['Nadia'],
      reason: 'PRIME_OFFERED',
    });
    await paymentStore.prime.getPrimeDetails('KEN2001_1');
    expect(paymentStore.prime).toMatchObject({
      primeDetails: undefined,
      primeError: 'PRIME_NOT_OFFERED',
      isLoadingPrime: false,
    });
  });

  test('isn’t on offer while nobody knows whether it has been bought', async () => {
    await paymentStore.prime.getPrimeDetails('1004_1');
    fail('/PrimeMember');
    await paymentStore.prime.getPrimeDetails('1004_1');
    expect(paymentStore.prime.primeDetails).toBeUndefined();
  });

  test.each([
    ['refused', { status: 200, body: { code: 400, message: 'Not now' } }, 'Not now'],
    ['cut off', { disconnect: true }, 'PAYMENT_ERROR'],
  ])('a start that is %s leaves no page of an earlier one', async (_what, fault, banner) => {
    await paymentStore.prime.getPrimeDetails('1004_1'); // signs the service in
    await buy();
    expect(paymentStore.prime.primePaymentLink).toContain('/pages/payment/');
    fail('/PaymentStart', fault);
    await buy();
    expect(paymentStore.prime.primePaymentLink).toBeUndefined();
    expect(banners()).toEqual([banner]);
  });
});

describe('the ERP’s payments', () => {
  const order = (): MultiPaymentRequest => ({
    paymentMethod: 3,
    transactionOwnerID: memberStore.membership_id,
    transactionSystem: 7,
    cartItems: [
      {
        amount: '6500.00',
        description: 'Fee',
        compnyCodeId: 11,
        image: '',
        quantity: 1,
        sku: '',
        transactionSystemId: 7,
        systemItemId: 'RN1_01',
      },
    ],
    description: 'Renewals',
  });
  const pay = (installmentNo: unknown) =>
    paymentServiceERP.createPayment({ transaction: { installmentNo } } as never);

  test('lead from the cart to a page', async () => {
    await paymentServiceERP.resetPaymentCart();
    await paymentServiceERP.initiatePayment(order());
    await pay(String(paymentServiceERP.requestNumber));
    expect(paymentServiceERP).toMatchObject({
      resetCartSate: SUCCESS,
      initiatePaymentSate: SUCCESS,
      createPaymentState: SUCCESS,
      refrenceNumber: `REF-${paymentServiceERP.requestNumber}`,
      paymentIframeURL: expect.stringContaining('/pages/payment/'),
    });
    expect(banners()).toEqual([]);
  });

  test.each([false, undefined])('count %j in place of an answer as a failure', async value => {
    tripFailures.fill({ answerFor: () => ({ value }) });
    fail('/Payment/');
    await paymentServiceERP.resetPaymentCart();
    await expect(paymentServiceERP.initiatePayment(order())).rejects.toThrow();
    await pay('1');
    await paymentServiceERP.getPaiedTransactions();
    expect(paymentServiceERP).toMatchObject({
      // A cart that can't be emptied keeps nobody from paying.
      resetCartSate: SUCCESS,
      initiatePaymentSate: ERROR,
      createPaymentState: ERROR,
      latestTransactionStatus: 'error',
    });
    expect(banners()).toEqual(['PAYMENT_ERROR', 'PAYMENT_ERROR']);
    tripFailures.fill({ answerFor: () => undefined });
  });

  test('need a request number', async () => {
    fail('/StartMultiPayment', { status: 200, body: {} });
    await expect(paymentServiceERP.initiatePayment(order())).rejects.toThrow();
    expect(paymentServiceERP.initiatePaymentSate).toBe(ERROR);
    expect(banners()).toEqual(['PAYMENT_ERROR']);
  });
});
