import { openHere } from './incomingLinks';
import { record } from './twin';

const SAFE = /^(https?|ftp|tel|mailto|sms):/i;

/** A new tab; an address that could run as script in this page opens nothing. */
export async function openLink(address: string): Promise<void> {
  if (openHere(address)) return;
  record('links', 'open', address);
  if (SAFE.test(address.trim())) globalThis.open(address, '_blank', 'noopener');
}
