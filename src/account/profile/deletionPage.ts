/** Whether the address is the one on which the page says that it has taken the request. */
export function isDeletionRequested(address: string): boolean {
  try {
    return new URL(address).searchParams.get('success') === 'true';
  } catch {
    return false;
  }
}
