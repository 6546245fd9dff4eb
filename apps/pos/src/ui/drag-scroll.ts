// Lets a mouse or pen drag a strip of buttons sideways, as a finger does by itself, and marks the sides on
// which there is more with `more-left` and `more-right`. Goes on the strip as its `ref`.
import { onCleanup } from "solid-js";
import { listenToWindow } from "./listen.ts";
import { cancelPresses } from "./press.ts";

const dragFromPx = 6;
const endSlackPx = 2;

// By where the buttons are: web views disagree on the scroll position of a right-to-left strip.
function markHiddenSides(strip: HTMLElement): void {
  const { left, right } = strip.getBoundingClientRect();
  const keys = Array.from(strip.children, (key) => key.getBoundingClientRect());
  strip.classList.toggle(
    "more-left",
    keys.some((key) => key.left < left - endSlackPx),
  );
  strip.classList.toggle(
    "more-right",
    keys.some((key) => key.right > right + endSlackPx),
  );
}

function watchHiddenSides(strip: HTMLElement): void {
  const mark = () => markHiddenSides(strip);
  const size = new ResizeObserver(mark);
  const content = new MutationObserver(mark);
  size.observe(strip);
  content.observe(strip, { childList: true });
  strip.addEventListener("scroll", mark);
  onCleanup(() => {
    size.disconnect();
    content.disconnect();
  });
}

export function dragScroll(strip: HTMLElement): void {
  let start: { x: number; scroll: number } | undefined;
  let dragging = false;

  function end(): void {
    start = undefined;
    // The click that ends a drag comes after the release, in the same turn.
    if (dragging) {
      setTimeout(() => {
        dragging = false;
      });
    }
  }

  strip.addEventListener("pointerdown", ({ pointerType, button, clientX }) => {
    if (pointerType !== "touch" && button === 0) start = { x: clientX, scroll: strip.scrollLeft };
  });
  listenToWindow("pointermove", ({ clientX }) => {
    if (!start || (!dragging && Math.abs(clientX - start.x) < dragFromPx)) return;
    dragging = true;
    cancelPresses(strip);
    strip.scrollLeft = start.scroll - (clientX - start.x);
  });
  listenToWindow("pointerup", end);
  listenToWindow("pointercancel", end);
  strip.addEventListener("pointerleave", () => dragging || end());
  strip.addEventListener(
    "click",
    (event) => {
      if (!dragging) return;
      event.stopPropagation();
      event.preventDefault();
    },
    { capture: true },
  );
  watchHiddenSides(strip);
}
