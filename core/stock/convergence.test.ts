// The two promises of the ledger: the order of arrival does not matter, and neither does a snapshot.
import fc from "fast-check";
import { expect, test } from "vitest";
import type { StoreEvent } from "../events/envelope.ts";
import { dayMs } from "../formats/days.ts";
import { testCatalog } from "../testing/catalog.ts";
import { testDayStart } from "../testing/events.ts";
import { restaurantLog } from "../testing/restaurant-log.ts";
import { foldLedger, StockLog } from "../testing/stock-log.ts";
import { StockLedger } from "./stock-ledger.ts";

/**
 * Folds generated logs of three days in different ways and expects equal stock and cash views each
 * time. The first test shuffles the arrivals, the second replaces the early events by a snapshot.
 * Both take their events from logOf, which joins a troubled restaurant log with the awkward
 * records of backOffice, and compare through viewsOf.
 */
const catalog = testCatalog({
  inventory: {
    locations: ["bar", "web"].map((id) => ({ id, name: id })),
    device_locations: { "till-2": "bar" },
    online_location: "web",
    loc_par: { bar: { CAN: 30, CHEESE: 500 } },
    open_pos: [{ id: "po", supplier: "s", supplier_name: "S", lines: [{ code: "HAM", qty: 900 }] }],
    wastage_defaults: { pizza: { pct: 7 }, mains: { pct: 3 } },
  },
});

/** What the generated restaurant's back office does not do, early on each of its days. */
function backOffice(day: number): StoreEvent[] {
  const log = new StockLog(catalog, day);
  const draft = { draft_id: `d${day}`, kind: "full" as const, lines: [], started_at: log.now };
  for (const by of ["ann", "ben"]) log.add("StockCountDrafted", { ...draft, by });
  // Two different receipts under one id and one order.
  for (const qty of [3.35, 4.15])
    log.receive([{ code: "HAM", qty, cost: 777 }], { receipt_id: `twice${day}`, po_id: "po" });
  // One receipt id is sent three times with other items, and the length of the list sets quantity
  // and place: CAN is 3 in bay 3, then 1 in bay 1, then missing.
  for (const codes of [["BUN", "CAN", "HAM"], ["CAN"], ["ONION", "BUN"]]) {
    const lines = codes.map((code) => ({
      code,
      qty: codes.length,
      cost: 90,
      location: `bay ${codes.length}`,
    }));
    log.receive(lines, { receipt_id: `in-parts${day}` });
  }
  for (const line of [{ sku: "COLA" }, { code: "CAN" }]) {
    log.add("StockWasted", {
      waste_id: `w${day}`,
      lines: [{ ...line, qty: 1, reason: "dropped" }],
      by: "ann",
    });
  }
  // The resend below omits EGG and the approver, and another count of CHEESE lies between the two.
  // The correction must remove EGG yet keep the approval by max.
  const mistyped = [
    { code: "EGG", qty: 3 },
    { code: "CHEESE", qty: 90 },
  ];
  log.count(mistyped, { count_id: `again${day}`, approved_by: "max" });
  log.count([{ code: "CHEESE", qty: 8 }]);
  log.count([{ code: "CHEESE", qty: 9 }], { count_id: `again${day}` });
  // These three steps close a circle: PATTY comes from HAM, BUN from PATTY and HAM from BUN.
  log.portion("HAM", 50.05, 1, [{ code: "PATTY", qty: 7, share: 1 }]);
  log.batch("BUN", 9, "PATTY", 3);
  log.batch("HAM", 9, "BUN", 3);
  for (const to of ["yard", "shed"]) log.move("ONION", 0.15, to);
  // A new place each day: it inherits the store-wide count before it, and is covered by the one after.
  const milk = ["bar", "main", `van ${day}`].map((location, qty) => ({ code: "MILK", qty, location }));
  log.count(milk, { draft_id: draft.draft_id });
  return log.events;
}

const logOf = (seed: number) => [
  ...restaurantLog({ days: 3, ordersPerDay: 8, seed, troubled: true }),
  ...[0, 1, 2].flatMap(backOffice),
];
/**
 * Reads the cached views, which the first test compares with views computed without the cache.
 */
const viewsOf = (ledger: StockLedger) => ({
  stock: ledger.stockViewCached("2024-03-06"),
  cash: ledger.cashViewCached(),
});

test("any order of arrival gives the same views, also when they are taken after every event", () => {
  const arrivals = fc.noShrink(
    fc.integer({ min: 1, max: 1e6 }).chain((seed) => {
      const log = logOf(seed);
      // A minimum length equal to that of the log makes the subarray a full permutation, with no
      // event lost.
      return fc.tuple(fc.constant(log), fc.shuffledSubarray(log, { minLength: log.length }));
    }),
  );
  fc.assert(
    fc.property(arrivals, ([log, shuffled]) => {
      const whole = foldLedger(log, catalog);
      for (const events of [log, shuffled]) {
        const ledger = new StockLedger(catalog);
        // Taking the views after each event fills the caches early, so a later event that fails to
        // renew them shows up as a difference.
        for (const event of events) {
          ledger.apply(event);
          viewsOf(ledger);
        }
        expect(viewsOf(ledger)).toStrictEqual({
          stock: whole.stockView("2024-03-06"),
          cash: whole.cashView(),
        });
      }
    }),
    { numRuns: 20 },
  );
});

test.each([1, 2, 3])("a snapshot and the events that it leaves out equal the whole log (seed %d)", (seed) => {
  // A circle of batches is costed from the batches themselves, which no snapshot holds.
  const log = logOf(seed).filter(({ type, data }) => type !== "BatchMade" || data.code !== "HAM");
  const whole = foldLedger(log, catalog);
  // Each cut lies one millisecond before a day boundary. An event stamped exactly at the cut
  // belongs to the rest.
  for (const cut of [1, 2].map((day) => testDayStart + day * dayMs - 1)) {
    const soFar = foldLedger(
      log.filter(({ device_time }) => device_time < cut),
      catalog,
    );
    for (const salesApart of [false, true]) {
      const snapshot = soFar.foldAt(cut, (id) => salesApart && id.startsWith("sale:"));
      // With salesApart, events with an order_id are replayed even from before the cut. This has
      // to match the ids given to foldAt, or a sale would count twice or not at all.
      const rest = log.filter(
        ({ device_time, data }) => device_time >= cut || (salesApart && "order_id" in data),
      );
      // The round trip through JSON drops undefined fields, which toEqual ignores and
      // toStrictEqual would not.
      expect(viewsOf(foldLedger(rest, catalog, JSON.parse(JSON.stringify(snapshot))))).toEqual(
        viewsOf(whole),
      );
    }
  }
});
