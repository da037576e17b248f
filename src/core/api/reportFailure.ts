import { memberSession } from '../session';
import { trackException } from '../telemetry';
import type { HttpFailure } from './http';

/** Tells the telemetry service which of a client's requests failed, and whose it was. */
export const reportFailure = (client: string, failure: HttpFailure): void =>
  trackException(client, {
    ...failure,
    // An error's own message stays behind when its fields are copied.
    message: failure.message,
    user: memberSession.current?.user,
  });
