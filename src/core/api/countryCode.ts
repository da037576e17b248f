import { Countries, CountriesAlpha3Code } from '../enums';

/** The code by which the club's services know a country; Mauritius has none. */
export function alpha2ToAlpha3(code: string | undefined): CountriesAlpha3Code | undefined {
  const name = Object.entries(Countries).find(([, value]) => value === code)?.[0];
  return CountriesAlpha3Code[name as keyof typeof CountriesAlpha3Code];
}
