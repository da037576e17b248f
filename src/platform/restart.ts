import { reloadAppAsync } from 'expo';

import { rememberOpenedLinks } from './incomingLinks';

/** Loads the app's scripts again; memory is lost, device storage survives. */
export async function restartApp(): Promise<void> {
  await rememberOpenedLinks().catch(() => {});
  await reloadAppAsync();
}
