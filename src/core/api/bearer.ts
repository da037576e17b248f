import type { OutgoingRequest } from './http';

const bearer = (token: string | undefined) => (token ? `Bearer ${token}` : undefined);

/** Puts the token on a request; without one the request carries no such header at all. */
export const authorize = (
  request: OutgoingRequest,
  token: string | undefined,
): OutgoingRequest => ({
  ...request,
  headers: { ...request.headers, authorization: bearer(token) },
});

export const carries = ({ headers }: OutgoingRequest, token: string | undefined): boolean =>
  headers.authorization === bearer(token);
