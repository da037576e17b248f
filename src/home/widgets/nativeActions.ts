import { getUserData } from '@/account/onlineOrdering';
import { Languages } from '@/core/enums';
import { startOrdering } from '@/platform/onlineOrdering';

type NativeAction = (language: Languages) => void;

/** What the server may start of the phone app's own, by module and method. */
const nativeActions: Partial<Record<string, Partial<Record<string, NativeAction>>>> = {
  OnlineOrderingModule: {
    startOrdering: language =>
      startOrdering(getUserData, language === Languages.AR ? Languages.AR : Languages.EN),
  },
};

export function runNativeAction(module = '', method = '', language: Languages): void {
  try {
    nativeActions[module]?.[method]?.(language);
  } catch {
    // Without a signed-in member there is nobody to order for.
  }
}
