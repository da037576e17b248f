/** The state of the member's access token. */
export enum AuthStatus {
  /** Requests go out at once; a refused token is refreshed. */
  AUTHORIZED,
  /** A refresh is under way, and the main API's requests wait for its outcome. */
  AUTHORIZING,
  /** Signed out, or the refresh failed; a refused token is final. */
  UNAUTHORIZED,
}

type Outcome = Exclude<AuthStatus, AuthStatus.AUTHORIZING>;

/**
 * Where sign-in, sign-out and the refresh tell how the member's access token stands. The status has
 * changed by the time `emit` returns, so that no request slips out in between.
 */
class AuthEvent {
  status = AuthStatus.AUTHORIZED;
  private waiting: ((outcome: Outcome) => void)[] = [];

  emit(status: AuthStatus): void {
    this.status = status;
    if (status === AuthStatus.AUTHORIZING) return;
    const waiting = this.waiting;
    this.waiting = [];
    for (const resolve of waiting) resolve(status);
  }

  /** The outcome of the refresh that is under way. */
  outcome(): Promise<Outcome> {
    return new Promise(resolve => this.waiting.push(resolve));
  }
}

export const authEvent = new AuthEvent();
