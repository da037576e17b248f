import type { Backend } from '../../server';

/** A request that changes something at the club, and the press that sends it. */
export interface Change {
  /** The route, as the backend names it: "main PUT /auth/password". */
  route: string;
  /** Who is signed in, where it isn't the main member of Egypt; nobody for `null`. */
  member?: string | null;
  /** What lies before the press. */
  prepare?(backend: Backend): unknown;
  /** What the screen calls. */
  press(backend: Backend): unknown;
  /** Nobody can look whether it is done, so the member reads that it may be, or the text of this key. */
  isUnknown?: boolean | string;
  /**
   * Nor can anybody tell whether the club refuses a copy of the request, which then reads like any refusal. The
   * text of a key may follow, which helps whoever has read it.
   */
  isCopyRefused?: boolean | string;
  /** A further press sends the same once more, which changes nothing. */
  isRepeatable?: boolean;
}
