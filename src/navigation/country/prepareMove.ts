import { showError } from '@/core/banner';
import { translate } from '@/core/texts';
import { fetchInternetReachable } from '@/platform/network';

/**
 * Another language or country begins with texts from the club: without internet the app would show
 * nothing until they come, the membership card included. Says so to the person.
 */
export async function isOnlineToMove(): Promise<boolean> {
  const isOnline = await fetchInternetReachable();
  if (!isOnline) showError(translate('CHANGE_NEEDS_INTERNET'));
  return isOnline;
}
