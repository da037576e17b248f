import { Connections } from '@/core/api/connections';
import { ONCE } from '@/core/api/mainClient';
import { orUnanswered } from '@/core/failure';

/** Has a code sent to the member, which may be on its way though no answer came. */
export const sendCode = <T>(path: string, form: object): Promise<T> =>
  orUnanswered(Connections.tavrosaAxios.httpPost<T>(path, form, ONCE), 'CODE_MAY_COME');
