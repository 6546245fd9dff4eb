import { type Accessor, createEffect, createSignal, on } from "solid-js";
import { isRecord } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { now } from "#ui/clock.ts";
import { database } from "./web-till-client.ts";

interface Unsynced {
  /** This device's events that head office lacks. */
  count: number;
  /** Head office takes nothing more from this device. */
  refused: boolean;
}

async function storedUnsynced(device: string): Promise<Unsynced> {
  const [seq, confirmed, refusal] = await Promise.all([
    database.kvGet("seq"),
    database.kvGet("cloudvv"),
    database.kvGet("cloud_refused"),
  ]);
  const count = (Number(seq) || 0) - (Number(isRecord(confirmed) && confirmed[device]) || 0);
  return { count, refused: Boolean(refusal) };
}

/**
 * Undefined until it is known. A link often opens in a second tab, whose agent waits for the first, so without an agent
 * the database is asked.
 */
export function createUnsynced(device: string): Accessor<Unsynced | undefined> {
  const [stored, setStored] = createSignal<Unsynced>();
  createEffect(
    on(now, () => {
      // What cannot be read can never be uploaded either.
      if (!realAgent.status)
        storedUnsynced(device).then(setStored, () => setStored({ count: 0, refused: false }));
    }),
  );
  return () => {
    const { status } = realAgent;
    return status ? { count: status.outbox ?? 0, refused: Boolean(status.cloud_refused) } : stored();
  };
}
