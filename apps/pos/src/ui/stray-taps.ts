// Repeated taps in one place are meant for the button that was hit first. When that has gone, with its
// sheet or its order, the later taps must not press what has come to lie there: a tile, or the next step.
// Nor must a tap press what has just moved there, by somebody else's doing or by the tap before.
import { type Accessor, createEffect, on, untrack } from "solid-js";

const sameRunMs = 300;
const fingertipPx = 24;
/** A finger that is coming down does not see what has moved since. */
export const reactionMs = 300;
/** Whoever has just pressed one is on the way to the next. */
const nextPressMs = 500;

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

const restsUntil = new WeakMap<Element, number>();

/**
 * For a list whose buttons act at once: a row that has taken another's place rests for a moment. `places` tells what
 * lies where, a row each. With `drummed`, whoever goes on tapping in one place means what closes up there, as soon as it
 * can be seen. Keys are not held up: their choice moves with its row.
 */
export function restAfterMoves(list: Element, places: Accessor<readonly string[]>, drummed = false): void {
  let pressed: string | undefined;
  const note = ({ target }: Event) => {
    const place = [...list.children].findIndex((row) => target instanceof Node && row.contains(target));
    pressed = untrack(places)[place];
  };
  list.addEventListener("pointerdown", note, true);
  createEffect(
    on(places, (now, before = []) => {
      const own = pressed === undefined || now.includes(pressed) ? -1 : before.indexOf(pressed);
      if (own >= 0) pressed = undefined;
      for (const [place, row] of [...list.children].entries()) {
        const [was = "", is = ""] = [before[place], now[place]];
        // One that was changed where it lies has not moved.
        if (was === is || !(before.includes(is) || now.includes(was))) continue;
        const restMs = own < 0 || (drummed && place === own) ? reactionMs : nextPressMs;
        restsUntil.set(row, performance.now() + restMs);
      }
    }),
  );
}

function hasJustMoved(key: Element, at: number): boolean {
  for (let area: Element | null = key; area; area = area.parentElement) {
    if (at < (restsUntil.get(area) ?? 0)) return true;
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
