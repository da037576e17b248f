/** How long a code must be out of sight before it counts as scanned anew, in milliseconds. */
const GONE_AFTER = 1500;
/** What a camera may take to start. */
const STARTING = 3500;

let held: { text: string; seenAt: number } | undefined;

/** The camera reports a code many times a second: only the first time is true. */
export function isNewlySeen(text: string): boolean {
  const isHeld = held?.text === text && Date.now() - held.seenAt < GONE_AFTER;
  held = { text, seenAt: Date.now() };
  return !isHeld;
}

/** Whoever comes back to the scanner may still be holding the phone over the last code. */
export function keepHolding(): void {
  if (held) held.seenAt = Date.now() + STARTING;
}
