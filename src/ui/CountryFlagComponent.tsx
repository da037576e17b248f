import type { StyleProp, ViewStyle } from 'react-native';

import { translate } from '@/core/texts';

import { Flag } from './Flag';

interface CountryFlagProps {
  /** A two-letter code. */
  country: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** The flag of one of the app's countries. */
export const CountryFlagComponent = ({
  country,
  size = 20,
  style = { marginEnd: 10 },
}: CountryFlagProps) => (
  <Flag
    country={country}
    height={size}
    style={style}
    accessibilityLabel={translate(`COUNTRIES_${country}`)}
  />
);
