import { showError } from '@/core/banner';
import type { Languages } from '@/core/enums';
import { translate } from '@/core/texts';
import { homeStore } from '@/home/HomeStore';

/**
 * Another language or country begins with texts from the club: without them the app would show nothing,
 * the membership card included. Gets them first; says so to the person when they can't be had.
 */
export async function prepareMove(language: Languages): Promise<boolean> {
  try {
    await homeStore.prepareTexts(language);
    return true;
  } catch {
    showError(translate('CHANGE_NEEDS_INTERNET'));
    return false;
  }
}
