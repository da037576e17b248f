import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Keeps the phone's display awake, or lets it go dark again. */
export function changeKeepAwake(on: boolean): void {
  const change = on ? activateKeepAwakeAsync() : deactivateKeepAwake();
  change.catch(() => undefined);
}
