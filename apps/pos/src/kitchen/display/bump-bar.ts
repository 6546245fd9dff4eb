// A bump bar is a small keyboard: its arrows choose a ticket, Enter bumps it (a ticket is a button like any
// other) and Backspace recalls. The choice is the page's focus, so Tab works as well.
import { type Accessor, createEffect, createMemo } from "solid-js";
import { isRightToLeft, ownEntry } from "#core";
import { focusRingShown, showFocusRing } from "#ui/focus-ring.ts";
import { isCovered } from "#ui/layers.ts";
import { listenToWindow } from "#ui/listen.ts";
import { seenMs } from "#ui/tap-rule.ts";
import { bringIntoSight, isReadThrough, turnPage } from "./read-through.ts";

/** Gives the next choice, if it is another. */
type Move = (chosen: Element) => Element | null | undefined;

type Side = "nextElementSibling" | "previousElementSibling";

const ticketSelector = ".kds-ticket:not(.gone)";

function nextTicket(chosen: Element, side: Side): Element | null {
  const next = chosen[side];
  return next?.matches(".gone") ? nextTicket(next, side) : next;
}

const below: Move = (chosen) => (turnPage(chosen, 1) ? undefined : nextTicket(chosen, "nextElementSibling"));
const above: Move = (chosen) =>
  turnPage(chosen, -1) ? undefined : nextTicket(chosen, "previousElementSibling");

/** The most urgent ticket of the nearest column that has one. */
function sideways(chosen: Element, side: Side): Element | undefined {
  for (let column = chosen.closest(".kds-station")?.[side]; column; column = column[side]) {
    const first = column.querySelector(ticketSelector);
    if (first) return first;
  }
  return undefined;
}

const onwards: Move = (chosen) => sideways(chosen, "nextElementSibling") ?? below(chosen);
const backwards: Move = (chosen) => sideways(chosen, "previousElementSibling") ?? above(chosen);

const moves: Record<string, Move> = {
  ArrowDown: below,
  ArrowUp: above,
  ArrowRight: isRightToLeft() ? backwards : onwards,
  ArrowLeft: isRightToLeft() ? onwards : backwards,
};

function choose(ticket: Element | null | undefined): void {
  if (!(ticket instanceof HTMLElement)) return;
  ticket.focus({ preventScroll: true });
  bringIntoSight(ticket);
}

/** The one to begin with, while no ring shows a choice. */
const firstChoice = () =>
  document.activeElement?.closest(ticketSelector) ?? document.querySelector(ticketSelector);

/**
 * Until then, Enter is meant for what was there before: a chosen ticket that has just gone, as a colleague was quicker, or the
 * page of a long one that has just been turned.
 */
let unseenUntil = 0;

function checkEnter(event: KeyboardEvent): void {
  if (event.key !== "Enter" || isCovered()) return;
  // Without a ring nothing is chosen, though a touched button has the focus: it would be pressed again, unseen.
  // Nor is there one once the last ticket of a column has gone.
  if (!focusRingShown() || document.activeElement === document.body) {
    showFocusRing();
    choose(firstChoice());
    unseenUntil = event.timeStamp + seenMs;
  }
  const chosen = document.activeElement?.closest(ticketSelector);
  if (event.timeStamp >= unseenUntil && chosen && !isReadThrough(chosen))
    unseenUntil = event.timeStamp + seenMs;
  if (event.timeStamp < unseenUntil) event.preventDefault();
}

export function listenToBumpBar(recall: () => void): void {
  listenToWindow("keydown", checkEnter, { capture: true });
  listenToWindow("keydown", (event) => {
    if (isCovered()) return;
    if (event.key === "Backspace" && !event.repeat) recall();
    const move = ownEntry(moves, event.key);
    if (!move) return;
    event.preventDefault();
    const chosen = focusRingShown() && document.activeElement?.closest(".kds-ticket");
    showFocusRing();
    choose(chosen ? move(chosen) : firstChoice());
  });
}

/**
 * The choice stays with its ticket when that takes another place, and passes to its neighbour when it goes. Not after a
 * touch: no ring would show which ticket a stray Enter is about to bump.
 */
export function keepChoice(column: HTMLElement, drawn: Accessor<unknown>): void {
  // Read before the column is drawn anew, when a ticket that goes or moves takes the focus with it.
  const before = createMemo(() => {
    drawn();
    return { tickets: [...column.children], chosen: document.activeElement };
  });
  createEffect(() => {
    const { tickets, chosen } = before();
    const place = chosen ? tickets.indexOf(chosen) : -1;
    if (!chosen || place < 0 || chosen === document.activeElement) return;
    if (chosen.isConnected) return choose(chosen);
    if (!focusRingShown()) return;
    // Whoever has seen its place empty expects the next.
    if (!chosen.matches(".gone")) unseenUntil = performance.now() + seenMs;
    choose([...tickets.slice(place), ...tickets.slice(0, place).reverse()].find((each) => each.isConnected));
  });
}

/** For a ticket that a touch has brought back: the next Enter is meant for it, unless a sheet was opened meanwhile. */
export function chooseNext(ticket: HTMLElement): void {
  if (!focusRingShown() && !isCovered()) ticket.focus({ preventScroll: true });
}
