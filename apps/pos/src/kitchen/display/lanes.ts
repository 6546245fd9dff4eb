// Places the tickets of a station's column. A wide column has several lanes side by side, and each ticket goes to the lane
// that ends highest, so that a long ticket pushes no other out of sight. The style sheets of old web views cannot do that.
import { type Accessor, createEffect, on, onCleanup } from "solid-js";
import { markTicketsAboveAndBelow } from "./out-of-sight.ts";

interface Box {
  height: number;
  /** The lane that it is in already, and keeps. */
  lane?: number;
}

/** `ends` is how far down each lane goes, with the gap after its last box. */
export function placeInLanes<T extends Box>(boxes: readonly T[], laneCount: number, gap: number) {
  const ends = Array<number>(laneCount).fill(0);
  const placed = boxes.map((box) => {
    const lane = box.lane ?? ends.indexOf(Math.min(...ends));
    const top = ends[lane] ?? 0;
    ends[lane] = top + box.height + gap;
    return { ...box, lane, top };
  });
  return { placed, ends };
}

interface Placed {
  ticket: HTMLElement;
  lane: number;
  top: number;
}

/** `end` is an empty element after the grid of tickets. It is moved to where the next ticket would begin. */
export function standInLanes(
  scroller: HTMLElement,
  grid: HTMLElement,
  end: HTMLElement,
  drawn: Accessor<unknown>,
): void {
  let before: readonly Placed[] = [];
  let lanesBefore = 0;

  function place(): void {
    const { gridTemplateColumns, rowGap } = getComputedStyle(grid);
    const laneCount = gridTemplateColumns.split(" ").length;
    const gap = Number.parseFloat(rowGap);
    // A hint that makes a ticket higher moves those below it down, but none to another lane: the cook would have to look for
    // it. Only behind a ticket that came or went are the lanes chosen anew.
    let isUnchanged = laneCount === lanesBefore;
    const tickets = [...grid.querySelectorAll<HTMLElement>(".kds-ticket")].map((ticket, i) => {
      isUnchanged &&= ticket === before[i]?.ticket;
      return { ticket, height: ticket.offsetHeight, lane: isUnchanged ? before[i]?.lane : undefined };
    });
    const { placed, ends } = placeInLanes(tickets, laneCount, gap);
    const { scrollTop } = scroller;
    const placeBefore = new Map(before.map((each) => [each.ticket, each]));
    for (const { ticket, lane, top } of placed) {
      const was = placeBefore.get(ticket);
      if (was?.lane !== lane) ticket.style.gridColumn = `${lane + 1}`;
      if (was?.top !== top) ticket.style.marginTop = `${top}px`;
    }
    end.style.marginTop = `${Math.min(...ends) - Math.max(...ends) + gap}px`;

    // If tickets above have moved those that somebody has scrolled to, the column scrolls along.
    const [slid = 0] = placed.flatMap(({ ticket, top, height }) => {
      const was = placeBefore.get(ticket);
      return was && was.top + height > scrollTop ? top - was.top : [];
    });
    if (scrollTop > 0 && slid !== 0) scroller.scrollTop = scrollTop + slid;
    before = placed;
    lanesBefore = laneCount;
    markTicketsAboveAndBelow(scroller);
  }

  const sizes = new ResizeObserver(place);
  sizes.observe(scroller);
  onCleanup(() => sizes.disconnect());
  scroller.addEventListener("scroll", () => markTicketsAboveAndBelow(scroller));
  createEffect(
    on(drawn, () => {
      place();
      for (const { ticket } of before) sizes.observe(ticket);
    }),
  );
}
