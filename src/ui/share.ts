import { showError, showSuccess } from '@/core/banner';
import { translate } from '@/core/texts';
import { sharePicture, shareText } from '@/platform/share';

/** Offers a text to the phone's other apps, with a picture if there is one. Says whether that worked. */
export async function share(text: string, picture?: string): Promise<boolean> {
  try {
    const { isCopied } = await (picture ? sharePicture(picture, text) : shareText(text));
    if (isCopied) showSuccess(translate('COPIED'));
    return true;
  } catch (error) {
    console.debug('Nothing was shared', error);
    showError(translate('SHARING_FAILED'));
    return false;
  }
}
