export type Id = string | number;

/** Some services write an id as a text where others write a number. */
export const isSameId = (one: Id | null | undefined, other: Id | null | undefined): boolean =>
  String(one) === String(other);
