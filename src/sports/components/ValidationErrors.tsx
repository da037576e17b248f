import { isRTL } from '@/platform/direction';
import ErrorView from '@/ui/ErrorView';

import type { SrsValidationError } from '../store/records';

/** What to say of the errors: the first one that can be resolved, else all of them. */
export function summaryOf(
  errors: SrsValidationError[] = [],
): { text: string; action?: string } | undefined {
  const textOf = ({ message, messageArabic }: SrsValidationError) =>
    (isRTL ? messageArabic : message) ?? '';
  const resolvable = errors.find(({ action }) => action);
  if (resolvable) return { text: textOf(resolvable), action: resolvable.action };
  const text = errors.map(textOf).filter(Boolean).join('\r\n');
  return text ? { text } : undefined;
}

/** Why the server books nothing for a player, and what helps. */
export function ValidationErrors({ errors }: { errors: SrsValidationError[] | undefined }) {
  const summary = summaryOf(errors);
  return summary && <ErrorView errorMessage={summary.text} action={summary.action} />;
}
