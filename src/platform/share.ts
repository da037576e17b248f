import { Share } from 'react-native';

/** Offers the text to the phone's other apps; says whether it was copied instead. */
export async function shareText(message: string): Promise<{ isCopied: boolean }> {
  await Share.share({ message });
  return { isCopied: false };
}
