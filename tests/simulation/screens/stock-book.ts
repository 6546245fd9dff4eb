// What lies on the shelves is what was counted, less what was sold and lost, and more by what came in and was made.
import { ok } from "node:assert/strict";
import { isCancelledByChannel, recipeUsage } from "#core";
import { type Books, recorded } from "./records.ts";

/** Each sale rounds what it takes. */
const leastUnit = 0.5;

/**
 * A line takes its stock when it is rung up, and gives it back only if it is called off before the kitchen has it, and
 * not with the bill of another table that it has joined.
 */
export function checkStock(restaurant: Books): void {
  const { catalog } = restaurant.store;
  const { orders, stock } = restaurant.store.state();
  const counts = recorded(restaurant, "StockCounted");
  const expected = new Map<string, number>();
  const add = (code: string, qty: number) => expected.set(code, (expected.get(code) ?? 0) + qty);
  for (const { code, qty } of counts[0]?.data.lines ?? []) add(code, qty);

  const sent = new Set(recorded(restaurant, "OrderSent").flatMap(({ data }) => data.line_ids));
  const rungUpOn = new Map(
    recorded(restaurant, "LineAdded").map(({ data }) => [data.line_id, data.order_id]),
  );
  const lines = Object.values(orders).flatMap((order) => {
    const isCalledOff = order.status === "voided" || isCancelledByChannel(order);
    return order.lines.filter(({ line_id, voided }) => {
      const isBack = voided || (isCalledOff && rungUpOn.get(line_id) === order.id);
      return sent.has(line_id) || !isBack;
    });
  });
  const sold = new Map(lines.map((line) => [line.line_id, line]));
  for (const { item, qty } of sold.values())
    recipeUsage(catalog, item, qty, (code, used) => add(code, -used));

  for (const { data } of recorded(restaurant, "StockReceived"))
    for (const { code, qty } of data.lines) add(code, qty);
  for (const type of ["StockWasted", "StockTransferred", "StockReturned"] as const)
    for (const { data } of recorded(restaurant, type))
      for (const { code = "", qty } of data.lines) add(code, -qty);
  for (const { data } of recorded(restaurant, "BatchMade")) {
    add(data.code, data.actual);
    for (const { code, qty } of data.uses) add(code, -qty);
  }
  for (const { data } of recorded(restaurant, "StockPortioned")) {
    add(data.code, -data.qty);
    for (const { code, qty } of data.outputs) add(code, qty);
  }
  const countedAgain = new Set(counts.slice(1).flatMap(({ data }) => data.lines.map(({ code }) => code)));
  for (const { code, on_hand } of stock?.rows ?? []) {
    const difference = on_hand - (expected.get(code) ?? 0);
    ok(
      countedAgain.has(code) || Math.abs(difference) < leastUnit,
      `The stock of ${code} is off by ${difference}`,
    );
  }
}
