// Money that has changed hands and that the agent has not heard of is sent again by itself, for as long as it is
// missing, each time after a longer pause. It has an id of its own, so it counts once.
import { createEffect, createSignal, untrack } from "solid-js";
import { minuteMs } from "#core";
import { linkStatus } from "#frame/agent/link-state.ts";
import { createLasting } from "#ui/lasting.ts";
import { signInPending } from "../../staff/index.ts";

const firstPauseMs = 2000;

/** `send` is told whether this is the first try, and tells whether it has worked. */
export function keepSending<Money>(
  missing: () => Iterable<readonly [id: string, money: Money]>,
  send: (money: Money, isFirst: boolean) => Promise<unknown>,
): void {
  /** How long each waits after its next try. */
  const pauses = new Map<string, number>();
  const resting = new Set<string>();
  const [rests, countRest] = createSignal(0);

  async function tryOnce(id: string, money: Money): Promise<void> {
    const pauseMs = pauses.get(id) ?? firstPauseMs;
    pauses.set(id, Math.min(2 * pauseMs, minuteMs));
    resting.add(id);
    if (await send(money, pauseMs === firstPauseMs)) pauses.delete(id);
    setTimeout(() => {
      resting.delete(id);
      countRest((count) => count + 1);
    }, pauseMs);
  }

  createLasting(() =>
    createEffect(() => {
      rests();
      if (linkStatus() !== "open" || signInPending()) return;
      for (const [id, money] of missing()) if (!resting.has(id)) untrack(() => void tryOnce(id, money));
    }),
  );
}
