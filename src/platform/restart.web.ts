/** Loads the page again; a link in its address that hasn't been opened yet survives, as on a phone. */
export async function restartApp(): Promise<void> {
  globalThis.location.reload();
}
