/*
 * Follows past orders from the log to a customer's summary, and from past lines to a new order.
 * The first test writes events and reads them back through ordersFromEvents and historySummary.
 * The others build items from the test catalog and hand them to planReorder or reorderInput, which
 * must turn them back into input that the catalog can build and price today.
 */
import { describe, expect, it } from "vitest";
import { buildItem } from "../menu/build-item.ts";
import type { LineInput, LineItem } from "../menu/line-item.ts";
import { giftVoucherItem } from "../sales/vouchers/voucher-lines.ts";
import { testCatalog } from "../testing/catalog.ts";
import { TestLog, testItem, testOpening } from "../testing/events.ts";
import { historySummary, ordersFromEvents } from "./customer-history.ts";
import { planReorder, reorderInput } from "./reorder.ts";

const catalog = testCatalog();
const built = (input: LineInput) => buildItem(catalog, input);
const burger = (...options: string[]) =>
  built({ sku: "BURGER", mods: options.map((option) => ({ group: "extras", option })) });

it("tells a customer's visits and favourites from the log", () => {
  const log = new TestLog();
  const order = (order_id: string, id: string, ...items: LineItem[]) => {
    log.add("OrderOpened", testOpening(order_id, { customer: { id, address: `${id} street` } }));
    // Line ids are made from the order id and the position, so calling `order` twice with one
    // order id repeats them, as a duplicate delivery would.
    for (const [n, item] of items.entries())
      log.add("LineAdded", { order_id, line_id: `${order_id}${n}`, qty: 1, item });
  };
  order("twice", "jo", burger("ham", "egg"), giftVoucherItem(1000));
  // Opens the same order again and repeats line "twice0", which must not count a second time: the
  // order stays at 8000 for the burger plus 1000 for the voucher.
  order("twice", "jo", burger("ham", "egg"));
  // The coffee becomes line "moved2" and is voided below, which leaves 2000 for the cola and 8000
  // for the burger.
  order("moved", "sam", built({ sku: "COLA" }), burger("egg", "ham"), built({ sku: "COFFEE" }));
  log.add("LineVoided", { order_id: "moved", line_id: "moved2", reason: "removed" });
  // Moves the order to another customer without giving an address, so the summary still shows the
  // one from the opening.
  log.add("OrderCustomerSet", { order_id: "moved", customer: { id: "jo" }, by: "" });
  order("cleared", "jo", burger());
  log.add("OrderCustomerSet", { order_id: "cleared", customer: null, by: "" });
  order("voided", "jo", burger());
  log.add("OrderVoided", { order_id: "voided", reason: "Left", approved_by: "Max" });

  const orders = ordersFromEvents(log.events, (customer) => customer.id === "jo");
  // The spend is 9000 + 10000. The burgers count as one favourite although their options were
  // chosen in a different order, and the voucher is no favourite.
  expect(historySummary({ id: "jo", phone: "", addresses: [], consent: {} }, orders, "local")).toMatchObject({
    visits: 2,
    spend: 19000,
    first_visit: log.events[0]?.device_time,
    orders: [
      { order_id: "moved", total: 10000, customer: { id: "jo", address: "sam street" } },
      { order_id: "twice" },
    ],
    favourites: [
      { name: "Burger", count: 2 },
      { name: "Cola", count: 1 },
    ],
  });
});

describe("planReorder", () => {
  const blackCoffee = { sku: "COFFEE", mods: [{ group: "milk", option: "", qty: 0 }] };

  it.each<LineInput>([
    blackCoffee,
    { sku: "MEAL", deal: { id: "MEAL", slots: [{ sku: "BURGER", remove: ["ONION"] }, blackCoffee] } },
    { sku: "MARG", size: "M", base: "thin", halves: ["MARG", "HAWAII"], add: ["HAM"] },
  ])("builds %j as it was", (input) => {
    // Compares the rebuilt items, not the inputs, since different inputs may describe the same
    // item.
    const item = built(input);
    expect(planReorder(catalog, [{ qty: 1, item }]).add.map((line) => built(line.input))).toEqual([item]);
  });

  it("carries no typed price, not in a deal's slot either", () => {
    // Put together by hand so that a slot holds an item with a typed price; 700 must not come back
    // in the input.
    const deal: LineItem = {
      ...built({ sku: "COLA" }),
      kind: "deal",
      slots: [built({ sku: "MISC", price: 700 })],
    };
    expect(reorderInput(deal, catalog).deal?.slots).toEqual([{ sku: "MISC" }]);
  });

  it("prices as the order will, and tells what it leaves out", () => {
    const dearer = testCatalog({
      price_lists: [
        {
          id: "p",
          name: "Phone",
          from: "00:00",
          to: "00:00",
          channels: ["phone"],
          rules: [{ skus: ["COLA"], price: 2500 }],
        },
      ],
    });
    // Built from the plain catalog, so they carry the earlier prices: the cola cost 2000 then and
    // costs 2500 on the phone list.
    const items = [
      built({ sku: "COLA" }),
      burger(),
      { ...built({ sku: "CHIPS" }), name: "Huge Chips", size: "XL" },
      built({ sku: "MISC", price: 700 }),
      giftVoucherItem(1000),
      testItem(100, [], { kind: "fee" }),
    ];
    const plan = planReorder(
      dearer,
      items.map((item) => ({ qty: 2, item })),
      ["BURGER"],
      { at: 0, channel: "phone" },
    );
    // Only what can be added enters the totals: 2 × 2500 now against 2 × 2000 before. The voucher
    // and the fee appear in neither list, as they are not products to order again.
    expect(plan).toEqual({
      add: [{ input: { sku: "COLA" }, qty: 2, name: "Cola", unit_price: 2500, was: 2000 }],
      skipped: [
        { name: "Burger", qty: 2, reason: "Sold out" },
        { name: "Huge Chips", qty: 2, reason: "Chips has no size XL" },
        { name: "Special", qty: 2, reason: "Enter the price for Special" },
      ],
      total: 5000,
      was_total: 4000,
    });
  });
});
