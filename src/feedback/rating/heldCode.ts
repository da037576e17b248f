/** How long a code must be out of sight before it counts as scanned anew, in milliseconds. */
const GONE_AFTER = 1500;
/** What a camera may take to start. */
const STARTING = 3500;
/** Whoever holds the phone over the same code for so long after coming back means it. */
const MEANT_AFTER = 6000;

let held: { text: string; seenAt: number; meantAt: number } | undefined;

/** The camera reports a code many times a second: only the first time is true. */
export function isNewlySeen(text: string): boolean {
  const now = Date.now();
  const isHeld = held?.text === text && now - held.seenAt < GONE_AFTER && now < held.meantAt;
  held = { text, seenAt: now, meantAt: isHeld ? held!.meantAt : Infinity };
  return !isHeld;
}

/** Whoever comes back to the scanner may still be holding the phone over the last code. */
export function keepHolding(): void {
  if (!held) return;
  held.seenAt = Date.now() + STARTING;
  held.meantAt = Date.now() + MEANT_AFTER;
}
