// Marks the edges beyond which there are tickets. It measures only after a scroll or a change of size,
// so the ticking of the ages costs nothing here.
import { type Accessor, createEffect, on, onCleanup } from "solid-js";

/** A ticket that has lost no more than its lower edge is in sight. */
const slackPx = 16;

/** Gives the element in which tickets scroll `more-above` and `more-below`. */
export function markTicketsAboveAndBelow(scroller: Element): void {
  const { scrollTop, scrollHeight, clientHeight, classList } = scroller;
  // In a low column, the text "All clear" may overflow too.
  const hasTickets = scroller.querySelector(".kds-ticket") !== null;
  classList.toggle("more-above", hasTickets && scrollTop > slackPx);
  classList.toggle("more-below", hasTickets && scrollHeight - clientHeight - scrollTop > slackPx);
}

/** Gives the board `more-left` and `more-right`. `occupied` tells of each column whether it has tickets. */
export function markTicketsBeside(board: HTMLElement, occupied: Accessor<readonly boolean[]>): void {
  function measure(): void {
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
  }
  const sizes = new ResizeObserver(measure);
  sizes.observe(board);
  board.addEventListener("scroll", measure);
  onCleanup(() => sizes.disconnect());
  // Observing afresh measures again, but after the browser's own layout, not with a forced one.
  createEffect(
    on(occupied, () => {
      sizes.unobserve(board);
      sizes.observe(board);
    }),
  );
}

/** By as many columns as fit beside each other, and all are of one width. */
export function scrollColumns(board: HTMLElement, direction: 1 | -1): void {
  const width = board.firstElementChild?.getBoundingClientRect().width ?? board.clientWidth;
  board.scrollBy(direction * width * Math.max(1, Math.floor(board.clientWidth / width)), 0);
}
