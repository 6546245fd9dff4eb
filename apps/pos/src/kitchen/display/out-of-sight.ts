// Marks the edges beyond which there are tickets. It measures only after a scroll or a change of size,
// so the ticking of the ages costs nothing here.
import { type Accessor, createEffect, on, onCleanup } from "solid-js";

/** A ticket that has lost no more than its lower edge is in sight. */
const slackPx = 16;

function measureOnChange(scroller: HTMLElement, measure: () => void): ResizeObserver {
  const sizes = new ResizeObserver(measure);
  sizes.observe(scroller);
  scroller.addEventListener("scroll", measure);
  onCleanup(() => sizes.disconnect());
  return sizes;
}

/** Gives the element in which these tickets scroll `more-above` and `more-below`. */
export function markTicketsAboveAndBelow(scroller: HTMLElement, tickets: HTMLElement): void {
  measureOnChange(scroller, () => {
    const { scrollTop, scrollHeight, clientHeight, classList } = scroller;
    classList.toggle("more-above", scrollTop > slackPx);
    classList.toggle("more-below", scrollHeight - clientHeight - scrollTop > slackPx);
  }).observe(tickets);
}

/** Gives the board `more-left` and `more-right`. `occupied` tells of each column whether it has tickets. */
export function markTicketsBeside(board: HTMLElement, occupied: Accessor<readonly boolean[]>): void {
  const sizes = measureOnChange(board, () => {
    const { left, right } = board.getBoundingClientRect();
    const columns = [...board.children]
      .filter((_, place) => occupied()[place])
      .map((column) => column.getBoundingClientRect());
    board.classList.toggle(
      "more-left",
      columns.some((column) => column.left < left - slackPx),
    );
    board.classList.toggle(
      "more-right",
      columns.some((column) => column.right > right + slackPx),
    );
  });
  // Observing afresh measures again, but after the browser's own layout, not with a forced one.
  createEffect(
    on(occupied, () => {
      sizes.unobserve(board);
      sizes.observe(board);
    }),
  );
}
