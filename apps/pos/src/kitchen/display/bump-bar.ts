// A bump bar is a small keyboard: its arrows choose a ticket, Enter bumps it (a ticket is a button like any
// other) and Backspace recalls. The choice is the page's focus, so Tab works as well.
import { type Accessor, createEffect, createMemo } from "solid-js";
import { ownEntry } from "#core";
import { focusRingShown, showFocusRing } from "#ui/focus-ring.ts";
import { isCovered } from "#ui/layers.ts";
import { listenToWindow } from "#ui/listen.ts";
import { pauseMs, seenMs } from "#ui/tap-rule.ts";
import { bringIntoSight, isReadThrough, turnPage } from "./read-through.ts";

const ticketSelector = ".kds-ticket:not(.gone)";

/** To the right and down, on the screen. */
type Direction = readonly [right: -1 | 0 | 1, down: -1 | 0 | 1];

const directions: Record<string, Direction> = {
  ArrowDown: [0, 1],
  ArrowUp: [0, -1],
  ArrowRight: [1, 0],
  ArrowLeft: [-1, 0],
};

/** The nearest ticket in that direction, as it is seen. Of the next lane to a side, that is the one at the same height. */
function moveFrom(chosen: Element, [right, down]: Direction): Element | undefined {
  if (down !== 0 && turnPage(chosen, down)) return undefined;
  const from = chosen.getBoundingClientRect();
  const [nearest] = Array.from(document.querySelectorAll(ticketSelector), (ticket) => {
    const { left, top } = ticket.getBoundingClientRect();
    return { ticket, x: Math.round(left - from.left), y: Math.round(top - from.top) };
  })
    .filter(({ x, y }) => Math.sign(x) === right && (right !== 0 || Math.sign(y) === down))
    .sort((a, b) => Math.abs(a.x) - Math.abs(b.x) || Math.abs(a.y) - Math.abs(b.y));
  return nearest?.ticket;
}

function choose(ticket: Element | null | undefined): void {
  if (!(ticket instanceof HTMLElement)) return;
  ticket.focus({ preventScroll: true });
  bringIntoSight(ticket);
}

/** The one to begin with, while no ring shows a choice. */
const firstChoice = () =>
  document.activeElement?.closest(ticketSelector) ?? document.querySelector(ticketSelector);

/** Until then, Enter is meant for what was there before: a ticket that has just gone, or the page before of a long one. */
let unseenUntil = 0;
/** Until then, Enter repeats the bump before, though the ring may show the next ticket already. */
let repeatedUntil = 0;
/** The ticket that went, if the choice has passed on from it. Until then, an arrow is meant from there as well. */
let wentBefore: Element | undefined;

function letLook(since: number, went?: Element): void {
  unseenUntil = since + seenMs;
  wentBefore = went;
}

function checkEnter(event: KeyboardEvent): void {
  if (event.key !== "Enter" || isCovered()) return;
  // Without a ring nothing is chosen, though a touched button has the focus: it would be pressed again, unseen.
  // Nor is there anything once the last ticket of a column has gone.
  if (!focusRingShown() || document.activeElement?.matches("body, .gone")) {
    showFocusRing();
    choose(firstChoice());
    letLook(event.timeStamp);
  }
  const chosen = document.activeElement?.closest(ticketSelector);
  const counts = () => event.timeStamp >= Math.max(unseenUntil, repeatedUntil);
  if (counts() && chosen && !isReadThrough(chosen)) letLook(event.timeStamp);
  if (!counts()) event.preventDefault();
  else if (chosen) repeatedUntil = event.timeStamp + pauseMs;
}

export function listenToBumpBar(recall: () => void): void {
  listenToWindow("keydown", checkEnter, { capture: true });
  listenToWindow("keydown", (event) => {
    if (isCovered()) return;
    if (event.key === "Backspace" && !event.repeat) recall();
    const direction = ownEntry(directions, event.key);
    if (!direction) return;
    event.preventDefault();
    const went = event.timeStamp < unseenUntil && wentBefore?.isConnected && wentBefore;
    const chosen = focusRingShown() && (went || document.activeElement?.closest(".kds-ticket"));
    showFocusRing();
    unseenUntil = 0;
    repeatedUntil = 0;
    choose(chosen ? moveFrom(chosen, direction) : firstChoice());
  });
}

/**
 * The choice stays with its ticket when that takes another place, and passes to the next when it goes. Not after a
 * touch: no ring would show which ticket a stray Enter is about to bump.
 */
export function keepChoice(column: HTMLElement, shown: Accessor<unknown>): void {
  // Read before the column is drawn anew, when a ticket that goes or moves takes the focus with it.
  const before = createMemo(() => {
    shown();
    return { tickets: [...column.children], chosen: document.activeElement };
  });
  createEffect(() => {
    const { tickets, chosen } = before();
    const place = chosen ? tickets.indexOf(chosen) : -1;
    if (!chosen || place < 0) return;
    const isOpen = (ticket: Element) => ticket.isConnected && ticket.matches(ticketSelector);
    const next = [...tickets.slice(place), ...tickets.slice(0, place).reverse()].find(isOpen);
    if (next === document.activeElement) return;
    if (next !== chosen) {
      if (!next || !focusRingShown()) return;
      letLook(performance.now(), chosen);
    }
    choose(next);
  });
}

/** For a ticket that a touch has brought back: the next Enter is meant for it, unless a sheet was opened meanwhile. */
export function chooseNext(ticket: HTMLElement): void {
  if (!focusRingShown() && !isCovered()) ticket.focus({ preventScroll: true });
}
