import { AuthStatus, authEvent } from '@/core/api/authStatus';
import { memberSession, SessionEnded } from '@/core/session';

import type { Backend } from '../server';

/** A member's session as the API clients need it, without the account area around it. */
export class TestSession {
  accessToken: string | undefined;
  refreshToken: string | undefined;
  signOuts = 0;

  constructor() {
    const getSignOuts = () => this.signOuts;
    memberSession.fill({
      get signOuts() {
        return getSignOuts();
      },
      getAccessToken: () => this.accessToken,
      getRefreshToken: () => this.refreshToken,
      setAccessToken: async token => {
        this.accessToken = token;
      },
      setRefreshToken: token => {
        this.refreshToken = token;
      },
      user: { membershipId: '1001_1' },
      whileSignedIn: async answer => {
        const { signOuts } = this;
        const given = await answer;
        if (signOuts !== this.signOuts) throw new SessionEnded();
        return given;
      },
      logout: this.signOut,
      unsuspendUser: async () => {},
      setLocalLanguage: () => {},
    });
  }

  signIn({ club }: Backend, membershipId = '1001_1'): void {
    const person = club.person(membershipId);
    if (!person) throw new Error(`Nobody is ${membershipId}`);
    Object.assign(this, club.signIn(person));
    authEvent.emit(AuthStatus.AUTHORIZED);
  }

  readonly signOut = async (): Promise<void> => {
    authEvent.emit(AuthStatus.UNAUTHORIZED);
    this.signOuts += 1;
    this.accessToken = undefined;
    this.refreshToken = undefined;
  };
}
