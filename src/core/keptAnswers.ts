import { runInAction } from 'mobx';

type Values = (readonly [field: string, value: unknown])[];

/** What changed in a store when it kept an answer, as it was before. */
interface Replaced {
  store: object;
  before: Values;
  at: number;
}

const REMEMBERED = 20;
let newest: Replaced[] = [];

/** A store's own fields, without its methods. */
export const fieldsOf = <S extends object>(store: S): (keyof S & string)[] =>
  (Object.keys(store) as (keyof S & string)[]).filter(field => typeof store[field] !== 'function');

/**
 * Lets a store keep an answer, as its lists allow: no list at all is an empty one, and an answer that
 * brings something else in a list's place is a failure, after which all is as it was.
 */
export function keepAnswer(store: object, keep: () => void): void {
  const held: Values = fieldsOf(store).map(field => [field, valueOf(store, field)]);
  const changed = () => held.filter(([field, before]) => valueOf(store, field) !== before);
  try {
    keep();
    for (const [field, before] of changed()) {
      if (!Array.isArray(before)) continue;
      Reflect.set(store, field, listOf(valueOf(store, field)));
    }
  } catch (error) {
    putBack(store, changed());
    throw error;
  }
  newest = [...newest, { store, before: changed(), at: Date.now() }].slice(-REMEMBERED);
}

/** Lets go of the answers that came since then, for a screen that can't draw one of them. */
export const takeBackAnswers = (since: number): void =>
  runInAction(() => {
    for (const { store, before } of newest.filter(({ at }) => at >= since).reverse()) {
      putBack(store, before);
    }
    newest = newest.filter(({ at }) => at < since);
  });

/** A list as the services send it: where there is none it is empty. */
export function listOf<T>(value: T[] | undefined): T[];
export function listOf(value: unknown): unknown[];
export function listOf(value: unknown): unknown[] {
  if (value === undefined) return [];
  if (!Array.isArray(value)) throw new Error('Something else came in place of a list');
  return value;
}

/** A record that has to be there. */
export function recordOf<T extends object>(value: T | undefined): T {
  if (typeof value !== 'object' || Array.isArray(value)) {
    throw new Error('Something else came in place of a record');
  }
  return value;
}

const valueOf = (store: object, field: string): unknown => Reflect.get(store, field);

function putBack(store: object, values: Values): void {
  for (const [field, value] of values) Reflect.set(store, field, value);
}
