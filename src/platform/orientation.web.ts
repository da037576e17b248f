type Lockable = ScreenOrientation & { lock?(orientation: 'portrait'): Promise<void> };

/** Browsers turn with the phone unless the app is installed or fills the screen. */
export async function lockToPortrait(): Promise<void> {
  const orientation = globalThis.screen?.orientation as Lockable | undefined;
  await orientation?.lock?.('portrait').catch(() => {});
}
