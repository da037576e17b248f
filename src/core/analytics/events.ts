import type { Countries, Languages } from '../enums';
import {
  UserProperties,
  type codeVerifiableItems,
  type OperationResponses,
  type PaymentEntity,
  type PaymentMethods,
  type UserPropertyValues,
} from './vocabulary';

export type EventParams = Record<string, unknown>;

/** Something that happened in the app; the class of an event decides its name. */
export abstract class AnalyticsEvent {
  protected constructor(
    readonly eventTitle: string,
    readonly eventParams?: EventParams,
  ) {}
}

export class ScreenViewedEvent extends AnalyticsEvent {
  constructor(screen: string, params?: EventParams) {
    super(`${screen}_viewed`, params);
  }
}

export class ModalOpenedEvent extends AnalyticsEvent {
  constructor(modal: string, params?: EventParams) {
    super(`${modal}_opened`, params);
  }
}

export class FormSubmittedEvent extends AnalyticsEvent {
  constructor(form: string, params?: EventParams) {
    super(`${form}_submitted`, params);
  }
}

export class ProcessInitiatedEvent extends AnalyticsEvent {
  constructor(process: string, params?: EventParams) {
    super(`${process}_initiated`, params);
  }
}

export class CardClickedEvent extends AnalyticsEvent {
  constructor(card: string, params?: EventParams) {
    super(`${card}_clicked`, params);
  }
}

export class RequestEvent extends AnalyticsEvent {
  constructor(request: string, params?: EventParams) {
    super(`${request}_requested`, params);
  }
}

export class ShareEvent extends AnalyticsEvent {
  constructor(subject: string, params?: EventParams) {
    super(`${subject}_shared`, params);
  }
}

export class PaymentStatusEvent extends AnalyticsEvent {
  constructor(subject: string, params?: EventParams) {
    super(`${subject}_paid`, params);
  }
}

export class PaymentMethodEvent extends AnalyticsEvent {
  constructor(method: PaymentMethods, subject: PaymentEntity) {
    // The reports know the parameter by this spelling.
    super(`payment_${method}_selected`, { paymnentType: subject });
  }
}

export class smsVerifiedEvent extends AnalyticsEvent {
  constructor(subject: codeVerifiableItems, result: OperationResponses) {
    super(`${subject}_code_verified`, { result });
  }
}

export class LanguageChangedEvent extends AnalyticsEvent {
  constructor(language: Languages) {
    super('change_language', { language });
  }
}

export class CountryChangedEvent extends AnalyticsEvent {
  constructor(country: Countries) {
    super('change_country', { country });
  }
}

export class AcademySubscribedEvent extends AnalyticsEvent {
  constructor(params?: EventParams) {
    super('academy_subscribed', params);
  }
}

export class OfferRedeemedEvent extends AnalyticsEvent {
  constructor(params?: EventParams) {
    super('velkora_offer_redeemed', params);
  }
}

export class VelkoraFamilyAnsweredEvent extends AnalyticsEvent {
  constructor(params?: EventParams) {
    super('velkora_family_request_answered', params);
  }
}

/** What the reports know of the person at the phone. */
export abstract class UserProperty {
  protected constructor(
    readonly userProperty: UserProperties,
    readonly userPropertyValue: UserPropertyValues,
  ) {}
}

export class IsMemberUserProperty extends UserProperty {
  constructor(value: UserPropertyValues.TRUE | UserPropertyValues.FALSE) {
    super(UserProperties.IS_MEMBER, value);
  }
}

export class CountryUserProperty extends UserProperty {
  constructor(value: UserPropertyValues) {
    super(UserProperties.COUNTRY, value);
  }
}
