// What counts as a press of a button: a release inside it, a hold, Enter or Space, or the click of a screen
// reader. A pointer's press counts only while the button carries `data-pressed`, so a gesture that takes
// the pointer over (dragging a strip, swiping a page) cancels it by removing that attribute.
import { createEffect } from "solid-js";
import { isStray } from "./stray-taps.ts";
import { createTimer } from "./timer.ts";

const pressedMark = "data-pressed";
const longPressMs = 600;
/** A click this soon after a release belongs to it: some screen readers send both. */
const clickEchoMs = 100;

interface PressTarget {
  inert(): boolean;
  canHold(): boolean;
  /** `at` is when the finger acted, which on a busy page is well before now. */
  press(at: number): void;
  hold(at: number): void;
}

function isInside(element: Element, { clientX, clientY }: PointerEvent): boolean {
  const box = element.getBoundingClientRect();
  return clientX >= box.left && clientX <= box.right && clientY >= box.top && clientY <= box.bottom;
}

/** The buttons inside that are held down will not fire. */
export function cancelPresses(area: Element): void {
  for (const key of area.querySelectorAll(`[${pressedMark}]`)) key.removeAttribute(pressedMark);
}

export function watchPresses(key: HTMLElement, target: PressTarget): void {
  const holdTimer = createTimer();
  let releasedAt = Number.NEGATIVE_INFINITY;

  /** Whether the button was still held down. */
  function letGo(): boolean {
    const wasPressed = key.hasAttribute(pressedMark);
    key.removeAttribute(pressedMark);
    holdTimer.stop();
    return wasPressed;
  }

  createEffect(() => target.inert() && letGo());

  key.addEventListener("pointerdown", (event) => {
    if (event.button !== 0 || isStray(event) || target.inert()) return;
    key.setAttribute(pressedMark, "");
    // A replayed event has no pointer that could be captured.
    if (event.isTrusted) key.setPointerCapture(event.pointerId);
    if (target.canHold()) {
      holdTimer.after(longPressMs, () => letGo() && target.hold(event.timeStamp + longPressMs));
    }
  });

  key.addEventListener("pointerup", (event) => {
    releasedAt = event.timeStamp;
    if (!letGo() || !isInside(key, event)) return;
    if (event.pointerType === "touch") key.focus({ preventScroll: true });
    target.press(event.timeStamp);
  });

  key.addEventListener("pointercancel", letGo);

  // The click that follows a touch would land on whatever the press has just put under the finger.
  key.addEventListener("touchend", (event) => event.cancelable && event.preventDefault());

  key.addEventListener("click", (event) => {
    if (event.detail === 0 && event.timeStamp - releasedAt > clickEchoMs) target.press(event.timeStamp);
  });

  key.addEventListener("keydown", (event) => {
    if ((event.key !== "Enter" && event.key !== " ") || event.defaultPrevented) return;
    event.preventDefault();
    if (!event.repeat) target.press(event.timeStamp);
  });

  key.addEventListener("contextmenu", (event) => event.preventDefault());
}
