// What the drafts of one stock command will do to the stock. They are not in the ledger yet when the
// question is asked, so their effect is worked out here, on top of the stock view.
import type { EventDraft } from "../../events/envelope.ts";
import { rowOnHandAt } from "../../stock/locations.ts";
import type { StockRow } from "../../stock/view/stock-view.ts";
import { entryOf, indexBy } from "../../values/collections.ts";

interface Quantity {
  code: string;
  qty: number;
  location?: string;
}

interface StockEffect {
  source: { type: string; id: string };
  used?: readonly Quantity[];
  added?: readonly Quantity[];
  counted?: readonly Quantity[];
}

export interface StockArrival {
  /** The first draft that can bring stock in. */
  source: StockEffect["source"];
  /** The stock items that got stock. */
  arrived: ReadonlySet<string>;
  /** At least what has just come in, even where the book had gone negative. */
  usable(code: string): number;
}

function effectOf({ type, data }: EventDraft): StockEffect | undefined {
  switch (type) {
    case "StockReceived":
      return { source: { type, id: data.receipt_id }, added: data.lines };
    case "StockTransferred":
      return data.direction === "in"
        ? { source: { type, id: data.transfer_id }, added: data.lines }
        : undefined;
    case "BatchMade":
      return {
        source: { type, id: data.batch_id },
        used: data.uses,
        added: [{ code: data.code, qty: data.actual }],
      };
    case "StockPortioned":
      return { source: { type, id: data.portion_id }, used: [data], added: data.outputs };
    case "StockCounted":
      return { source: { type, id: data.count_id }, counted: data.lines };
    default:
      return undefined;
  }
}

/** Nothing when the drafts bring no stock in. */
export function stockArrival(
  rows: readonly StockRow[],
  drafts: readonly EventDraft[],
): StockArrival | undefined {
  const effects = drafts.flatMap((draft) => effectOf(draft) ?? []);
  const rowOf = indexBy(rows, ({ code }) => code);
  const projected = new Map<string, { level: number; added: number }>();
  const stockOf = (code: string) =>
    entryOf(projected, code, () => ({ level: rowOf.get(code)?.on_hand ?? 0, added: 0 }));
  const arrived = new Set<string>();

  for (const { used = [], added = [], counted = [] } of effects) {
    for (const { code, qty } of used) stockOf(code).level -= qty;
    for (const { code, qty } of added.filter((line) => line.qty > 0)) {
      stockOf(code).level += qty;
      stockOf(code).added += qty;
      arrived.add(code);
    }
    for (const { code, qty, location } of counted) {
      const elsewhere = location ? stockOf(code).level - rowOnHandAt(rowOf.get(code), location) : 0;
      projected.set(code, { level: elsewhere + qty, added: 0 });
      if (qty > 0) arrived.add(code);
    }
  }

  const [first] = effects;
  if (!first || arrived.size === 0) return undefined;
  const usable = (code: string) => Math.max(stockOf(code).level, stockOf(code).added);
  return { source: first.source, arrived, usable };
}
