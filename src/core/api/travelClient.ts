import { config } from '../config';
import { memberSession, tripFailures } from '../session';
import { HttpClient, HttpFailure, type HttpAnswer, type RequestSettings } from './http';
import { renewal } from './mainClient';
import { authorizeMember, isSignedIn } from './memberTokens';

declare module './http' {
  interface RequestSettings {
    /** The request has been sent again after a refresh; another refusal is final. */
    _retry?: boolean;
  }
}

/** The client of trips, camps and points. */
export const tavrosaAPIC = new HttpClient({ baseURL: config.APIC_SERVER_URL });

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
    // The body is asked for when the renewal leaves.
    await renewal.renewFor(request, () => ({
      refreshToken: memberSession.current?.getRefreshToken(),
    }));
    return tavrosaAPIC.request({ ...request, _retry: true });
  }
  const settled = tripFailures.current?.answerFor(failure);
  if (!settled) throw failure;
  settledFailure = failure;
  return settled.value;
});
