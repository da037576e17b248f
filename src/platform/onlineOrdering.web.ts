import { record } from './twin';

/** A browser has no native screens, so the call is only noted. */
export function startOrdering(getUser: () => object, language: 'ar' | 'en'): void {
  record('onlineOrdering', 'startOrdering', getUser(), language);
}
