type Library = typeof import('libphonenumber-js/max');

let library: Library | undefined;

/** Brings the phone numbers of all countries. They are large, so only what needs them loads them. */
export async function loadPhoneLibrary(): Promise<void> {
  // The smaller tables of the package take numbers of carriers that don't exist.
  library ??= await import('libphonenumber-js/max');
}

/** Keeps a screen or part that needs the phone library from opening before it has come. */
export async function withPhoneLibrary<Module>(part: Promise<Module>): Promise<Module> {
  const [loaded] = await Promise.all([part, loadPhoneLibrary()]);
  return loaded;
}

export function phoneLibrary(): Library {
  if (!library) throw new Error('Screens that need the phone library load `withPhoneLibrary`');
  return library;
}
