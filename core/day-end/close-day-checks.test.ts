/*
 * Builds till states with known loose ends and compares what closeDayCheck reports: the order of
 * the items, their wording, the cut detail and the split into blockers and warnings. The last case
 * follows one promised order through closing its day and opening the next, where it turns from a
 * warning into a blocker.
 */
import { expect, it } from "vitest";
import { draftEvent } from "../events/envelope.ts";
import { testDay } from "../testing/events.ts";
import { till } from "../testing/till.ts";
import { closeDayCheck } from "./close-day-checks.ts";

it("finds nothing on a day with nothing open", () => {
  expect(closeDayCheck(till().state)).toEqual({ business_day: testDay, items: [], blockers: 0, warnings: 0 });
});

it("lists what blocks the close, then what warns", () => {
  const t = till({ hq: { services: { bar: true } } });
  const tab = t.open({ channel: "bar", table: "Sam" }, "COLA");
  // The order merged away is not counted: tab #1, delivery #3 and the eleven opened below make 13.
  // The tab now owes for both colas, R40.00.
  t.run("mergeTables", { order_id: tab, from_order_id: t.open({ channel: "table", table: "4" }, "COLA") });
  const order_id = t.open({ channel: "phone", service: "delivery", customer: { address: "1 Main Rd" } });
  // These bring the open orders to 13, one more than the 12 that the detail lists, while the text
  // still tells 13.
  for (let n = 0; n < 11; n++) t.open();
  t.run("clockIn", { staff_id: "bo", staff_name: "Bo" });
  t.record([
    draftEvent("DeliveryUpdated", { order_id, status: "out", driver_name: "Dee", by: "Ann" }),
    draftEvent("ShiftOpened", { shift_id: "s", drawer: "till-1", float: 150000, by: "Ann" }),
  ]);

  const { items, blockers, warnings } = closeDayCheck(t.state, { unsynced: ["Patio", "Bar"] });
  expect([blockers, warnings, items[0]?.detail.length]).toEqual([2, 3, 12]);
  expect(items.map(({ text, detail }) => [text.split(".")[0], ...detail.slice(0, 2)])).toEqual([
    ["13 orders still open", "Tab Sam (#1) · R40.00 due", "#3"],
    ["1 drawer not cashed up", "till-1 · opened by Ann · expected R1500.00"],
    ["1 staff member is still clocked in", "Bo"],
    ["1 delivery is still out with a driver", "#3 · Dee"],
    ["2 devices have sales this till has not received yet", "Patio", "Bar"],
  ]);
});

it("only warns of an order for a later day, by the store's clock, and blocks once that day has come", () => {
  const t = till({ hq: { timezone: "Africa/Johannesburg" } });
  const promised_at = Date.UTC(2024, 2, 5, 10);
  t.open({ channel: "phone", promised_at }, "BURGER");
  // 23:00 UTC is 01:00 on 5 March in Johannesburg, yet the order still counts for the trading day
  // before and blocks its close.
  const lateTonight = Date.UTC(2024, 2, 4, 23);
  const tonight = t.open({ channel: "phone", promised_at: lateTonight });
  const found = () =>
    closeDayCheck(t.state, { tz: "Africa/Johannesburg" }).items.map(({ kind, level, detail }) => [
      kind,
      level,
      ...detail,
    ]);
  expect(found()).toEqual([
    ["open_orders", "block", "#2"],
    ["later_orders", "warn", "#1 · R65.00 due"],
  ]);
  t.run("voidOrder", { order_id: tonight, reason: "Left", approved_by: "Max" });
  // With the due order voided the close needs no force, and the order for later is kept in the
  // checks of the event.
  expect(t.run("closeDay")).toMatchObject([{ data: { checks: [{ kind: "later_orders", count: 1 }] } }]);
  t.run("openDay", { business_day: "2024-03-05" });
  expect(found()).toEqual([["open_orders", "block", `#1 · ${testDay} · R65.00 due`]]);
});
