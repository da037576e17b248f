import { memberSession, SessionEnded } from '../session';
import { authorize } from './bearer';
import type { OutgoingRequest } from './http';

declare module './http' {
  interface RequestSettings {
    /** The sign-outs before the request was first sent. */
    signOuts?: number;
  }
}

export const isSignedIn = (): boolean =>
  Boolean(memberSession.current?.getAccessToken() || memberSession.current?.getRefreshToken());

/** Whether the member for whom the request was made has signed out since. */
export const isOutdated = (request: OutgoingRequest | undefined): boolean =>
  request?.signOuts !== undefined && request.signOuts !== memberSession.current?.signOuts;

/** Puts the member's token on a request, which is never sent again in the next member's name. */
export function authorizeMember(request: OutgoingRequest, isRefresh = false): OutgoingRequest {
  if (isOutdated(request)) throw new SessionEnded();
  const session = memberSession.current;
  const token = isRefresh ? session?.getRefreshToken() : session?.getAccessToken();
  return authorize({ ...request, signOuts: session?.signOuts }, token);
}
