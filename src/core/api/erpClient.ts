import { config } from '../config';
import { HttpClient } from './http';
import { authorizeMember } from './memberTokens';

interface Wrapped {
  statusCode?: number;
  data?: { d?: { results?: unknown[] } };
}

/** The client of the club's ERP; its answers hold the list of results as `data`. */
export const tavrosaERPAxios = new HttpClient({ baseURL: config.ERP_SERVER_URL });

tavrosaERPAxios.interceptors.request.use(request => authorizeMember(request));

tavrosaERPAxios.interceptors.response.use(
  answer => {
    const body = answer.data as Wrapped | undefined;
    if (body?.statusCode !== 200) throw new Error('Failed to connect member data');
    return { ...answer, data: body.data?.d?.results };
  },
  failure => {
    throw failure.response ?? failure;
  },
);
