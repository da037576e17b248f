import { showError } from '../banner';
import { answerOf } from '../failure';
import { inTime, NotInTime } from '../patience';
import { memberSession, SessionEnded } from '../session';
import { translate } from '../texts';
import { AuthStatus, authEvent } from './authStatus';
import { carries } from './bearer';
import type { Body } from './ExtendedAxios';
import { LIMIT, type HttpFailure, type OutgoingRequest } from './http';
import { isOutdated, isSignedIn } from './memberTokens';

interface RefreshAnswer {
  accessToken: string;
  /** Empty while the old one stays valid. */
  refreshToken?: string;
}

/** Sends the refresh token; the body is what the asking service wants in it. */
type Send = (body: unknown) => Promise<Body<RefreshAnswer>>;

/** Refusals that may pass by themselves; any other of the four hundreds is the server's last word. */
const PASSING = [408, 429];

export const isLastWord = (status = 0): boolean =>
  status >= 400 && status < 500 && !PASSING.includes(status);

/** A firewall's page says nothing of the member. A 401 is the server's in any form. */
function isFromTheWay(failure: unknown): boolean {
  const { status, isPage } = (failure as Partial<HttpFailure>).response ?? {};
  return !!isPage && status !== 401;
}

/**
 * The renewal of the member's access token, one for all clients: a server that replaces refresh tokens
 * refuses the second trade of the same one, and the member would have to sign in again.
 */
export class Renewal {
  private running: { signOuts: number | undefined; trade: Promise<void> } | undefined;

  constructor(private readonly send: Send) {}

  /** Finds a newer token for a request whose own was refused. */
  async renewFor(refused: OutgoingRequest, body?: unknown): Promise<void> {
    const isOld = !carries(refused, memberSession.current?.getAccessToken());
    if (isOld && authEvent.status === AuthStatus.AUTHORIZED) return;
    try {
      await inTime(this.trade(body));
    } catch (failure) {
      if (isOutdated(refused)) throw new SessionEnded();
      // The refused request has done nothing, and may be tried again.
      if (!isLastWord(answerOf(failure)?.status))
        throw new NotInTime('The session was not renewed');
      // Those who were refused together end the session once.
      if (isSignedIn() && authEvent.status !== AuthStatus.UNAUTHORIZED) await endSession();
      throw failure;
    }
  }

  /** What is sent meanwhile waits for the new token, though not for good. */
  async ended(): Promise<void> {
    if (authEvent.status !== AuthStatus.AUTHORIZING) return;
    const outcome = await inTime(authEvent.outcome());
    if (outcome === AuthStatus.UNAUTHORIZED) throw new NotInTime('UNAUTHORIZED');
  }

  /** Trades the refresh token for new tokens. What a refusal means is for the caller to say. */
  trade(body?: unknown): Promise<void> {
    const signOuts = memberSession.current?.signOuts;
    // That of the member before is none of this one's.
    if (this.running && this.running.signOuts === signOuts) return this.running.trade;

    authEvent.emit(AuthStatus.AUTHORIZING);
    const end = (outcome: AuthStatus) => {
      if (this.running !== running) return;
      this.running = undefined;
      // Whoever has signed out or in meanwhile has said how things stand.
      if (authEvent.status !== AuthStatus.AUTHORIZING) return;
      authEvent.emit(outcome);
      // The next refused request may try again.
      authEvent.emit(AuthStatus.AUTHORIZED);
    };
    // One that is never answered gives way to the next at last; should its tokens come, they are kept.
    const trade = inTime(this.exchange(body), LIMIT).then(
      () => end(AuthStatus.AUTHORIZED),
      failure => {
        end(AuthStatus.UNAUTHORIZED);
        throw failure;
      },
    );
    const running = { signOuts, trade };
    this.running = running;
    return trade;
  }

  private async exchange(body: unknown): Promise<void> {
    const session = memberSession.current;
    if (!session) throw new Error('Nobody is signed in');
    const traded = session.getRefreshToken();
    // A new sign-in of the same member brings tokens of its own, and so does another tab of the browser.
    const isOvertaken = () => session.getRefreshToken() !== traded;
    try {
      const { accessToken, refreshToken } = (await session.whileSignedIn(this.send(body))).data;
      if (!accessToken) throw new Error('The refresh brought no token');
      if (isOvertaken()) return;
      if (refreshToken) session.setRefreshToken(refreshToken);
      await session.whileSignedIn(session.setAccessToken(accessToken));
    } catch (failure) {
      if (isFromTheWay(failure)) throw new Error('Something on the way has refused the renewal');
      if (!isLastWord(answerOf(failure)?.status)) throw failure;
      if (!isOvertaken()) await session.takeStoredTokens();
      if (!isSignedIn() || !isOvertaken()) throw failure;
      await this.exchange(body);
    }
    session.unsuspendUser().catch(() => {});
  }
}

/** The server refuses the refresh token: the member has to sign in again. */
async function endSession(): Promise<void> {
  authEvent.emit(AuthStatus.UNAUTHORIZED);
  await memberSession.current?.logout();
  showError(translate('TOKEN_SESSION_EXPIRED'));
}
