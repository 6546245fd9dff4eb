/*
 * Checks the stock ledger from the outside: a `StockLog` records events, folds them into a
 * `StockLedger`, and the expectations read quantities, costs and reports from it. Many tests add
 * an event after an event that it precedes in time or meaning, because the result must not depend
 * on the order of arrival. The first group covers sales and their recipes, the second counts, the
 * third movements with their costs, and the last the lists by period and location. The expected
 * numbers rest on the recipes and prices of the test catalogue, such as one CAN for each COLA.
 */
import { describe, expect, test } from "vitest";
import type { InventorySettings } from "../catalog/inventory.ts";
import { testCatalog } from "../testing/catalog.ts";
import { testItem, testOpening } from "../testing/events.ts";
import { foldLedger, StockLog } from "../testing/stock-log.ts";
import { StockLedger } from "./stock-ledger.ts";

/**
 * Till devices, stations and channels may point only to these or to the main location. The main
 * location is not listed here, yet the ledger knows it all the same.
 */
const locations = ["bar", "kitchen", "web"].map((id) => ({ id, name: id }));
/**
 * The given settings are spread last, so a test may also replace the list of locations.
 */
const storeWith = (inventory: InventorySettings = {}) =>
  new StockLog(testCatalog({ inventory: { locations, ...inventory } }));
/**
 * A tuple, so that it can be spread into the `from` and `to` of any period query.
 */
const always = [-Infinity, Infinity] as const;

describe("sales", () => {
  test.each([
    ["voided", "OrderVoided", { reason: "x", approved_by: "ann" }],
    ["cancelled by its channel", "AggregatorStatusSet", { source: "kiosk", status: "cancelled" }],
  ] as const)("a line takes stock when rung up, and gives it back only unsent: %s", (_, type, data) => {
    const log = new StockLog();
    // Sent before its line exists: the ledger has to remember the sending until the line is added.
    log.add("OrderSent", { order_id: "o", line_ids: ["sent"] });
    log.sell("sent", "COLA", 1);
    log.sell("voided", "COLA", 2);
    log.sell("left", "COLA", 4);
    // 1 + 2 + 4 colas take 7 cans. Voiding the line gives 2 back and leaves 5; the end of the
    // order then gives back the 4 of `left`, which was not sent, and keeps the 1 of `sent`.
    expect(log.ledger().onHand("CAN")).toBe(-7);
    log.add("LineVoided", { order_id: "o", line_id: "voided", reason: "x" });
    expect(
      log
        .ledger()
        .theoretical(...always)
        .usage.get("CAN"),
    ).toEqual({ net: 5, waste: 0 });
    log.add(type, { order_id: "o", ...data });
    expect(log.ledger().onHand("CAN")).toBe(-1);
    // What is still taken is now listed under `vas`, by item and location, and no longer as use by
    // a sale.
    expect(log.ledger().usageTotals(...always)).toEqual({
      uses: new Map(),
      fixed: 0,
      vas: new Map([["CAN@main", 1]]),
    });
  });

  test("stock comes from the station, else from the channel or the device, also when the order arrives late", () => {
    // `gone` is not among the store's locations, so what `till-3` sells has to fall back to the
    // main location.
    const log = storeWith({
      station_locations: { grill: "kitchen" },
      device_locations: { "till-2": "bar", "till-3": "gone" },
      online_location: "web",
    });
    log.sell("a", "BURGER", 1, { device: "till-2" });
    log.sell("b", "COLA", 1, { device: "till-2" });
    log.sell("c", "COLA", 2, { device: "till-3" });
    const cans = () => ["main", "bar", "web"].map((location) => log.ledger().onHand("CAN", location));
    expect(cans()).toEqual([-2, -1, 0]);
    // The order turns out to be an online one only after its lines were booked. All 3 cans move to
    // `web`, out of main and bar, while the bun stays in the kitchen because a station goes before
    // a channel.
    log.add("OrderOpened", testOpening("o", { channel: "ubereats" }));
    expect(cans()).toEqual([0, 0, -3]);
    expect(log.ledger().onHand("BUN", "kitchen")).toBe(-1);
  });

  test("lines that differ in one choice do not share their usage, and a damaged one takes nothing", () => {
    const log = new StockLog();
    const ham = [{ code: "HAM", name: "Ham", price: 0 }];
    // The plain pizza takes 40 of ham, the one with extra ham 80, and the large one 60. The one
    // without ham has no usage line at all, and neither has the damaged one, whose null comes
    // through `JSON.parse` to get past the type check.
    [{}, { add: ham }, { remove: ham }, { size: "L" }, JSON.parse('{"add":[null]}')].forEach((choice, i) => {
      const item = testItem(100, [], { sku: "HAWAII", size: "M", ...choice });
      log.add("LineAdded", { order_id: "o", line_id: `l${i}`, qty: 1, item });
    });
    expect(
      log
        .ledger()
        .usageLines("HAM", ...always)
        .map(({ qty }) => qty),
    ).toEqual([40, 80, 60]);
  });

  test("a sale follows the recipes of the catalogue that it was stamped under", () => {
    const log = new StockLog();
    // Only version 1 is found by the lookup. For version 2 the ledger falls back to its own
    // catalogue, which has no products, so the second sale takes nothing and the result is -1
    // instead of -3.
    const ledger = new StockLedger(testCatalog({ products: [] })).recipesBy((version) =>
      version === 1 ? log.catalog : undefined,
    );
    ledger.apply(log.sell("old", "COLA", 1));
    ledger.apply(log.sell("new", "COLA", 2, { cfg: 2 }));
    expect(ledger.onHand("CAN")).toBe(-1);
  });
});

describe("counts", () => {
  test("a count holds all that happened up to its own instant", () => {
    const log = new StockLog();
    // `now` is the instant that the next event gets, so this is the instant of the count itself.
    const at = log.now;
    log.count([{ code: "CAN", qty: 50 }]);
    // The sales just before and exactly at the count are part of the 50 that were counted. Only
    // the one a millisecond later is taken off: 50 - 5 = 45.
    for (const offset of [-1, 0, 1]) log.sell(`l${offset}`, "COLA", 5, { device_time: at + offset });
    expect(log.ledger().onHand("CAN")).toBe(45);
  });

  test("a count that is sent again is all there is to it", () => {
    const log = new StockLog();
    log.count([
      { code: "CAN", qty: 50 },
      { code: "BUN", qty: 9 },
    ]);
    const mistyped = [
      { code: "CAN", qty: 40 },
      { code: "BUN", qty: 115 },
    ];
    log.count(mistyped, { count_id: "c", approved_by: "max" });
    // The corrected count no longer names BUN, so the mistyped 115 must vanish and the earlier
    // count of 9 hold again. The approval, given only with the first sending, is kept.
    log.count([{ code: "CAN", qty: 45 }], { count_id: "c" });
    const ledger = log.ledger();
    expect(["CAN", "BUN"].map((code) => ledger.onHand(code))).toEqual([45, 9]);
    expect(ledger.countSummary("c")).toMatchObject({ lines: 1, approved_by: "max" });
  });

  test("a store-wide count puts everything at the main location, also for locations reached later", () => {
    const log = storeWith();
    log.move("CAN", 3, "bar");
    const late = log.move("CAN", 9, "kitchen");
    log.count([{ code: "CAN", qty: 40 }]);
    log.move("CAN", 5, "bar");
    // The move to the kitchen is folded last although it happened before the count. The kitchen
    // then gets its share of that count, which is 0, and this outweighs the 9 moved earlier.
    const ledger = foldLedger([...log.events.filter((event) => event !== late), late], log.catalog);
    // Main holds the 40 counted less the 5 moved to the bar afterwards; the 3 moved before the
    // count are contained in it.
    expect(["main", "bar", "kitchen"].map((location) => ledger.onHand("CAN", location))).toEqual([35, 5, 0]);
    expect(ledger.lastCountAll("CAN")?.qty).toBe(40);
  });

  test("the first count opens the books; the next is measured against it, late sales included", () => {
    const log = new StockLog();
    log.count([{ code: "CAN", qty: 20 }]);
    const between = log.now;
    log.sell("a", "COLA", 3);
    log.count([{ code: "CAN", qty: 15 }], { count_id: "second" });
    const ledger = log.ledger();
    // The opening count has nothing to be measured against. For the second, 20 - 3 = 17 are
    // expected and 15 found, which is 2 short at 800 cents each.
    expect(ledger.allCounts().flatMap(({ lines }) => lines)).toMatchObject([
      { opening: true, expected: null, value: null },
      { opening: false, expected: 17, variance: -2, value: -1600 },
    ]);
    expect(ledger.countSummary("second").variance_value).toBe(-1600);
    // Stamped between the two counts but applied after both: 15 are now expected, and the variance
    // disappears. The summary was already asked for once, so an outdated one must not be handed
    // out again.
    ledger.apply(log.sell("late", "COLA", 2, { device_time: between }));
    expect(ledger.countSummary("second").variance_value).toBe(0);
    expect(() => ledger.countSummary("x")).toThrow("unknown count x");
  });
});

describe("movements and costs", () => {
  // The first receipt brings 10 for 1000. At the catalogue's 800 each, 30 more give (1000 + 24000)
  // / 40 = 625, freight of 400 makes that 635, and free goods leave 1000 / 40 = 25.
  test.each([
    ["without a cost takes the catalogue's", {}, 625],
    ["that nobody priced takes the catalogue's, and its freight", { price: 0, cost: 400, freight: 400 }, 635],
    ["that is free lowers the average", { price: 0, cost: 0, free: true as const }, 25],
  ])("a received line %s", (_, pricing, average) => {
    const log = new StockLog();
    log.receive([{ code: "CAN", qty: 10, cost: 1000 }]);
    log.receive([{ code: "CAN", qty: 30, ...pricing }]);
    expect(log.ledger().avgCost("CAN")).toBe(average);
  });

  test("a record sent twice counts once", () => {
    const log = new StockLog();
    log.receive([{ code: "CAN", qty: 10, cost: 1000 }], { receipt_id: "r" });
    log.receive([{ code: "CAN", qty: 12, cost: 600 }], { receipt_id: "r" });
    const ledger = log.ledger();
    // The second sending replaces the first in quantity, in cost (600 / 12 = 50) and in the list
    // of receipts.
    expect([ledger.onHand("CAN"), ledger.avgCost("CAN"), ledger.receiptsIn(...always).length]).toEqual([
      12, 50, 1,
    ]);
  });

  test("a later event under a record's id replaces only the items that it names", () => {
    const log = new StockLog();
    const arrive = (...lines: { code: string; qty: number }[]) =>
      log.add("StockTransferred", {
        transfer_id: "T1",
        direction: "in",
        other_store: "s2",
        lines,
        by: "ann",
      });
    arrive({ code: "CAN", qty: 5 }, { code: "BUN", qty: 1 });
    arrive({ code: "HAM", qty: 3 }, { code: "BUN", qty: 2 });
    // Both wastes have the same record id and both draw on CAN, but one names a product and the
    // other the item. They therefore add up: 5 - 2 - 1 = 2.
    for (const line of [
      { sku: "COLA", qty: 2 },
      { code: "CAN", qty: 1 },
    ]) {
      log.add("StockWasted", { waste_id: "w", lines: [{ ...line, reason: "dropped" }], by: "ann" });
    }
    const ledger = log.ledger();
    expect(["CAN", "HAM", "BUN"].map((code) => ledger.onHand(code))).toEqual([2, 3, 2]);
  });

  test("batches and portions carry the cost of their day, and their losses are recorded", () => {
    const log = new StockLog();
    log.receive([{ code: "HAM", qty: 100, cost: 400 }]);
    // The ham costs 4 each, so 50 of it are worth 200, of which 40 fall to the loss of 10. The
    // remaining 160 make 8 patties at 20.
    log.portion("HAM", 50, 10, [{ code: "PATTY", qty: 8, share: 1 }]);
    log.batch("BUN", 12, "PATTY", 5);
    // Far dearer ham received afterwards must leave the costs of the earlier portions and batches
    // alone.
    log.receive([{ code: "HAM", qty: 100, cost: 9000 }]);
    // More loss is stated than was portioned; the waste report below shows 5 and not 7.
    log.portion("ONION", 5, 7, []);
    log.add("StockWasted", {
      waste_id: "w",
      by: "ann",
      lines: ["COLA", "GONE"].map((sku) => ({ sku, qty: 2, reason: "dropped" })),
    });
    const ledger = log.ledger();
    expect(["HAM", "PATTY", "BUN", "ONION", "CAN"].map((code) => ledger.onHand(code))).toEqual([
      150, 3, 12, -5, -2,
    ]);
    expect([ledger.avgCost("PATTY"), ledger.avgCost("BUN")]).toEqual([20, 10]);
    expect(ledger.portionsIn(...always).map((event) => ledger.portionCost(event))[0]).toEqual({
      bulk: 200,
      waste: 40,
      outputs: [160],
    });
    // `GONE` leaves no row, being unknown to the catalogue. A batch that yields more than planned
    // shows as a negative loss.
    expect(ledger.recordedWaste(...always).map(({ code, qty, reason }) => [code, qty, reason])).toEqual([
      ["CAN", 2, "dropped"],
      ["BUN", -2, "production"],
      ["HAM", 10, "portioning"],
      ["ONION", 5, "portioning"],
    ]);
  });

  test("an item made from itself is costed, further in, by its receipts alone", () => {
    const log = new StockLog();
    log.receive([{ code: "A", qty: 10, cost: 100 }]);
    log.batch("A", 10, "CAN", 1);
    log.batch("B", 10, "A", 10);
    log.batch("A", 10, "B", 10);
    const ledger = log.ledger();
    // B takes A at (100 + 800) / 20 = 45. When A is then costed through B, the inner A counts only
    // its receipts at 10 each, so the last batch adds 100 and A comes to (100 + 800 + 100) / 30.
    // Nothing is known of C, hence null.
    expect([ledger.avgCost("B"), ledger.avgCost("A"), ledger.avgCost("C")]).toEqual([45, 1000 / 30, null]);
  });

  test("a sum of deltas holds the end of its period and not the start", () => {
    const log = new StockLog();
    const start = log.receive([{ code: "CAN", qty: 99 }]).device_time;
    log.receive([{ code: "CAN", qty: 10 }]);
    log.sell("a", "COLA");
    const lines = [{ code: "CAN", qty: 4, cost: 0 }];
    const end = log.add("StockReturned", {
      return_id: "r",
      supplier: "s",
      by: "ann",
      credit: { ex: 0, inc: 0 },
      lines,
    }).device_time;
    // The 99 lie at the start and are left out, while the return lies at the end and counts: 10 -
    // 4 = 6. Returns are found under the same prefix as receipts.
    expect(["recv:", "sale:"].map((prefix) => log.ledger().deltaSum("CAN", start, end, prefix))).toEqual([
      6, -1,
    ]);
  });
});

describe("what head office's reports ask", () => {
  test("a period lists the records of each kind, from its start to just before its end", () => {
    const log = storeWith();
    const lines = [{ code: "CAN", qty: 1, cost: 0 }];
    const oneOfEach = (id: string) => [
      log.add("StockReturned", { return_id: id, supplier: "s", by: "ann", credit: { ex: 0, inc: 0 }, lines }),
      log.add("StockTransferred", { transfer_id: id, direction: "out", other_store: "b", by: "ann", lines }),
      log.move("CAN", 1, "bar"),
      log.add("ShiftOpened", { shift_id: id, drawer: id, float: 0, by: "ann" }),
    ];
    oneOfEach("before");
    // The first record of the middle round falls exactly on the start of the period and must be
    // listed.
    const period = [log.now, log.now + 4000] as const;
    const [returned, transferred, moved] = oneOfEach("within");
    oneOfEach("after");
    const ledger = log.ledger();
    expect([ledger.returnsIn(...period), ledger.transfersIn(...period), ledger.movesIn(...period)]).toEqual([
      [returned],
      [transferred],
      [moved],
    ]);
    expect(ledger.shiftsIn(...period)).toMatchObject([{ shift_id: "within" }]);
  });

  test("an item's locations are those that it has reached, and a bare code is its main location", () => {
    const log = storeWith();
    // Naming a location makes this a count of that place alone, so the bar gets no share of it and
    // has no last count below.
    log.count([{ code: "CAN", qty: 9, location: "main" }], { count_id: "c" });
    log.move("CAN", 2, "bar");
    const ledger = log.ledger();
    expect(ledger.locationsOf("CAN").sort()).toEqual(["bar", "main"]);
    expect(ledger.allLocations()).toEqual(new Set(["main", "bar"]));
    // The kitchen is valid because the store has it, even though CAN has not reached it.
    expect(["kitchen", "gone"].map((id) => ledger.validLoc(id))).toEqual(["kitchen", undefined]);
    expect(["CAN", "CAN@bar"].map((key) => ledger.lastCountOf(key)?.qty)).toEqual([9, undefined]);
    expect(ledger.recentCountSummaries()).toMatchObject([{ s: { count_id: "c" } }]);
  });
});
