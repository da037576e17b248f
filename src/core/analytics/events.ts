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

/**
 * Something that happened in the app; the class of an event decides its name. The form of that name
 * also tells the compiler one class from another.
 */
export abstract class AnalyticsEvent<Title extends string = string> {
  protected constructor(
    readonly eventTitle: Title,
    readonly eventParams?: EventParams,
  ) {}
}

export class ScreenViewedEvent extends AnalyticsEvent<`${string}_viewed`> {
  constructor(screen: string, params?: EventParams) {
    super(`${screen}_viewed`, params);
  }
}

export class ModalOpenedEvent extends AnalyticsEvent<`${string}_opened`> {
  constructor(modal: string, params?: EventParams) {
    super(`${modal}_opened`, params);
  }
}

export class FormSubmittedEvent extends AnalyticsEvent<`${string}_submitted`> {
  constructor(form: string, params?: EventParams) {
    super(`${form}_submitted`, params);
  }
}

export class ProcessInitiatedEvent extends AnalyticsEvent<`${string}_initiated`> {
  constructor(process: string, params?: EventParams) {
    super(`${process}_initiated`, params);
  }
}

export class CardClickedEvent extends AnalyticsEvent<`${string}_clicked`> {
  constructor(card: string, params?: EventParams) {
    super(`${card}_clicked`, params);
  }
}

export class RequestEvent extends AnalyticsEvent<`${string}_requested`> {
  constructor(request: string, params?: EventParams) {
    super(`${request}_requested`, params);
  }
}

export class ShareEvent extends AnalyticsEvent<`${string}_shared`> {
  constructor(subject: string, params?: EventParams) {
    super(`${subject}_shared`, params);
  }
}

export class PaymentStatusEvent extends AnalyticsEvent<`${string}_paid`> {
  constructor(subject: string, params?: EventParams) {
    super(`${subject}_paid`, params);
  }
}

export class PaymentMethodEvent extends AnalyticsEvent<`payment_${string}_selected`> {
  constructor(method: PaymentMethods, subject: PaymentEntity) {
    // The reports know the parameter by this spelling.
    super(`payment_${method}_selected`, { paymnentType: subject });
  }
}

export class smsVerifiedEvent extends AnalyticsEvent<`${string}_code_verified`> {
  constructor(subject: codeVerifiableItems, result: OperationResponses) {
    super(`${subject}_code_verified`, { result });
  }
}

export class LanguageChangedEvent extends AnalyticsEvent<'change_language'> {
  constructor(language: Languages) {
    super('change_language', { language });
  }
}

export class CountryChangedEvent extends AnalyticsEvent<'change_country'> {
  constructor(country: Countries) {
    super('change_country', { country });
  }
}

export class AcademySubscribedEvent extends AnalyticsEvent<'academy_subscribed'> {
  constructor(params?: EventParams) {
    super('academy_subscribed', params);
  }
}

export class OfferRedeemedEvent extends AnalyticsEvent<'velkora_offer_redeemed'> {
  constructor(params?: EventParams) {
    super('velkora_offer_redeemed', params);
  }
}

export class VelkoraFamilyAnsweredEvent extends AnalyticsEvent<'velkora_family_request_answered'> {
  constructor(params?: EventParams) {
    super('velkora_family_request_answered', params);
  }
}

/** What the reports know of the person at the phone. */
export abstract class UserProperty<Name extends UserProperties = UserProperties> {
  protected constructor(
    readonly userProperty: Name,
    readonly userPropertyValue: UserPropertyValues,
  ) {}
}

export class IsMemberUserProperty extends UserProperty<UserProperties.IS_MEMBER> {
  constructor(value: UserPropertyValues.TRUE | UserPropertyValues.FALSE) {
    super(UserProperties.IS_MEMBER, value);
  }
}

export class CountryUserProperty extends UserProperty<UserProperties.COUNTRY> {
  constructor(value: UserPropertyValues) {
    super(UserProperties.COUNTRY, value);
  }
}
