import { showSuccess } from '@/core/banner';
import { translate } from '@/core/texts';
import { shareText } from '@/platform/share';

/** Whoever isn't in the app yet can't be taken into the wallet. */
export async function shareWithFamily(): Promise<void> {
  try {
    const { isCopied } = await shareText(translate('SHARE_APP_WITH_CHILD'));
    if (isCopied) showSuccess(translate('COPIED'));
  } catch {
    console.debug('Nothing was shared');
  }
}
