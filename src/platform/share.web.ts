import { setStringAsync } from 'expo-clipboard';

import { record } from './twin';

/** Browsers on computers often have nobody to share with: there the text goes to the clipboard. */
export async function shareText(text: string): Promise<{ isCopied: boolean }> {
  record('share', 'text', text);
  if ('share' in navigator) {
    await navigator.share({ text });
    return { isCopied: false };
  }
  await setStringAsync(text);
  return { isCopied: true };
}
