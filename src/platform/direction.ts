import { I18nManager } from 'react-native';

/** The layout's direction; it only changes with a restart. */
export const isRTL = I18nManager.isRTL;

/** Text alignments at the start and the end of the line; the phones' kits mirror them themselves. */
export const TEXT_START = 'left';
export const TEXT_END = 'right';
/** The same start for what is typed, which they don't mirror. */
export const INPUT_START = isRTL ? 'right' : 'left';

/** Takes effect at the next start. */
export function setLayoutDirection(rtl: boolean): void {
  I18nManager.allowRTL(rtl);
  I18nManager.forceRTL(rtl);
}
