import { config } from '../config';
import { HttpClient } from './http';
import { renewal } from './mainClient';
import { authorizeMember, isSignedIn } from './memberTokens';
import { reportFailure } from './reportFailure';

/** A client that sends the member's access token, and has the main client refresh it. */
function createMemberClient(baseURL: string, reportedAs: string): HttpClient {
  const client = new HttpClient({ baseURL });

  client.interceptors.request.use(request => authorizeMember(request));
  client.interceptors.response.use(undefined, async failure => {
    reportFailure(reportedAs, failure);
    const { config: request, response } = failure;
    if (!request || !response) throw failure;
    if (response.status !== 401 || !isSignedIn()) throw response;

    await renewal.renewFor(request, {});
    // Not through this client: a second refusal is final.
    return new HttpClient().request(authorizeMember(request));
  });
  return client;
}

export const ETicketingAxios = createMemberClient(config.TV_SERVER_URL, 'ETICKETING_AXIOS');
export const newSrsAxios = createMemberClient(config.SRS_NEW_SERVER_URL, 'SRS_AXIOS');
export const tokenAccessControlAxios = createMemberClient(config.TV_SERVER_URL, 'SRS_AXIOS');
