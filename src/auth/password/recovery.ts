import { authStore } from '@/account/signIn/AuthStore';

/** How the code went out; the numbers travel as a route parameter. */
export enum RecoveryMethod {
  SMS,
  EMAIL,
}

export async function sendRecoveryCode(method: RecoveryMethod | undefined): Promise<void> {
  if (method === RecoveryMethod.SMS) await authStore.recovery.sendResetCodeBySMS();
  if (method === RecoveryMethod.EMAIL) await authStore.recovery.sendResetCodeByEmail();
}
