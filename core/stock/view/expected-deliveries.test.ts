/*
 * Books receipts and transfers on a test till and checks what the catalogue's orders and transfers
 * still leave to expect. The first two tests stay with one catalogue, so whatever arrives is taken
 * off what it lists; the third adopts newer ones whose quantities already allow for a receipt.
 * Within a test the bookings build on each other, so their order matters. Booking again under the
 * same id replaces the earlier quantities.
 */
import { expect, test } from "vitest";
import type { Catalog } from "../../catalog/catalog.ts";
import { testCatalog } from "../../testing/catalog.ts";
import { bakeryOrder, suppliedCatalog } from "../../testing/deliveries.ts";
import { type TestTill, till } from "../../testing/till.ts";
import { usageCatalog } from "../sales/usage-catalog.ts";
import { expectedOrders, expectedTransfers } from "./expected-deliveries.ts";

const due = ({ agent, state }: TestTill) =>
  expectedOrders(agent.catalog, state.stock).map(({ lines }) =>
    lines.map(({ code, qty, price, cost }) => [code, qty, price ?? cost]),
  );
/**
 * `rest` is spread last, so a test can add `earlier` or `po_closed` to the receipt.
 */
const receive = (shop: TestTill, receipt_id: string, lines: Record<string, number>, rest = {}) =>
  shop.run("receiveStock", {
    receipt_id,
    po_id: bakeryOrder.id,
    lines: Object.entries(lines).map(([code, qty]) => ({ code, qty })),
    ...rest,
  });

test("while no catalogue comes, an order is expected less what has come of it, and only once", () => {
  const shop = till(suppliedCatalog);
  receive(shop, "monday", { BUN: 18 });
  expect(due(shop)).toEqual([
    [
      ["BUN", 6, 1800],
      ["PATTY", 10, 3000],
    ],
  ]);
  // A form that was open on another till, or waited for a manager, brings all of it again.
  expect(() => receive(shop, "again", { BUN: 24, PATTY: 10 })).toThrow("received or changed meanwhile");
  // The same id again, so 12 replaces the 18 instead of adding to it.
  receive(shop, "monday", { BUN: 12 });
  // Whoever knows of the first part may bring more than the rest.
  receive(shop, "tuesday", { BUN: 24, PATTY: 9 }, { earlier: ["monday"] });
  // With 12 + 24 buns the order's 24 are covered, so that line drops out rather than going
  // negative. Of the patties 10 - 9 = 1 is left, priced 3000 * 1 / 10 = 300.
  expect(due(shop)).toEqual([[["PATTY", 1, 300]]]);
  // Half a patty is still missing, but closing the order ends it whatever remains.
  receive(shop, "wednesday", { PATTY: 0.5 }, { po_closed: true });
  expect(due(shop)).toEqual([]);
});

test("a transfer is received once, also short, and only its own form can correct it", () => {
  const shop = till(suppliedCatalog);
  const arrive = (qty: number, staff: string) =>
    shop.run("transferStock", {
      transfer_id: "tr-1",
      direction: "in",
      other_store: "s2",
      lines: [{ code: "COLA", qty }],
      staff,
    });
  expect(expectedTransfers(shop.agent.catalog, shop.state.stock)).toHaveLength(1);
  arrive(6, "Ann");
  // Arriving one short leaves nothing to expect, because a transfer is matched by its id and not
  // by quantity.
  arrive(5, "Ann");
  expect(expectedTransfers(shop.agent.catalog, shop.state.stock)).toEqual([]);
  expect(() => arrive(6, "Bo")).toThrow("received or changed meanwhile");
});

test("a new catalogue counts only the receipts that head office had read", () => {
  const shop = till(suppliedCatalog);
  const { projector } = shop.agent;
  const publish = (version: number, qty: number) => {
    const [line] = bakeryOrder.lines;
    const open_pos = [{ ...bakeryOrder, lines: line ? [{ ...line, qty }] : [] }];
    const inventory = { ...suppliedCatalog.inventory, open_pos };
    const catalog: Catalog = testCatalog({ ...suppliedCatalog, inventory, version });
    projector.adoptCatalog(catalog);
    return expectedOrders(catalog, shop.state.stock).map(({ lines }) => lines[0]?.qty);
  };
  // Kept because `shop.agent.catalog` is reassigned below, while the versions are counted from
  // this one.
  const { catalog: first } = shop.agent;
  receive(shop, "r1", { BUN: 18 });
  expect(publish(first.version + 1, 6)).toEqual([6]);
  // Booked anew under the newer catalogue, which knows of 18 already.
  shop.agent.catalog = projector.catalog;
  // 20 is 2 more than the newer catalogue knows of, which leaves 6 - 2 = 4.
  receive(shop, "r1", { BUN: 20 });
  expect(publish(first.version + 1, 6)).toEqual([4]);
  receive(shop, "r1", { BUN: 18 });
  // Of the earlier catalogues, a web till keeps only the recipes.
  projector.stock.recipesBy(() => usageCatalog(first));
  expect(publish(first.version + 2, 6)).toEqual([6]);
});
