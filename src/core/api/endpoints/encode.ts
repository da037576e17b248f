import type { Id } from '../../ids';

/** A value of a query: whatever was typed, it stays one value. */
export const value = (given: Id): string => encodeURIComponent(given);

/**
 * One segment of a path. Typed codes and ids from links must not reach another operation with the
 * member's token; "." and ".." would, since no encoding keeps them from being resolved.
 */
export function segment(given: Id): string {
  if (given === '.' || given === '..') throw new Error(`"${given}" is no id`);
  return encodeURIComponent(given);
}
