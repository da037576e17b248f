import { memberSession } from '../session';
import type { Body } from './ExtendedAxios';

/** How long a server may take to hand out a token, in milliseconds. */
export const TOKEN_TIMEOUT = 100_000;

export interface RefreshAnswer {
  accessToken: string;
  /** Empty while the old one stays valid. */
  refreshToken?: string;
}

export const isSignedIn = (): boolean =>
  Boolean(memberSession.current?.getAccessToken() || memberSession.current?.getRefreshToken());

/**
 * Keeps the tokens of a refresh for the next requests. An answer that comes after the member has
 * signed out is dropped, since it would sign them in again.
 */
export async function keepTokens(answer: Promise<Body<RefreshAnswer>>): Promise<void> {
  const session = memberSession.current;
  if (!session) throw new Error('Nobody is signed in');
  const { accessToken, refreshToken } = (await session.whileSignedIn(answer)).data;
  if (!accessToken) throw new Error('The refresh brought no token');
  if (refreshToken) session.setRefreshToken(refreshToken);
  await session.whileSignedIn(session.setAccessToken(accessToken));
}
