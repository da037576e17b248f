/** Opens the app afresh at its first address. */
export async function restartApp(): Promise<void> {
  globalThis.location.replace('/');
}
