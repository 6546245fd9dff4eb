// Average costs: the value of all that was received, made or cut of an item, over its quantity. Running
// totals are kept per item, and dropped only when a cost of the item or of what it is made from changes.
import type { Catalog } from "../../catalog/catalog.ts";
import { catalogIndex } from "../../catalog/catalog-index.ts";
import type { StockItem } from "../../catalog/inventory.ts";
import type { StoreEvent } from "../../events/envelope.ts";
import { recipeUnitCost } from "../../recipes/unit-cost.ts";
import { entryOf } from "../../values/collections.ts";
import { isFiniteNumber, sumBy } from "../../values/numbers.ts";
import { firstIndexWhere } from "../../values/sorted-list.ts";
import { type Timed, Timeline } from "../../values/timeline.ts";
import type { ReceivedLine } from "../payloads.ts";
import type { StockRecord } from "./movement-book.ts";
import { portioningLoss } from "./movements.ts";

export interface ReceivedTotal {
  qty: number;
  /** In cents, with its fraction. */
  value: number;
  /** The latest instant in the total. */
  t: number;
}

/** The items being costed further up. One that is met again is costed by its receipts alone. */
export type Visiting = ReadonlySet<string>;

/** A quantity that came into stock with a value. */
interface Lot extends Timed {
  readonly record?: StockRecord;
  readonly qty: number;
  /** The items whose cost the value depends on; none for stock that was bought. */
  readonly madeFrom?: readonly string[];
  value(visiting: Visiting): number | undefined;
}

const nobody: Visiting = new Set();

/** A receipt with an invoice gives a line that nobody priced a `price` of 0. That does not make it free. */
function receivedUnitCost(line: ReceivedLine, item: StockItem | undefined): number | undefined {
  const unpriced = line.price === 0 && !line.free;
  if (isFiniteNumber(line.cost) && !unpriced) return line.cost / line.qty;
  if (!isFiniteNumber(item?.cost_per_unit)) return undefined;
  return item.cost_per_unit + (isFiniteNumber(line.freight) ? line.freight / line.qty : 0);
}

export class CostBook {
  private readonly lots = new Map<string, Timeline<Lot>>();
  private readonly madeInto = new Map<string, Set<string>>();
  /** Null for an item that is made from itself: its cost depends on who asks, and cannot be kept. */
  private readonly totals = new Map<string, ReceivedTotal[] | null>();

  constructor(
    private catalog: Catalog,
    base: Readonly<Record<string, ReceivedTotal>>,
  ) {
    for (const [code, { qty, value, t }] of Object.entries(base)) {
      this.addLot(code, { t, event: "", qty, value: () => value });
    }
  }

  setCatalog(catalog: Catalog): void {
    this.catalog = catalog;
    this.totals.clear();
  }

  /** Takes in a record, or notes that it was replaced. Returns the items whose cost may have changed. */
  update(record: StockRecord): Set<string> {
    const lots = this.lotsOf(record);
    if (!record.replaced) for (const [code, lot] of lots) this.addLot(code, lot);
    const changed = this.withProducts(lots.map(([code]) => code));
    for (const code of changed) this.totals.delete(code);
    return changed;
  }

  average(code: string, until = Infinity, visiting = nobody): number | null {
    const total = this.totalWhile(code, (t) => t <= until, visiting);
    return total && total.qty > 0 ? total.value / total.qty : (recipeUnitCost(this.catalog, code) ?? null);
  }

  /** Spread over the whole recipe yield, so a shortfall carries its share of the cost out. */
  batchValue({ data, device_time }: StoreEvent<"BatchMade">, visiting?: Visiting): number {
    const costing = visiting ?? new Set([data.code]);
    return sumBy(data.uses, ({ code, qty }) => qty * (this.average(code, device_time, costing) ?? 0));
  }

  portionValue(
    { data, device_time }: StoreEvent<"StockPortioned">,
    index: number,
    visiting?: Visiting,
  ): number {
    const output = data.outputs[index];
    if (!output) return 0;
    const bulkCost = this.average(data.code, device_time, visiting ?? new Set([output.code])) ?? 0;
    return (data.qty - portioningLoss(data)) * bulkCost * output.share;
  }

  receivedTotals(before: number): Map<string, ReceivedTotal> {
    const totals = new Map<string, ReceivedTotal>();
    for (const code of this.lots.keys()) {
      const total = this.totalWhile(code, (t) => t < before, nobody);
      if (total) totals.set(code, { ...total });
    }
    return totals;
  }

  private totalWhile(
    code: string,
    counts: (t: number) => boolean,
    visiting: Visiting,
  ): ReceivedTotal | undefined {
    const kept = visiting.has(code) ? null : this.keptTotals(code);
    if (kept) return kept[firstIndexWhere(kept, ({ t }) => !counts(t)) - 1];
    return this.runningTotals(code, counts, visiting).pop();
  }

  private keptTotals(code: string): ReceivedTotal[] | null {
    return entryOf(this.totals, code, () => {
      const circular = this.withProducts(this.madeInto.get(code) ?? []).has(code);
      return circular ? null : this.runningTotals(code, () => true, nobody);
    });
  }

  private runningTotals(code: string, counts: (t: number) => boolean, visiting: Visiting): ReceivedTotal[] {
    const deeper = new Set(visiting).add(code);
    const totals: ReceivedTotal[] = [];
    let total = { qty: 0, value: 0, t: 0 };
    for (const lot of this.lots.get(code)?.all() ?? []) {
      if (!counts(lot.t)) break;
      if (lot.record?.replaced || (lot.madeFrom && visiting.has(code))) continue;
      const value = lot.value(deeper);
      if (value === undefined) continue;
      total = { qty: total.qty + lot.qty, value: total.value + value, t: lot.t };
      totals.push(total);
    }
    return totals;
  }

  /** The items, and all that was ever made from them, at any remove. */
  private withProducts(codes: Iterable<string>): Set<string> {
    const reached = new Set(codes);
    for (const code of reached) for (const product of this.madeInto.get(code) ?? []) reached.add(product);
    return reached;
  }

  private addLot(code: string, lot: Lot): void {
    entryOf(this.lots, code, () => new Timeline<Lot>()).add(lot);
    for (const input of lot.madeFrom ?? []) entryOf(this.madeInto, input, () => new Set<string>()).add(code);
  }

  private lotsOf(record: StockRecord): [string, Lot][] {
    const { source, t, event } = record;
    const lots: [string, Lot][] = [];
    const add = (code: string, qty: number, value: Lot["value"], madeFrom?: string[]) => {
      if (qty > 0) lots.push([code, { t, event, record, qty, value, madeFrom }]);
    };
    if (source.type === "StockReceived") {
      for (const line of source.data.lines) add(line.code, line.qty, () => this.receivedValue(line));
    } else if (source.type === "BatchMade") {
      const inputs = source.data.uses.map(({ code }) => code);
      add(source.data.code, source.data.yield, (visiting) => this.batchValue(source, visiting), inputs);
    } else if (source.type === "StockPortioned") {
      source.data.outputs.forEach(({ code, qty }, index) => {
        add(code, qty, (visiting) => this.portionValue(source, index, visiting), [source.data.code]);
      });
    }
    return lots;
  }

  private receivedValue(line: ReceivedLine): number | undefined {
    const unitCost = receivedUnitCost(line, catalogIndex(this.catalog).stockItems.get(line.code));
    return unitCost === undefined ? undefined : unitCost * line.qty;
  }
}
