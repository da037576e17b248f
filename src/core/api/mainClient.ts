import { showError } from '../banner';
import { config } from '../config';
import { memberSession } from '../session';
import { translate } from '../texts';
import { AuthStatus, authEvent } from './authStatus';
import { Endpoints } from './endpoints';
import { ExtendedAxios, type Body } from './ExtendedAxios';
import type { HttpFailure, OutgoingRequest, RequestSettings } from './http';
import {
  authorizeMember,
  isSignedIn,
  keepTokens,
  TOKEN_TIMEOUT,
  type RefreshAnswer,
} from './memberTokens';
import { heedServer } from './serverOrders';

declare module './http' {
  interface RequestSettings {
    /** How often the request may still be sent again. */
    remainingRetries?: number;
    /** See `ONCE`. */
    once?: boolean;
    /** Marks the refresh of the access token, for which the other requests wait. */
    isRefreshing?: boolean;
  }
}

const RETRIES = 2;

/**
 * The settings of a request that takes money, spends points, books or draws a prize: the server may have
 * done it before it failed, so it goes out anew only after a 401, which did nothing.
 *
 *     tavrosaAxios.httpPost(paymentsEndpoints.createOrder, order, ONCE)
 */
export const ONCE: RequestSettings = { once: true };

/** Refusals that may pass by themselves; any other of the four hundreds is the server's last word. */
const PASSING = [408, 429];

const isFinal = (status: number, { once }: RequestSettings): boolean =>
  once || (status >= 400 && status < 500 && !PASSING.includes(status));

/** The pause before a request is sent again, in milliseconds. */
export const resending = { pause: 1000 };

/** The client of the club's main API; its calls resolve with the answer's body. */
export const tavrosaAxios = new ExtendedAxios({
  // Uploads on poor lines take their time.
  axiosRequestConfig: { baseURL: `${config.SERVER_URL}/api/v1`, timeout: 100_000_000 },
  defaultHeaders: { 'Cache-Control': 'no-cache' },
  requestInterceptor: { onFulfilled: prepareRequest },
  responseInterceptor: { onRejected: processFailedRequest },
});

async function prepareRequest(request: OutgoingRequest): Promise<OutgoingRequest> {
  if (authEvent.status === AuthStatus.AUTHORIZING && !request.isRefreshing) await refreshEnded();
  // The other clients' refreshes pass here too, and theirs is not the access token.
  const isRefresh = request.url?.endsWith(Endpoints.refreshTokenRequest);
  // On a line that has fallen silent a sign-in or a payment would keep its button dead for good.
  const isAwaited = request.once || request.url?.startsWith('/auth/');
  return authorizeMember(isAwaited ? { ...request, timeout: TOKEN_TIMEOUT } : request, isRefresh);
}

async function processFailedRequest(failure: HttpFailure): Promise<unknown> {
  await heedServer(failure);

  const { config: request, response } = failure;
  // Without an answer there was no connection, or the refresh for which the request waited has failed.
  if (!request || !response) throw failure;
  const isRefused = response.status === 401;
  const isLast = request.remainingRetries === 0;

  if (request.isRefreshing) {
    if (authEvent.status !== AuthStatus.AUTHORIZING) throw failure; // Signed out meanwhile.
    if (!isLast && (!isRefused || isOvertaken(request))) return resend(request);
    await endSession();
    throw failure;
  }
  if (isLast) throw failure;
  if (!isRefused) {
    if (isFinal(response.status, request)) throw failure;
    return resend(request);
  }
  if (authEvent.status === AuthStatus.UNAUTHORIZED || !isSignedIn()) throw failure;
  if (authEvent.status === AuthStatus.AUTHORIZING) await refreshEnded();
  else await refresh();
  return resend(request);
}

/** Another client has traded the refresh token meanwhile, so that its refusal ends no session. */
const isOvertaken = ({ headers }: OutgoingRequest): boolean =>
  headers.authorization !== `Bearer ${memberSession.current?.getRefreshToken()}`;

/** Trades the refresh token for a new access token; the body is what the asking service wants in it. */
export const renewTokens = (body: unknown, settings?: RequestSettings): Promise<void> =>
  keepTokens(
    tavrosaAxios.httpPost<Body<RefreshAnswer>>(Endpoints.refreshTokenRequest, body, settings),
  );

/** Waits for the refresh that is under way, and fails with it. */
async function refreshEnded(): Promise<void> {
  if ((await authEvent.outcome()) === AuthStatus.UNAUTHORIZED) throw new Error('UNAUTHORIZED');
}

/** Sends a request once more; what comes of it passes through the same handling again. */
async function resend(request: OutgoingRequest): Promise<unknown> {
  await new Promise(resolve => setTimeout(resolve, resending.pause));
  return tavrosaAxios.instance.request({
    ...request,
    remainingRetries: (request.remainingRetries ?? RETRIES) - 1,
  });
}

/** Asks for a new access token, while all other requests wait for the outcome. */
async function refresh(): Promise<void> {
  authEvent.emit(AuthStatus.AUTHORIZING);
  try {
    await renewTokens(undefined, { isRefreshing: true });
  } catch (failure) {
    // Whoever is still signed in, since the server said nothing, may try again with the next request.
    if (authEvent.status === AuthStatus.AUTHORIZING) {
      authEvent.emit(AuthStatus.UNAUTHORIZED);
      authEvent.emit(AuthStatus.AUTHORIZED);
    }
    throw failure;
  }
  authEvent.emit(AuthStatus.AUTHORIZED);
  memberSession.current?.unsuspendUser().catch(() => {});
}

/** The server refuses the refresh token: the member has to sign in again. */
async function endSession(): Promise<void> {
  authEvent.emit(AuthStatus.UNAUTHORIZED);
  await memberSession.current?.logout();
  showError(translate('TOKEN_SESSION_EXPIRED'));
}
