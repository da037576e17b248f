import { openInAppBrowser } from '@/platform/inAppBrowser';

import { memberStore } from './stores/MemberStore';

/** Opens the form with which a member proves who they are and gets full access. */
export async function openKYCForm(): Promise<void> {
  await openInAppBrowser(await memberStore.getKYCApplicationURL());
}
