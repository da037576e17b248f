const SLOP = 6;

interface Drag {
  /** Whether this drag is wanted; asked once, when the pointer has moved far enough. */
  begins(x: number, y: number): boolean;
  moves(x: number, y: number): void;
  ends(): void;
}

/**
 * Follows the pressed mouse, and fingers where asked, over an element, by the distance from where
 * they went down. What a drag ends on doesn't count as clicked. Returns how to stop.
 */
export function followDrags(element: HTMLElement, drag: Drag, withTouch: boolean): () => void {
  let start: { x: number; y: number } | undefined;
  let isDragging = false;

  const down = (x: number, y: number) => {
    start = { x, y };
    isDragging = false;
  };
  const move = (x: number, y: number) => {
    if (!start) return;
    const [dx, dy] = [x - start.x, y - start.y];
    if (!isDragging) {
      if (Math.hypot(dx, dy) < SLOP) return;
      isDragging = drag.begins(dx, dy);
      if (!isDragging) start = undefined;
    }
    if (isDragging) drag.moves(dx, dy);
  };
  const up = () => {
    start = undefined;
    if (!isDragging) return;
    isDragging = false;
    drag.ends();
    const swallow = (event: Event) => event.stopPropagation();
    globalThis.addEventListener('click', swallow, true);
    setTimeout(() => globalThis.removeEventListener('click', swallow, true));
  };

  const stopping = new AbortController();
  const { signal } = stopping;
  element.addEventListener(
    'mousedown',
    event => event.button === 0 && down(event.clientX, event.clientY),
    { signal },
  );
  globalThis.addEventListener('mousemove', event => move(event.clientX, event.clientY), { signal });
  globalThis.addEventListener('mouseup', up, { signal });
  // Or the mouse would carry pictures away and select text.
  element.addEventListener('dragstart', event => event.preventDefault(), { signal });
  element.addEventListener('selectstart', event => start && event.preventDefault(), { signal });

  if (withTouch) {
    // Passive, so that scrolling never waits for them.
    const options = { signal, passive: true };
    const follow = ({ touches: [finger] }: TouchEvent) => move(finger.clientX, finger.clientY);
    element.addEventListener(
      'touchstart',
      ({ touches: [finger] }) => down(finger.clientX, finger.clientY),
      options,
    );
    element.addEventListener('touchmove', follow, options);
    element.addEventListener('touchend', up, options);
    element.addEventListener('touchcancel', up, options);
  }
  return () => stopping.abort();
}
