import { useMemo, type ReactNode } from 'react';

import type { Countries, Languages } from '../enums';
import { useCountry, useLanguage } from '../hooks';
import { memberSession } from '../session';
import { Connections } from './connections';
import { alpha2ToAlpha3 } from './countryCode';
import { HTTPMethods } from './ExtendedAxios';

const { LeadsAxios, tavrosaAxios } = Connections;

/** Has every request of the main API tell the app's language and country. */
export function tellConnections(language: Languages, country: Countries | undefined): void {
  tavrosaAxios.updateDefaultHeaders({ 'Accept-Language': language });
  LeadsAxios.headers['accept-language'] = language;
  memberSession.current?.setLocalLanguage(language);
  if (!country) return;
  tavrosaAxios.updateDefaultParams({
    availableCountries: { value: alpha2ToAlpha3(country), methods: [HTTPMethods.GET] },
  });
}

/**
 * Keeps the main API informed. It does so while drawing, since the components inside ask for their
 * texts before an effect of this one would run.
 */
export function ConnectionsProvider({ children }: { children: ReactNode }) {
  const { language } = useLanguage();
  const { country } = useCountry();

  useMemo(() => tellConnections(language, country), [language, country]);
  return children;
}
