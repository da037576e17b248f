import { openInAppBrowser } from '@/platform/inAppBrowser';

import { memberStore } from '../member/MemberStore';

/** Opens the form with which a member proves who they are and gets full access. */
export async function openKYCForm(): Promise<void> {
  const address = await memberStore.services.getKYCApplicationURL();
  // A second press finds the browser open already.
  await openInAppBrowser(address).catch(() => console.warn('The identity form did not open'));
}
