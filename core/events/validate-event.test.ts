import fc from "fast-check";
import { expect, test } from "vitest";
import { testItem, testOpening } from "../testing/events.ts";
import { eventTypes, validateEvent } from "./validate-event.ts";

const item = testItem(1000);
const good = {
  DayOpened: { business_day: "2024-03-11", opened_by: "Ann" },
  OrderOpened: testOpening("o"),
  LineAdded: { order_id: "o", line_id: "l", qty: 1, item },
  OrderSent: { order_id: "o", line_ids: [] },
  OrderCustomerSet: { order_id: "o", customer: {}, by: "" },
  PaymentAdded: { order_id: "o", payment_id: "p", method: "cash", amount: 100 },
  ServiceChargeSet: { order_id: "o", pct: 10, taxable: true, auto: false, by: "" },
  VoucherIssued: { code: "123456789012", order_id: "o", line_id: "l", amount: 1, source: "till", by: "" },
  AvailabilitySet: { code: "COLA", available: false, by: "Ann" },
  StockMoved: { move_id: "m", from: "main", to: "bar", lines: [], by: "Ann" },
  ShiftOpened: { shift_id: "s", drawer: "d", float: 1, by: "Ann" },
  StaffClocked: { punch_id: "p", clock_id: "p", staff: "s", name: "", kind: "in", at: 1, by: "" },
  ScreenPaired: { screen: "s", name: "", hash: "a".repeat(64), by: "" },
};

const deal = (slot: unknown) => ({ ...item, kind: "deal", slots: [slot] });
const nestedDeal = Array.from({ length: 50_000 }).reduce(deal, item);

test.each<[type: keyof typeof good, field: string, accepted: unknown[], refused: unknown[]]>([
  ["DayOpened", "opened_by", ["x".repeat(2000)], ["", "x".repeat(2001), 5, undefined]],
  ["DayOpened", "approved_by", ["", undefined], [null]],
  ["DayOpened", "business_day", ["2024-13-45"], ["2024-3-1", "2024-03-01\n"]],
  ["DayOpened", "not_in_the_schema", [null, {}], []],
  ["LineAdded", "qty", [1], [0, 1.5, "1"]],
  ["LineAdded", "item", [deal(item)], [deal(testItem(-1)), { ...item, kind: "combo" }, nestedDeal]],
  ["OrderSent", "line_ids", [Array(500).fill("l")], [Array(501).fill("l"), [""], "l"]],
  ["OrderSent", "hold_courses", [undefined, [2]], [[undefined]]],
  ["OrderCustomerSet", "customer", [null], [[], undefined]],
  ["PaymentAdded", "amount", [-5], [12.5, NaN, Infinity]],
  ["ServiceChargeSet", "pct", [0, 50], [-1, 50.5]],
  ["VoucherIssued", "code", [], ["12345678901", "1234567890123", "1234 5678 9012"]],
  ["AvailabilitySet", "source", [undefined, { type: "count", id: "c" }], [{ type: "count" }]],
  ["StockMoved", "lines", [[{ code: "c", qty: 0.5, more: 1 }]], [[{ code: "c", qty: NaN }], [null]]],
  ["ShiftOpened", "float", [0], [-1]],
  ["StaffClocked", "auto", [true, undefined], [false]],
  ["ScreenPaired", "hash", [], ["A".repeat(64), "a".repeat(63)]],
])("%s: %s", (type, field, accepted, refused) => {
  const verdict = (value: unknown) => validateEvent(type, { ...good[type], [field]: value });
  expect(validateEvent(type, good[type])).toBeNull();
  expect(accepted.map(verdict)).toEqual(accepted.map(() => null));
  expect(refused.map(verdict)).toEqual(refused.map(() => `${type}: bad field "${field}"`));
});

test("of several bad fields the first of the schema is named", () => {
  const data = { channel: "fax", number: 0, order_id: "o" };
  expect(validateEvent("OrderOpened", data)).toBe('OrderOpened: bad field "number"');
});

test("a payload must be a record, unless its type is unknown", () => {
  for (const data of [null, [], "text", 5]) {
    expect(validateEvent("OrderClosed", data)).toBe("OrderClosed: data must be an object");
    expect(validateEvent("constructor", data)).toBeNull();
  }
});

test("no payload makes the validator throw", () => {
  fc.assert(
    fc.property(fc.constantFrom(...eventTypes), fc.anything(), (type, data) => {
      validateEvent(type, data);
    }),
  );
});
