const VERSION = /^\d+(\.\d+)*$/;
const partsOf = (version: string): number[] => version.split('.').map(Number);

/** Whether the app lies below a minimum; a minimum that is no version number asks for nothing. */
export function isOlderVersion(version: string, minimum: string | undefined): boolean {
  if (!minimum || !VERSION.test(minimum) || !VERSION.test(version)) return false;
  const installed = partsOf(version);
  const needed = partsOf(minimum);
  const difference = needed.findIndex((part, index) => part !== (installed[index] ?? 0));
  return difference >= 0 && needed[difference] > (installed[difference] ?? 0);
}
