// Repeated taps in one place are meant for the button that was hit first. When that has gone, with its
// sheet or its order, the later taps must not press what has come to lie there: a tile, or the next step.

const sameRunMs = 300;
const fingertipPx = 24;

let last: { x: number; y: number; at: number } | undefined;
let meant: Element | null = null;

// Heard before any button, and also where there is none: a tap on a closing sheet keeps the run going.
// It goes by the events' own time, as a busy page hands them over late.
window.addEventListener(
  "pointerdown",
  ({ clientX: x, clientY: y, timeStamp: at, target, isTrusted }) => {
    const goesOn =
      isTrusted && last && at - last.at < sameRunMs && Math.hypot(x - last.x, y - last.y) < fingertipPx;
    // Only real input counts, not a replayed event.
    if (!goesOn || !isTrusted) meant = target instanceof Element ? target.closest("button") : null;
    last = { x, y, at };
  },
  true,
);

/**
 * Whether the tap that is just coming down on this button was meant for another.
 * Neighbours, as on a keypad, count.
 */
export function isStrayTap(key: Element): boolean {
  return meant !== null && meant.parentElement !== key.parentElement;
}
