import http from 'node:http';

import type { Request, RequestHandler } from 'express';

import type { Club } from './club';
import { bearer } from './http';

/** Makes matching requests fail. Without `path` and `member` every request matches. */
export interface Fault {
  /** Part of the request's path. */
  path?: string | RegExp;
  method?: string;
  /** A membership id. */
  member?: string;
  /** How many requests it takes; all of them when absent. */
  times?: number;
  /** The request waits so many milliseconds first. */
  delay?: number;
  status?: number;
  body?: unknown;
  /** Sent as it stands in place of a body, such as an error page. */
  text?: string;
  /** The request's token counts as expired from now on. */
  expired?: boolean;
  /** The request is never answered. */
  noAnswer?: boolean;
  /** The connection breaks without an answer. */
  disconnect?: boolean;
  /** The request does its work, but the connection breaks before the answer is there. */
  answerLost?: boolean;
  /** The same, after which the phone or browser sends the request again by itself. Needs `times`. */
  resent?: boolean;
}

interface SeenRequest {
  method: string;
  path: string;
  query: Record<string, unknown>;
  headers: Record<string, unknown>;
  body: unknown;
  status?: number;
}

const KEPT = 2000;

const isIn = (path: string, part: string | RegExp) =>
  typeof part === 'string' ? path.includes(part) : part.test(path);

const sendCopy = ({ method, headers, body, originalUrl, socket }: Request) =>
  new Promise(resolve => {
    const text = headers['content-type'] ? JSON.stringify(body) : '';
    const length = String(Buffer.byteLength(text));
    const settings = { method, headers: { ...headers, 'content-length': length } };
    const address = `http://localhost:${socket.localPort}${originalUrl}`;
    http.request(address, settings, answer => answer.resume().on('end', resolve)).end(text);
  });

/** Lets tests and developers break the backend on purpose and read what it was asked. */
export class FaultDesk {
  faults: Fault[] = [];
  requests: SeenRequest[] = [];

  constructor(private readonly club: () => Club) {}

  clear(): void {
    this.faults = [];
    this.requests = [];
  }

  readonly handler: RequestHandler = async (request, response, next) => {
    const seen: SeenRequest = {
      method: request.method,
      path: request.path,
      query: request.query,
      headers: request.headers,
      body: request.body,
    };
    this.requests.push(seen);
    if (this.requests.length > KEPT) this.requests.shift();
    response.on('finish', () => (seen.status = response.statusCode));
    // Whoever waits for all requests to end must not wait for a broken one.
    response.on('close', () => (seen.status ??= 500));

    const fault = this.take(request);
    if (fault?.delay) await new Promise(resolve => setTimeout(resolve, fault.delay));
    if (fault?.noAnswer) return;
    if (fault?.disconnect) {
      request.socket.destroy();
      return;
    }
    if (fault?.answerLost) {
      response.end = () => {
        seen.status = response.statusCode;
        request.socket.destroy();
        return response;
      };
    }
    if (fault?.resent) await sendCopy(request);
    if (fault?.expired) this.expire(request);
    if (fault?.text !== undefined) {
      response.status(fault.status ?? 200).send(fault.text);
      return;
    }
    if (fault?.status) {
      response.status(fault.status).json(fault.body ?? { message: 'Made to fail' });
      return;
    }
    next();
  };

  private take(request: Request): Fault | undefined {
    const owner = this.club().tokens.get(bearer(request) ?? '')?.owner;
    const fault = this.faults.find(
      ({ path, method, member, times }) =>
        (times === undefined || times > 0) &&
        (!path || isIn(request.path, path)) &&
        (!method || request.method === method) &&
        (!member || member === owner),
    );
    if (fault?.times) fault.times -= 1;
    return fault;
  }

  private expire(request: Request): void {
    const token = this.club().tokens.get(bearer(request) ?? '');
    if (token) token.expired = true;
  }
}
