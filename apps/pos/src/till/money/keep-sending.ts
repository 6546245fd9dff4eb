// Money that has changed hands and that the agent has not heard of is sent again by itself, for as long as it is
// missing, each time after a longer pause. It has an id of its own, so it counts once.
import { createEffect, createSignal, untrack } from "solid-js";
import { minuteMs } from "#core";
import { linkStatus } from "#frame/agent/link-state.ts";
import { createLasting } from "#ui/lasting.ts";
import { signInPending } from "../../staff/index.ts";

/** How long to wait after a failed try: 2 seconds, then twice as long each time, up to a minute. */
export const pauseAfter = (lastPauseMs = 1000): number => Math.min(2 * lastPauseMs, minuteMs);

/** What is still missing is sent again in any case: sooner, once `send` has said that it went well. */
export function keepSending<Money extends { id: string }>(
  missing: () => readonly Money[],
  send: (money: Money) => Promise<boolean>,
): void {
  const pauses = new Map<string, number>();
  const resting = new Set<string>();
  const [rests, countRest] = createSignal(0);

  async function tryOnce(money: Money): Promise<void> {
    const { id } = money;
    const pauseMs = pauseAfter(pauses.get(id));
    pauses.set(id, pauseMs);
    resting.add(id);
    if (await send(money)) pauses.delete(id);
    setTimeout(() => {
      resting.delete(id);
      countRest((count) => count + 1);
    }, pauseMs);
  }

  createLasting(() =>
    createEffect(() => {
      rests();
      if (linkStatus() !== "open" || signInPending()) return;
      for (const money of missing()) if (!resting.has(money.id)) untrack(() => void tryOnce(money));
    }),
  );
}
