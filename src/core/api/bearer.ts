import type { OutgoingRequest } from './http';

/** Puts the token on a request; without one the request carries no such header at all. */
export const authorize = (
  request: OutgoingRequest,
  token: string | undefined,
): OutgoingRequest => ({
  ...request,
  headers: { ...request.headers, authorization: token ? `Bearer ${token}` : undefined },
});
