import { images } from '@/assets/images';
import { Countries } from '@/core/enums';

import { SHORTEST_PASSWORD } from './passwordRules';

/** What stands before the membership number in the identifiers of a country. */
export function getCountryPlaceholder(country: Countries | undefined): string {
  if (country === Countries.KENYA) return 'KEN';
  return country === Countries.EGYPT ? '' : 'TVQ';
}

/** A membership card of the country, to show where its numbers stand. */
export function getCountryCardImage(country: Countries | undefined) {
  if (country === Countries.KENYA) return images.KenyaID;
  return country === Countries.EGYPT ? images.IDExample : images.gulfID;
}

/** The sequence number within the membership is written in digits alone. */
export const isSequenceNumber = (text: string): boolean => /^\d+$/.test(text);

interface LoginForm {
  membershipNumber: string;
  sequenceNumber: string;
  password: string;
}

export const canLogIn = ({ membershipNumber, sequenceNumber, password }: LoginForm): boolean =>
  membershipNumber !== '' &&
  isSequenceNumber(sequenceNumber) &&
  password.length >= SHORTEST_PASSWORD;

/** The membership number as the sign-in form takes it, which is what a password manager remembers. */
export const numberOf = (membershipId: string, country: Countries | undefined): string =>
  membershipId.slice(getCountryPlaceholder(country).length);
