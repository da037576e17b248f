import { config, valuesIn } from '@/core/config';

/**
 * The push topics of the branches, by the branch's number in the club's own systems. Phones may still
 * hold the topic of a branch that has closed since, so the setting never loses one.
 */
export const BRANCHES_FIREBASE_TOPICS = valuesIn(config.BRANCH_TOPICS).map(entry => {
  const [topic, tvkBranchId] = entry.split(/\s+/);
  return [topic, Number(tvkBranchId)] as const;
});
