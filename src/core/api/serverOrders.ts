import { storage } from '@/platform/storage';

import { showError } from '../banner';
import { navigationStore } from '../navigation';
import { memberSession } from '../session';
import { FirebaseCrashlytics } from '../telemetry';
import { uiStore } from '../uiStore';
import { AuthStatus, authEvent } from './authStatus';
import type { HttpFailure } from './http';
import { isSignedIn } from './memberTokens';

/** Does what some refusals of the main API ask of the whole app, whichever request they answer. */
export async function heedServer({ config, response }: HttpFailure): Promise<void> {
  const { code, reason, message } = response?.data ?? {};
  if (message && config?.url) {
    FirebaseCrashlytics.crashLog(`failed end point :${config.url}`);
    FirebaseCrashlytics.crashLog(`error message :${message}`);
  }
  if (code === 401 && reason === 'LIMITED_USER_BLOCKED' && !uiStore.limitedUserEndAccess) {
    uiStore.setLimitedUserEndAccessProperty(true);
    showError(message);
  }
  if (code === 401 && reason?.includes('SHOULD_UPDATE_PHONENUMBER')) {
    showError(message);
    await demandPhoneNumber(reason.split('_').slice(-2).join('_'));
  }
  if (code === 'SUSPENDED') {
    await storage.setItem('isSuspended', '1').catch(() => {});
    forceRoute('suspendedUser');
  }
}

/** The refusal of a request that the start has sent may come before there are any screens. */
function forceRoute(routeName: string, params?: Record<string, unknown>): void {
  const show = () => navigationStore.resetHistory([{ routeName, params }], 0);
  if (navigationStore.isReady) show();
  else void navigationStore.whenReady().then(show);
}

async function demandPhoneNumber(membershipId: string): Promise<void> {
  if (isSignedIn()) await memberSession.current?.logout();
  authEvent.emit(AuthStatus.UNAUTHORIZED);
  forceRoute('updatePhoneNumberScreen', { membershipId });
}
