import { Analytics, FormSubmittedEvent, type FormName } from '@/core/analytics';
import { answerOf, errorBodyOf } from '@/core/failure';

export const logForm = (form: FormName, params: Record<string, string>): void =>
  Analytics.logEventFormSubmitted(new FormSubmittedEvent(form, params));

/** The server's own code for a refusal, as the reports hold it. */
export const codeOf = (failure: unknown): string => String(errorBodyOf(failure)?.code);

export const statusOf = (failure: unknown): string => String(answerOf(failure)?.status);
