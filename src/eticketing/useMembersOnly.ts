import { useEffect, useState } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { navigationStore } from '@/core/navigation';

/** Sends those who can't buy to the sign-in, which leads back to the e-ticketing home. */
export function useMembersOnly(): boolean {
  const [isMember] = useState(memberStore.isLoggedIn);
  useEffect(() => {
    if (isMember) return;
    navigationStore.setRedirectRoute('ETicketingHomeScreen');
    navigationStore.replaceRoute('login');
  }, [isMember]);
  return isMember;
}
