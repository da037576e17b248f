/**
 * Loads an outside service's kit when it is first used. Calls keep their order, and nobody waits for
 * them: a service that fails or was never set up loses what it was told.
 */
export function loadOnce<T>(load: () => Promise<T>): (use: (kit: T) => unknown) => void {
  let kit: Promise<T> | undefined;
  return use => {
    kit ??= load();
    kit.then(use).catch(() => {});
  };
}
