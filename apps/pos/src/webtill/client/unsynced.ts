import { type Accessor, createEffect, createSignal, on } from "solid-js";
import { isRecord } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { now } from "#ui/clock.ts";
import { database } from "./web-till-client.ts";

async function storedOutbox(device: string): Promise<number> {
  const [seq, confirmed] = await Promise.all([database.kvGet("seq"), database.kvGet("cloudvv")]);
  return (Number(seq) || 0) - (Number(isRecord(confirmed) && confirmed[device]) || 0);
}

/**
 * How many of this device's events head office lacks; undefined until that is known. A link often opens in a
 * second tab, whose agent waits for the first, so without an agent the database is asked.
 */
export function createUnsyncedCount(device: string): Accessor<number | undefined> {
  const [stored, setStored] = createSignal<number>();
  createEffect(
    on(now, () => {
      // What cannot be read can never be uploaded either.
      if (!realAgent.status) storedOutbox(device).then(setStored, () => setStored(0));
    }),
  );
  return () => (realAgent.status ? (realAgent.status.outbox ?? 0) : stored());
}
