// From drafts to history: check, stamp, sign, store, fold. An agent records in turns, so that each command
// sees the events of the one before and its sequence numbers have no gaps, however slow signing and storing are.
import { CommandError } from "../commands/command-error.ts";
import type { EventDraft, EventEnvelope } from "../events/envelope.ts";
import { latestUlidTime, ulid, ulidTime } from "../events/ulid.ts";
import { validateEvent } from "../events/validate-event.ts";
import { minuteMs } from "../formats/days.ts";
import { localDay } from "../formats/store-time.ts";
import { translate } from "../i18n/translate.ts";
import type { PageAgent, UnsignedEvent } from "./page-agent.ts";

/** A device whose clock is further ahead than this is broken, and must not drag unrelated ids along. */
const longestLeadMs = 10 * minuteMs;

const lastTurns = new WeakMap<PageAgent, Promise<unknown>>();

/**
 * Runs `work` when all that the agent began earlier is over. Whatever changes the log or swaps the projector
 * (events from other devices, a new catalogue) takes a turn. A turn must not wait for a later one.
 */
export function takeTurn<T>(agent: PageAgent, work: () => T | Promise<T>): Promise<T> {
  // A failure goes to this turn's caller only; the next turn runs either way.
  const turn = (lastTurns.get(agent) ?? Promise.resolve()).then(work, work);
  lastTurns.set(agent, turn);
  return turn;
}

export function requireUnwiped({ wiped }: PageAgent): void {
  if (!wiped) return;
  throw new CommandError(
    translate("This screen was removed from its store and its data deleted. Set it up again."),
  );
}

export function requireRecording(agent: PageAgent): void {
  requireUnwiped(agent);
  if (agent.role === "board") throw new CommandError(translate("A menu board only shows the menu"));
}

/**
 * The projections go by id, so what is decided on seeing an event must sort after it, whatever the clocks say.
 * `decidedOn` are the ids that it must follow however far ahead they lie, or it would be answered and do nothing.
 */
function nextEventId({ projector, random }: PageAgent, now: number, decidedOn: readonly string[]): string {
  const id = ulid(now, random);
  let time: number | undefined;
  const follow = (held: string, latest: number) => {
    const heldTime = held > id ? ulidTime(held) : undefined;
    if (heldTime !== undefined && heldTime < latest) time = Math.max(time ?? 0, heldTime + 1);
  };
  for (const held of projector.latestIds.values()) follow(held, now + longestLeadMs);
  for (const held of decidedOn) follow(held, latestUlidTime);
  return time === undefined ? id : ulid(time, random);
}

function requireValid({ type, data }: EventDraft): void {
  const fault = validateEvent(type, data);
  if (!fault) return;
  const field = /"(.+)"/.exec(fault)?.[1]?.replace(/_/g, " ") ?? type;
  throw new CommandError(`Nothing was recorded: "${field}" is missing, too long or not valid`);
}

/** Leaves out what the log already holds. One draft that a projection would quarantine refuses them all. */
export function stampDrafts(agent: PageAgent, drafts: readonly EventDraft[], now: number): UnsignedEvent[] {
  const { projector, catalog, device, store, seq } = agent;
  const today = projector.state().business_day ?? agent.dayWhenClosed ?? localDay(now);
  let lastOwnId = projector.latestIds.get(device) ?? "";
  return drafts
    .filter(({ id }) => id === undefined || !projector.has(id))
    .map((draft, index) => {
      requireValid(draft);
      const { type, v, data } = draft;
      const id = draft.id ?? nextEventId(agent, now, [lastOwnId, projector.latestIdAbout(draft)]);
      if (draft.id === undefined) lastOwnId = id;
      return {
        id,
        device,
        seq: seq + index + 1,
        type,
        v,
        store,
        business_day: "business_day" in data ? data.business_day : today,
        // However far its clock was ahead: people must be able to end their day, and count their drawer.
        device_time: Math.max(now, projector.timeBefore(draft, device) + 1),
        cfg: catalog.version,
        data,
      };
    });
}

function foldOwnEvents(agent: PageAgent, events: readonly EventEnvelope[]): void {
  agent.seq += events.length;
  for (const event of events) agent.projector.apply(event);
  agent.folded?.(events);
}

/** Other devices' events, once they are stored. Those that the agent holds already are passed over. */
export function foldForeignEvents(agent: PageAgent, events: readonly EventEnvelope[]): void {
  const fresh = events.filter((event) => agent.projector.apply(event));
  if (fresh.length > 0) agent.folded?.(fresh);
}

/** Calls `decide` in its turn, and records its drafts. */
export function recordDrafts(
  agent: PageAgent,
  decide: (now: number) => readonly EventDraft[],
): Promise<EventEnvelope[]> {
  return takeTurn(agent, async () => {
    const now = agent.now();
    const stamped = stampDrafts(agent, decide(now), now);
    const events = await Promise.all(
      stamped.map(async (event) => ({ ...event, sig: await agent.sign(event) })),
    );
    if (events.length > 0) await agent.save?.(events);
    foldOwnEvents(agent, events);
    return events;
  });
}

/** At once and outside the turns, for an agent that neither signs nor stores. `sig` stands for a signature. */
export function recordDraftsNow(agent: PageAgent, drafts: readonly EventDraft[], sig = ""): EventEnvelope[] {
  const events = stampDrafts(agent, drafts, agent.now()).map((event) => ({ ...event, sig }));
  foldOwnEvents(agent, events);
  return events;
}
