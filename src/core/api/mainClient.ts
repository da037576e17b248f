import { config } from '../config';
import { AuthStatus, authEvent } from './authStatus';
import { Endpoints } from './endpoints';
import { ExtendedAxios } from './ExtendedAxios';
import { LIMIT, type HttpFailure, type OutgoingRequest, type RequestSettings } from './http';
import { authorizeMember, isSignedIn } from './memberTokens';
import { isLastWord, Renewal } from './renewal';
import { heedServer } from './serverOrders';

declare module './http' {
  interface RequestSettings {
    /** How often the request may still be sent again. */
    remainingRetries?: number;
    /** See `ONCE`. */
    once?: boolean;
    /** Marks the renewal of the access token, for which the other requests wait. */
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

/** What gives all clients of the member a new access token. */
export const renewal = new Renewal(body =>
  tavrosaAxios.httpPost(Endpoints.refreshTokenRequest, body, { isRefreshing: true }),
);

async function prepareRequest(request: OutgoingRequest): Promise<OutgoingRequest> {
  // Cut off, it would lose the only tokens that are still good.
  if (request.isRefreshing) return authorizeMember(request, true);
  await renewal.ended();
  const { url, timeout = LIMIT } = request;
  // Anything else on a line that has fallen silent would keep a button or a page waiting for good.
  const isUpload = url === Endpoints.uploadImage;
  return authorizeMember({
    ...request,
    timeout: isUpload ? timeout : Math.min(timeout, LIMIT),
  });
}

async function processFailedRequest(failure: HttpFailure): Promise<unknown> {
  await heedServer(failure);

  const { config: request, response } = failure;
  // Without an answer there was no connection, or the renewal for which the request waited has failed.
  if (!request || !response || request.remainingRetries === 0) throw failure;
  if (response.status === 401) {
    const isFinal = request.isRefreshing || authEvent.status === AuthStatus.UNAUTHORIZED;
    if (isFinal || !isSignedIn()) throw failure;
    await renewal.renewFor(request);
  } else if (request.once || isLastWord(response.status)) throw failure;
  return resend(request);
}

/** Sends a request once more; what comes of it passes through the same handling again. */
async function resend(request: OutgoingRequest): Promise<unknown> {
  await new Promise(resolve => setTimeout(resolve, resending.pause));
  return tavrosaAxios.instance.request({
    ...request,
    remainingRetries: (request.remainingRetries ?? RETRIES) - 1,
  });
}
