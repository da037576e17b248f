import { storage } from '@/platform/storage';

import { showError } from '../banner';
import { navigationStore } from '../navigation';
import { memberSession } from '../session';
import { FirebaseCrashlytics } from '../telemetry';
import { uiStore } from '../uiStore';
import { AuthStatus, authEvent } from './authStatus';
import type { HttpFailure } from './http';
import { isOutdated, isSignedIn } from './memberTokens';

/** Does what some refusals of the main API ask of the whole app, whichever request they answer. */
export async function heedServer({ config, response }: HttpFailure): Promise<void> {
  const { code, reason, message } = response?.data ?? {};
  if (message && config?.url) {
    FirebaseCrashlytics.crashLog(`failed end point :${config.url}`);
    FirebaseCrashlytics.crashLog(`error message :${message}`);
  }
  // It says nothing of whoever uses the app by now.
  if (isOutdated(config)) return;
  if (code === 401 && reason === 'LIMITED_USER_BLOCKED' && !uiStore.limitedUserEndAccess) {
    uiStore.setLimitedUserEndAccessProperty(true);
    showError(message);
  }
  if (code === 401 && reason?.includes('SHOULD_UPDATE_PHONENUMBER')) {
    showError(message);
    if (isSignedIn()) await memberSession.current?.logout();
    authEvent.emit(AuthStatus.UNAUTHORIZED);
    forceRoute('updatePhoneNumberScreen', {
      membershipId: reason.split('_').slice(-2).join('_'),
    });
  }
  if (code === 'SUSPENDED') {
    await storage.setItem('isSuspended', '1').catch(() => {});
    forceRoute('suspendedUser');
  }
}

/** Leaves only this screen. The start asks the server before there are any, and many times over. */
function forceRoute(routeName: string, params?: Record<string, unknown>): void {
  navigationStore.onceReady(() => {
    if (!navigationStore.isBlocked) navigationStore.resetHistory([{ routeName, params }], 0);
  });
}
