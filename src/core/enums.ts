export enum Languages {
  AR = 'ar',
  EN = 'en',
  EN_KEN = 'en_ken',
}

export enum Countries {
  EGYPT = 'EG',
  KENYA = 'KE',
  MAURITIUS = 'MU',
}

/** The club's services name countries by these codes; Mauritius has none. */
export enum CountriesAlpha3Code {
  EGYPT = 'EG',
  KENYA = 'KE',
}

/** The state of one store operation. */
export enum LoadingState {
  IDLE,
  LOADING,
  SUCCESS,
  ERROR,
}

/** The code of a payment method in request bodies. */
export enum PaymentMethod {
  Cash = 1,
  Fawry,
  PayMob,
  Points,
  Visa,
}

export enum PaymentMethodCodes {
  Fawry = 'F',
  Paymob = 'P',
  Points = 'LP',
}

export enum AccessLevel {
  FULL = 'full',
  LIMITED = 'limited',
}

export enum TvkKycStatus {
  ACCEPTED = 'Accepted',
  POSTED = 'Posted',
  REJECTED = 'Rejected',
  REQUEST_RESENT = 'Request Resent',
  LIMITED_USER_BLOCKED = 'LIMITED_USER_BLOCKED',
}

/** The value of a feature switch of the build; a feature is on only when its switch says "enabled". */
export enum FeatureAvailablity {
  ENABLED = 'enabled',
  DISABLED = 'disabled',
}

const isValueOf =
  <E extends string>(values: Record<string, E>) =>
  (value: unknown): value is E =>
    Object.values(values).includes(value as E);

export const isLanguage = isValueOf(Languages);
export const isCountry = isValueOf(Countries);
