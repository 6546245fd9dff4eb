/*
 * Runs the opening and closing commands on a test till and reads the events they return. The cases
 * cover the Z number through reopening and trading on, what force and a manager's approval each
 * get past, and the figures kept with a close. Damaged events are recorded directly, past the
 * commands, to see that a close still goes through.
 */
import { expect, it } from "vitest";
import { tillCommands } from "../agent/till-commands.ts";
import { draftEvent } from "../events/envelope.ts";
import { testDay, testItem } from "../testing/events.ts";
import { till } from "../testing/till.ts";

it("opens the device's date, and a closed one only as a new Z or with a manager", () => {
  const t = till({}, { dayOpen: false });
  // Right in form but not in the calendar, so a check of the pattern alone would let it pass.
  expect(() => t.run("openDay", { business_day: "2024-02-31" })).toThrow("must be a date");
  // The test clock starts at midnight, and one millisecond less falls on 3 March.
  t.now -= 1;
  expect(t.run("openDay")).toMatchObject([{ business_day: "2024-03-03", data: { z: 1 } }]);
  expect(() => t.run("openDay")).toThrow("Day 2024-03-03 is already open");
  t.run("closeDay");
  const again = { business_day: "2024-03-03" };
  expect(() => t.run("openDay", again)).toThrow(
    "Today (2024-03-03) was already closed. A manager must approve",
  );
  // Reopening keeps Z 1, whereas `new_day` below moves on to Z 2 without a manager.
  expect(t.run("openDay", { ...again, approved_by: "Max" })[0]?.data).toMatchObject({ reopen: true, z: 1 });
  t.run("closeDay");
  expect(t.run("openDay", { ...again, new_day: true })[0]?.data).toMatchObject({ z: 2 });
  expect(t.run("closeDay")[0]?.data).toMatchObject({ z: 2 });
});

it("closes past open orders only by force", () => {
  const t = till();
  t.open();
  t.open();
  // A manager's approval gets past drawers but not past open orders, which take force.
  expect(() => t.run("closeDay", { approved_by: "Max" })).toThrow("2 order(s) still open: #1, #2");
  const context = {
    device: "server",
    tillIndex: 1,
    tillCount: 1,
    staff: "HQ",
    now: t.now,
    unsynced: ["till-2"],
  };
  // The commands are built by hand here, to give them a context that names an unsynced device. No
  // argument names one, so the event must take it from there.
  const { closeDay } = tillCommands(t.state, t.agent.catalog, context);
  expect(closeDay({ force: true })).toMatchObject([
    { data: { business_day: testDay, unsynced_devices: ["till-2"] } },
  ]);
});

it("leaves out what is sold out, also where no stock is kept of it", () => {
  const t = till({ ingredients: [] });
  t.run("setAvailability", { code: "COLA", available: false, reason: "stock" });
  t.run("closeDay");
  t.run("openDay", { new_day: true });
  // Closing and opening again must not bring the item back on sale.
  expect(t.state.unavailable).toEqual(["COLA"]);
});

it("closes past a drawer with a manager, clocks everybody out and keeps the day's figures", () => {
  const t = till();
  t.record([draftEvent("ShiftOpened", { shift_id: "d1", drawer: "till-1", float: 0, by: "Ann" })]);
  t.run("clockIn", { staff_id: "s1" });
  const order_id = t.open({}, "COLA");
  t.run("addPayment", { order_id, method: "cash" });
  t.run("closeOrder", { order_id });
  expect(() => t.run("closeDay")).toThrow(
    "1 drawer not cashed up (till-1). Cash up, or a manager approves closing.",
  );
  // One hour on the clock, which the totals show as 60 labour minutes.
  t.now += 3_600_000;
  // The clock-out comes before the closing event. Two checks are kept, the drawer and the staff
  // member, because they are taken from the state before that clock-out applies.
  expect(t.run("closeDay", { approved_by: "Max", clock_out_all: true })).toMatchObject([
    { type: "StaffClocked", data: { kind: "out", auto: true } },
    {
      data: {
        approved_by: "Max",
        checks: [{ count: 1 }, { count: 1 }],
        totals: { gross: 2000, labour: { minutes: 60 } },
      },
    },
  ]);
  expect(t.state.business_day).toBeNull();
});

it("closes a day past damage that the schemas let through, and counts the sale", () => {
  const t = till();
  // Text and nesting where numbers belong, left by an earlier close of the same date.
  const totals = JSON.parse('{"gross":"x","items":{"Item":3},"tenders":{"cash":{}},"voids":7}');
  t.record([
    draftEvent("DayClosed", { business_day: testDay, closed_by: "Ann", unsynced_devices: [], totals }),
  ]);
  t.run("openDay", { business_day: testDay, new_day: true });
  const order_id = t.open();
  // The string serves twice, as the line's id and, parsed, as the damaged fields of its item.
  for (const line_id of ['{"halves":null}', '{"halves":[null],"mods":"x"}']) {
    t.record([
      draftEvent("LineAdded", { order_id, line_id, qty: 1, item: testItem(100, [], JSON.parse(line_id)) }),
    ]);
  }
  t.run("addPayment", { order_id, method: "cash" });
  t.run("closeOrder", { order_id });
  // Two lines of 100 make 200, and the unreadable totals of the earlier close must not disturb
  // that.
  expect(t.run("closeDay")[0]?.data).toMatchObject({
    flash: { gross: 200, tenders: { cash: 200 }, top: [{ name: "Item", qty: 2 }] },
  });
});
