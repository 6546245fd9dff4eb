// From drafts to history: check, stamp, sign, store, fold. An agent records in turns, so that each command
// sees the events of the one before and its sequence numbers have no gaps, however slow signing and storing are.
import type { EventDraft, EventEnvelope } from "../events/envelope.ts";
import { ulid } from "../events/ulid.ts";
import { validateEvent } from "../events/validate-event.ts";
import { localDay } from "../formats/store-time.ts";
import { CommandError } from "./command-error.ts";
import type { PageAgent, UnsignedEvent } from "./page-agent.ts";

const lastTurns = new WeakMap<PageAgent, Promise<unknown>>();

/** Leaves out what the log already holds. One draft that a projection would quarantine refuses them all. */
export function stampDrafts(agent: PageAgent, drafts: readonly EventDraft[], now: number): UnsignedEvent[] {
  const { projector, catalog, device, store, seq } = agent;
  const today = projector.state().business_day ?? agent.dayWhenClosed ?? localDay(now);
  return drafts
    .filter(({ id }) => id === undefined || !projector.has(id))
    .map(({ id, type, v, data }, index) => {
      const fault = validateEvent(type, data);
      if (fault) throw new CommandError(fault);
      return {
        id: id ?? ulid(now),
        device,
        seq: seq + index + 1,
        type,
        v,
        store,
        business_day: "business_day" in data ? data.business_day : today,
        device_time: now,
        cfg: catalog.version,
        data,
      };
    });
}

export function foldOwnEvents(agent: PageAgent, events: readonly EventEnvelope[]): void {
  agent.seq += events.length;
  for (const event of events) agent.projector.apply(event);
}

/** Calls `decide` when all that the agent began earlier is recorded or refused, and records its drafts. */
export function recordDrafts(
  agent: PageAgent,
  decide: (now: number) => readonly EventDraft[],
): Promise<EventEnvelope[]> {
  const record = async () => {
    const now = agent.now();
    const stamped = stampDrafts(agent, decide(now), now);
    if (stamped.length === 0) return [];
    const events = await Promise.all(
      stamped.map(async (event) => ({ ...event, sig: await agent.sign(event) })),
    );
    await agent.save?.(events);
    foldOwnEvents(agent, events);
    return events;
  };
  // A failure goes to this turn's caller only; the next turn runs either way.
  const turn = (lastTurns.get(agent) ?? Promise.resolve()).then(record, record);
  lastTurns.set(agent, turn);
  return turn;
}
