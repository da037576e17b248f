import { getUserData } from '@/account/onlineOrdering';
import { Languages } from '@/core/enums';
import { startOrdering } from '@/platform/onlineOrdering';

/** What the server may start of the phone app's own; there is one such action. */
export function runNativeAction(
  module: string | undefined,
  method: string | undefined,
  language: Languages,
): void {
  if (module !== 'OnlineOrderingModule' || method !== 'startOrdering') return;
  try {
    startOrdering(getUserData, language === Languages.AR ? Languages.AR : Languages.EN);
  } catch {
    // Without a signed-in member there is nobody to order for.
  }
}
