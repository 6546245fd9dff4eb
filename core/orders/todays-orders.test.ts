/*
 * Drives a simulated till through whole trading days and checks which orders `todaysOrders` still
 * lists after each change of day. Each test builds its own till, so no state passes between tests,
 * but within a test every step depends on the days closed and opened before it. Commands change
 * the state, and the list is then worked out afresh from `t.state`. Most expectations come in
 * pairs: the last day on which an order is listed, and the first on which it is gone.
 */
import { expect, it } from "vitest";
import type { CommandArgs } from "../commands/context.ts";
import { draftEvent } from "../events/envelope.ts";
import { addDays, dayMs, hourMs } from "../formats/days.ts";
import { testDay, testDayStart } from "../testing/events.ts";
import { till } from "../testing/till.ts";
import { payableAmount } from "./till-money.ts";
import { todaysOrders } from "./todays-orders.ts";

const address = { address: "1 Main Rd" };

it("keeps what a closed day has left to do: unpaid tables, deliveries, and what is for a later day", () => {
  const t = till({ hq: { timezone: "Africa/Johannesburg" } });
  const names = new Map<string, string>();
  // Labels each order by its id, so that the expected lists below read as reasons instead of ids.
  // With `paid`, the order is also closed; otherwise it stays open with its money due.
  const open = (name: string, args: CommandArgs, paid: boolean) => {
    const order_id = t.open(args, "BURGER");
    t.run("sendOrder", { order_id });
    names.set(order_id, name);
    if (paid) {
      t.run("addPayment", { order_id, method: "cash" });
      t.run("closeOrder", { order_id });
    }
    return order_id;
  };
  const today = () => todaysOrders(t.state).map(({ id }) => names.get(id));

  open("sold", {}, true);
  open("table", { channel: "table", table: "6" }, false);
  open("waits for a driver", { channel: "phone", service: "delivery", customer: address }, true);
  const out = open("out", { channel: "phone", service: "delivery", customer: address }, true);
  t.run("setDeliveryStatus", { order_id: out, status: "assigned", driver: "jo" });
  // Four days after the first trading day, 2024-03-04, and three hours into it: this falls on
  // 2024-03-08.
  const onFriday = testDayStart + 4 * dayMs + 3 * hourMs;
  open("Friday's, paid", { channel: "phone", promised_at: onFriday }, true);
  const friday = open("Friday's, unpaid", { channel: "phone", promised_at: onFriday }, false);

  const [ordered] = t.run("ingestAggregatorOrder", {
    source: "catering",
    ref: "Q1",
    lines: [{ sku: "BURGER" }],
  });
  // The command makes the id itself, so it is read from the event it returns; the check on `type`
  // narrows the event to one with `order_id`.
  const party = ordered?.type === "OrderOpened" ? ordered.data.order_id : "";
  names.set(party, "cancelled after it was paid");
  t.run("addPayment", { order_id: party, method: "cash" });
  t.run("setAggregatorStatus", { order_id: party, status: "cancelled" });

  // Only the table holds up the day. The unpaid order for Friday is open too, but not yet due.
  expect(() => t.run("closeDay")).toThrow("1 order(s) still open: #2");
  t.run("closeDay", { force: true });
  t.run("openDay", { business_day: "2024-03-05" });
  const left = ["table", "Friday's, unpaid", "Friday's, paid"];
  // The sequence is checked as well: unfinished orders come before those that are closed but have
  // something left to do.
  expect(today()).toEqual([...left, "cancelled after it was paid", "waits for a driver", "out"]);
  t.run("refundPayment", { order_id: party, approved_by: "Max", reason: "Party called off" });
  expect(today()).toEqual([...left, "waits for a driver", "out"]);
  // A number that is still being called is not given again.
  const numbers = ["new", "newer"].map((name) => t.order(open(name, {}, true)).number);
  // The new day counts from 1 again, but 2 to 6 belong to orders still listed, so the second one
  // gets 7.
  expect(numbers).toEqual([1, 7]);

  t.run("closeDay", { force: true });
  t.run("openDay", { business_day: "2024-03-08" });
  // The last closed day is now 2024-03-05, so the deliveries of 2024-03-04 have dropped out.
  // Friday's paid order stays, because its day has come.
  expect(today()).toEqual(left);
  // On its own day the unpaid order holds up closing too.
  expect(() => t.run("closeDay")).toThrow(`#2, #${t.order(friday).number}`);
  t.run("closeDay", { force: true });
  t.run("openDay", { business_day: "2024-03-10" });
  expect(today()).toEqual(["table", "Friday's, unpaid"]);

  // Its guests may want another receipt, or their money back.
  t.run("addPayment", { order_id: friday, method: "cash" });
  t.run("closeOrder", { order_id: friday });
  expect(today()).toEqual(["table", "Friday's, unpaid"]);
  t.run("closeDay", { force: true });
  t.run("openDay", { business_day: "2024-03-11" });
  expect(today()).toEqual(["table"]);
});

it("keeps an order that was called off on a later day than its own: its driver may have been paid", () => {
  const t = till();
  const promised_at = testDayStart + dayMs;
  const order_id = t.open(
    { channel: "phone", service: "delivery", customer: address, promised_at },
    "BURGER",
  );
  t.run("sendOrder", { order_id });
  t.run("setDeliveryStatus", { order_id, status: "out", driver: "d1" });
  // Not a plain query: each call closes the open day and opens the given one, so the calls must
  // run in date order.
  const isListedOn = (business_day: string) => {
    t.run("closeDay", { force: true });
    t.run("openDay", { business_day });
    return todaysOrders(t.state).some(({ id }) => id === order_id);
  };
  expect(isListedOn("2024-03-05")).toBe(true);
  t.run("voidOrder", { order_id, approved_by: "Max", reason: "Called off" });
  expect(todaysOrders(t.state)).toEqual([t.order(order_id)]);
  expect(isListedOn("2024-03-06")).toBe(true);
  // Called off on 2024-03-05, it lasts through the next trading day and no longer.
  expect(isListedOn("2024-03-07")).toBe(false);
});

it("asks no money for a delivery that came back and was then called off", () => {
  const t = till();
  const order_id = t.open({ channel: "phone", service: "delivery", customer: address }, "BURGER");
  t.run("sendOrder", { order_id });
  for (const status of ["out", "failed"]) t.run("setDeliveryStatus", { order_id, status, driver: "d1" });
  t.run("voidOrder", { order_id, approved_by: "Max", reason: "Called off" });
  expect(payableAmount(t.order(order_id))).toBe(0);
});

it("keeps an order that was paid for a day on which the store never opened", () => {
  const t = till();
  const order_id = t.open({ channel: "phone", promised_at: testDayStart + dayMs }, "BURGER");
  t.run("addPayment", { order_id, method: "cash" });
  t.run("closeOrder", { order_id });
  const isListedOn = (business_day: string) => {
    t.run("closeDay");
    t.run("openDay", { business_day });
    return todaysOrders(t.state).some(({ id }) => id === order_id);
  };
  // Closing 2024-03-04 makes the search start at 2024-03-05, the promised day that was skipped.
  // Once 2024-03-07 is closed, it starts at 2024-03-08 and the order is gone.
  expect(isListedOn("2024-03-07")).toBe(true);
  expect(isListedOn("2024-03-08")).toBe(false);
});

it("keeps for a week what a closed order owes for food that another till has put on it, until it is paid", () => {
  const t = till();
  const sell = () => {
    const order_id = t.open({}, "COLA");
    t.run("sendOrder", { order_id });
    t.run("addPayment", { order_id, method: "cash" });
    t.run("closeOrder", { order_id });
    const late = t
      .order(order_id)
      .lines.map((line) => draftEvent("LineAdded", { ...line, line_id: order_id }));
    // Recorded as bare events, not run as commands, since the order is already closed here. The
    // order's id serves as a line id that differs from the first line's.
    t.record([...late, draftEvent("OrderSent", { order_id, line_ids: [order_id] })]);
    return order_id;
  };
  const [paid, unpaid] = [sell(), sell()];
  const listedAfter = (days: number) => {
    t.run("closeDay");
    t.run("openDay", { business_day: addDays(testDay, days) });
    return todaysOrders(t.state).map(({ id }) => id);
  };
  // Called only to move past the day after the sale, so that the next list cannot owe its orders
  // to the last closed day.
  listedAfter(1);
  expect(listedAfter(2)).toEqual([paid, unpaid]);
  t.run("addPayment", { order_id: paid, method: "cash" });
  expect(listedAfter(7)).toEqual([unpaid]);
  expect(listedAfter(8)).toEqual([]);
});
