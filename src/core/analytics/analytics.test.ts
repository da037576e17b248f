import { recordedCalls } from '@/platform/twin';

import { Countries, Languages } from '../enums';
import {
  Analytics,
  CountryChangedEvent,
  IsMemberUserProperty,
  LanguageChangedEvent,
  OperationResponses,
  PaymentEntity,
  PaymentMethodEvent,
  PaymentMethods,
  ScreenNames,
  ScreenViewedEvent,
  smsVerifiedEvent,
  codeVerifiableItems,
  UserPropertyValues,
} from '.';

test.each([
  [new ScreenViewedEvent(ScreenNames.Home_Screen), 'homepage_viewed', undefined],
  [new LanguageChangedEvent(Languages.AR), 'change_language', { language: 'ar' }],
  [new CountryChangedEvent(Countries.KENYA), 'change_country', { country: 'KE' }],
  [
    new PaymentMethodEvent(PaymentMethods.FAWRY, PaymentEntity.RENEWALS),
    'payment_fawry_selected',
    { paymnentType: 'renewal' },
  ],
  [
    new smsVerifiedEvent(
      codeVerifiableItems.POINTS_PAYMENT_VERIFICATION,
      OperationResponses.SUCCESS,
    ),
    'points_payment_code_verified',
    { result: 'success' },
  ],
])('%j goes to both services', (event, name, params) => {
  Analytics.logAnalyticsEvent(event);
  expect(recordedCalls().slice(-2)).toEqual([
    { service: 'analytics', call: 'logEvent', args: [name, params] },
    { service: 'appEvents', call: 'logEvent', args: [name, params] },
  ]);
});

test('what is known of the person goes to both services', () => {
  Analytics.setIsMemberUserProperty(new IsMemberUserProperty(UserPropertyValues.FALSE));
  expect(recordedCalls().slice(-2)).toEqual([
    { service: 'analytics', call: 'setUserProperty', args: ['is_member', 'false'] },
    { service: 'appEvents', call: 'updateUserProperties', args: [{ is_member: 'false' }] },
  ]);
});

test('the compiler takes no event under the name of another', () => {
  const changed = new LanguageChangedEvent(Languages.AR);
  // @ts-expect-error
  Analytics.LogEventScreenViewed(changed);
});
