// Counts in progress. A draft is its latest save, until a count closes it.

import { compareByTime } from "../../events/compare-by-time.ts";
import type { StoreEvent } from "../../events/envelope.ts";
import type { CountKind } from "../../events/vocabulary.ts";
import { entryOf } from "../../values/collections.ts";
import { omitAbsent } from "../../values/records.ts";
import type { CountDraftLine } from "../payloads.ts";
import type { DraftSummary } from "../view/stock-view.ts";

type Save = StoreEvent<"StockCountDrafted">;

export interface DraftSave {
  draft_id: string;
  kind: CountKind;
  by: string;
  device: string;
  at: number;
  lines: CountDraftLine[];
  /** The count that closed the draft. */
  count_id: string | null;
  location?: string;
}

/**
 * Keeps each draft's saves in time order, so the last one is its present state. Closing is
 * recorded apart from the saves, which lets a close and a save arrive in either order.
 */
export class DraftBook {
  private readonly saves = new Map<string, Save[]>();
  private readonly closedBy = new Map<string, StoreEvent<"StockCounted">>();
  /**
   * The result of open(), kept until the next save or close. Any new method that changes either
   * map must clear it too.
   */
  private listed: DraftSummary[] | undefined;

  save(event: Save): void {
    const saves = entryOf(this.saves, event.data.draft_id, (): Save[] => []);
    saves.push(event);
    // Sorting after each push keeps a save that arrives late from passing for the latest.
    saves.sort(compareByTime);
    this.listed = undefined;
  }

  close(draftId: string, count: StoreEvent<"StockCounted">): void {
    const held = this.closedBy.get(draftId);
    // When two counts close one draft, the one with the greater id is kept, whichever came first.
    if (!held || held.id < count.id) this.closedBy.set(draftId, count);
    this.listed = undefined;
  }

  isClosed(draftId: string): boolean {
    return this.closedBy.has(draftId);
  }

  timesSaved(draftId: string): number {
    return this.saves.get(draftId)?.length ?? 0;
  }

  /** Newest first. */
  open(): DraftSummary[] {
    // Each open draft gives just its last save, and closed ones give none. Callers receive the
    // cached array itself, so sorting or changing it in place would alter what the next caller
    // gets.
    this.listed ??= [...this.saves]
      .flatMap(([draftId, saves]) => (this.isClosed(draftId) ? [] : saves.slice(-1)))
      .sort((a, b) => compareByTime(b, a))
      .map((save) =>
        omitAbsent({
          ...headOf(save),
          started_at: save.data.started_at,
          saves: this.timesSaved(save.data.draft_id),
          lines: save.data.lines,
          location: save.data.location,
          request_id: save.data.request_id,
        }),
      );
    return this.listed;
  }

  /** Oldest first. */
  history(): DraftSave[] {
    // Unlike open(), this has every save, those of closed drafts included, and is built anew on
    // each call. A closing count's id appears on all saves of its draft, the early ones too.
    return [...this.saves.values()]
      .flat()
      .sort(compareByTime)
      .map((save) =>
        omitAbsent({
          ...headOf(save),
          lines: save.data.lines,
          count_id: this.closedBy.get(save.data.draft_id)?.data.count_id ?? null,
          location: save.data.location,
        }),
      );
  }
}

/**
 * The device and the time come from the event around the data, so the time is that of the device.
 */
function headOf({ data, device, device_time }: Save) {
  return { draft_id: data.draft_id, kind: data.kind, by: data.by, device, at: device_time };
}
