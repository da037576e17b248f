import * as Updates from 'expo-updates';

export type UpdateStatus = 'IDLE' | 'UPDATING' | 'UPDATED';

const isForced = (manifest: object): boolean =>
  'metadata' in manifest && (manifest.metadata as { forced?: unknown } | null)?.forced === 'true';

/**
 * Fetches a newer script bundle, whose signature the kit verifies with the certificate in the app. It
 * runs from the next start on; one that the server marks as forced runs at once, and `onStatus` tells
 * how far it is.
 */
export async function updateApp(onStatus: (status: UpdateStatus) => void): Promise<void> {
  if (!Updates.isEnabled || __DEV__) return;
  const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
  if (!isAvailable) return;
  if (!isForced(manifest)) {
    await Updates.fetchUpdateAsync();
    return;
  }
  try {
    onStatus('UPDATING');
    await Updates.fetchUpdateAsync();
    onStatus('UPDATED');
    await Updates.reloadAsync();
  } catch (error) {
    onStatus('IDLE');
    throw error;
  }
}
