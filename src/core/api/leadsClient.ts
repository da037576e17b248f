import { config } from '../config';
import { leadSession } from '../session';
import { authorize } from './bearer';
import { HttpClient } from './http';

declare module './http' {
  interface RequestSettings {
    /** How often the request has been sent again. */
    __retryCount?: number;
  }
}

const RETRIES = 3;

/** The client of the main API's part for people who are no members yet. */
export const LeadsAxios = new HttpClient({ baseURL: `${config.SERVER_URL}/api/v1/leads` });

LeadsAxios.interceptors.request.use(request =>
  authorize(request, leadSession.current?.accessToken),
);

LeadsAxios.interceptors.response.use(undefined, async failure => {
  const { config: request, response } = failure;
  // A guest's wrong code ends no session, nor does a late refusal that of the next lead.
  const isOfThisSession =
    request?.headers.authorization === `Bearer ${leadSession.current?.accessToken}`;
  if (response?.status === 401 && isOfThisSession) await leadSession.current?.handleUnauthorized();
  const sentAgain = request?.__retryCount ?? 0;
  if (request && !request.once && response && response.status >= 500 && sentAgain < RETRIES) {
    return LeadsAxios.request({ ...request, __retryCount: sentAgain + 1 });
  }
  throw failure;
});
