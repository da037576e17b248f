import { showError } from '@/core/banner';
import { answerOf, Unanswered, type ErrorBody } from '@/core/failure';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';
import { isRTL } from '@/platform/direction';

interface RefusalBody extends ErrorBody {
  messageAr?: string;
  title?: string;
  errors?: { ReservationListModel?: string[] };
}

/** The travel service explains a refusal as a text, or in a record. */
export function reasonOf(failure: unknown): string | undefined {
  if (failure instanceof Unanswered) return translate('ANSWER_LOST');
  const body = answerOf(failure)?.data as RefusalBody | string | undefined;
  // A gateway's error page is for browsers.
  if (typeof body === 'string') return body.trim().startsWith('<') ? undefined : body;
  const [reason] = body?.errors?.ReservationListModel ?? [];
  return (isRTL && body?.messageAr) || reason || body?.message || body?.title;
}

/** Tells why something failed, in the service's words if it has any. */
export function showReason(failure: unknown, otherwise: string): void {
  if (!(failure instanceof SessionEnded)) showError(reasonOf(failure) || otherwise, failure);
}
