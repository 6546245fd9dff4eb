// Most drawing fails on a bad message, and the next one mends it. Nobody can press a button on a television.
import { createEffect, createSignal } from "solid-js";
import { updateCount } from "#frame/agent/link-state.ts";
import { createTimer } from "#ui/timer.ts";

const restMs = 3000;

/** For an error boundary's fallback: retries once the agent has sent news, but not within a few seconds. */
export function retryAtNextUpdate(retry: () => unknown): void {
  const failedAtCount = updateCount();
  const [rested, setRested] = createSignal(false);
  createTimer().after(restMs, () => setRested(true));
  createEffect(() => {
    if (rested() && updateCount() !== failedAtCount) {
      setRested(false);
      retry();
    }
  });
}
