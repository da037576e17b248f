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

  static logAnalyticsEvent({ eventTitle, eventParams }: AnalyticsEvent): void {
    Analytics.eventAnalytics(eventTitle, eventParams);
  }

  static setUserProperty({ userProperty, userPropertyValue }: UserProperty): void {
    analytics.setUserProperty(userProperty, userPropertyValue);
    appEvents.updateUserProperties({ [userProperty]: userPropertyValue });
  }

  static setIsMemberUserProperty: (property: IsMemberUserProperty) => void =
    Analytics.setUserProperty;
  static setCountryUserProperty: (property: CountryUserProperty) => void =
    Analytics.setUserProperty;

  // One name for each kind of event, so that a sender can't mix them up.
  static LogEventScreenViewed: (event: ScreenViewedEvent) => void = Analytics.logAnalyticsEvent;
  static logModalOpenedEvent: (event: ModalOpenedEvent) => void = Analytics.logAnalyticsEvent;
  static logEventFormSubmitted: (event: FormSubmittedEvent) => void = Analytics.logAnalyticsEvent;
  static LogEventProcessInitiated: (event: ProcessInitiatedEvent) => void =
    Analytics.logAnalyticsEvent;
  static LogEventCardClicked: (event: CardClickedEvent) => void = Analytics.logAnalyticsEvent;
  static logRequestEvent: (event: RequestEvent) => void = Analytics.logAnalyticsEvent;
  static logShareEvent: (event: ShareEvent) => void = Analytics.logAnalyticsEvent;
  static logEventPaymentStatus: (event: PaymentStatusEvent) => void = Analytics.logAnalyticsEvent;
  static logEventPaymentMethodSelected: (event: PaymentMethodEvent) => void =
    Analytics.logAnalyticsEvent;
  static logEventSmsVerified: (event: smsVerifiedEvent) => void = Analytics.logAnalyticsEvent;
  static logEventLanguageChanged: (event: LanguageChangedEvent) => void =
    Analytics.logAnalyticsEvent;
  static logEventCountryChanged: (event: CountryChangedEvent) => void = Analytics.logAnalyticsEvent;
  static logAcademySubscribedEvent: (event: AcademySubscribedEvent) => void =
    Analytics.logAnalyticsEvent;
  static logOfferRedeemedEvent: (event: OfferRedeemedEvent) => void = Analytics.logAnalyticsEvent;
  static logVelkoraFamilyAnswered: (event: VelkoraFamilyAnsweredEvent) => void =
    Analytics.logAnalyticsEvent;
}
