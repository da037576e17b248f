import type { ReactNode } from 'react';

import type { Countries } from '@/core/enums';
import { useCountry } from '@/core/hooks';

interface CountrySpecificProps {
  availableCountry: Countries | Countries[];
  children: ReactNode;
}

/** Shows its content in the given countries only. */
export default function CountrySpecific({ availableCountry, children }: CountrySpecificProps) {
  const { country } = useCountry();
  return country && [availableCountry].flat().includes(country) ? children : null;
}
