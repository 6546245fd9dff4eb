// Plays head office's taps, keys and wheel turns on the page, strictly one after another.
import type { RemoteInput } from "#core";
import { pause } from "#native/pause.ts";
import { hostOf, onLayer } from "#ui/layers.ts";
import { replayKey } from "./replay-key.ts";
import styles from "./touch-marker.module.css";

/**
 * The patched capture methods recognise a replayed pointer by this number alone, so the events and
 * the patch must keep sharing it.
 */
const replayPointerId = 4242424;
/**
 * Least time between press and release. A tap without a hold waits 120 ms, one with a hold of 800
 * waits 800.
 */
const shortestHoldMs = 120;
/**
 * Serves both as the length of the marker's animation and as the delay before its removal, so that
 * the two end together.
 */
const markerMs = 450;
/** Keys that follow each other faster are taken for a barcode scanner's. */
const keyGapMs = 90;

type Tap = Extract<RemoteInput, { k: "tap" }>;

/**
 * Patches Element.prototype for the whole page until stop() is called, so every call needs its
 * matching stop().
 */
export function startReplay(elementOf: (id: number) => Element | undefined) {
  const restorePointerCapture = ignoreReplayPointer();
  let queue = Promise.resolve();
  let stopped = false;
  // Set only while a replayed finger is down, which is how stop() knows whether there is a press
  // to cancel.
  let cancelTap: (() => void) | undefined;

  async function tap(element: Element, { fx, fy, hold = 0 }: Tap): Promise<void> {
    const box = element.getBoundingClientRect();
    // fx and fy are fractions of the element's box, which keeps them valid at another size: with
    // left 100, width 200 and fx 0.25, x is 150.
    const [x, y] = [box.left + fx * box.width, box.top + fy * box.height];
    // The topmost element at the point gets the events, as with a real finger; it may be a child
    // or something lying over the element. Outside the viewport there is none, and the element
    // itself is used.
    const target = document.elementFromPoint(x, y) ?? element;
    const down = { ...finger, clientX: x, clientY: y, buttons: 1 };
    const up = { ...down, buttons: 0 };
    showTouch(x, y);

    cancelTap = () => target.dispatchEvent(new PointerEvent("pointercancel", up));
    target.dispatchEvent(new PointerEvent("pointerdown", down));
    target.dispatchEvent(new MouseEvent("mousedown", down));
    // Scripted mouse events do not move the focus as real ones do, so it is moved by hand, before
    // the hold begins.
    focusAt(target);
    await pause(Math.max(shortestHoldMs, hold));
    // From here the tap completes by itself; a later stop() must not send a pointercancel after
    // the pointerup.
    cancelTap = undefined;
    // stop() ran during the hold and has already cancelled the press, so no release or click may
    // follow.
    if (stopped) return;
    target.dispatchEvent(new PointerEvent("pointerup", up));
    target.dispatchEvent(new MouseEvent("mouseup", up));
    target.dispatchEvent(new MouseEvent("click", { ...up, detail: 1 }));
  }

  async function play(input: RemoteInput): Promise<void> {
    // Inputs that were still queued when stop() was called run through here and do nothing.
    if (stopped) return;
    if (input.k === "key") {
      replayKey(input.key);
      return pause(keyGapMs);
    }
    // Looked up when the input's turn comes, not when it arrives, because an earlier input may
    // have removed the element. The input is then dropped.
    const element = elementOf(input.i);
    if (element && input.k === "tap") await tap(element, input);
    if (element && input.k === "wheel") scrollerOf(element).scrollBy(input.dx, input.dy);
  }

  return {
    replay(inputs: readonly RemoteInput[]): void {
      for (const input of inputs) {
        // The catch belongs to each link of the chain: without it, one failed input would leave
        // the queue rejected and all later ones would be skipped.
        queue = queue
          .then(() => play(input))
          .catch((failure) => console.warn("A remote input failed", failure));
      }
    },
    stop(): void {
      stopped = true;
      // Left pressed, a button would fire its long press after the viewing has ended.
      cancelTap?.();
      restorePointerCapture();
    },
  };
}

/**
 * Shared by the pointer and the mouse events; the MouseEvent constructor ignores the pointer
 * fields.
 */
const finger: PointerEventInit = {
  bubbles: true,
  cancelable: true,
  composed: true,
  pointerId: replayPointerId,
  pointerType: "touch",
  isPrimary: true,
  button: 0,
};

/**
 * Makes pointer capture ignore the replayed pointer, which the browser does not know and would throw for.
 * Returns the function that undoes this.
 */
function ignoreReplayPointer(): () => void {
  // Read before the patch is laid over them, since both the patched methods and the undoing need
  // the originals.
  const { setPointerCapture, releasePointerCapture, hasPointerCapture } = Element.prototype;
  const ignoring = <T>(operation: (id: number) => T, answer: T) =>
    function (this: Element, id: number): T {
      // The wrapper is a plain function, not an arrow, so that "this" is the element on which the
      // method was called.
      return id === replayPointerId ? answer : operation.call(this, id);
    };
  Object.assign(Element.prototype, {
    setPointerCapture: ignoring(setPointerCapture, undefined),
    releasePointerCapture: ignoring(releasePointerCapture, undefined),
    hasPointerCapture: ignoring(hasPointerCapture, false),
  });
  return () =>
    Object.assign(Element.prototype, { setPointerCapture, releasePointerCapture, hasPointerCapture });
}

/** An ordinary element, so that the viewer sees it too. */
function showTouch(x: number, y: number): void {
  const marker = document.createElement("div");
  marker.className = styles.marker ?? "";
  const zIndex = onLayer("touchMarker")["z-index"];
  Object.assign(marker.style, { left: `${x}px`, top: `${y}px`, zIndex, animationDuration: `${markerMs}ms` });
  hostOf("touchMarker").appendChild(marker);
  setTimeout(() => marker.remove(), markerMs);
}

function focusAt(target: Element): void {
  // A tap on an icon inside a focusable box focuses the box. If neither the target nor an ancestor
  // matches, whatever had the focus loses it.
  const focusable = target.closest<HTMLElement>(
    'input, textarea, select, [contenteditable="true"], [tabindex]',
  );
  const focused = document.activeElement;
  if (focusable) focusable.focus();
  else if (focused instanceof HTMLElement && focused !== document.body) focused.blur();
}

function scrollerOf(start: Element): Element | Window {
  const scrolls = (overflow: string) => overflow === "auto" || overflow === "scroll";
  for (let at: Element | null = start; at && at !== document.body; at = at.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(at);
    // The style alone does not decide: a box with overflow "auto" whose content of 400 px fits its
    // 400 px cannot move, so the search goes on to its parent, and in the end to the window.
    if (scrolls(overflowY) && at.scrollHeight > at.clientHeight) return at;
    if (scrolls(overflowX) && at.scrollWidth > at.clientWidth) return at;
  }
  return window;
}
