import { analytics } from '@/platform/analytics';
import { appEvents } from '@/platform/appEvents';

import type {
  AcademySubscribedEvent,
  AnalyticsEvent,
  CardClickedEvent,
  CountryChangedEvent,
  CountryUserProperty,
  EventParams,
  FormSubmittedEvent,
  IsMemberUserProperty,
  LanguageChangedEvent,
  ModalOpenedEvent,
  OfferRedeemedEvent,
  PaymentMethodEvent,
  PaymentStatusEvent,
  ProcessInitiatedEvent,
  RequestEvent,
  ScreenViewedEvent,
  ShareEvent,
  smsVerifiedEvent,
  UserProperty,
  VelkoraFamilyAnsweredEvent,
} from './events';

export * from './events';
export * from './vocabulary';

const logEvent = <Event extends AnalyticsEvent>({ eventTitle, eventParams }: Event): void =>
  Analytics.eventAnalytics(eventTitle, eventParams);

const setProperty = <Property extends UserProperty>({
  userProperty,
  userPropertyValue,
}: Property): void => {
  analytics.setUserProperty(userProperty, userPropertyValue);
  appEvents.updateUserProperties({ [userProperty]: userPropertyValue });
};

/**
 * The one door through which the app reports its use, to two services at once. Nobody waits for them,
 * and an event that they lose is lost.
 */
export class Analytics {
  static setAnalytics(userId?: string): void {
    analytics.setCollectionEnabled(true);
    analytics.setUserId(userId);
    appEvents.setUserId(userId);
  }

  static eventAnalytics(name: string, params?: EventParams): void {
    analytics.logEvent(name, params);
    appEvents.logEvent(name, params);
  }

  static setUserProperty = setProperty<UserProperty>;
  static setIsMemberUserProperty = setProperty<IsMemberUserProperty>;
  static setCountryUserProperty = setProperty<CountryUserProperty>;

  static logAnalyticsEvent = logEvent<AnalyticsEvent>;

  // One name for each kind of event, so that a sender can't mix them up.
  static LogEventScreenViewed = logEvent<ScreenViewedEvent>;
  static logModalOpenedEvent = logEvent<ModalOpenedEvent>;
  static logEventFormSubmitted = logEvent<FormSubmittedEvent>;
  static LogEventProcessInitiated = logEvent<ProcessInitiatedEvent>;
  static LogEventCardClicked = logEvent<CardClickedEvent>;
  static logRequestEvent = logEvent<RequestEvent>;
  static logShareEvent = logEvent<ShareEvent>;
  static logEventPaymentStatus = logEvent<PaymentStatusEvent>;
  static logEventPaymentMethodSelected = logEvent<PaymentMethodEvent>;
  static logEventSmsVerified = logEvent<smsVerifiedEvent>;
  static logEventLanguageChanged = logEvent<LanguageChangedEvent>;
  static logEventCountryChanged = logEvent<CountryChangedEvent>;
  static logAcademySubscribedEvent = logEvent<AcademySubscribedEvent>;
  static logOfferRedeemedEvent = logEvent<OfferRedeemedEvent>;
  static logVelkoraFamilyAnswered = logEvent<VelkoraFamilyAnsweredEvent>;
}
