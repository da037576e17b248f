import { makeObservable, observable, observableRef } from 'mobx';

/** What a store holds; its operations are arrow functions and don't count. */
export const fieldsOf = (store: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(store).filter(([, value]) => typeof value !== 'function'));

/**
 * Makes every field of a store observable, those of the classes it extends included, which
 * `makeAutoObservable` refuses to do. Those named in `wholly` only change as a whole.
 */
export function observeFields<S extends object>(store: S, wholly: (keyof S)[] = []): void {
  const fields = Object.keys(fieldsOf(store));
  const kindOf = (name: string) => (wholly.includes(name as keyof S) ? observableRef : observable);
  makeObservable<object>(store, Object.fromEntries(fields.map(name => [name, kindOf(name)])));
}
