// Repeated taps in one place are meant for the button that was hit first. When that has gone, with its
// sheet or its order, the later taps must not press what has come to lie there: a tile, or the next step.
// Nor must a tap press what somebody else has just moved there.
import { type Accessor, createEffect, on } from "solid-js";

const sameRunMs = 300;
const fingertipPx = 24;
/** A finger that is coming down does not see what has moved since. */
const reactionMs = 300;
/** What moves so soon after a press here has moved for it, as whoever pressed expects. */
const ownMoveMs = 1000;

let last: { x: number; y: number; at: number } | undefined;
let meant: Element | null = null;
let actedAt = -Infinity;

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
    actedAt = at;
  },
  true,
);
window.addEventListener(
  "keydown",
  ({ timeStamp }) => {
    actedAt = timeStamp;
  },
  true,
);

const movedAt = new WeakMap<Element, number>();

/**
 * For a list whose buttons act at once and which others change too: they rest for a moment whenever one of them has
 * taken another's place and nobody here has just pressed anything. `places` tells what lies where.
 */
export function restAfterMoves(list: Element, places: Accessor<readonly string[]>): void {
  createEffect(
    on(places, (now, before = []) => {
      const hasMoved = before.some((each, place) => now[place] !== undefined && now[place] !== each);
      const time = performance.now();
      if (hasMoved && time - actedAt > ownMoveMs) movedAt.set(list, time);
    }),
  );
}

/** Also for a key press: the choice moves on when the chosen button goes. */
export function hasJustMoved(key: Element, at: number): boolean {
  for (let area = key.parentElement; area; area = area.parentElement) {
    if (at - (movedAt.get(area) ?? -Infinity) < reactionMs) return true;
  }
  return false;
}

/**
 * Whether the tap that is just coming down on this button was meant for another.
 * Neighbours, as on a keypad, count.
 */
export function isStrayTap(key: Element, at: number): boolean {
  return (meant !== null && meant.parentElement !== key.parentElement) || hasJustMoved(key, at);
}
