/*
 * Checks what the stock view shows after a short log of receipts, counts, drafts, batches and
 * sales. Most tests write events through a `StockLog`, take its folded ledger and compare the low
 * flags, par prompts, rounding, drafts or answered requests. The last one keeps a single ledger
 * and applies new events to it, because kept identity can only be seen between two views of the
 * same ledger.
 */
import { expect, test } from "vitest";
import type { InventorySettings, StockItem } from "../../catalog/inventory.ts";
import { testCatalog } from "../../testing/catalog.ts";
import { testDay } from "../../testing/events.ts";
import { StockLog } from "../../testing/stock-log.ts";
import { StockLedger } from "../stock-ledger.ts";

/**
 * The `ingredients` override replaces the whole shared list, so CAN is the only stocked item and
 * has no cost, pack or par unless `item` brings one.
 */
function storeOf(item: Partial<StockItem>, inventory: InventorySettings = {}) {
  return new StockLog(
    testCatalog({ ingredients: [{ code: "CAN", name: "Cola", unit: "ea", ...item }], inventory }),
  );
}

// With par alone, 10 of 40 is still fine and 9.9 is low: a quarter of par is the edge and is not
// itself low. An explicit `reorder_at` does include its own value. Without either, even 0 is not
// low.
test.each([
  [{ par: 40 }, 10, false],
  [{ par: 40 }, 9.9, true],
  [{ par: 40, reorder_at: 10 }, 10, true],
  [{}, 0, false],
])("an item with %o and %d on hand is low: %s", (item, qty, low) => {
  const log = storeOf(item);
  log.receive([{ code: "CAN", qty }]);
  expect(log.ledger().stockView()).toMatchObject({
    low: Number(low),
    rows: [{ low, avg_cost: null, value: null }],
  });
});

const sixPacks = { packs: [{ name: "Six-pack", qty: 6 }] };
const yielding = (amount: number) => ({ batch: { yield: amount, uses: [] } });

test.each([
  [sixPacks, 20, 3, "Bar is below par on Cola (3 ea of 10 ea): move 12 ea (2 × Six-pack) from Main stock"],
  [
    sixPacks,
    10,
    3,
    "Bar is below par on Cola (3 ea of 10 ea): move 7 ea (1 × Six-pack + 1 ea) from Main stock",
  ],
  [{}, 20.5, 9.98, "Bar is below par on Cola (9.98 ea of 10 ea): move 1 ea from Main stock"],
  [{}, 0.9, 3, undefined],
  [{ unit: "kg" }, 0.9, 9.98, "Bar is below par on Cola (9.98 kg of 10 kg): move 0.02 kg from Main stock"],
  [yielding(4), 0.004, 3, "Make Cola: 2 batches (Bar has 3 ea of 10 ea)"],
  [yielding(4), 0, 6, "Make Cola: 1 batch (Bar has 6 ea of 10 ea)"],
  [yielding(0.1), 0, 8.9, "Make Cola: 11 batches (Bar has 8.9 ea of 10 ea)"],
  [{}, 0, 3, undefined],
  [{}, 20, 10, undefined],
])("par prompt for %j with %d in the store room and %d at the bar", (item, main, bar, text) => {
  const log = storeOf(item, { locations: [{ id: "bar", name: "Bar" }], loc_par: { bar: { CAN: 10 } } });
  log.receive([
    { code: "CAN", qty: main },
    { code: "CAN", qty: bar, location: "bar" },
  ]);
  // An empty prompt list is left out of the view, hence the optional chaining; `undefined` means
  // that nothing is asked.
  expect(log.ledger().stockView().prompts?.[0]?.text).toBe(text);
});

test("stock at a location that was removed still counts, and is shown", () => {
  // The third makes the rounding visible: 2.004 is shown as 2, the cost as 0.333 and the value of
  // 0.668 as 1, while the arrival keeps 2.004.
  const log = storeOf({ cost_per_unit: 1 / 3 }, { essential: [{ code: "CAN", locked: true }] });
  log.receive([{ code: "CAN", qty: 2.004, location: "shed" }], { supplier: "s", invoice: "inv-0042" });
  // Strict equality also fails on keys that are present but undefined, so empty parts such as
  // `prompts` must be truly absent.
  expect(log.ledger().stockView(testDay)).toStrictEqual({
    rows: [
      {
        code: "CAN",
        name: "Cola",
        unit: "ea",
        on_hand: 2,
        avg_cost: 0.333,
        value: 1,
        low: false,
        essential: true,
        locked: true,
        locs: [
          { location: "main", on_hand: 0, below_par: false },
          { location: "shed", on_hand: 2, below_par: false },
        ],
      },
    ],
    counts: [],
    essential_done_today: false,
    full_last_at: null,
    low: 0,
    invoices: ["s|INV0042"],
    arrivals: [expect.objectContaining({ invoice: "s|INV0042", lines: [{ code: "CAN", qty: 2.004 }] })],
  });
});

test("a draft is its latest save until a count closes it, and the latest twelve counts are listed", () => {
  const log = new StockLog();
  for (let i = 0; i < 14; i++) log.count([]);
  // Three saves under one `draft_id` are one draft: the last save wins, and `saves` counts them
  // all.
  for (const by of ["ann", "ben", "cal"]) {
    log.add("StockCountDrafted", { draft_id: "d", kind: "essential", lines: [], started_at: 1, by });
  }
  expect(log.ledger().stockView().drafts).toMatchObject([{ by: "cal", saves: 3 }]);
  log.count([], { count_id: "c", kind: "essential", draft_id: "d" });
  // There are fifteen counts by now. The last one names the `draft_id`, which is what closes the
  // draft.
  const view = log.ledger().stockView(testDay);
  expect([view.drafts, view.counts.length, view.essential_done_today]).toEqual([undefined, 12, true]);
  expect(view.counts[0]).toMatchObject({ count_id: "c", drafts: 3 });
  // The saves outlive the draft, and each carries the id of the count that closed it.
  expect(
    log
      .ledger()
      .draftHistory()
      .map(({ count_id }) => count_id),
  ).toEqual(["c", "c", "c"]);
});

test("what somebody has made for head office is known, also once the log is cut", () => {
  const requests = ["r1", "r2"].map((id) => ({ id, kind: "make" as const, code: "CAN", batches: 1 }));
  const log = storeOf({}, { requests });
  const batch = { code: "CAN", batches: 1, yield: 1, actual: 1, location: "main", uses: [], by: "ann" };
  log.add("BatchMade", { ...batch, batch_id: "b", request_id: "r2" });
  const ledger = log.ledger();
  // This ledger starts from the folded state instead of the events, so the answer has to be part
  // of that state.
  const cut = new StockLedger(log.catalog, ledger.foldAt(log.now));
  expect([ledger, cut].map((each) => each.stockView().answered)).toEqual([["r2"], ["r2"]]);
});

test("what an event did not touch keeps its identity", () => {
  const log = new StockLog();
  log.count([{ code: "CAN", qty: 5 }]);
  const ledger = log.ledger();
  const before = ledger.stockViewCached(testDay);
  ledger.apply(log.sell("a", "COLA"));
  const after = ledger.stockViewCached(testDay);
  // `includes` compares by identity, so only rows that were rebuilt pass the filter.
  expect(after.rows.filter((row) => !before.rows.includes(row))).toMatchObject([{ code: "CAN", on_hand: 4 }]);
  expect(after.counts).toBe(before.counts);
  // Sending an order moves no stock, so the whole view must stay the same object.
  ledger.apply(log.add("OrderSent", { order_id: "o", line_ids: ["a"] }));
  expect(ledger.stockViewCached(testDay)).toBe(after);
});
