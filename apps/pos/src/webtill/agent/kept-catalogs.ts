// The catalogue in force, and the earlier ones whose menu differed: a sale takes stock by the recipes under which
// it was made, so a new catalogue must not move the stock of past sales.
import { type Catalog, type EventEnvelope, isFiniteNumber, Projector, usableCatalog } from "#core";
import type { AgentDatabase } from "./web-till.ts";

interface PastCatalog {
  /** The version that replaced it. */
  until: number;
  catalog: Catalog;
}

const pastKey = (until: number) => `catalog_until_${until}`;

/** Head office's settings change all day, with every account's balance, and no recipe reads them. */
const menuOf = ({ hq: _hq, ...catalog }: Catalog): Catalog => ({ ...catalog, version: 0 });

async function readPast(database: AgentDatabase): Promise<PastCatalog[]> {
  const listed = await database.kvGet("past_catalogs");
  const past = await Promise.all(
    (Array.isArray(listed) ? listed : []).filter(isFiniteNumber).map(async (until) => {
      const catalog = usableCatalog(await database.kvGet(pastKey(until)));
      return catalog ? [{ until, catalog }] : [];
    }),
  );
  return past.flat();
}

export async function openCatalogs(database: AgentDatabase, registered: Catalog) {
  let current = usableCatalog(await database.kvGet("catalog")) ?? usableCatalog(registered);
  let past = await readPast(database);

  return {
    project(events: readonly EventEnvelope[]): Projector {
      const projector = new Projector(current);
      projector.stock.recipesBy((version) => past.find(({ until }) => version < until)?.catalog);
      for (const event of events) projector.apply(event);
      return projector;
    },

    /** Stores it, and only then puts it in force. */
    async replace(next: Catalog): Promise<void> {
      const entries: Record<string, unknown> = { catalog: next };
      const menu = menuOf(current);
      let kept = past;
      if (JSON.stringify(menu) !== JSON.stringify(menuOf(next))) {
        kept = [...past, { until: next.version, catalog: menu }];
        entries[pastKey(next.version)] = menu;
        entries.past_catalogs = kept.map(({ until }) => until);
      }
      await database.putEvents([], entries);
      current = next;
      past = kept;
    },
  };
}
