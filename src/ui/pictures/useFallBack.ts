import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';

export interface RemotePicture {
  uri?: string | null;
}

/** One of the app's own pictures would bring its size with it, and stretch the frame of the remote one. */
export const KEEP_FRAME = { width: null, height: null };

/**
 * Chooses between a remote picture and one of the app's own, which takes over when the address is
 * missing or fails to load. A new `source` record is tried afresh, behind the app's own picture.
 */
export function useFallBack(source: RemotePicture | undefined, fallBack: ImageSourcePropType) {
  const [failed, setFailed] = useState<RemotePicture>();
  const address = source?.uri;
  const hasFailed = !!failed && failed.uri === address;

  useEffect(() => {
    if (!hasFailed || !address || failed === source) return;
    let isWanted = true;
    Image.getSize(
      address,
      () => isWanted && setFailed(undefined),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [source, address, failed, hasFailed]);

  return {
    source: address && !hasFailed ? (source as { uri: string }) : fallBack,
    onError: () => setFailed(source),
  };
}
