// A column holds still while a cook works in it, and longer than other lists: a cook reads the next ticket before tapping
// it. It closes up once no finger can be on its way to one of its tickets. Another cook's column goes on meanwhile.
import { type Accessor, createMemo, createSignal, onMount } from "solid-js";
import { focusRingShown } from "#ui/focus-ring.ts";
import { holdRowsStill, pausedAfterMs } from "#ui/hold-still.ts";
import { listenToWindow } from "#ui/listen.ts";
import { createTimer } from "#ui/timer.ts";

/** After the hand has paused. */
const readingMs = 2500;

/** Of its head alone, nobody reads what to cook. */
function hasTicketInSight(scroller: Element): boolean {
  const view = scroller.getBoundingClientRect();
  return [...scroller.querySelectorAll(".kds-ticket:not(.gone) .kds-lines")].some((lines) => {
    const { top, bottom } = lines.getBoundingClientRect();
    return bottom > view.top && top < view.bottom;
  });
}

/** What goes leaves its place empty, and what comes stands last, for as long as the column `isStill`. */
export function holdColumn(ids: Accessor<readonly string[]>, scroller: Accessor<Element | undefined>) {
  const [isStill, setStill] = createSignal(false);
  const timer = createTimer();
  const closeUp = () => setStill(false);

  function paused(): void {
    const column = scroller();
    if (column && !focusRingShown() && hasTicketInSight(column)) timer.after(readingMs, closeUp);
    else closeUp();
  }
  function touched(): void {
    setStill(true);
    timer.after(pausedAfterMs, paused);
  }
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
