import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { logout } from '@/account/signIn/logout';
import { AuthStatus, authEvent } from '@/core/api/authStatus';

import type { Backend } from '../server';

/** The app's own session, into which a member comes without a sign-in form. */
export class TestSession {
  constructor() {
    account.start?.();
  }

  get accessToken() {
    return memberStore.accessToken;
  }
  set accessToken(token: string | undefined) {
    memberStore.accessToken = token;
  }
  get refreshToken() {
    return memberStore.refreshToken;
  }
  set refreshToken(token: string | undefined) {
    memberStore.refreshToken = token;
  }
  get signOuts() {
    return memberStore.signOuts;
  }
  set signOuts(count: number) {
    memberStore.signOuts = count;
  }

  signIn({ club }: Backend, membershipId = '1001_1'): void {
    const person = club.person(membershipId);
    if (!person) throw new Error(`Nobody is ${membershipId}`);
    Object.assign(this, club.signIn(person));
    memberStore.user = { membershipId };
    memberStore.membership_id = membershipId;
    authEvent.emit(AuthStatus.AUTHORIZED);
  }

  readonly signOut = logout;
}
