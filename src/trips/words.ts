import { writeAmount, type Amount } from '@/core/money';
import { translate } from '@/core/texts';
import { isRTL } from '@/platform/direction';

import type { Named, Trip } from './types';

/** A name in the layout's language, else in the one that there is. */
export const nameOf = ({ nameEnglish, nameArabic }: Named = {}): string =>
  (isRTL ? nameArabic || nameEnglish : nameEnglish || nameArabic) ?? '';

export const titleOf = ({ tripTitleEnglish, tripTitleArabic }: Partial<Trip> = {}): string =>
  nameOf({ nameEnglish: tripTitleEnglish, nameArabic: tripTitleArabic });

/** The service writes the name of trips with a stay with one m, and tells them apart by it. */
export const STAY = 'Accomodation';

export const kindOf = ({ tripType }: Trip): string =>
  !isRTL && tripType?.nameEnglish === STAY ? 'Accommodation' : nameOf(tripType);

export const picturesOf = ({ tripPhoto = [] }: Partial<Trip>): string[] =>
  tripPhoto.map(({ tripPhoto1 }) => tripPhoto1);

/** "750 EGP" */
export const price = (amount: Amount): string => `${writeAmount(amount)} ${translate('EGP')}`;

/** The day of a time as the service writes it. */
export const dayOf = (time = ''): string => time.slice(0, 10);
