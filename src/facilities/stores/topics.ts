/**
 * The push topics of the branches, by the branch's number in the club's own systems. Phones may still
 * hold the topic of a branch that has closed since, so none is ever taken out.
 */
export const BRANCHES_FIREBASE_TOPICS: [topic: string, tvkBranchId: number][] = [
  ['FAVORITE_BRANCH_ALEXANDRIA', 0],
  ['FAVORITE_BRANCH_GIZA', 1],
  ['FAVORITE_BRANCH_MAADI', 2],
  ['FAVORITE_BRANCH_ZAMALEK', 3],
  ['FAVORITE_BRANCH_NEW_CAIRO_1', 4],
  ['FAVORITE_BRANCH_NEW_CAIRO_2', 5],
  ['FAVORITE_BRANCH_NAIROBI', 6],
  ['FAVORITE_BRANCH_PORT_LOUIS', 7],
  ['FAVORITE_BRANCH_HURGHADA', 9],
];
