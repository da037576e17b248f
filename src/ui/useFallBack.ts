import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';

export interface RemotePicture {
  uri?: string | null;
}

/** One of the app's own pictures would bring its size with it, and stretch the frame of the remote one. */
export const KEEP_FRAME = { width: null, height: null };

/**
 * Chooses between a remote picture and one of the app's own, which takes over when the address is
 * missing or fails to load. A new `source` record is tried afresh.
 */
export function useFallBack(source: RemotePicture | undefined, fallBack: ImageSourcePropType) {
  const [failed, setFailed] = useState<RemotePicture>();
  const isShown = !!source?.uri && failed !== source;
  return {
    source: isShown ? (source as { uri: string }) : fallBack,
    onError: () => setFailed(source),
  };
}
