import { getUserData } from '@/account/onlineOrdering';
import { Languages } from '@/core/enums';
import { startOrdering } from '@/platform/onlineOrdering';

/** What the server may start of the phone app's own; says whether there is such an action. */
export function runNativeAction(
  module: string | undefined,
  method: string | undefined,
  language: Languages,
): boolean {
  if (module !== 'OnlineOrderingModule' || method !== 'startOrdering') return false;
  try {
    startOrdering(getUserData, language === Languages.AR ? Languages.AR : Languages.EN);
  } catch {
    // Without a signed-in member there is nobody to order for.
  }
  return true;
}
