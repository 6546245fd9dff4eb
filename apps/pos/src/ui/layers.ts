// What lies over what, and which dialogs cover the screen right now. The focus, Escape, the scanner and
// the bump bar all go by this one list, so none of them has to search the page for dialogs.
import {
  type Accessor,
  createContext,
  createSignal,
  type JSX,
  onCleanup,
  onMount,
  untrack,
  useContext,
} from "solid-js";
import { focusInto, wrapTab } from "./focus-trap.ts";

/** From the bottom up. Within a layer the latest lies on top. A screen's own parts stay below 40. */
const zIndexOf = {
  banner: 40,
  sheet: 50,
  camera: 60,
  platformOffer: 65,
  menuWait: 70,
  practiceFrame: 75,
  coachDimming: 76,
  practiceBanner: 77,
  coachBubble: 78,
  signIn: 80,
  training: 85,
  toasts: 90,
  removedDevice: 95,
  screenWait: 96,
  headOfficeBanner: 100,
  touchMarker: 105,
  headOfficeConsent: 110,
} as const;

export type Layer = keyof typeof zIndexOf;

/** These hide the till and open sheets of their own, which would be out of sight on the sheets' layer. */
const layersWithOwnSheets: readonly Layer[] = ["signIn", "training"];

/** What head office does to the till stays in sight and in reach whatever is open. */
const reachOver: readonly Layer[] = ["headOfficeBanner", "touchMarker", "headOfficeConsent"];
const aboveAll = document.createElement("div");
aboveAll.style.display = "contents";

/**
 * The native shell's panels are native dialogs: they lie above everything, and only what is inside them can be
 * pressed. So those layers move into the one that is open.
 */
function moveAboveAll(): void {
  const dialogs = document.querySelectorAll("body > dialog[open]");
  const place = dialogs[dialogs.length - 1] ?? document.body;
  if (aboveAll.parentElement !== place) place.append(aboveAll);
}

/** The element in which a layer's parts are drawn. */
export function hostOf(layer: Layer): HTMLElement {
  if (!reachOver.includes(layer)) return document.body;
  if (!aboveAll.isConnected) {
    moveAboveAll();
    new MutationObserver(moveAboveAll).observe(document.body, { childList: true });
  }
  return aboveAll;
}

/** The style that puts a positioned element on a layer. */
export function onLayer(layer: Layer): JSX.CSSProperties {
  return { "z-index": zIndexOf[layer] };
}

/**
 * The layer of all that a part of the page opens. The sheets of a till stay under a gate that has come over them, also
 * when a late answer draws the next one.
 */
export const LayerWithin = createContext<Layer>();

export interface CoverOptions {
  /** Left out: `LayerWithin`, else the sheets' layer, or that of the gate or training panel over which it is opened. */
  layer?: Layer;
  /** Without it, Escape does nothing. */
  onEscape?: () => void;
  /** Closing it would lose work. Left out: from the first change to one of its fields. */
  holdsWork?: boolean;
  /** It came unasked, over whatever was going on: Escape leaves all that as it is. */
  interrupts?: boolean;
}

interface Cover {
  options: CoverOptions;
  within?: Layer;
  element?: HTMLElement;
  opener: Element | null;
  typedIn: boolean;
}

/** In the order of opening. */
const [covers, setCovers] = createSignal<readonly Cover[]>([]);

function layerOf(cover: Cover): Layer {
  const own = cover.options.layer ?? cover.within;
  if (own) return own;
  const earlier = covers().slice(0, covers().indexOf(cover));
  const hosts = layersWithOwnSheets.filter((layer) => earlier.some((each) => each.options.layer === layer));
  return hosts.pop() ?? "sheet";
}

function topDown(): Cover[] {
  return [...covers()].sort((a, b) => zIndexOf[layerOf(a)] - zIndexOf[layerOf(b)]).reverse();
}

/** Whether a dialog covers the screen; given an element, whether one lies above that element. Reactive. */
export function isCovered(element?: Element | null): boolean {
  const [top] = topDown();
  return top !== undefined && !(element && top.element?.contains(element));
}

function holdsWork({ options, typedIn }: Cover): boolean {
  return options.holdsWork ?? typedIn;
}

/** Whether closing everything that is open would lose work. The training panel holds none that is not kept. */
export function workIsOpen(): boolean {
  return covers().some((cover) => layerOf(cover) !== "training" && holdsWork(cover));
}

/**
 * Asks every sheet to close, whatever was typed into it. The training panel stays: it needs no sign-in, and
 * nobody touches the till while they watch a video.
 */
export function closeAllSheets(): void {
  const sheets = () => untrack(topDown).filter(({ options }) => options.layer !== "training");
  const open = sheets();
  dismiss(open);
  // Closing a view may bring back the sheet that it was opened from.
  dismiss(sheets().filter((cover) => !open.includes(cover)));
}

function dismiss(list: readonly Cover[]): void {
  // Closing one may take others with it.
  for (const cover of list) if (untrack(covers).includes(cover)) cover.options.onEscape?.();
}

/**
 * All of them, but for a form under another dialog: cancelling an approval must not throw away the count
 * that it was asked for. What lies under that form stays too, as it may own it.
 */
function closedByEscape(): Cover[] {
  const stack = topDown();
  const form = stack.findIndex((cover, depth) => cover.options.interrupts || (depth > 0 && holdsWork(cover)));
  return form < 0 ? stack : stack.slice(0, form);
}

window.addEventListener("keydown", (event) => {
  // A key that is held down would close the form right after the dialog above it.
  if (event.key === "Escape" && !event.repeat) dismiss(closedByEscape());
  const top = event.key === "Tab" && topDown()[0]?.element;
  if (top) wrapTab(top, event);
});

function uncover(cover: Cover): void {
  const wasOnTop = topDown()[0] === cover;
  setCovers((all) => all.filter((each) => each !== cover));
  const { element, opener } = cover;
  // The button that opened another dialog goes with this one.
  for (const other of covers()) if (element?.contains(other.opener)) other.opener = opener;
  if (!wasOnTop) return;
  const reachable = opener instanceof HTMLElement && opener.isConnected && !isCovered(opener);
  (reachable ? opener : topDown()[0]?.element)?.focus({ preventScroll: true });
}

interface ScreenCover {
  /** Goes on the dialog's element, which needs `tabIndex={-1}`. */
  ref(element: HTMLElement): void;
  layer: Accessor<Layer>;
}

/** Counts as covering the screen while the calling component lives, and holds the focus while it is on top. */
export function coverScreen(options: CoverOptions = {}): ScreenCover {
  const within = useContext(LayerWithin);
  const cover: Cover = {
    options,
    within,
    opener: document.activeElement,
    typedIn: false,
  };
  setCovers((all) => [...all, cover]);
  onCleanup(() => untrack(() => uncover(cover)));

  function ref(element: HTMLElement): void {
    cover.element = element;
    element.addEventListener("input", () => {
      cover.typedIn = true;
    });
    onMount(() => isCovered(element) || focusInto(element));
  }
  return { ref, layer: () => layerOf(cover) };
}
