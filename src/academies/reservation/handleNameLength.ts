const LONGEST = 11;

/** A name that fits beside its label. */
export const handleNameLength = (name = ''): string =>
  name.length > LONGEST ? `${name.slice(0, LONGEST)}...` : name;
