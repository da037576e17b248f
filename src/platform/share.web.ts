import { setImageAsync, setStringAsync } from 'expo-clipboard';

import { record } from './twin';

/** Whoever closes the browser's sheet has changed their mind, which phones don't take for a failure. */
const offer = (data: ShareData): Promise<void> =>
  navigator.share(data).catch(error => {
    if (error.name !== 'AbortError') throw error;
  });

/** Browsers on computers often have nobody to share with: there the text goes to the clipboard. */
export async function shareText(text: string, url?: string): Promise<{ isCopied: boolean }> {
  record('share', 'text', text);
  if ('share' in navigator) {
    await offer({ text, url });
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
    await offer({ files, text: message });
    return { isCopied: false };
  }
  await setImageAsync(address.split(',')[1]);
  return { isCopied: true };
}
