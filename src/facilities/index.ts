import type { FeatureArea } from '@/core/area';
import { cardBranch } from '@/core/services';
import { signedOut } from '@/core/session';

import { branchStore } from './stores/BranchStore';

export const facilities: FeatureArea = {
  start() {
    cardBranch.fill(branchStore);
    signedOut.listen(branchStore.forgetMember);
  },
};
