import { renderHook } from '@testing-library/react';

import { settingsStore } from '@/core/settingsStore';
import { loadPhoneLibrary } from '@/ui/fields/phoneLibrary';

import { allowedMethods, type PayingFeature } from '../methods';
import { readPaymentResult } from '../result/readPaymentResult';
import { useNewAddresses } from '../useNewAddresses';
import { OrderType } from '../vocabulary';
import { createChargeRequest } from './chargeRequest';
import { scriptText } from './pageScript';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));

describe('the ways to pay', () => {
  const ids = (feature: PayingFeature) => allowedMethods(feature, () => {}).map(m => m.methodId);
  const allow = (allowedPaymentMethodIds?: string) => {
    const settings = { allowedPaymentMethodIds };
    settingsStore.tavrosaSettings = { SRS: settings, ETicketing: settings };
  };

  test.each([
    ['2,3', [2, 3]],
    ['4,1', [1, 4]],
    ['', []],
    ['0,10', []],
    [undefined, []],
  ])('of the setting %j are %j', (setting, expected) => {
    allow(setting);
    expect(ids('ETicketing')).toEqual(expected);
  });

  test('come with the settings, and sports take no points', () => {
    settingsStore.tavrosaSettings = undefined;
    expect(ids('SRS')).toEqual([]);
    allow('4,3');
    expect(ids('SRS')).toEqual([3]);
    expect(ids('ETicketing')).toEqual([3, 4]);
    expect(ids('Travel')).toEqual([]);
  });
});

describe('an address tells of a payment', () => {
  const PAGES = ['erp', 'prime', 'instalment', 'tickets', 'card'] as const;
  const ORDER = 'merchantRefNumber=7';
  const NOTHING = ['', '', '', '', ''];
  const everywhere = (outcome: string) => PAGES.map(() => outcome);

  test.each([
    // A card's or a wallet's own word.
    ['id=1&success=true', everywhere('paid')],
    ['success=trueish', everywhere('refused')],
    ['success', everywhere('refused')],
    ['success=true&success=false', everywhere('refused')],
    ['message=success&isAuthorizationsuccess=true', NOTHING],
    ['PointsIframeStatus=success', everywhere('paid')],
    ['PointsIframeStatus=failed', everywhere('refused')],
    // An order's state.
    [`${ORDER}&orderStatus=PAID`, everywhere('paid')],
    ['orderStatus=PAID', NOTHING],
    [`${ORDER}&orderStatus=EXPIRED&statusCode=200&type=ChargeResponse`, NOTHING],
    [`${ORDER}&orderStatus=NEW&success=true`, NOTHING],
    [`${ORDER}&orderStatus=PAID&success=false`, everywhere('refused')],
    // A charge's code, which each page is told in its own way.
    ['type=ChargeResponse&statusCode=200', ['paid', '', '', '', '']],
    ['type=ChargeResponse&statusCode=2001', ['refused', '', 'refused', 'refused', '']],
    ['type=ChargeResponse', ['refused', '', '', '', '']],
    [`${ORDER}&statusCode=200`, ['', 'paid', '', '', '']],
    ['statusCode=200&statusDescription=Refused', ['', 'refused', '', '', '']],
    [`${ORDER}&orderStatus=PAID&statusCode=500`, ['', '', 'refused', 'refused', '']],
    [`${ORDER}&orderStatus=PAID&statusDescription=Fine`, everywhere('paid')],
    // At an outlet, a number has been given and nothing paid, unless the order says so.
    [`type=ChargeResponse&${ORDER}&statusCode=200&paymentMethod=PayAtFawry`, NOTHING],
    [`${ORDER}&orderStatus=PAID&paymentMethod=PayAtFawry`, everywhere('paid')],
    // What stands in another address, or can't be read.
    [`${ORDER}&back=https%3A%2F%2Fx.example%2F%3Fa%3D1%26orderStatus%3DPAID`, NOTHING],
    ['success=true&x=%E0%A4%A', NOTHING],
    ['to=Mpesa', everywhere('waiting')],
  ])('%s', (query, outcomes) => {
    const address = `https://pay.example/end?${query}`;
    expect(PAGES.map(page => readPaymentResult(address, page).outcome ?? '')).toEqual(outcomes);
  });

  test('with its reason, or with the number for an outlet', () => {
    const read = (query: string) => readPaymentResult(`https://pay.example/?${query}`, 'tickets');
    expect(read('success=false&data.message=No%20money%20%26%20no%20card')).toMatchObject({
      reason: 'No money & no card',
    });
    const outlet = 'paymentMethod=PayAtFawry&merchantRefNumber=B_1';
    expect(read(`${outlet}#x`)).toMatchObject({ isForOutlet: true, reference: 'B_1' });
    expect(read(outlet).outletNumber).toBeUndefined();
    expect(read(`${outlet}&referenceNumber=91`).outletNumber).toBe('91');
  });

  test('once, while no other screen covers the page, and nothing after the last word', () => {
    const heard: string[] = [];
    const judge = (address: string) => heard.push(address) > 0 && address === 'end';
    const { result, rerender } = renderHook(() => useNewAddresses(judge));
    for (const address of ['a', 'a', '', 'b', 'a']) result.current(address);
    mockIsFocused = false;
    rerender();
    for (const address of ['b', 'end', 'end', 'c']) result.current(address);
    expect(heard).toEqual(['a', 'b']);
    mockIsFocused = true;
    rerender();
    expect(heard).toEqual(['a', 'b', 'end']);
  });
});

test('nothing in a text ends the script around it', () => {
  const text = `"'\\</script><!--\u2028\u2029&\n`;
  const written = scriptText(text);
  expect(written).not.toMatch(/[<>&\u2028\u2029\n]/);
  expect(JSON.parse(written)).toBe(text);
});

describe('the charge', () => {
  const member = { userId: 7, membershipId: '00100123_2', phoneNumber: '+201001234565' };
  const order = {
    orderType: OrderType.RENEWAL,
    transactionId: 12,
    transactionAmount: '1550',
    signature: 'abc',
  };
  beforeAll(loadPhoneLibrary);

  test('names the member and the whole sum', () => {
    expect(createChargeRequest(member, order)).toMatchObject({
      merchantCode: 'local-100',
      merchantRefNum: '12_7',
      customerMobile: '01001234565',
      customerProfileId: '00100123',
      chargeItems: [{ price: 1550, quantity: 1 }],
      signature: 'abc',
    });
  });

  test.each([
    [OrderType.RENEWAL, '00400123_1', 'local-400'],
    [OrderType.WIFI_PACKAGE, '00400123_1', 'local-wifi'],
    [OrderType.STORE_PAYMENT, '00400123_1', undefined],
  ])('of a %s by %s goes to %s', (orderType, membershipId, merchantCode) => {
    const request = createChargeRequest({ membershipId }, { ...order, orderType });
    expect(request.merchantCode).toBe(merchantCode);
  });

  test.each(['+254701234561', '12', undefined])('leaves the phone number %s alone', phoneNumber => {
    expect(createChargeRequest({ phoneNumber }, order).customerMobile).toBe(phoneNumber ?? '');
  });
});
