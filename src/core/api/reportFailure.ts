import type { AxiosError } from 'axios';

import { memberSession } from '../session';
import { trackException } from '../telemetry';

/** Tells the telemetry service which of a client's requests failed, and whose it was. */
export const reportFailure = (client: string, failure: AxiosError): void =>
  trackException(client, { ...failure, user: memberSession.current?.user });
