// The stock counts of a store and their summaries. A summary is kept until something arrives that lies
// before a count, such as another till's late sales: every device must come to the same variance.

import type { Catalog } from "../../catalog/catalog.ts";
import { compareById } from "../../events/compare-by-id.ts";
import type { StoreEvent } from "../../events/envelope.ts";
import { entryOf, groupBy } from "../../values/collections.ts";
import { omitAbsent, ownEntry } from "../../values/records.ts";
import { insertSorted } from "../../values/sorted-list.ts";
import { compareText } from "../../values/text.ts";
import { namedLocation } from "../locations.ts";
import type { CostBook } from "../movements/cost-book.ts";
import type { CountLine } from "../payloads.ts";
import { forgottenRecords } from "../reasons.ts";
import type { Shelf } from "../shelf/item-stock.ts";
import type { CountSummary } from "../view/stock-view.ts";
import { type CountDetail, countDetail } from "./count-detail.ts";
import { DraftBook } from "./draft-book.ts";
import { missingEssentials } from "./essentials.ts";

type Count = StoreEvent<"StockCounted">;

export interface StartedSummary {
  started_at: number;
  s: CountSummary;
}

export const listedCounts = 12;

/**
 * A count that is sent again is all there is to it: an item that left the form was not counted. The resend
 * had no approval if the books already agreed with it.
 */
function sentAgain(earlier: Count, later: Count): Count {
  const approved_by = later.data.approved_by ?? earlier.data.approved_by;
  return { ...later, data: omitAbsent({ ...later.data, approved_by }) };
}

export class CountBook {
  readonly drafts = new DraftBook();
  /** By count id, in id order. */
  private readonly sent = new Map<string, Count[]>();
  /** By count id, its events joined into one. */
  private readonly counts = new Map<string, Count>();
  /** By business day, the ids of its essential counts. */
  private readonly essentials = new Map<string, Set<string>>();
  private readonly baseSummaries: ReadonlyMap<string, StartedSummary>;
  private kept: { version: number; summaries: Map<string, CountSummary>; listing?: Listing } | undefined;

  constructor(
    private readonly shelf: Shelf,
    private readonly costs: CostBook,
    private readonly base: { summaries: readonly StartedSummary[]; full_last_at: number | null },
  ) {
    this.baseSummaries = new Map(base.summaries.map((summary) => [summary.s.count_id, summary]));
  }

  add(event: Count): void {
    const { count_id, kind, draft_id } = event.data;
    const sent = entryOf(this.sent, count_id, (): Count[] => []);
    insertSorted(sent, event, compareById);
    const earlier = this.counts.get(count_id);
    const count = sent.reduce(sentAgain);
    this.counts.set(count_id, count);
    if (kind === "essential")
      entryOf(this.essentials, event.business_day, () => new Set<string>()).add(count_id);
    if (draft_id) this.drafts.close(draft_id, event);
    // What was corrected must not stay behind as the base of somebody else's count.
    for (const { code } of earlier?.data.lines ?? []) this.shelf.item(code).uncount(count_id);
    for (const { code, qty, at, location } of count.data.lines) {
      const item = this.shelf.item(code);
      const countedAt = namedLocation(location);
      if (countedAt) item.countAt(countedAt, { at, qty, count_id });
      else item.countEverywhere({ at, qty, count_id });
    }
    this.forgetSummaries();
  }

  saveDraft(event: StoreEvent<"StockCountDrafted">): void {
    this.drafts.save(event);
    if (this.drafts.isClosed(event.data.draft_id)) this.forgetSummaries();
  }

  forgetSummaries(): void {
    this.kept = undefined;
  }

  /** What head office asked for may be a few items only: it is the day's count if no locked one is missing. */
  essentialDoneOn(businessDay: string | null | undefined, catalog: Catalog): boolean {
    const counted = [...(this.essentials.get(businessDay ?? "") ?? [])].flatMap(
      (id) => this.counts.get(id) ?? [],
    );
    return counted.some(
      ({ data }) => !data.request_id || data.location || missingEssentials(catalog, data.lines).length === 0,
    );
  }

  /** What the stock view shows; the same record for as long as nothing in it can have changed. */
  listing(): Listing {
    const kept = this.current();
    kept.listing ??= { counts: this.recent(listedCounts).map(({ s }) => s), fullLastAt: this.fullLastAt() };
    return kept.listing;
  }

  summary(countId: string, event = this.counts.get(countId)): CountSummary {
    const base = this.baseSummaries.get(countId);
    if (base) return base.s;
    return entryOf(this.current().summaries, countId, () => {
      if (!event) throw new Error(`unknown count ${countId}`);
      return this.summarise(event);
    });
  }

  /**
   * Newest start first, of the counts stamped before the limit and those still under way at it:
   * a ledger that starts from a snapshot no longer knows what their earlier lines were held against.
   */
  recent(limit: number, before = Infinity): StartedSummary[] {
    const folded = [...this.counts.values()]
      .filter(({ device_time, data }) => device_time < before || data.lines.some(({ at }) => at < before))
      .map(({ data }) => data);
    const base = this.base.summaries.map(({ started_at, s }) => ({ started_at, count_id: s.count_id }));
    const starts = new Map([...base, ...folded].map(({ count_id, started_at }) => [count_id, started_at]));
    return [...starts]
      .sort(([idA, startA], [idB, startB]) => startB - startA || compareText(idA, idB))
      .slice(0, limit)
      .map(([countId, started_at]) => ({ started_at, s: this.summary(countId) }));
  }

  fullLastAt(before = Infinity): number | null {
    let latest = this.base.full_last_at;
    for (const { device_time, data } of this.counts.values()) {
      if (data.kind === "full" && device_time < before)
        latest = Math.max(latest ?? -Infinity, data.started_at);
    }
    return latest;
  }

  /** Oldest start first. */
  details(): (CountDetail & { store: string; business_day: string })[] {
    return [...this.counts.values()]
      .sort((a, b) => a.data.started_at - b.data.started_at || compareText(a.id, b.id))
      .map(({ store, business_day, data }) => ({
        store,
        business_day,
        ...countDetail(this.shelf, this.costs, data),
      }));
  }

  private current() {
    const version = this.shelf.countedVersion;
    if (this.kept?.version !== version) this.kept = { version, summaries: new Map() };
    return this.kept;
  }

  private summarise({ data }: Count): CountSummary {
    return omitAbsent({
      count_id: data.count_id,
      kind: data.kind,
      at: Math.max(data.started_at, ...data.lines.map(({ at }) => at)),
      by: data.by,
      lines: data.lines.length,
      variance_value: countDetail(this.shelf, this.costs, data).variance_value,
      approved_by: data.approved_by,
      location: namedLocation(data.location),
      drafts: data.draft_id ? this.drafts.timesSaved(data.draft_id) : undefined,
      forgotten: forgottenIn(data.lines),
    });
  }
}

function forgottenIn(lines: readonly CountLine[]): CountSummary["forgotten"] {
  const records = groupBy(lines, ({ reason = "" }) => ownEntry(forgottenRecords, reason));
  const forgotten = [...records].flatMap(([record, same]) =>
    record ? [[record, same.map(({ code }) => code)] as const] : [],
  );
  return forgotten.length > 0 ? Object.fromEntries(forgotten) : undefined;
}

interface Listing {
  counts: CountSummary[];
  fullLastAt: number | null;
}
