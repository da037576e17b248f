import { config, valuesIn } from '@/core/config';

const NAMES = valuesIn(config.CARD_BRANCHES);

/** The branch to which the card goes: the named one if the club knows it, else its first. */
export const renderBranchName = (name: string | undefined): string =>
  name && NAMES.includes(name) ? name : NAMES[0];
