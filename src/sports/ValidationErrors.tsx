import ErrorView from '@/ui/pages/ErrorView';

import type { SrsValidationError } from './records';
import { summaryOf } from './words';

/** Why the server books nothing for a player, and what helps. */
export function ValidationErrors({ errors }: { errors: SrsValidationError[] | undefined }) {
  const summary = summaryOf(errors);
  return summary && <ErrorView errorMessage={summary.text} action={summary.action} />;
}
