import { reloadAppAsync } from 'expo';

import { rememberOpenedLink } from './incomingLinks';

/** Loads the app's scripts again; memory is lost, device storage survives. */
export async function restartApp(): Promise<void> {
  await rememberOpenedLink().catch(() => {});
  await reloadAppAsync();
}
