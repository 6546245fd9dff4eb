/*
 * Runs the line commands through a test till and checks the drafts they return, the order that
 * results, or the refusal they throw. Each scenario builds its own till, so no orders or marks
 * carry over between them. Within a test the order of the runs matters, since later expectations
 * rest on what was sent, paid or locked before.
 */
import { expect, it } from "vitest";
import { CommandError } from "../commands/command-error.ts";
import type { CommandArgs } from "../commands/context.ts";
import { liveLines } from "../orders/order-lines.ts";
import { testCatalog } from "../testing/catalog.ts";
import { till } from "../testing/till.ts";

// The given arguments override what `add` would send. With 1 beside the line and 100 inside it,
// the line's own quantity wins and is refused.
it.each<[CommandArgs, string]>([
  [{ order_id: "constructor" }, "Order not found"],
  [{ line: null }, "line required"],
  [{ line: { sku: "NOPE" } }, "Unknown product NOPE"],
  [{ line: { sku: "MISC" } }, "Enter the price for Special"],
  [{ qty: 1.5 }, "Quantity must be 1–99"],
  [{ qty: 1, line: { sku: "COLA", qty: 100 } }, "Quantity must be 1–99"],
  [{ seat: -1 }, "seat must be a whole number, 0 or more"],
])("refuses a line with %j", (args, refusal) => {
  const t = till();
  // Given an error object instead of a string, `toThrow` compares the whole message, not a part of
  // it.
  expect(() => t.add(t.open(), "COLA", args)).toThrow(new CommandError(refusal));
});

it("adds no line that is sold out, or to an order whose price is settled", () => {
  const t = till();
  t.run("setAvailability", { code: "ing:PATTY", available: false });
  expect(() => t.open({}, "BURGER")).toThrow(/^Burger: /);

  const [payFirst, payLast] = [t.open({}, "COLA"), t.open({ channel: "table", table: "1" }, "COLA")];
  for (const order_id of [payFirst, payLast]) t.run("addPayment", { order_id, method: "cash" });
  expect(() => t.add(payFirst, "COLA")).toThrow("Order is paid; start a new order");
  // Being paid does not settle the price of this table order, so it still takes a cola; the lock
  // is what stops the next one.
  t.add(payLast, "COLA");
  t.run("lockOrder", { order_id: payLast });
  expect(() => t.add(payLast, "COLA")).toThrow("is locked for payment");
  // An order with an external source is refused as paid online although no payment was added here.
  expect(() => t.open({ channel: "web", external: { source: "web", ref: "1" } }, "COLA")).toThrow(
    "paid online",
  );
});

it("voids an unsent line freely, a sent one with a manager and a reason", () => {
  const t = till();
  const order_id = t.open();
  const sent = { order_id, line_id: t.add(order_id, "BURGER") };
  t.run("sendOrder", { order_id });
  const unsent = { order_id, line_id: t.add(order_id, "COLA") };
  // A blank reason falls back to "removed". `toEqual` ignores undefined fields, so the absent
  // approval need not be listed.
  expect(t.run("voidLine", { ...unsent, reason: "" })[0]?.data).toEqual({
    ...unsent,
    reason: "removed",
    by: "Ann",
  });
  expect(() => t.run("voidLine", unsent)).toThrow("Line already voided");
  expect(() => t.run("voidLine", sent)).toThrow("Manager approval needed to void a sent item");
  // Approval is checked before the reason, hence the different refusal once Max is named.
  expect(() => t.run("voidLine", { ...sent, approved_by: "Max" })).toThrow("Pick a reason for the void");
  t.run("voidLine", { ...sent, approved_by: "Max", reason: "Burnt" });
  expect(t.order(order_id).total).toBe(0);
});

it("exchanges lines in one step, or not at all", () => {
  const t = till();
  const order_id = t.open({ channel: "table", table: "4" }, "BURGER", "COLA");
  const names = () => liveLines(t.order(order_id)).map(({ item }) => item.sku);
  const exchange = (sku: string, ...old: number[]) => {
    // Old lines are picked by their place among the live ones, so after an exchange place 0 is the
    // newcomer.
    const line_ids = liveLines(t.order(order_id)).flatMap(({ line_id }, place) =>
      old.includes(place) ? line_id : [],
    );
    return t.add(order_id, sku, { replaces: { line_ids, reason: "changed" }, approved_by: "Max" });
  };
  t.run("addPayment", { order_id, method: "cash", amount: 4000 });
  // COFFEE alone would not cover the 4000 paid. The refusal comes before any draft is returned, so
  // both old lines remain.
  expect(() => exchange("COFFEE", 0, 1)).toThrow("Payments taken");
  expect(names()).toEqual(["BURGER", "COLA"]);
  exchange("MARG", 0, 1);
  expect(names()).toEqual(["MARG"]);
  t.run("sendOrder", { order_id });
  // `exchange` passes Max as approver, yet `addLine` does not hand that on to `takeOff`, so a sent
  // line cannot be exchanged this way.
  expect(() => exchange("BURGER", 0)).toThrow("Manager approval needed to void a sent item");
});

it("notes suggestions only while upselling is on", () => {
  const noted = (enabled: boolean) => {
    const t = till({ hq: { upsell: { cfg: { enabled } } } });
    return t.run("noteUpsell", { order_id: t.open(), declined: ["sku:COLA"] }).map(({ data }) => data);
  };
  expect(noted(false)).toEqual([]);
  // The session is the order itself, so it is left out of the note.
  expect(noted(true)).toEqual([
    { order_id: expect.any(String), arm: "t", shown: [], declined: ["sku:COLA"] },
  ]);
});

it("sells no open-price pizza as a half", () => {
  // An empty `open_price` is enough to make HAWAII count as open-priced.
  const products = testCatalog().products.map((product) =>
    product.sku === "HAWAII" ? { ...product, open_price: {} } : product,
  );
  const t = till({ products });
  const line = { sku: "MARG", halves: ["MARG", "HAWAII"] };
  expect(() => t.add(t.open(), "MARG", { line })).toThrow("cannot be a half");
});
