// Waits for signals, for code that runs in steps: an agent's answer comes before the state that shows it.
import { catchError, createEffect, createRoot, untrack } from "solid-js";
import { throwLater } from "./lasting.ts";

/** How long the state may lag behind an answer. */
const mirrorLagMs = 1000;

/** True as soon as the reactive condition holds; false when the time is up first, which with Infinity it never is. */
export function until(condition: () => unknown, timeoutMs = mirrorLagMs): Promise<boolean> {
  if (untrack(condition)) return Promise.resolve(true);
  return new Promise((resolve) => {
    createRoot((dispose) => {
      const timer = timeoutMs < Infinity ? setTimeout(end, timeoutMs, false) : undefined;
      function end(held: boolean): void {
        clearTimeout(timer);
        dispose();
        resolve(held);
      }
      catchError(() => createEffect(() => condition() && end(true)), throwLater);
    });
  });
}
