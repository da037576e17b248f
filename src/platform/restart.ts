import { reloadAppAsync } from 'expo';

/** Loads the app's scripts again; memory is lost, device storage survives. */
export const restartApp = (): Promise<void> => reloadAppAsync();
