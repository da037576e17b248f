import type { InternalAxiosRequestConfig } from 'axios';

/** Puts the token on a request; without one the request carries no such header at all. */
export function authorize(
  request: InternalAxiosRequestConfig,
  token: string | undefined,
): InternalAxiosRequestConfig {
  if (token) request.headers.set('Authorization', `Bearer ${token}`);
  else request.headers.delete('Authorization');
  return request;
}
