type Lockable = ScreenOrientation & { lock?(orientation: 'portrait'): Promise<void> };

/** Most browsers refuse it until the app is installed, so nobody waits for their answer. */
export async function lockToPortrait(): Promise<void> {
  const orientation = globalThis.screen?.orientation as Lockable | undefined;
  orientation?.lock?.('portrait').catch(() => {});
}
