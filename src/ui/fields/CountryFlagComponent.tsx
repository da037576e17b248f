import { translate } from '@/core/texts';

import { Flag } from './Flag';

interface CountryFlagProps {
  /** A two-letter code. */
  country: string;
  size?: number;
}

/** The flag of one of the app's countries. */
export const CountryFlagComponent = ({ country, size = 20 }: CountryFlagProps) => (
  <Flag country={country} height={size} accessibilityLabel={translate(`COUNTRIES_${country}`)} />
);
