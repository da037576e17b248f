import { renderHook } from '@testing-library/react';

import { settingsStore } from '@/core/settingsStore';
import { loadPhoneLibrary } from '@/ui/phoneLibrary';

import { createChargeRequest } from './chargeRequest';
import { allowedMethods, type PayingFeature } from './methods';
import { scriptText } from './pageScript';
import { readChargeResult, readPaymentResult } from './paymentResult';
import { useNewAddresses } from './useNewAddresses';
import { OrderType } from './vocabulary';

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
  const at = (query: string) => `https://pay.example/end?${query}`;
  const refused = (message: string) => ({ outcome: 'refused', message });

  test.each([
    ['success=true', { outcome: 'paid' }],
    ['success=false&data.message=No%20money%20%26%20no%20card', refused('No money & no card')],
    ['success', refused('')],
    ['success=false&isAuthorizationsuccess=true', refused('')],
    ['type=ChargeResponse&statusCode=200', { outcome: 'paid' }],
    ['type=ChargeResponse&statusCode=500', refused('')],
    ['type=ChargeResponse&statusCode=2001', refused('')],
    ['type=ChargeResponse&statusCode=200&paymentMethod=PayAtFawry', { outcome: 'later' }],
    ['PointsIframeStatus=success', { outcome: 'paid' }],
    ['PointsIframeStatus=failed&message=Too%20few', refused('Too few')],
    ['to=Mpesa', { outcome: 'waiting' }],
    ['id=7', undefined],
  ])('%s', (query, result) => {
    expect(readPaymentResult(at(query))).toEqual(result);
  });

  test.each([
    ['paymentMethod=PayAtFawry&orderStatus=PAID&merchantRefNumber=1', { outcome: 'later' }],
    ['merchantRefNumber=1&orderStatus=PAID', { outcome: 'paid' }],
    ['merchantRefNumber=1&statusCode=200&orderStatus=NEW', { outcome: 'paid' }],
    ['orderStatus=PAID', undefined],
    ['statusCode=200&statusDescription=Card%20refused', refused('Card refused')],
    ['statusDescription=', undefined],
  ])('that its opener follows: %s', (query, result) => {
    expect(readChargeResult(at(query))).toEqual(result);
  });

  test('once, and nothing after the last word', () => {
    const heard: string[] = [];
    const judge = (address: string) => heard.push(address) > 0 && address === 'end';
    const { result } = renderHook(() => useNewAddresses(judge));
    for (const address of ['a', 'a', '', 'b', 'a', 'end', 'end', 'c']) result.current(address);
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
    totalAmount: '1500' as unknown as number,
    deliveryFees: 50,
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
