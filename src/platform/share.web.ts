import { setImageAsync, setStringAsync } from 'expo-clipboard';

import { record } from './twin';

/** Browsers on computers often have nobody to share with: there the text goes to the clipboard. */
export async function shareText(text: string, url?: string): Promise<{ isCopied: boolean }> {
  record('share', 'text', text);
  if ('share' in navigator) {
    await navigator.share({ text, url });
    return { isCopied: false };
  }
  await setStringAsync(text);
  return { isCopied: true };
}

export async function sharePicture(
  address: string,
  message: string,
): Promise<{ isCopied: boolean }> {
  record('share', 'picture', address, message);
  const bytes = Uint8Array.from(atob(address.split(',')[1]), character => character.charCodeAt(0));
  const files = [new File([bytes], 'picture.png', { type: 'image/png' })];
  if (navigator.canShare?.({ files })) {
    await navigator.share({ files, text: message });
    return { isCopied: false };
  }
  await setImageAsync(address.split(',')[1]);
  return { isCopied: true };
}
