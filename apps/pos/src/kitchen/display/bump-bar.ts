// A bump bar is a small keyboard: its arrows choose a ticket, Enter bumps it (a ticket is a button like any
// other) and Backspace recalls. The choice is the page's focus, so Tab works as well.
import { onCleanup, onMount } from "solid-js";
import { isRightToLeft, ownEntry } from "#core";
import { focusRingShown, showFocusRing } from "#ui/focus-ring.ts";
import { isCovered } from "#ui/layers.ts";
import { listenToWindow } from "#ui/listen.ts";
import { choiceMs, reactionMs } from "#ui/stray-taps.ts";

type Move = (chosen: Element) => Element | null | undefined;

const ticketSelector = ".kds-ticket";

const below: Move = (chosen) => chosen.nextElementSibling;
const above: Move = (chosen) => chosen.previousElementSibling;

/** The most urgent ticket of the nearest column that has one. */
function sideways(
  chosen: Element,
  side: "nextElementSibling" | "previousElementSibling",
): Element | undefined {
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
  ticket.scrollIntoView({ block: "nearest", inline: "nearest" });
}

/** The one to begin with, while no ring shows a choice. */
const firstChoice = () =>
  document.activeElement?.closest(ticketSelector) ?? document.querySelector(ticketSelector);

/** Until then, Enter is meant for a chosen ticket that has just gone: a colleague was quicker, or the till slow. */
let unseenUntil = 0;
/** Whoever has bumped a ticket expects it to go, and is sooner at the next. */
let entered: Element | null = null;

function checkEnter(event: KeyboardEvent): void {
  if (event.key !== "Enter" || isCovered()) return;
  // Without a ring nothing is chosen, though a touched button has the focus: it would be pressed again, unseen.
  if (!focusRingShown()) {
    showFocusRing();
    choose(firstChoice());
    unseenUntil = event.timeStamp + reactionMs;
  }
  if (event.timeStamp < unseenUntil) event.preventDefault();
  else entered = document.activeElement;
}

export function listenToBumpBar(recall: () => void): void {
  listenToWindow("keydown", checkEnter, { capture: true });
  listenToWindow("keydown", (event) => {
    if (isCovered()) return;
    if (event.key === "Backspace" && !event.repeat) recall();
    const move = ownEntry(moves, event.key);
    if (!move) return;
    event.preventDefault();
    const chosen = focusRingShown() && document.activeElement?.closest(ticketSelector);
    showFocusRing();
    choose(chosen ? move(chosen) : firstChoice());
  });
}

/**
 * When the chosen ticket goes, its neighbour is chosen. Not after a touch: no ring would show
 * which ticket a stray Enter is about to bump.
 */
export function passChoiceOn(ticket: HTMLElement): void {
  onCleanup(() => {
    if (document.activeElement !== ticket || !focusRingShown()) return;
    unseenUntil = performance.now() + (ticket === entered ? reactionMs : choiceMs);
    const neighbour = below(ticket) ?? above(ticket);
    queueMicrotask(() => choose(neighbour));
  });
}

/** For a ticket that a touch has brought back: the next Enter is meant for it, unless a sheet was opened meanwhile. */
export function chooseNext(ticket: HTMLElement): void {
  onMount(() => focusRingShown() || isCovered() || ticket.focus({ preventScroll: true }));
}
