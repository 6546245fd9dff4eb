/*
 * Sends forms to the stock commands on a test till and checks what they refuse, what data their
 * events carry and what stock the till shows afterwards. `store` sets up a till with the test
 * catalog's ingredients and a few more, and `withBar` adds a second location to it. Running a
 * command changes the state of its till, so the steps within a test build on each other and their
 * order matters, while separate tests share no till. Amounts of money are in cents.
 */
import { describe, expect, test } from "vitest";
import type { InventorySettings, StockItem } from "../../catalog/inventory.ts";
import type { CommandArgs } from "../../commands/context.ts";
import { draftEvent } from "../../events/envelope.ts";
import { testCatalog } from "../../testing/catalog.ts";
import { type TestTill, till } from "../../testing/till.ts";
import type { stockCommands } from "./stock-commands.ts";

type Name = keyof typeof stockCommands;

/**
 * With cheese at 10 cents a gram, 400 g for a yield of 1000 makes the batch cost 4 cents a unit,
 * which the refusal of a short batch below relies on.
 */
const prepared = (ingredient: string) => ({ yield: 1000, uses: [{ ingredient, qty: 400 }] });
/**
 * Each extra item is there for a rule: gin has a container and a density, salt can be weighed but
 * has no pack, the starter is made from itself, loin is cut into portions, and water is not
 * stocked.
 */
const ingredients: StockItem[] = [
  ...testCatalog().ingredients,
  {
    code: "GIN",
    name: "Gin",
    unit: "ml",
    packs: [{ name: "Bottle", qty: 750 }],
    weigh: { container_g: 500, density: 0.95 },
  },
  { code: "SALT", name: "Salt", unit: "g", weigh: { container_g: 0 } },
  { code: "SAUCE", name: "Sauce", unit: "ml", batch: prepared("CHEESE") },
  { code: "STARTER", name: "Starter", unit: "g", batch: prepared("STARTER") },
  {
    code: "LOIN",
    name: "Loin",
    unit: "g",
    cost_per_unit: 20,
    portions: { from: 1000, outputs: [{ ingredient: "PATTY", qty: 4, weight: 200 }], location: "bar" },
  },
  { code: "TAP", name: "Water", unit: "ml", not_stocked: true },
];

function store(inventory: InventorySettings = {}): TestTill {
  const suppliers = [{ id: "s1", name: "Fresh Co" }];
  const supplier_items = [{ code: "BUN", pack: { name: "Tray", qty: 12 } }];
  // The argument is spread last, so a list given there replaces the default one whole and is not
  // added to it.
  return till({ ingredients, inventory: { suppliers, supplier_items, ...inventory } });
}

/**
 * Only the bar is listed, yet the store then has two locations, as "main" is there without being
 * named. Gin is usually kept at the bar, and the till stands there too.
 */
const withBar = () =>
  store({
    locations: [{ id: "bar", name: "Bar" }],
    item_locations: { GIN: "bar" },
    device_locations: { "till-1": "bar" },
  });
/**
 * Gives the data of the first event only, so a count cut into parts would show just its first
 * part.
 */
const recorded = (shop: TestTill, name: Name, args: CommandArgs) => shop.run(name, args)[0]?.data;
/**
 * Undefined when the item has no row, which is not the same as 0 on hand. The figure covers all
 * locations together.
 */
const onHand = (shop: TestTill, code: string) =>
  shop.state.stock?.rows.find((row) => row.code === code)?.on_hand;
/**
 * The fields go on the line and may replace its code and quantity; what belongs to the whole
 * record must be added outside the call.
 */
const line = (fields: CommandArgs) => ({ lines: [{ code: "BUN", qty: 1, ...fields }] });
const returned = (fields: CommandArgs) => ({ supplier: "s1", ...line(fields) });
/**
 * One line more than an event may hold. As all lines are the same item, a count refuses the
 * repeat, while a draft, which does not look for repeats, refuses the length.
 */
const tooMany = { lines: Array(501).fill({ code: "BUN", qty: 1 }) };

// Several rows depend on which check comes first. The draft with an unknown location is refused
// for being empty, since its lines are checked before its location is read, while the count with
// the same location is refused for the location. The move from "roof" is told that the store has
// one location. A quantity of "x" makes the row count as untouched, so the waste form is empty.
// The invoice of 1251 is 101 cents away from the 1150 that the lines add up to with VAT.
test.each<[Name, CommandArgs, string]>([
  ["submitCount", { location: "roof" }, "Pick one of the store's stock locations"],
  ["submitCount", {}, "Count at least one item"],
  ["submitCount", line({ code: "X" }), "Unknown stock item X"],
  ["submitCount", line({ qty: null }), "Counted quantity must be a number of zero or more"],
  ["submitCount", line({ readings: [1] }), "Bun is not set up to be counted by weight"],
  ["submitCount", line({ code: "GIN", readings: Array(51).fill(1) }), "Gin: at most 50 scale readings"],
  [
    "submitCount",
    line({ code: "GIN", readings: [200000.5] }),
    "Gin: a scale reading of 200000.5 g is too heavy. Enter kilograms as kg.",
  ],
  [
    "submitCount",
    line({ code: "SALT", readings: [1], packs: 1 }),
    "Salt has no pack size for sealed containers",
  ],
  ["submitCount", tooMany, "Bun is on the sheet twice"],
  ["saveCountDraft", { location: "roof" }, "Count at least one item before saving a draft"],
  ["saveCountDraft", tooMany, "At most 500 items can be saved at a time, and this list has 501"],
  ["receiveStock", line({ packs: 2 }), "Bun has no pack size"],
  ["receiveStock", line({ vat: 15, price: -1 }), "VAT rate must be like 0.15 (or 0 for zero-rated)"],
  ["receiveStock", line({ qty: 0, price: 100 }), "Add at least one item received"],
  ["receiveStock", { ...line({}), invoice_date: "9/10/2026" }, "Invoice date must look like 2026-10-09"],
  [
    "receiveStock",
    { ...line({ price: 1000 }), totals: { inc: 1251 }, attachment: "../0123456789abcdef.jpg" },
    "That invoice photo was not saved. Take it again.",
  ],
  [
    "receiveStock",
    { ...line({ price: 1000 }), totals: { inc: 1251 } },
    "Manager approval needed: the invoice says R12.51 incl VAT, the lines add up to R10.00 ex VAT, R11.50 incl VAT. Check the prices and quantities.",
  ],
  ["returnStock", line({}), "Pick the supplier the stock goes back to"],
  ["returnStock", returned({ reason: "" }), "Pick why each item goes back"],
  ["returnStock", returned({ qty: 0 }), "Add at least one item to send back"],
  ["returnStock", returned({ cost: 50001 }), "Manager approval needed: returns worth R500.01"],
  ["recordWaste", line({ qty: "x" }), "Add at least one item"],
  ["recordWaste", line({ reason: "production" }), "Pick a reason for each item"],
  ["recordWaste", line({ code: "", sku: "X", reason: "burnt" }), "Pick what was wasted"],
  [
    "recordWaste",
    { lines: [{ sku: "COLA", qty: 63, reason: "expired" }] },
    "Manager approval needed: wastage worth R504.00",
  ],
  ["transferStock", {}, "Pick the store you are sending to"],
  ["transferStock", { direction: "in" }, "Pick the store it came from"],
  [
    "moveStock",
    { from: "roof" },
    "This store has one stock location. Head office adds locations in Stock settings.",
  ],
  ["makeBatch", { code: "BUN" }, "Bun has no batch recipe"],
  ["makeBatch", { code: "STARTER" }, "The batch recipes go round in a circle: Starter > Starter"],
  ["makeBatch", { code: "SAUCE", batches: 0.0004 }, "Make at least part of a batch"],
  ["makeBatch", { code: "SAUCE", batches: 1000.001 }, "That is a lot of batches. Check the number."],
  [
    "makeBatch",
    { code: "SAUCE", batches: 20, actual: 5000 },
    "Manager approval needed: 15000 ml short of the recipe yield, worth R600.00",
  ],
  ["portionStock", { code: "BUN" }, "Bun has no portioning set up"],
  ["portionStock", { code: "LOIN", qty: 0 }, "Say how much Loin was cut"],
  ["portionStock", { code: "LOIN", qty: 1, outputs: { BUN: 1 } }, "Bun is not cut from Loin"],
  [
    "portionStock",
    { code: "LOIN", qty: 3000, outputs: { PATTY: 0 } },
    "Manager approval needed: 3000 g more loss than expected, worth R600.00",
  ],
])("refusal %#: %s", (name, args, refusal) => {
  // A text given to `toThrow` has to be contained in the message, not equal to it. The till is
  // made within the function, so each case starts with empty books.
  expect(() => store().run(name, args)).toThrow(refusal);
});

describe("counts", () => {
  // `before` is what an earlier count said, and undefined means that there was none, so 500
  // patties pass without a reason. The count of 10.0004 is rounded to 10 and shows no difference;
  // 10.001 does, and a reason of one space counts as none. A loss of 15 patties in 100 passes with
  // a reason, and 16 needs a manager. From 0 to 100 no percentage can be taken, so that difference
  // is never big.
  test.each<[code: string, before: number | undefined, fields: CommandArgs, refusal?: string]>([
    ["PATTY", undefined, { qty: 500 }],
    ["BUN", 10, { qty: 10.0004 }],
    ["BUN", 10, { qty: 10.001, reason: " " }, "Give a reason for each difference: Bun"],
    ["BUN", 10, { qty: 0, reason: "Mouldy" }],
    ["PATTY", 100, { qty: 85, reason: "Lost" }],
    ["PATTY", 100, { qty: 84, reason: "Lost" }, "Manager approval needed: big differences on Patty"],
    ["PATTY", 0, { qty: 100, reason: "Found" }],
  ])("%s at %s, counted as %j", (code, before, fields, refusal) => {
    const shop = store();
    if (before !== undefined) shop.run("submitCount", line({ code, qty: before }));
    // Kept as a function because `toThrow` has to make the call itself.
    const count = () => shop.run("submitCount", line({ code, ...fields }));
    if (refusal) expect(count).toThrow(refusal);
    else expect(count()).toHaveLength(1);
  });

  // `other` is the nearest wrong answer: 49.816 is a thousandth below the 49.817 left of 50 kg
  // after 0.183 was wasted, and that is enough to need a reason.
  test.each([
    ["kg", 50, 0.183, 49.817, 49.816],
    ["L", 4.2, 0.046, 4.154, 4.153],
    ["Crate", 4, 0.25, 3.75, 3.7],
  ])("in %s, %d less %d is %d, and a count that says so needs no reason", (unit, had, used, left, other) => {
    const shop = till({ ingredients: [{ code: "BEEF", name: "Beef", unit }] });
    shop.run("submitCount", line({ code: "BEEF", qty: had }));
    shop.run("recordWaste", line({ code: "BEEF", qty: used, reason: "dropped" }));
    // `toBe` wants the exact number, so a remainder from subtracting decimals would fail here.
    expect(onHand(shop, "BEEF")).toBe(left);
    // The refused count records nothing, so the next line is still held against the same books.
    expect(() => shop.run("submitCount", line({ code: "BEEF", qty: other }))).toThrow("Give a reason");
    expect(shop.run("submitCount", line({ code: "BEEF", qty: left }))).toHaveLength(1);
  });

  test("what came in after an item was counted is no difference", () => {
    const shop = store();
    shop.run("submitCount", line({ qty: 10 }));
    // The instant of the first count is kept and the clock moved on a minute, so that the delivery
    // falls after the instant given for both later counts.
    const at = shop.now;
    shop.now += 60_000;
    shop.run("receiveStock", line({ qty: 24 }));
    // Against the present 34 the difference would be 25, but the books of that instant said 10.
    // The smaller difference of 1 is used, and it still needs a reason.
    expect(() => shop.run("submitCount", line({ qty: 9, at }))).toThrow("Give a reason");
    shop.run("submitCount", line({ qty: 10, at }));
    // The count sets 10 as of its own instant, and the 24 that came in later are added on top.
    expect(onHand(shop, "BUN")).toBe(34);
  });

  test("each location has its own first count", () => {
    const shop = withBar();
    shop.run("submitCount", { location: "main", ...line({ qty: 10 }) });
    // The three at the bar need no reason, as nothing was counted there before. The second line
    // names its own location, which wins over the record's, and agrees with the 10 in the books.
    shop.run("submitCount", {
      location: "bar",
      lines: [
        { code: "BUN", qty: 3 },
        { code: "BUN", qty: 10, location: "main" },
      ],
    });
    expect(onHand(shop, "BUN")).toBe(13);
    // Thirteen is right for the whole store but not for the bar, whose books say 3.
    expect(() => shop.run("submitCount", line({ qty: 13, location: "bar" }))).toThrow("Give a reason");
  });

  test("only the store's own essential count demands the locked items, and only those still stocked", () => {
    // Of the five locked items, GONE is not in the catalog, TAP is not stocked and BUN is counted,
    // which leaves the ham and the cola can. Milk is not locked and is not demanded.
    const locked = ["HAM", "GONE", "TAP", "BUN", "CAN"].map((code) => ({ code, locked: true }));
    const shop = store({ essential: [...locked, { code: "MILK" }] });
    expect(() => shop.run("submitCount", line({}))).toThrow("These must be counted: Ham, Cola can");
    // Counts only the buns each time, which passes because a full count, a requested one and one
    // with a location are all excused from the check.
    const dayIsDoneBy = (args: CommandArgs) => {
      shop.run("submitCount", { ...line({}), ...args });
      return shop.state.stock?.essential_done_today;
    };
    // The three run in this order on one till. The one that completes the day comes last, so it
    // cannot affect the two answers of false before it.
    expect([{ kind: "full" }, { request_id: "r1" }, { location: "main" }].map(dayIsDoneBy)).toEqual([
      false,
      false,
      true,
    ]);
  });

  test("a weighed line is worked out from its readings, and never lies in the future", () => {
    const shop = store();
    const { now } = shop;
    // The typed quantity of 1 must lose against the readings, and the instant a minute ahead must
    // be pulled back to now.
    const lines = [{ code: "GIN", qty: 1, readings: [975.04], packs: 2, loose: 25, at: now + 60_000 }];
    // The gross 975 g less 500 g leaves 475 g, or 500 ml at 0.95; with 1500 sealed and 25 loose
    // that is 2025.
    const weigh = { readings: [975], container_g: 500, density: 0.95, sealed: 2, pack_qty: 750, loose: 25 };
    expect(recorded(shop, "submitCount", { lines, started_at: "soon" })).toMatchObject({
      lines: [{ code: "GIN", qty: 2025, at: now, weigh }],
      started_at: now,
    });
  });

  test("a draft stays open until its count is submitted", () => {
    const shop = store();
    // Minus two packs become 0, missing loose ones too, and the early instant of 5 is kept because
    // it lies in the past.
    shop.run("saveCountDraft", { draft_id: "d1", lines: [{ code: "CAN", packs: -2, at: 5 }] });
    expect(shop.state.stock?.drafts?.[0]?.lines).toEqual([{ code: "CAN", packs: 0, loose: 0, at: 5 }]);
    // Only the shared `draft_id` ties the two together: the count need not hold the items of the
    // draft.
    shop.run("submitCount", { draft_id: "d1", ...line({}) });
    expect(shop.state.stock?.drafts ?? []).toEqual([]);
  });

  test("a count too long for one event loses no line, and counts once when it is sent twice", () => {
    // Two full events of 500 and one line over, so a mistake at the border between parts would
    // show.
    const items = Array.from({ length: 1001 }, (_, n) => ({ code: `I${n}`, name: `Item ${n}`, unit: "ea" }));
    const shop = till({ ingredients: items });
    const count = { count_id: "c1", kind: "full", lines: items.map(({ code }) => ({ code, qty: 7 })) };
    shop.run("submitCount", count);
    shop.run("submitCount", count);
    // Sent twice, the count still has three parts and not six, because each part gets the same id
    // again.
    expect(shop.state.stock?.counts.map(({ lines }) => lines)).toEqual([500, 500, 1]);
    expect(shop.state.stock?.rows.filter(({ on_hand }) => on_hand === 7)).toHaveLength(1001);
  });
});

describe("receipts", () => {
  test("a plain receipt keeps its lines, counts once, and puts what was sold out back on sale", () => {
    const shop = store();
    // The cola is marked as sold out first. The receipt of cans has to clear that mark, as the
    // last check of this test shows.
    shop.record([draftEvent("AvailabilitySet", { code: "COLA", available: false, by: "Ann" })]);
    // Two trays of 12 and 3 loose make 27 buns, and the cost of 99.5 is rounded to 100. Half a
    // case of 24 gives 12 cans, with the pack's name filled in. The ham has no amount and is left
    // out. The unknown location does no harm in a store that has only one.
    const lines = [
      { code: "BUN", packs: 2, pack: "Tray", qty: 3, cost: 99.5, location: "roof" },
      { code: "CAN", packs: 0.5 },
      { code: "HAM" },
    ];
    const receipt = { receipt_id: "r1", staff: "Bo", capture: "no", lines };
    // `toStrictEqual` also fails on a field that is present but undefined, so the absent ones must
    // really be left out.
    expect(recorded(shop, "receiveStock", receipt)).toStrictEqual({
      receipt_id: "r1",
      by: "Bo",
      lines: [
        { code: "BUN", qty: 27, packs: 2, pack: "Tray", cost: 100 },
        { code: "CAN", qty: 12, packs: 0.5, pack: "Case" },
      ],
    });
    // The same receipt id again leaves 27 buns and not 54.
    shop.run("receiveStock", receipt);
    expect([onHand(shop, "BUN"), shop.state.unavailable]).toEqual([27, []]);
  });

  test("an invoice is received once, however its number is typed", () => {
    const shop = store();
    shop.run("receiveStock", { ...line({}), supplier: "s1", invoice: "inv-0042" });
    // The same number from another supplier is a different invoice and is accepted.
    shop.run("receiveStock", { ...line({}), supplier: "s2", invoice: "inv-0042" });
    expect(() => shop.run("receiveStock", { ...line({}), supplier: "s1", invoice: " INV 0042 " })).toThrow(
      "Invoice INV 0042 from Fresh Co was already received. Check the number on the invoice.",
    );
  });

  test("the approver is recorded only when the totals disagree", () => {
    // The price of 1000 covers all ten buns, so the two refused are worth 200 in credit. The eight
    // kept cost 800, and the freight of 100 brings them to 900.
    const receipt = {
      ...line({ qty: 8, rejected: 2, price: 1000 }),
      freight: { ex: 100 },
      approved_by: "Max",
    };
    // The lines and the freight come to 1100 before VAT. A total of 1200 is 100 away and still
    // agrees; 1201 is one cent too far, and only then is the approver kept.
    expect(recorded(store(), "receiveStock", { ...receipt, totals: { ex: 1200 } })).not.toHaveProperty(
      "approved_by",
    );
    expect(recorded(store(), "receiveStock", { ...receipt, totals: { ex: 1201 } })).toMatchObject({
      lines: [{ cost: 900, credit: 200 }],
      totals: { ex: 1201 },
      calc: { ex: 1100, vat: 165, inc: 1265 },
      freight: { ex: 100, vat: 15, by: "value" },
      credit: { ex: 200, inc: 230 },
      approved_by: "Max",
    });
  });

  test("refusing one item at the door does not make the unpriced others free", () => {
    const shop = store();
    // Neither line has a price. The ham, refused whole, still gives a line with 0 received.
    const lines = [
      { code: "BUN", qty: 10 },
      { code: "HAM", rejected: 500 },
    ];
    expect(recorded(shop, "receiveStock", { lines })).toMatchObject({
      lines: [{ qty: 10 }, { qty: 0, rejected: 500 }],
    });
    // The buns keep a cost of 300 each; a receipt without prices must not pull it to 0.
    expect(shop.state.stock?.rows.find(({ code }) => code === "BUN")?.avg_cost).toBe(300);
  });
});

// Expected data lists only the fields that matter. In the return, two buns at 300 cost 600, or 690
// with VAT, and the gin adds 1000 free of VAT, which makes 1690. In the waste, the buns go by
// their usual location and the products by the till's. The transfer drops X for having no quantity
// before its unknown code is looked up. One case of 24 and 2 loose move as 26 cans. A batch and a
// half uses 600 g of cheese, and the blank for buns in the portioning is ignored.
test.each<[Name, CommandArgs, CommandArgs]>([
  [
    "returnStock",
    {
      supplier: "s1",
      reason: "quality",
      lines: [
        { code: "BUN", qty: 2 },
        { code: "GIN", packs: 1, cost: 1000, vat: 0, reason: "damaged" },
      ],
    },
    {
      lines: [
        { cost: 600, reason: "quality", location: "main" },
        { qty: 750, vat: 0, reason: "damaged", location: "bar" },
      ],
      credit: { ex: 1600, inc: 1690 },
    },
  ],
  [
    "recordWaste",
    {
      note: "x".repeat(3000),
      lines: [
        { code: "BUN", qty: 1, reason: "dropped" },
        { sku: "MARG", size: "L", qty: 1, reason: "burnt" },
        { sku: "MARG", size: "XXL", qty: 999, reason: "burnt" },
      ],
    },
    {
      note: "x".repeat(2000),
      lines: [
        { code: "BUN", location: "main" },
        { sku: "MARG", size: "L", location: "bar" },
        { sku: "MARG", size: "XXL", location: "bar" },
      ],
    },
  ],
  [
    "transferStock",
    {
      other_store: "s2",
      location: "bar",
      lines: [{ code: "BUN", qty: 1 }, { code: "GIN", qty: 2, location: "main" }, { code: "X" }],
    },
    { direction: "out", lines: [{ location: "bar" }, { location: "main" }] },
  ],
  [
    "moveStock",
    { from: "main", to: "bar", lines: [{ code: "CAN", packs: 1, qty: 2 }, { code: "BUN" }] },
    { lines: [{ code: "CAN", qty: 26 }] },
  ],
  [
    "makeBatch",
    { code: "SAUCE", batches: 1.5, location: "bar" },
    { yield: 1500, actual: 1500, location: "bar", uses: [{ code: "CHEESE", qty: 600, location: "bar" }] },
  ],
  [
    "portionStock",
    { code: "LOIN", qty: 2000, outputs: { PATTY: 6, BUN: "" } },
    {
      from: "main",
      location: "bar",
      waste: 500,
      outputs: [{ code: "PATTY", expected: 8, qty: 6, share: 1 }],
    },
  ],
])("%s in a store with several locations", (name, args, data) => {
  // `toMatchObject` ignores further fields, but a list must have exactly the expected number of
  // lines, so a dropped line is checked too.
  expect(recorded(withBar(), name, args)).toMatchObject(data);
});

test("a move needs two locations and something to carry", () => {
  // Gives back a function for `toThrow` to call, and each call makes its own till.
  const move = (args: CommandArgs) => () => withBar().run("moveStock", { from: "main", ...args });
  expect(move({})).toThrow("Pick where the stock comes from and where it goes");
  expect(move({ to: "main" })).toThrow("Pick two different locations");
  expect(move({ to: "bar" })).toThrow("Add at least one item to move");
});

test("a pack's name means the pack of the supplier who delivers or takes it back", () => {
  // Both packs are called "Case", one of 12 from s12 and one of 24 from s24, so the name alone
  // does not settle the size.
  const supplier_items = [12, 24].map((qty) => ({
    code: "BUN",
    supplier: `s${qty}`,
    pack: { name: "Case", qty },
  }));
  const shop = store({ supplier_items });
  const twoCases = { supplier: "s24", lines: [{ code: "BUN", packs: 2, pack: "Case" }], approved_by: "Max" };
  for (const name of ["receiveStock", "returnStock"] as const) {
    // Two cases from s24 are 48 buns; the pack of the other supplier would give 24.
    expect(recorded(shop, name, twoCases)).toMatchObject({ lines: [{ qty: 48 }] });
  }
});
