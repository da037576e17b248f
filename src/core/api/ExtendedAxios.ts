import {
  HttpClient,
  lowerCased,
  type HttpAnswer,
  type HttpFailure,
  type HttpHeaders,
  type OutgoingRequest,
  type RequestSettings,
} from './http';

export enum HTTPMethods {
  GET,
  POST,
  PUT,
  DELETE,
  HEAD,
  PATCH,
}

interface DefaultParam {
  value: unknown;
  /** The methods that carry the parameter; all of them when absent. */
  methods?: HTTPMethods[];
}

type DefaultParams = Record<string, DefaultParam>;

/** What every request, or every answer, of a client passes through. */
interface Interceptor<T> {
  onFulfilled?: (passing: T) => T | Promise<T>;
  onRejected?: (failure: HttpFailure) => unknown;
}

interface Options {
  axiosRequestConfig?: RequestSettings;
  defaultHeaders?: HttpHeaders;
  defaultParams?: DefaultParams;
  requestInterceptor?: Interceptor<OutgoingRequest>;
  responseInterceptor?: Interceptor<HttpAnswer>;
}

/** The body in which the main API wraps what it sends. */
export interface Body<T> {
  data: T;
  message?: string;
}

/** An HTTP client with default headers and parameters, whose calls resolve with the answer's body. */
export class ExtendedAxios {
  readonly instance: HttpClient;
  defaultHeaders: HttpHeaders;
  defaultParams: DefaultParams;

  constructor({
    axiosRequestConfig,
    defaultHeaders = {},
    defaultParams = {},
    requestInterceptor,
    responseInterceptor,
  }: Options = {}) {
    this.instance = new HttpClient(axiosRequestConfig);
    this.defaultHeaders = defaultHeaders;
    this.defaultParams = defaultParams;
    this.updateDefaultHeaders({});
    const { request, response } = this.instance.interceptors;
    request.use(requestInterceptor?.onFulfilled, requestInterceptor?.onRejected);
    response.use(responseInterceptor?.onFulfilled, responseInterceptor?.onRejected);
  }

  updateDefaultHeaders(headers: HttpHeaders): void {
    this.defaultHeaders = { ...this.defaultHeaders, ...headers };
    Object.assign(this.instance.headers, lowerCased(this.defaultHeaders));
  }

  updateDefaultParams(params: DefaultParams): void {
    this.defaultParams = { ...this.defaultParams, ...params };
  }

  getMethodParams(method: HTTPMethods): Record<string, unknown> {
    return Object.fromEntries(
      Object.entries(this.defaultParams)
        .filter(([, { methods }]) => !methods || methods.includes(method))
        .map(([name, { value }]) => [name, value]),
    );
  }

  processConfig(method: HTTPMethods, config: RequestSettings = {}): RequestSettings {
    return { ...config, params: { ...this.getMethodParams(method), ...config.params } };
  }

  httpGet<T>(path: string, config?: RequestSettings): Promise<T> {
    return bodyOf(this.instance.get<T>(path, this.processConfig(HTTPMethods.GET, config)));
  }

  httpPost<T>(path: string, body?: unknown, config?: RequestSettings): Promise<T> {
    return bodyOf(this.instance.post<T>(path, body, this.processConfig(HTTPMethods.POST, config)));
  }

  httpPut<T>(path: string, body?: unknown, config?: RequestSettings): Promise<T> {
    return bodyOf(this.instance.put<T>(path, body, this.processConfig(HTTPMethods.PUT, config)));
  }

  httpPatch<T>(path: string, body?: unknown, config?: RequestSettings): Promise<T> {
    return bodyOf(
      this.instance.patch<T>(path, body, this.processConfig(HTTPMethods.PATCH, config)),
    );
  }

  httpDelete<T>(path: string, config?: RequestSettings): Promise<T> {
    return bodyOf(this.instance.delete<T>(path, this.processConfig(HTTPMethods.DELETE, config)));
  }

  async httpHead(path: string, config?: RequestSettings): Promise<HttpHeaders> {
    return (await this.instance.head(path, this.processConfig(HTTPMethods.HEAD, config))).headers;
  }
}

const bodyOf = async <T>(answer: Promise<HttpAnswer<T>>): Promise<T> => (await answer).data;
