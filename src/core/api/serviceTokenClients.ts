import { config } from '../config';
import { authorize } from './bearer';
import { Endpoints } from './endpoints';
import { HttpClient, type HttpFailure } from './http';
import { reportFailure } from './reportFailure';

interface ServiceLogin {
  logIn(): Promise<string>;
  /**
   * Whether a failure with this status makes the next request sign in again. Without it every request
   * signs in for itself.
   */
  isSpentAfter?(status: number | undefined): boolean;
  /** The name under which failures are reported, where they are. */
  reportedAs?: string;
}

/** A client that signs in to its service as the app, not as the member. */
function createServiceClient(
  baseURL: string,
  { logIn, isSpentAfter, reportedAs }: ServiceLogin,
): HttpClient {
  const client = new HttpClient({ baseURL });
  let token: string | undefined;

  client.interceptors.request.use(async request => {
    if (!isSpentAfter) return authorize(request, await logIn());
    token ??= await logIn();
    return authorize(request, token);
  });
  client.interceptors.response.use(undefined, async failure => {
    if (reportedAs) reportFailure(reportedAs, failure);
    const { config: request, response } = failure;
    if (isSpentAfter?.(response?.status)) token = undefined;
    // A failed login comes by here too, and carries no token.
    if (!isSpentAfter || !isRefused(response?.status) || !request?.headers.authorization) {
      throw response ?? failure;
    }
    token = await logIn();
    // Not through this client: a second refusal is final.
    return new HttpClient().request(authorize(request, token)).catch((again: HttpFailure) => {
      throw again.response ?? again;
    });
  });
  return client;
}

type LoginAnswer = { token: string; access_token: string };

const logInAt = async (baseURL: string, path: string, credentials: unknown) =>
  (await new HttpClient({ baseURL }).post<LoginAnswer>(path, credentials)).data;

const isRefused = (status: number | undefined) => status === 401;

export const srsAxios = createServiceClient(config.TV_SERVER_URL, {
  logIn: async () => {
    const credentials = new URLSearchParams({
      username: config.TV_SERVER_USERNAME,
      password: config.TV_SERVER_PASSWORD,
      grant_type: config.TV_SERVER_GRANT,
    });
    return (await logInAt(config.TV_SERVER_URL, '/SRS/Login', credentials)).access_token;
  },
  isSpentAfter: isRefused,
});

export const AccessControlAxios = createServiceClient(config.TV_SERVER_URL, {
  logIn: async () => {
    const credentials = {
      EmailOrSAPNumber: config.ACCESS_CONTROL_LOGIN_ID,
      Password: config.ACCESS_CONTROL_LOGIN_PASSWORD,
    };
    return (await logInAt(config.TV_SERVER_URL, '/AccessControl/Login', credentials)).token;
  },
  isSpentAfter: isRefused,
});

export const shippingAxiosInstance = createServiceClient(config.SHIPING_SERVER_URL, {
  logIn: async () => {
    const path = '/api/Shipping/Authenticate?shippingMethod=0';
    const credentials = {
      username: config.SHIPING_API_EMAIL,
      password: config.SHIPING_API_PASSWORD,
    };
    return (await logInAt(config.SHIPING_SERVER_URL, path, credentials)).token;
  },
  isSpentAfter: () => true,
});

/** The member database hands out a token for each request. */
export const MdbTavrosaAPIC = createServiceClient(config.MDB_APIC_SERVER_URL, {
  logIn: async () => {
    const credentials = {
      EmailOrSAPNumber: config.TAVROSA_ACCESS_CONTROL_USERNAME,
      password: config.TAVROSA_ACCESS_CONTROL_PASSWORD,
    };
    const path = Endpoints.getServiceToken();
    return (await logInAt(config.MDB_APIC_SERVER_URL, path, credentials)).token;
  },
  reportedAs: 'MDB_AXIOS',
});
