// Turning the grid's pages with a finger. A movement that becomes a swipe no longer presses its tile,
// even when it ends too short to turn the page.
import { listenToWindow } from "#ui/listen.ts";
import { cancelPresses } from "#ui/press.ts";

const swipeFromPx = 24;
const turnFromPx = 60;
const timesVertical = 1.5;

export function watchPageSwipes(
  grid: HTMLElement,
  hasPages: () => boolean,
  turn: (by: number) => void,
): void {
  let gesture: { pointer: number; x: number; y: number; swiping: boolean } | undefined;

  grid.addEventListener("pointerdown", ({ pointerId, clientX, clientY }) => {
    gesture = hasPages() ? { pointer: pointerId, x: clientX, y: clientY, swiping: false } : undefined;
  });
  listenToWindow("pointermove", ({ pointerId, clientX, clientY }) => {
    if (gesture?.pointer !== pointerId || gesture.swiping) return;
    const across = Math.abs(clientX - gesture.x);
    gesture.swiping = across >= swipeFromPx && across >= timesVertical * Math.abs(clientY - gesture.y);
    if (gesture.swiping) cancelPresses(grid);
  });
  listenToWindow("pointerup", ({ pointerId, clientX }) => {
    if (gesture?.pointer !== pointerId) return;
    const { x, swiping } = gesture;
    gesture = undefined;
    if (swiping && Math.abs(clientX - x) >= turnFromPx) turn(clientX < x ? 1 : -1);
  });
  listenToWindow("pointercancel", () => {
    gesture = undefined;
  });
}
