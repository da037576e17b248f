import { useMemo, type ReactNode } from 'react';

import { useCountry, useLanguage } from '../hooks';
import { memberSession } from '../session';
import { Connections } from './connections';
import { alpha2ToAlpha3 } from './countryCode';
import { HTTPMethods } from './ExtendedAxios';

const { tavrosaAxios } = Connections;

/**
 * Keeps the main API informed of the app's language and country. It does so while drawing, since the
 * components inside ask for their texts before an effect of this one would run.
 */
export function ConnectionsProvider({ children }: { children: ReactNode }) {
  const { language } = useLanguage();
  const { country } = useCountry();

  useMemo(() => {
    tavrosaAxios.updateDefaultHeaders({ 'Accept-Language': language });
    memberSession.current?.setLocalLanguage(language);
  }, [language]);

  useMemo(() => {
    if (!country) return;
    tavrosaAxios.updateDefaultParams({
      availableCountries: { value: alpha2ToAlpha3(country), methods: [HTTPMethods.GET] },
    });
  }, [country]);

  return children;
}
