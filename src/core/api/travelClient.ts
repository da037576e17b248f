import { showError } from '../banner';
import { config } from '../config';
import { memberSession, tripFailures } from '../session';
import { translate } from '../texts';
import { HttpClient, HttpFailure, type HttpAnswer, type RequestSettings } from './http';
import { renewTokens } from './mainClient';
import { authorizeMember, isSignedIn } from './memberTokens';

declare module './http' {
  interface RequestSettings {
    /** The request has been sent again after a refresh; another refusal is final. */
    _retry?: boolean;
  }
}

/** The client of trips, camps and points. */
export const tavrosaAPIC = new HttpClient({ baseURL: config.APIC_SERVER_URL, timeout: 100_000 });

let settledFailure: HttpFailure | undefined;

/**
 * The same for whoever wants the answer's body, or the failure. The client itself settles some failures:
 * it answers them with `false`, or with the failure as if it were an answer.
 */
export const travelService = {
  get: <T>(path: string, settings?: RequestSettings): Promise<T> =>
    bodyOf(tavrosaAPIC.get<T>(path, settings)),
  post: <T>(path: string, data?: unknown, settings?: RequestSettings): Promise<T> =>
    bodyOf(tavrosaAPIC.post<T>(path, data, settings)),
};

async function bodyOf<T>(request: Promise<HttpAnswer<T> | HttpFailure | false>): Promise<T> {
  const answer = await request;
  // Nothing else can have failed between the settling and this line.
  if (!answer) throw settledFailure;
  if (answer instanceof HttpFailure) throw answer;
  return answer.data;
}

tavrosaAPIC.interceptors.request.use(request => authorizeMember(request));

tavrosaAPIC.interceptors.response.use(undefined, async failure => {
  const { config: request, response } = failure;
  if (request && response?.status === 401 && !request._retry && isSignedIn()) {
    await refreshAuthToken();
    return tavrosaAPIC.request({ ...request, _retry: true });
  }
  const settled = tripFailures.current?.settle(failure);
  if (!settled) throw failure;
  settledFailure = failure;
  return settled.value;
});

async function refreshAuthToken(): Promise<void> {
  try {
    // The body is asked for when the request leaves: it may have waited for another refresh.
    await renewTokens(() => ({ refreshToken: memberSession.current?.getRefreshToken() }));
  } catch (failure) {
    // The main client may have ended the session already, and said so.
    if (failure instanceof HttpFailure && failure.response && isSignedIn()) {
      await memberSession.current?.logout();
      showError(translate('TOKEN_SESSION_EXPIRED'));
    }
    throw failure;
  }
}
