import { notificationBannerStore, showError } from './banner';
import { SessionEnded } from './session';
import { translate } from './texts';

/** The body with which the club's services explain a refusal. */
export interface ErrorBody {
  code?: number | string;
  reason?: string | null;
  message?: string;
}

interface Answer {
  status?: number;
  data?: ErrorBody;
}

/**
 * The server's answer inside whatever a client rejected with: the main client wraps it in a failure
 * record, the service clients reject with the answer itself, and a lost connection leaves none.
 */
export function answerOf(failure: unknown): Answer | undefined {
  if (typeof failure !== 'object' || failure === null) return undefined;
  const { response } = failure as { response?: Answer };
  if (response) return response;
  return 'status' in failure && 'data' in failure ? (failure as Answer) : undefined;
}

export const errorBodyOf = (failure: unknown): ErrorBody | undefined => answerOf(failure)?.data;

/** Shows what the server said, else the text of a key; once for requests that fail together. */
export function showFailure(failure: unknown, otherwise = 'ERROR'): void {
  if (failure instanceof SessionEnded) return;
  const message = errorBodyOf(failure)?.message || translate(otherwise);
  const isSaid = notificationBannerStore.notificationBannerQueue.some(
    ({ text }) => text === message,
  );
  if (!isSaid) showError(message);
}
