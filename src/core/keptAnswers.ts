import { getAtom, getObserverTree, isObservableProp, runInAction, type IObserverTree } from 'mobx';

import { signedOut } from './session';

type Values = (readonly [field: string, value: unknown])[];

/** What the fields of the stores held before their newest answers. */
const replaced = new Map<object, Map<string, unknown>>();
signedOut.listen(() => replaced.clear());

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
  replaced.set(store, new Map([...(replaced.get(store) ?? []), ...changed()]));
}

/**
 * Begins to watch which answers a page draws. The page calls what this returns when it can't draw one of them,
 * and gets how to let go of them; other pages keep theirs.
 */
export function watchAnswers(): () => () => void {
  const drawnElsewhere = new Map(keptFields().map(({ atom, viewers }) => [atom, viewers]));
  return () => {
    const drawnHere = keptFields().filter(
      ({ atom, viewers }) => viewers > (drawnElsewhere.get(atom) ?? 0),
    );
    return () =>
      runInAction(() => {
        for (const { store, field, before } of drawnHere) {
          Reflect.set(store, field, before);
          replaced.get(store)?.delete(field);
        }
      });
  };
}

const keptFields = () =>
  [...replaced].flatMap(([store, fields]) =>
    [...fields]
      .filter(([field]) => isObservableProp(store, field))
      .map(([field, before]) => ({
        store,
        field,
        before,
        atom: getAtom(store, field),
        viewers: viewersOf(getObserverTree(store, field)),
      })),
  );

/** How many parts of the screens draw it, be it by way of something computed. */
const viewersOf = ({ observers = [] }: IObserverTree): number =>
  observers.reduce((sum, observer) => sum + (observer.observers ? viewersOf(observer) : 1), 0);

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
