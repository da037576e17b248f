import { config } from '@/core/config';

/**
 * The push topics of the branches, by the branch's number in the club's own systems. Phones may still
 * hold the topic of a branch that has closed since, so the setting never loses one.
 */
export const BRANCHES_FIREBASE_TOPICS = config.BRANCH_TOPICS.split(',').map((entry: string) => {
  const [topic, tvkBranchId] = entry.trim().split(/\s+/);
  return [topic, Number(tvkBranchId)] as const;
});
