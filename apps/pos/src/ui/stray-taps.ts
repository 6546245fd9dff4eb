// A tap acts on what the person saw there. A finger needs a third of a second to come down, and taps again when
// nothing seems to happen. So what has just come to lie under it does not act yet: the page behind a sheet that
// closed, a button that now says something else, the next row of a list.
import { onCleanup } from "solid-js";
import { openedAt } from "./layers.ts";
import { phoneTill } from "./viewport.ts";

const fingertipPx = 24;
/** Who goes on to the next step takes a fifth of a second. Two taps closer together are one finger that bounced. */
const bounceMs = 195;
/** A finger that is coming down does not see what has changed since. */
export const reactionMs = 300;
/** Nor did its owner, on choosing where to tap. */
export const choiceMs = 500;
/** Half a second apart, taps still follow one another without a look. */
const pauseMs = 600;
/** Taps in one place that are this far apart are meant one by one. */
const againMs = 1200;
/** Who still taps there by then has seen what it is. */
const seenMs = 2000;

interface Finger {
  x: number;
  y: number;
  at: number;
  /** Of its tap before, when that was in the same place. */
  lastAt: number;
  /** Of the last that counted there. */
  countedAt: number;
  /** Since when something else lies there than what it tapped. */
  changedAt?: number;
  /** It has done more there than to open the next step, and has not stopped for a look since. */
  drums: boolean;
  button: Element | null | undefined;
  words: string | undefined;
}

let finger: Finger | undefined;
/** When somebody last tapped for what was not there yet: behind a sheet that still waits for its answer, say. */
let aheadAt = Number.NEGATIVE_INFINITY;
let willLook = false;

/** Amounts and clocks run on, and do not change what a button is for. */
function whatLiesAt(x: number, y: number): Pick<Finger, "button" | "words"> {
  const button = document.elementFromPoint(x, y)?.closest("button");
  return { button, words: button?.textContent?.replace(/\d+/g, "") };
}

const opensNext = (button: Element) => button.matches("[data-rapid][data-next]");

/**
 * From when on a tap counts on what has come to lie there. The `next` step was soon aimed at, and so were the keys of a
 * dialog that the tap before has opened; anything else is taken for the button that was there.
 */
function countsFrom(button: Element, { countedAt, changedAt, drums }: Finger, tappedAt: number): number {
  // A tap was lost, and who goes on at once has not seen that. Alone, the rest is something else. Were a choice lost
  // too, the next dish would go by the old one.
  const lookedAt = button.closest(".scrim, [data-choice]") ? 0 : aheadAt + pauseMs;
  if (changedAt === undefined) return lookedAt;
  // Beside the menu, "Pay" has a place of its own. Opened by a second tap on "Add", it would take cash from the tap
  // that was meant to open it.
  const isSecondTap = drums && opensNext(button) && !phoneTill();
  if (button.matches("[data-next]") && !isSecondTap) return Math.max(lookedAt, tappedAt + bounceMs);
  const isOpened = openedAt(button) > countedAt;
  if (isOpened && button.matches("[data-rapid]")) return tappedAt + (drums ? reactionMs : bounceMs);
  const seenAt = Math.max(changedAt + (isOpened && !drums ? choiceMs : seenMs), tappedAt + reactionMs);
  return Math.max(changedAt + choiceMs, Math.min(tappedAt + againMs, seenAt));
}

/** A button that rests keeps its face until somebody presses it all the same. */
export type Rest = "unseen" | "shown";

type ShowRest = (rest: Rest, ms: number) => void;

const shownBy = new WeakMap<Element, ShowRest>();

/** For a button to show while its taps do not count. */
export function onRest(button: Element, show: ShowRest): void {
  shownBy.set(button, show);
}

const movedUntil = new WeakMap<Element, number>();
/** How far down each list lies, however it is scrolled. Not a number while it is not shown. */
const depths = new Map<HTMLElement, number>();

/** For a row, or a whole list, that has moved by itself: its buttons rest until they can have been seen there. */
export function restMoved(part: Element): void {
  movedUntil.set(part, performance.now() + choiceMs);
}

/** In the page: what holds the list may itself have moved. */
function depthOf(part: Element | null): number {
  return part instanceof HTMLElement ? part.offsetTop + depthOf(part.offsetParent) : 0;
}

function look(): void {
  willLook = false;
  for (const [list, before] of depths) {
    const depth = list.offsetParent ? depthOf(list) : Number.NaN;
    depths.set(list, depth);
    if (Math.abs(depth - before) > fingertipPx / 2) restMoved(list);
  }
  if (!finger) return;
  const lies = whatLiesAt(finger.x, finger.y);
  if (lies.button === finger.button && lies.words === finger.words) return;
  const now = performance.now();
  finger = { ...finger, ...lies, changedAt: now };
  if (lies.button) shownBy.get(lies.button)?.("unseen", countsFrom(lies.button, finger, finger.at) - now);
}

// Only what was drawn can have been seen: until the end of a frame, its parts may still be finding their places.
new MutationObserver(() => {
  if (!willLook) requestAnimationFrame(() => setTimeout(look));
  willLook = true;
}).observe(document, {
  subtree: true,
  childList: true,
  characterData: true,
  attributeFilter: ["class", "hidden"],
});

/**
 * Whoever presses "Close" there has seen the sheet. A second tap on the button that was pressed was not meant for the
 * page either, unless others were just before.
 */
function isAhead(part: Element, at: number): boolean {
  const busy = "[aria-busy=true]";
  const key = part.closest("button");
  if (!part.closest(".scrim")?.querySelector(busy)) return false;
  if (key?.matches(busy)) return at < aheadAt + pauseMs;
  return !key || key.matches("[data-rapid], [aria-pressed], [role=radio], :disabled");
}

/** Whether somebody taps for what was not there yet, and may take it for done. */
export const isTappedAhead = () => performance.now() < aheadAt + pauseMs;

// Heard before any button, and also where there is none. It goes by the events' own time, as a busy page hands them
// over late. Only real input counts, not a replayed event.
document.addEventListener(
  "pointerdown",
  ({ clientX: x, clientY: y, timeStamp, isTrusted, target }) => {
    look();
    // One tap whose time lay ahead would otherwise silence its place until then.
    const at = Math.min(timeStamp, performance.now());
    const before = finger;
    const isThere = before && isTrusted && Math.hypot(x - before.x, y - before.y) < fingertipPx;
    const tap = { x, y, at, ...whatLiesAt(x, y) };
    finger = isThere
      ? { ...before, ...tap, lastAt: before.at, drums: before.drums && at - before.at < againMs }
      : { ...tap, lastAt: at, countedAt: at, drums: false };
    if (!(target instanceof Element)) return;
    const goesOn = !isThere && at < aheadAt + pauseMs && !target.closest(".scrim");
    if (goesOn || isAhead(target, at)) aheadAt = at;
  },
  true,
);

// A finger that scrolled has tapped nothing, and its owner has moved what lies there now.
document.addEventListener(
  "pointercancel",
  () => {
    finger = undefined;
  },
  true,
);

/**
 * For a list whose buttons act at once. A row rests when it has taken another's place, and all do when something above
 * them has come or gone.
 */
export function restAfterMoves(list: HTMLElement): void {
  depths.set(list, Number.NaN);
  let before = [...list.children];
  const moves = new MutationObserver(() => {
    const now = [...list.children];
    for (const [place, row] of now.entries()) {
      const was = before[place];
      // One that was changed where it lies has not moved.
      const hasMoved = row !== was && (before.includes(row) || (was && now.includes(was)));
      if (hasMoved) restMoved(row);
    }
    before = now;
  });
  moves.observe(list, { childList: true });
  onCleanup(() => {
    moves.disconnect();
    depths.delete(list);
  });
}

function restsUntil(button: Element, at: number, tappedAt: number): number {
  // What a row opens can be closed again. Were it dropped, the choices meant for that would hit the page.
  const acts = !button.matches("[aria-haspopup]");
  for (let row = acts ? button : null; row; row = row.parentElement) {
    const until = movedUntil.get(row) ?? 0;
    if (at < until) return until;
  }
  return finger ? countsFrom(button, finger, tappedAt) : 0;
}

/** Whether the tap that is just coming down on this button was meant for another. */
export function isStrayTap(button: Element, at: number): boolean {
  const isStray = at < restsUntil(button, at, finger?.lastAt ?? at);
  if (finger && !isStray) {
    Object.assign(finger, { countedAt: at, changedAt: undefined, drums: finger.drums || !opensNext(button) });
  } else if (finger) {
    // Who sees nothing happen taps again, and has not looked either.
    if (finger.lastAt === finger.at) restMoved(button);
    // The step after one that was opened here: whoever goes on at once takes it for done.
    if (!finger.drums && at - finger.lastAt >= bounceMs) aheadAt = at;
  }
  if (isStray) shownBy.get(button)?.("shown", restsUntil(button, at, at) - at);
  return isStray;
}
