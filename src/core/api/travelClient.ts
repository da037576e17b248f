import axios, { type AxiosError } from 'axios';

import { showError } from '../banner';
import { config } from '../config';
import type { ErrorBody } from '../failure';
import { memberSession, tripFailures } from '../session';
import { translate } from '../texts';
import { authorize } from './bearer';
import { Endpoints } from './endpoints';
import type { Body } from './ExtendedAxios';
import { tavrosaAxios } from './mainClient';
import { isSignedIn, keepTokens, TOKEN_TIMEOUT, type RefreshAnswer } from './memberTokens';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The request has been sent again after a refresh; another refusal is final. */
    _retry?: boolean;
  }
}

/** The client of trips, camps and points. */
export const tavrosaAPIC = axios.create({ baseURL: config.APIC_SERVER_URL, timeout: 100_000 });

tavrosaAPIC.interceptors.request.use(request =>
  authorize(request, memberSession.current?.getAccessToken()),
);

tavrosaAPIC.interceptors.response.use(undefined, async (failure: AxiosError<ErrorBody>) => {
  const { config: request, response } = failure;
  if (request && response?.status === 401 && !request._retry && isSignedIn()) {
    await refreshAuthToken();
    return tavrosaAPIC.request({ ...request, _retry: true });
  }
  const settled = tripFailures.current?.settle(failure);
  if (settled) return settled.value;
  throw failure;
});

async function refreshAuthToken(): Promise<void> {
  try {
    await keepTokens(
      tavrosaAxios.httpPost<Body<RefreshAnswer>>(Endpoints.refreshTokenRequest, undefined, {
        timeout: TOKEN_TIMEOUT,
        headers: { 'Content-Type': 'application/json' },
        // Written when the request leaves: it may have waited for another refresh.
        transformRequest: () =>
          JSON.stringify({ refreshToken: memberSession.current?.getRefreshToken() }),
      }),
    );
  } catch (failure) {
    if (axios.isAxiosError(failure) && failure.response) {
      if (isSignedIn()) await memberSession.current?.logout();
      showError(translate('TOKEN_SESSION_EXPIRED'));
    }
    throw failure;
  }
}
