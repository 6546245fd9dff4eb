// The catalogue in force, and of the earlier ones what their sales took from stock, wherever that differed: a new
// recipe must not move the stock of past sales. A copy is read only when an event that follows it is folded.
import {
  type Catalog,
  type EventEnvelope,
  isFiniteNumber,
  Projector,
  type ProjectorBase,
  usableCatalog,
  usageCatalog,
} from "#core";
import type { Surroundings } from "./surroundings.ts";
import type { AgentDatabase } from "./web-till.ts";

/** By the version that replaced the catalogue. */
const pastKey = (until: number) => `catalog_until_${until}`;

const usageText = (catalog: Catalog) => JSON.stringify(usageCatalog(catalog));

/**
 * Copies were once kept whole, at every purchase order. Hundreds of those do not fit in a page, so they are
 * trimmed one at a time, and one that takes the same stock as the next goes.
 */
async function trimWholeCopies(
  database: AgentDatabase,
  listed: readonly number[],
  current: Catalog,
): Promise<number[]> {
  const kept: number[] = [];
  let next = usageText(current);
  for (const until of [...listed].reverse()) {
    const copy = usableCatalog(await database.kvGet(pastKey(until)));
    const text = copy ? usageText(copy) : next;
    if (text === next) {
      await database.kvDelete(pastKey(until));
      continue;
    }
    await database.kvPut(pastKey(until), JSON.parse(text));
    kept.unshift(until);
    next = text;
  }
  await database.putEvents([], { past_catalogs: kept, past_catalogs_trimmed: true });
  return kept;
}

export async function openCatalogs(
  database: AgentDatabase,
  registered: Catalog,
  { warn }: Pick<Surroundings, "warn">,
) {
  let current = usableCatalog(await database.kvGet("catalog")) ?? usableCatalog(registered);
  const stored = await database.kvGet("past_catalogs");
  /** The earliest first. */
  let past = Array.isArray(stored) ? stored.filter(isFiniteNumber) : [];
  if (past.length > 0 && !(await database.kvGet("past_catalogs_trimmed"))) {
    past = await trimWholeCopies(database, past, current).catch((failure) => {
      warn("Past recipes were not trimmed", failure);
      return past;
    });
  }
  const copies = new Map<number, Catalog>();

  /** Reads what those events follow. Call it before they are folded. */
  async function recall(events: readonly EventEnvelope[]): Promise<void> {
    for (const version of new Set(events.map(({ cfg }) => cfg))) {
      for (const until of past.filter((replacedBy) => version < replacedBy)) {
        if (copies.has(until)) break;
        const copy = usableCatalog(await database.kvGet(pastKey(until)));
        if (!copy) continue;
        copies.set(until, copy);
        break;
      }
    }
  }

  return {
    recall,

    async project(events: readonly EventEnvelope[], base?: ProjectorBase): Promise<Projector> {
      await recall(events);
      const projector = new Projector(current, base);
      projector.stock.recipesBy((version) =>
        copies.get(past.find((until) => version < until && copies.has(until)) ?? 0),
      );
      for (const event of events) projector.apply(event);
      return projector;
    },

    /** Stores it, and only then puts it in force. */
    async replace(next: Catalog): Promise<void> {
      const entries: Record<string, unknown> = { catalog: next };
      const usage = usageCatalog(current);
      const differs = JSON.stringify(usage) !== usageText(next);
      if (differs) {
        entries[pastKey(next.version)] = usage;
        entries.past_catalogs = [...past, next.version];
        entries.past_catalogs_trimmed = true;
      }
      await database.putEvents([], entries);
      current = next;
      if (!differs) return;
      past = [...past, next.version];
      copies.set(next.version, usage);
    },
  };
}
