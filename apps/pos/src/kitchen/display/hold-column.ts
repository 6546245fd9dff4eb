// A column holds still while a cook works in it, and longer than other lists: a cook reads the next ticket before tapping
// it. It closes up once no finger can be on its way to one of its tickets. Another cook's column goes on meanwhile.
import { type Accessor, createEffect, createMemo, createSignal, on, onMount } from "solid-js";
import { focusRingShown } from "#ui/focus-ring.ts";
import { holdRowsStill, pausedAfterMs } from "#ui/hold-still.ts";
import { listenToWindow } from "#ui/listen.ts";
import { createTimer } from "#ui/timer.ts";
import { markHeight } from "./read-through.ts";

/** After the hand has paused. */
const readingMs = 2500;
/** After the last touch, once no dish is left in sight: nobody reads, or is about to tap. */
const emptyMs = 500;

/** Whether any dish can be read. A ticket's head, or half a line, tells no cook what to make. */
function hasDishInSight(scroller: Element): boolean {
  const { top, bottom } = scroller.getBoundingClientRect();
  const end = bottom - markHeight(scroller);
  return [...scroller.querySelectorAll(".kds-ticket:not(.gone) .build-line")].some((line) => {
    const dish = line.getBoundingClientRect();
    return dish.top >= top && dish.bottom <= end;
  });
}

/** What goes leaves its place empty, and what comes stands last, for as long as the column `isStill`. */
export function holdColumn(ids: Accessor<readonly string[]>, scroller: Accessor<Element | undefined>) {
  const [isStill, setStill] = createSignal(false);
  const timer = createTimer();
  let touchedAt = 0;

  function closeUpInTime(): void {
    const column = scroller();
    const left = touchedAt + pausedAfterMs + (focusRingShown() ? 0 : readingMs) - performance.now();
    if (left > 0 && column && hasDishInSight(column)) timer.after(left, closeUpInTime);
    else setStill(false);
  }
  const lookSoon = () => timer.after(Math.max(0, touchedAt + emptyMs - performance.now()), closeUpInTime);
  function touched(): void {
    touchedAt = performance.now();
    setStill(true);
    lookSoon();
  }
  // A slow till takes the last ticket away only later.
  createEffect(on(ids, () => isStill() && lookSoon(), { defer: true }));
  onMount(() => scroller()?.addEventListener("pointerdown", touched, true));
  // A bump bar's next key may go to any column.
  listenToWindow("keydown", (event) => event.repeat || touched(), { capture: true });

  const { drawn, isGone } = holdRowsStill(ids, isStill);
  return {
    isStill,
    drawn,
    isGone,
    /** The most urgent of those that have yet to take their place. It may stand out of sight. */
    early: createMemo(() => {
      const inPlace = drawn().filter((id) => !isGone(id));
      return ids().find((id, place) => id !== inPlace[place]);
    }),
  };
}
