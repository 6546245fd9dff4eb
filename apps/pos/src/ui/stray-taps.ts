// Repeated taps in one place are meant for the button that was hit first. When that has gone, with its
// sheet or its order, the later taps must not press what has come to lie there: a tile, or the next step.
// Nor must a tap press what somebody else has just moved there.
import { type Accessor, createEffect, on } from "solid-js";

const sameRunMs = 300;
const fingertipPx = 24;
/** A finger that is coming down does not see what has moved since. */
const reactionMs = 300;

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

const movedAt = new WeakMap<Element, number>();

/**
 * For a list whose buttons act at once and which others change too: a row that has taken another's place rests for a
 * moment. `places` tells what lies where, a row each.
 */
export function restAfterMoves(list: Element, places: Accessor<readonly string[]>): void {
  let pressed: Element | null = null;
  for (const type of ["pointerdown", "keydown"]) {
    list.addEventListener(type, ({ target }) => {
      pressed = target instanceof Element ? target.closest("button") : null;
    });
  }
  createEffect(
    on(places, (now, before = []) => {
      // Whoever pressed what has gone expects the others to close up.
      if (pressed?.isConnected === false) {
        pressed = null;
        return;
      }
      const time = performance.now();
      for (const [place, row] of [...list.children].entries()) {
        if (before[place] !== undefined && now[place] !== before[place]) movedAt.set(row, time);
      }
    }),
  );
}

/** Also for a key press: the choice moves on when the chosen button goes. */
export function hasJustMoved(key: Element, at: number): boolean {
  for (let area: Element | null = key; area; area = area.parentElement) {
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
