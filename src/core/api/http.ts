/** The body with which the club's services explain a refusal. */
export interface ErrorBody {
  code?: number | string;
  reason?: string;
  message?: string;
}

/** The settings of one request; hooks and callers may add keys of their own. */
export interface RequestSettings {
  baseURL?: string;
  /** Joined to the base, unless it is a whole address. */
  url?: string;
  method?: string;
  /** Those without a value aren't sent. */
  params?: object;
  headers?: HttpHeaders;
  /** Sent as JSON, unless it is text or a form. A function is asked when the request leaves. */
  data?: unknown;
  /** In milliseconds; without one the request has `LIMIT`. */
  timeout?: number;
  /** Which statuses count as a success; those of the two hundreds by default. */
  validateStatus?(status: number): boolean;
  /** For pages and texts, and for records that go back as they came, fields without a value included. */
  asReceived?: boolean;
}

/** Names in lower case, so that the same header never goes out twice. */
export type HttpHeaders = Record<string, string | undefined>;

/** Settings as they are sent. */
export interface OutgoingRequest extends RequestSettings {
  headers: HttpHeaders;
}

export interface HttpAnswer<T = unknown> {
  status: number;
  headers: HttpHeaders;
  data: T;
  /** Something on the way has answered with a page, such as a firewall. */
  isPage?: boolean;
  config: OutgoingRequest;
}

/** A request that brought no success; without a response the server wasn't reached. */
export class HttpFailure extends Error {
  readonly name = 'HttpFailure';

  constructor(
    message: string,
    readonly config?: OutgoingRequest,
    readonly response?: HttpAnswer<ErrorBody | undefined>,
  ) {
    super(message);
  }
}

/** What a client does with all that passes through it. What a failure hook returns settles the request. */
class Hooks<T> {
  private readonly hooks: ((chain: Promise<T>) => Promise<T>)[] = [];

  use(
    onFulfilled?: (value: T) => T | Promise<T>,
    onRejected?: (failure: HttpFailure) => unknown,
  ): void {
    this.hooks.push(chain => chain.then(onFulfilled, onRejected as (failure: HttpFailure) => T));
  }

  run(start: Promise<T>): Promise<T> {
    return this.hooks.reduce((chain, hook) => hook(chain), start);
  }
}

type Call = <T>(url: string, settings?: RequestSettings) => Promise<HttpAnswer<T>>;
type CallWithBody = <T>(
  url: string,
  data?: unknown,
  settings?: RequestSettings,
) => Promise<HttpAnswer<T>>;

/** An HTTP client with settings and hooks of its own. */
export class HttpClient {
  /** Go with every request that doesn't replace them. */
  headers: HttpHeaders = { accept: 'application/json, text/plain, */*' };
  readonly interceptors = {
    request: new Hooks<OutgoingRequest>(),
    response: new Hooks<HttpAnswer>(),
  };

  constructor(readonly defaults: RequestSettings = {}) {}

  request<T>(settings: RequestSettings): Promise<HttpAnswer<T>> {
    const headers = { ...this.headers, ...lowerCased(settings.headers) };
    const request = { ...this.defaults, ...settings, headers };
    const sent = this.interceptors.request.run(Promise.resolve(request)).then(send);
    return this.interceptors.response.run(sent) as Promise<HttpAnswer<T>>;
  }

  readonly get = this.call('GET');
  readonly delete = this.call('DELETE');
  readonly head = this.call('HEAD');
  readonly post = this.callWithBody('POST');
  readonly put = this.callWithBody('PUT');
  readonly patch = this.callWithBody('PATCH');

  private call(method: string): Call {
    return (url, settings) => this.request({ ...settings, method, url });
  }

  private callWithBody(method: string): CallWithBody {
    return (url, data, settings) => this.request({ ...settings, method, url, data });
  }
}

export const lowerCased = (headers: HttpHeaders = {}): HttpHeaders =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));

/** How long a request may take, in milliseconds: a silent line would keep a button waiting for good. */
export const LIMIT = 100_000;

function send(request: OutgoingRequest): Promise<HttpAnswer> {
  const { method = 'GET', headers, timeout = LIMIT, validateStatus = isSuccess } = request;
  const [body, type] = bodyOf(request.data);
  return new Promise((resolve, reject) => {
    const fail = (message: string) => () => reject(new HttpFailure(message, request));
    const exchange = new XMLHttpRequest();
    exchange.open(method, addressOf(request));
    for (const [name, value] of Object.entries({ 'content-type': type, ...headers })) {
      if (value !== undefined) exchange.setRequestHeader(name, value);
    }
    exchange.onerror = fail('Network Error');
    exchange.onabort = fail('Request aborted');
    // Phones have limits of their own: an iPhone gives up after a minute.
    exchange.ontimeout = fail('The phone gave up waiting');
    if (timeout) {
      // Not the exchange's own limit: on Android that one ends once the server has been reached.
      const limit = setTimeout(() => {
        fail(`timeout of ${timeout}ms exceeded`)();
        exchange.abort();
      }, timeout);
      exchange.onloadend = () => clearTimeout(limit);
    }
    exchange.onload = () => {
      const { status, responseText: text } = exchange;
      const data = parsed(text, request.asReceived);
      // Some of what changes something at the club goes by GET too, and may be answered in words.
      const isQuestion = method === 'GET' && !request.once;
      const answer: HttpAnswer<never> = {
        status,
        // Taken apart only for those who ask, since every start waits for a dozen answers.
        get headers() {
          return headersOf(exchange);
        },
        data: (isPage(data) && !request.asReceived ? undefined : data) as never,
        isPage: isPage(data),
        config: request,
      };
      if (!validateStatus(status)) {
        reject(new HttpFailure(`Request failed with status code ${status}`, request, answer));
      } else if (!request.asReceived && (isPage(data) || (isQuestion && data === text))) {
        // Something on the way has answered in the service's place.
        const noAnswer = { ...answer, status: BAD_GATEWAY, data: undefined };
        reject(new HttpFailure('A text came in place of an answer', request, noAnswer));
      } else resolve(answer);
    };
    exchange.send(body);
  });
}

const BAD_GATEWAY = 502;

const isSuccess = (status: number) => status >= 200 && status < 300;

/** The services send no markup, so that it is a gateway's error, however it begins. */
const isPage = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

function addressOf({ baseURL = '', url = '', params = {} }: RequestSettings): string {
  const isWhole = !baseURL || /^([a-z][a-z\d+.-]*:)?\/\//i.test(url);
  const address = isWhole ? url : [baseURL.replace(/\/+$/, ''), url.replace(/^\/+/, '')].join('/');
  const query = Object.entries(params)
    .flatMap(([name, value]) => pairsOf(name, value))
    .map(pair => pair.map(encodeURIComponent).join('='))
    .join('&');
  if (!query) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}

/** Lists and records are spread over several parameters: `a[]=1&a[]=2`, `a[b]=3`. */
function pairsOf(name: string, value: unknown): [name: string, value: string][] {
  if (value === undefined || value === null) return [];
  if (value instanceof Date) return [[name, value.toISOString()]];
  if (typeof value !== 'object') return [[name, String(value)]];
  return Object.entries(value).flatMap(([key, part]) =>
    pairsOf(`${name}[${Array.isArray(value) ? '' : key}]`, part),
  );
}

/** The body as it is sent, and its type where the browser doesn't know it. */
function bodyOf(data: unknown): [body?: XMLHttpRequestBodyInit, type?: string] {
  const body = typeof data === 'function' ? (data as () => unknown)() : data;
  if (body === undefined || body === null) return [];
  if (body instanceof URLSearchParams) {
    return [body.toString(), 'application/x-www-form-urlencoded;charset=utf-8'];
  }
  // Android sends no text without a type.
  if (typeof body === 'string') return [body, 'text/plain;charset=utf-8'];
  if (body instanceof FormData || body instanceof Blob) return [body];
  return [JSON.stringify(body), 'application/json'];
}

function headersOf(exchange: XMLHttpRequest): HttpHeaders {
  const lines = (exchange.getAllResponseHeaders() ?? '').trim().split(/[\r\n]+/);
  return lowerCased(
    Object.fromEntries(
      lines.map(line => [line.split(':', 1)[0], line.slice(line.indexOf(':') + 1).trim()]),
    ),
  );
}

/**
 * Services don't always name the type of what they send, so whatever reads as JSON is taken for it. An
 * empty answer is none.
 */
function parsed(text: string, asReceived = false): unknown {
  if (!text.trim()) return undefined;
  try {
    const answer = JSON.parse(text) as unknown;
    return asReceived ? answer : withoutGaps(answer);
  } catch {
    return text;
  }
}

/** Some services write null where others leave a field out: here it is left out, of lists too. */
function withoutGaps(value: unknown): unknown {
  if (typeof value !== 'object') return value;
  if (value === null) return undefined;
  if (Array.isArray(value)) return value.filter(entry => entry !== null).map(withoutGaps);
  const record = value as Record<string, unknown>;
  for (const name in record) {
    if (record[name] === null) delete record[name];
    else record[name] = withoutGaps(record[name]);
  }
  return record;
}
