import { Platform, Share } from 'react-native';

/**
 * Offers the text to the phone's other apps; says whether it was copied instead. With an address the apps
 * know it for a link.
 */
export async function shareText(message: string, url?: string): Promise<{ isCopied: boolean }> {
  await Share.share({ message, url });
  return { isCopied: false };
}

/** The same for a picture, given as a data address. Android's apps take the text along with it. */
export async function sharePicture(
  address: string,
  message: string,
): Promise<{ isCopied: boolean }> {
  const { default: PictureShare } = await import('react-native-share');
  const text = Platform.OS === 'ios' ? {} : { message };
  await PictureShare.open({
    ...text,
    url: address,
    failOnCancel: false,
    // Android lets the package write nowhere else.
    useInternalStorage: true,
  });
  return { isCopied: false };
}
