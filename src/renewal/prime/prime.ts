import { config } from '@/core/config';
import type { Countries } from '@/core/enums';
import type { PrimePayments } from '@/payments/PrimePayments';

/** The three banners of the renewal, which the club changes on its content server. */
export const slides = (country: Countries) =>
  [1, 2, 3].map(key => ({
    key,
    image: `${config.TV_URL}/UploadedImages/Renewals/${country}/banner/${key}.png`,
  }));

export const whyVelkoraPrimeList = [1, 2, 3, 4, 5].map(number => ({
  text: `VELKORA_PRIME_FEATURES_${number}`,
}));

/** What both payment stores do for the prime membership. */
export type PrimeStore = Pick<
  PrimePayments,
  | 'getPrimeDetails'
  | 'primeDetails'
  | 'primeError'
  | 'primePaymentLink'
  | 'startPrimePayment'
  | 'isLoadingPrimePaymentStart'
>;
