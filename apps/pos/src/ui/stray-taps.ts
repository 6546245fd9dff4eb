// Follows the finger on the page, for the rule of `tap-rule.ts`: what it has tapped, and what has come to lie there
// since. A button is known by its words: where "Close" lay and another "Close" lies now, nothing has changed.
import { onMount } from "solid-js";
import { type Rest, restOf, type Tap } from "./tap-rule.ts";

const fingertipPx = 24;
const never = Number.NEGATIVE_INFINITY;

interface Finger {
  x: number;
  y: number;
  /** Of its last tap there. */
  at: number;
  /** The button that this place belongs to. */
  hit: string | undefined;
  /** Whether that one makes a choice in a dialog. */
  isChoice: boolean;
  /** What lies there now, and since when. */
  lies: string | undefined;
  since: number;
}

let finger: Finger | undefined;

/** Amounts and clocks run on, and do not change what a button is for. */
function nameOf(button: HTMLElement | null | undefined): string | undefined {
  const words = button?.getAttribute("aria-label") ?? button?.textContent;
  return button?.dataset.about ?? words?.replace(/\d+/g, "");
}

const buttonAt = ({ x, y }: Finger) => document.elementFromPoint(x, y)?.closest("button");

/** `isTold` once somebody has pressed it all the same. Until then it keeps its face, or it would blink. */
type ShowRest = (rest: Rest | undefined, isTold: boolean) => void;

const shownBy = new WeakMap<Element, ShowRest>();

/** For a button to show while its taps do not count. */
export function onRest(button: Element, show: ShowRest): void {
  shownBy.set(button, show);
  // What it stands on may have come just before it.
  onMount(() => showMove(button));
}

/** What somebody has to see before they press on, and when it happened. */
type News = Partial<Record<"movedAt" | "changedAt" | "droppedAt", number>>;

/** To a part of the page, and so to every button in it that `concerns` names. */
const newsOf = new WeakMap<Element, News>();

const nextSteps = "[data-next-step]";

const concerns: Record<keyof News, string> = {
  // A sheet can be closed again. Were its button left out, the taps meant for the sheet would hit the page.
  movedAt: ":not([data-kind=sheet])",
  changedAt: `${nextSteps}, [data-kind=acts]`,
  droppedAt: nextSteps,
};

function note(part: Element, what: keyof News, at: number): void {
  newsOf.set(part, { ...newsOf.get(part), [what]: at });
}

function latest(what: keyof News, button: Element): number {
  let at = never;
  if (!button.matches(concerns[what])) return at;
  for (let part: Element | null = button; part; part = part.parentElement) {
    at = Math.max(at, newsOf.get(part)?.[what] ?? never);
  }
  return at;
}

/** For what moves by itself, or comes unasked: a button, a row, or a whole list. */
export function restMoved(part: Element): void {
  note(part, "movedAt", performance.now());
  for (const button of [part, ...part.querySelectorAll("button")]) showMove(button);
}

function showMove(button: Element): void {
  const rest = restOf({ at: performance.now(), movedAt: latest("movedAt", button) });
  if (rest) shownBy.get(button)?.(rest, false);
}

/** Why a press by whatever means, a key's too, does not count on what the button has to say now. */
export const restAt = (button: Element, at: number) =>
  restOf({ at, changedAt: latest("changedAt", button), droppedAt: latest("droppedAt", button) });

/** For all to see, before anybody presses them. */
function showRests(steps: Iterable<Element>, at: number): void {
  for (const step of steps) shownBy.get(step)?.(restAt(step, at), true);
}

/** For a button, or a part of the page, that would now act on something else than a moment ago. */
export function restChanged(part: Element): void {
  const now = performance.now();
  note(part, "changedAt", now);
  showRests([part, ...part.querySelectorAll("button")], now);
}

/** Somebody tapped for what was not there yet. Whatever acts next, anywhere, would go without it. */
function noteMiss(at: number): void {
  note(document.documentElement, "changedAt", at);
  showRests(document.querySelectorAll(nextSteps), at);
}

/** A dialog's next step would go by a choice that was refused, until another of its group is made. */
function noteChoice(choice: Element, at: number, isRefused: boolean): void {
  const [group, dialog] = [choice.parentElement, choice.closest(".scrim")];
  if (!group || !dialog) return;
  const droppedAt = newsOf.get(group)?.droppedAt;
  if (isRefused) for (const part of [group, dialog]) note(part, "droppedAt", at);
  else if (droppedAt && droppedAt === newsOf.get(dialog)?.droppedAt) note(dialog, "droppedAt", never);
  else return;
  showRests(dialog.querySelectorAll(nextSteps), at);
}

/** A tap for what lies behind a dialog, while that still waits for its answer and is taken for closed. */
function isTooSoon(part: Element): boolean {
  if (!part.closest(".scrim")?.querySelector(`${nextSteps}[aria-busy=true]`)) return false;
  const button = part.closest("button");
  // Only a press that acts was surely meant for the dialog itself.
  return !button?.matches("[data-kind=acts]:enabled, [data-kind=acts][aria-busy]");
}

const isDialogChoice = (button: Element | null) => button?.matches(".scrim [data-kind=choice]") === true;

function tapOn(button: HTMLElement, at: number, last: Finger | undefined): Tap {
  // A neighbour that was always there was aimed at.
  const isOther = last !== undefined && last.lies !== last.hit && last.hit !== nameOf(button);
  // From choice to choice of a dialog nothing is done yet: there it is enough to have seen what lies there now.
  const isNextChoice = last?.isChoice && isDialogChoice(button);
  return {
    at,
    movedAt: latest("movedAt", button),
    changedAt: latest("changedAt", button),
    droppedAt: latest("droppedAt", button),
    before: isOther ? { at: isNextChoice ? never : last.at, goneSince: last.since } : undefined,
  };
}

const strayTaps = new WeakSet<Event>();

/** Whether this `pointerdown` was meant for something else than the button that it hit. */
export const isStray = (event: Event) => strayTaps.has(event);

// Heard before any button, and also where there is none.
document.addEventListener(
  "pointerdown",
  (event) => {
    if (willLook) look();
    const { clientX: x, clientY: y, isTrusted, target } = event;
    if (!(target instanceof Element)) return;
    // One tap whose time lay ahead would otherwise silence its place until then.
    const at = Math.min(event.timeStamp, performance.now());
    const button = target.closest("button");
    // A replayed tap has no finger that could have stayed.
    const last =
      finger && isTrusted && Math.hypot(x - finger.x, y - finger.y) < fingertipPx ? finger : undefined;
    const rest = button && restOf(tapOn(button, at, last));
    if (button && rest) {
      strayTaps.add(event);
      shownBy.get(button)?.(rest, true);
    }

    const isChoice = isDialogChoice(button);
    if (button && isChoice) noteChoice(button, at, rest !== undefined);
    if (isTooSoon(target)) noteMiss(at);

    const name = nameOf(button);
    if (last && (rest || !button)) finger = { ...last, at };
    else finger = { x, y, at, hit: name, isChoice, lies: name, since: at };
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

interface Place {
  x: number;
  y: number;
}

/** In the page, however the list is scrolled. Nothing while it is not shown. */
function placeOf(row: Element): Place | undefined {
  if (!(row instanceof HTMLElement) || !row.offsetParent) return undefined;
  const place = { x: 0, y: 0 };
  for (let part: Element | null = row; part instanceof HTMLElement; part = part.offsetParent) {
    place.x += part.offsetLeft;
    place.y += part.offsetTop;
  }
  return place;
}

const isApart = (a: Place, b: Place) => Math.hypot(a.x - b.x, a.y - b.y) > fingertipPx / 2;

/** Where the rows of each `data-still` list lay; nowhere, while they were not shown. */
const placesIn = new WeakMap<Element, Map<Element, Place | undefined>>();

function watchRows(list: Element): void {
  const before = placesIn.get(list);
  const now = new Map([...list.children].map((row) => [row, placeOf(row)]));
  placesIn.set(list, now);
  // On its first showing, somebody has just opened it.
  if (!before?.size) return;
  for (const [row, place] of now) {
    const was = before.get(row);
    // One that was folded away or hidden has been brought up by whoever is there.
    const hasMoved = before.has(row) ? was && place && isApart(was, place) : place;
    if (hasMoved) restMoved(row);
  }
}

let willLook = false;

function look(): void {
  willLook = false;
  for (const list of document.querySelectorAll("[data-still]")) watchRows(list);
  const button = finger && buttonAt(finger);
  const lies = nameOf(button);
  if (!finger || lies === finger.lies) return;
  const now = performance.now();
  finger = { ...finger, lies, since: now };
  const rest = button && restOf(tapOn(button, now, finger));
  if (rest) shownBy.get(button)?.(rest, false);
}

// Only what was drawn can have been seen: until the end of a frame, its parts may still be finding their places.
new MutationObserver(() => {
  if (!willLook) requestAnimationFrame(() => setTimeout(look));
  willLook = true;
}).observe(document, {
  subtree: true,
  childList: true,
  characterData: true,
  attributeFilter: ["class", "hidden", "data-about"],
});
