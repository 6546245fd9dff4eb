import { expect, test } from "vitest";
import { invoiceKey, type Pack } from "#core";
import { bakeryOrder as order, bakeryScan as scan, suppliedCatalog, testCatalog } from "#core/testing";
import { addItem, changeSupplier, type Delivery, editLine, newDelivery } from "./delivery.ts";
import {
  canReceive,
  invoiceSums,
  isDuplicate,
  isOvertaken,
  isRevised,
  isShort,
  isToCome,
  receiptArgs,
} from "./receipt.ts";
import type { LineChanges } from "./receive-line.ts";
import { applyScan, matchLine, scanFindings, withoutScan } from "./scan/scanned-delivery.ts";

const catalog = testCatalog(suppliedCatalog);
const today = "2026-10-09";
const ordered = () => newDelivery(catalog, order, today);
const scanned = () => applyScan(catalog, ordered(), scan, today);
/**
 * The supplier is set after the form is made, so it starts without an order and without lines.
 */
const from = (supplier: string): Delivery => ({ ...newDelivery(catalog, undefined, today), supplier });
const sent = (delivery: Delivery) => receiptArgs(catalog, delivery, "");

/**
 * The key is looked up once, before the steps, so that all of them change the same line. Each step
 * gets the result of the one before, which makes their order part of the test.
 */
function edited(delivery: Delivery, index: number, ...steps: LineChanges[]): Delivery {
  const key = delivery.lines[index]?.key ?? "";
  return steps.reduce((form, changes) => editLine(form, key, changes), delivery);
}

// The order's price of one unit is 3000 / 10 = 300. It is multiplied by what came to the door,
// refused goods included: 8 give 2400, and 8 with 2 refused give 3000. A typed price stays as it
// is, and an unreadable count leaves the last price. Free goods have no price until the mark is
// taken off, when 8 x 300 applies again.
test.each<[LineChanges[], number | undefined]>([
  [[{ loose: 8 }], 2400],
  [[{ loose: 8 }, { rejected: 2 }], 3000],
  [[{ price: 2900 }, { loose: 8 }], 2900],
  [[{ loose: Number.NaN }], 3000],
  [[{ free: true }, { loose: 8 }], undefined],
  [[{ free: true }, { loose: 8 }, { free: false }], 2400],
])("an ordered line of 10 for 3000, after %j, costs %s", (steps, price) => {
  expect(edited(ordered(), 1, ...steps).lines[1]?.price).toBe(price);
});

// Two scans of a Case and one loose bottle become a single line. Without a quantity, an item
// counts as one pack, or as one unit where it has no pack.
test("scans add a pack or loose units, and a form without money sends quantities only", () => {
  const items = [
    { code: "COLA", qty: 12, pack: "Case" },
    { code: "COLA", qty: 12, pack: "Case" },
    { code: "COLA", qty: 1 },
    { code: "BUN" },
    { code: "PATTY" },
  ];
  // A delivery charge of 0 is no money to `hasMoney`, so neither the charge nor a VAT rate may
  // turn up in the lines below.
  const delivery = {
    ...items.reduce((form, item) => addItem(catalog, form, item), from("depot")),
    freight: 0,
  };
  expect(sent(delivery)).toEqual({
    receipt_id: delivery.receipt_id,
    supplier: "depot",
    lines: [
      { code: "COLA", packs: 2, pack: "Case", qty: 1 },
      { code: "BUN", packs: 1, pack: "Case", qty: 0 },
      { code: "PATTY", qty: 1 },
    ],
  });
});

// A pack goes to the agent by name, so its size must be the one booked for that name: 48 are 4
// packs of 12, where a size of 24 would give 2.
test("packs of one name in two sizes never change how much was delivered", () => {
  // The item's own Case of 12 is what the agent books, though the depot's holds 24.
  expect(addItem(catalog, from("depot"), { code: "COLA", qty: 48 }).lines).toMatchObject([{ packs: 4 }]);
  expect(changeSupplier(catalog, ordered(), "depot").lines[0]).toMatchObject({ packs: 1, loose: 0 });
  const counted = addItem(catalog, from(""), { code: "BUN", qty: 24, pack: "Case" });
  expect(changeSupplier(catalog, counted, "depot").lines[0]).toMatchObject({ packs: 2 });
});

// The form was filled while a Case of COLA held 12, and the later catalogue says 6. The 24 already
// entered and the new 6 make 30, sent as units, since the old pack count under the new size would
// book too little.
test("a new catalogue's packs do not change what was entered", () => {
  const inventory = { ...suppliedCatalog.inventory, supplier_items: [] };
  const ingredients = catalog.ingredients.map((item) => ({ ...item, packs: [{ name: "Case", qty: 6 }] }));
  const delivery = addItem(catalog, ordered(), { code: "COLA", qty: 24, pack: "Case" });
  const later = testCatalog({ ...suppliedCatalog, ingredients, inventory });
  const scannedOnce = addItem(later, delivery, { code: "COLA", qty: 6, pack: "Case" });
  expect(receiptArgs(later, scannedOnce, "").lines).toMatchObject([
    { code: "BUN", qty: 24 },
    { code: "PATTY", qty: 10 },
    { code: "COLA", qty: 30 },
  ]);
  // The sums use the quantities on the lines and not the catalogue's packs, so the money stays the
  // same too.
  expect(invoiceSums(later, delivery).total_ex).toBe(invoiceSums(catalog, delivery).total_ex);
});

test("goods at a price of 0 that was read or typed are free, and those without a price are not", () => {
  const bonus = { ...scan, lines: scan.lines.map((line) => ({ ...line, price: 0 })) };
  const read = applyScan(catalog, ordered(), bonus, today);
  // Both lines end at a price of 0, but just the first was typed. The second is 300 x 0, worked
  // out from the count, and must not be sent as free.
  const typed = edited(edited(ordered(), 0, { price: 0 }), 1, { loose: 0 });
  expect([read, typed].map((form) => sent(form).lines.map(({ free }) => free))).toEqual([
    [true, true, undefined],
    [true, undefined],
  ]);
});

// Buns at 7200, patties at 3000 and delivery at 1000 make 11 200. Half of the buns are refused, so
// 3600 is claimed back, or 4140 with 15% VAT.
test("the totals hold the delivery charge, and credit what was refused", () => {
  const delivery = { ...edited(ordered(), 0, { packs: 1, rejected: 12 }), freight: 1000, totalInc: 12_430 };
  expect(invoiceSums(catalog, delivery)).toMatchObject({ total_ex: 11_200, credit_inc: 4140, diff_inc: 0 });
  expect(sent(delivery)).toMatchObject({ freight: { ex: 1000, by: "value" }, totals: { inc: 12_430 } });
  // Refused goods did come to the door: 12 taken and 12 refused cover the 24 ordered.
  expect(isShort(delivery)).toBe(false);
  expect(isShort(edited(delivery, 1, { loose: 9 }))).toBe(true);
});

test("nothing, a slip of the finger or a known invoice cannot be received", () => {
  expect(canReceive(ordered())).toBe(true);
  expect(canReceive(edited(edited(ordered(), 0, { packs: 0 }), 1, { loose: 0 }))).toBe(false);
  expect(canReceive(edited(ordered(), 1, { price: Number.NaN }))).toBe(false);
  expect(canReceive({ ...ordered(), totalEx: Number.NaN })).toBe(false);
  // The key ignores spaces, capitals and the hyphen, so a number typed differently is still found.
  expect(isDuplicate({ ...ordered(), invoice: " inv-001 " }, { invoices: ["bakery|INV001"] })).toBe(true);
});

test("a scan fills the form, keeps what the invoice lacks in sight, and learns a match", () => {
  const delivery = scanned();
  expect(delivery.lines).toMatchObject([
    { ordered: 24 },
    { ordered: 24 },
    { code: "PATTY", loose: 0, ordered: 10 },
  ]);
  const matched = delivery.unmatched.reduce(
    (form, line) => matchLine(catalog, form, line, "PATTY"),
    delivery,
  );
  // Matching adds a line of 10 patties and leaves the ordered line at 0. `isShort` adds them up by
  // item, so the order is complete.
  expect([isShort(delivery), isShort(matched)]).toEqual([true, false]);
  expect(sent(matched)).toMatchObject({
    capture: scan.id,
    attachment: scan.files[0],
    invoice: "B-7",
    lines: [
      { inv_line: 0 },
      { inv_line: 1 },
      { qty: 0 },
      { code: "PATTY", qty: 10, price: 1000, inv_line: 2 },
    ],
  });
});

// Of 12 buns invoiced at 3600, 8 came, so 4 / 12 of the price, 1200, is credited. Once `invoiced`
// is corrected to 8 nothing is overcharged, and the credit is gone.
test("what a scanned invoice charges for and did not come is credited, unless it was misread", () => {
  const short = edited(scanned(), 1, { packs: 0, loose: 8 });
  expect(sent(short).lines[1]).toMatchObject({ qty: 8, invoiced: 12 });
  expect(invoiceSums(catalog, short).credit_ex).toBe(1200);
  expect(invoiceSums(catalog, edited(short, 1, { invoiced: 8 })).credit_ex).toBe(0);
});

// The 12 buns taken fill the first invoice line. The second gets none, but carries the 3 refused
// and the 12 it charges for.
test("an invoice that is read after the count changes prices, and not what came", () => {
  const counted = edited(edited(ordered(), 0, { packs: 1, rejected: 3 }), 1, { loose: 9 });
  const read = applyScan(catalog, addItem(catalog, counted, { code: "COLA", qty: 2 }), scan, today);
  expect(sent(read).lines).toMatchObject([
    { code: "BUN", packs: 1, price: 3600 },
    { code: "BUN", qty: 0, price: 3600, rejected: 3, invoiced: 12 },
    { code: "PATTY", qty: 9 },
    { code: "COLA", qty: 2 },
  ]);
  const [patties] = read.unmatched;
  const matched = patties && matchLine(catalog, read, patties, "PATTY");
  // Just one line of patties: the match prices the line that was counted and adds no other, which
  // would count them twice.
  expect(matched?.lines.filter(({ code }) => code === "PATTY")).toMatchObject([{ loose: 9, price: 1000 }]);
});

// The invoice charges for 24 buns where 10 are still due, so it may hold what came before. The
// mark asks for a look and does not block booking. Counting a line, before or after the scan,
// clears its mark, and so does removing the scan.
test("after a part of the order has come, what its invoice charges is marked, and can be received", () => {
  const lines = order.lines.map((line) => ({ ...line, qty: 10 }));
  const rest = newDelivery(catalog, { ...order, lines, earlier: ["r1"] }, today);
  const marks = (delivery: Delivery) => delivery.lines.map(({ guessed }) => !!guessed);
  const read = applyScan(catalog, rest, scan, today);
  expect([marks(read), canReceive(read)]).toEqual([[true, true, false], true]);
  expect(marks(edited(read, 0, { packs: 0 }))).toEqual([false, true, false]);
  expect(marks(withoutScan(read))).not.toContain(true);
  expect(marks(applyScan(catalog, edited(rest, 0, { loose: 10 }), scan, today))).not.toContain(true);
});

test("a line matched by hand brings the quantity that was read, marked where it names no pack", () => {
  const line = { src: 0, description: "COLA 330ML", qty: 24, price: 12_000 };
  const match = (pack?: Pack) => matchLine(catalog, from("depot"), { ...line, pack }, "COLA");
  expect([match(), match({ name: "Case", qty: 12 })].map(({ lines }) => lines[0])).toMatchObject([
    { packs: 2, loose: 0, pack: { qty: 12 }, invoiced: 24, guessed: true },
    { packs: 2, loose: 0, guessed: false },
  ]);
  expect(canReceive(match())).toBe(true);
});

test("a delivery is overtaken by another receipt, never by its own", () => {
  const form = { ...ordered(), receipt_id: "mine" };
  // This form has no order, so it is tied to one only by the order that the scan names.
  const without = applyScan(catalog, from("bakery"), scan, today);
  const by = (record: string, rest = {}) => ({
    arrivals: [{ record, source: order.id, by: "Ann", lines: order.lines, uncounted: order.lines, ...rest }],
  });
  expect(isOvertaken(catalog, form, by("mine"))).toBe(false);
  expect([form, without].map((each) => isOvertaken(catalog, each, by("another")))).toEqual([true, true]);
  // The arrival names no order here, so the shared scan alone has to give it away.
  expect(isOvertaken(catalog, without, by("another", { source: undefined, capture: scan.id }))).toBe(true);
  // What head office takes off an order is no other receipt.
  const withdrawn = testCatalog({
    ...suppliedCatalog,
    inventory: { ...suppliedCatalog.inventory, open_pos: [] },
  });
  // Without arrivals a missing order is revised, not overtaken. A form on which something was
  // counted still goes on, so that the count is not lost.
  expect([isOvertaken(withdrawn, form), isRevised(withdrawn, form)]).toEqual([false, true]);
  const counted = edited(form, 0, { packs: 1 });
  expect([form, counted].map((each) => isToCome(withdrawn, each))).toEqual([false, true]);

  const invoices = [invoiceKey("bakery", "B-7")];
  const paper = { ...form, supplier: "bakery", invoice: "b7" };
  // The invoice is on the list in both cases. What differs is the record that booked it: a form
  // may send its own receipt again.
  expect(isDuplicate(paper, { ...by("mine", { invoice: invoices[0] }), invoices })).toBe(false);
  expect(isDuplicate(paper, { ...by("another", { invoice: invoices[0] }), invoices })).toBe(true);
});

// The findings are worked out from the form as it stands, so a corrected line loses its finding,
// and a form without its scan has none.
test("the checks follow the form", () => {
  const kinds = (delivery: Delivery) =>
    scanFindings(catalog, delivery, {}).map(({ kind, line }) => `${kind} ${line}`);
  expect(kinds(scanned())).toEqual(["unsure 0", "line_maths 0", "unknown_item 3", "qty_vs_po 2"]);
  expect(kinds(edited(scanned(), 0, { loose: 1 }))).not.toContain("line_maths 0");
  expect(kinds(withoutScan(scanned()))).toEqual([]);
});

test("a second scan without lines keeps the lines, but nothing else of the first", () => {
  const again = sent(applyScan(catalog, scanned(), { id: "scan-0002", files: [], lines: [] }, today));
  // Comparing the names of the fields shows that the first scan's invoice number and attachment
  // are gone, as absent values are left out of the command.
  expect(Object.keys(again)).toEqual(["receipt_id", "supplier", "po_id", "lines", "capture"]);
  expect(again.lines.map(({ code, inv_line }) => inv_line ?? code)).toEqual(["BUN", "BUN", "PATTY"]);
});
