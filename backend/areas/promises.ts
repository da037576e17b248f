import type { Promises } from '../http';
import { contentPromises } from './content/promises';
import { eticketingPromises } from './eticketing/promises';
import { sportsPromises } from './sports/promises';

/** Every feature area's promises; a new area adds its line. */
const all: Promises[] = [contentPromises, eticketingPromises, sportsPromises];

export const promises = all.reduce<Promises>((together, area) => {
  for (const [service, routes] of Object.entries(area) as [keyof Promises, object][]) {
    together[service] = { ...together[service], ...routes };
  }
  return together;
}, {});
