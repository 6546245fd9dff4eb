// A column holds still while a cook works, and longer than other lists: a cook reads the next ticket before tapping it.
// It closes up once no finger can be on its way to one of its tickets.
import { type Accessor, createEffect, createMemo, createSignal } from "solid-js";
import { focusRingShown } from "#ui/focus-ring.ts";
import { holdRowsStill, isHandWorking } from "#ui/hold-still.ts";
import { createTimer } from "#ui/timer.ts";

/** After the hand has paused. */
const readingMs = 2500;

function hasTicketInSight(scroller: Element): boolean {
  const view = scroller.getBoundingClientRect();
  return [...scroller.querySelectorAll(".kds-ticket:not(.gone)")].some((ticket) => {
    const { top, bottom } = ticket.getBoundingClientRect();
    const middle = (top + bottom) / 2;
    return middle > view.top && middle < view.bottom;
  });
}

/** What goes leaves its place empty, and what comes stands last, for as long as the column `isStill`. */
export function holdColumn(ids: Accessor<readonly string[]>, scroller: Accessor<Element | undefined>) {
  const [isStill, setStill] = createSignal(false);
  const timer = createTimer();
  createEffect(() => {
    const column = scroller();
    if (isHandWorking()) {
      timer.stop();
      setStill(true);
    } else {
      const isAimedAt = column && !focusRingShown() && hasTicketInSight(column);
      timer.after(isAimedAt ? readingMs : 0, () => setStill(false));
    }
  });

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
