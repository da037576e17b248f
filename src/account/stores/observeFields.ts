import { makeObservable, observable } from 'mobx';

/** What a store holds; its operations are arrow functions and don't count. */
export const fieldsOf = (store: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(store).filter(([, value]) => typeof value !== 'function'));

/**
 * Makes every field of a store observable, those of the classes it extends included, which
 * `makeAutoObservable` refuses to do.
 */
export function observeFields(store: object): void {
  const fields = Object.keys(fieldsOf(store));
  makeObservable(store, Object.fromEntries(fields.map(name => [name, observable])));
}
