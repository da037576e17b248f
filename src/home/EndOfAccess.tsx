import { memberStore } from '@/account/member/MemberStore';
import { LimitedUserEndAccessModel } from '@/auth/welcome/LimitedUserEndAccessModel';
import { uiStore } from '@/core/uiStore';

/** Asks the club once more: the details may be complete by now. */
function tryAgain(): void {
  uiStore.setLimitedUserEndAccessProperty(false);
  memberStore.getCurrentUser().catch(() => {});
}

/** The home of a member whose limited access has ended. */
export default function EndOfAccess() {
  return <LimitedUserEndAccessModel onClose={tryAgain} />;
}
