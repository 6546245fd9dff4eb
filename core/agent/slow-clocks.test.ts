/*
 * Checks that a command takes effect on the till that runs it, even when that till's clock is
 * wrong or events of another till are ahead of it. The first test draws random steps for two tills
 * that share one order. Each till has a log of its own, and the other hears of it only in some
 * steps. An action runs its commands at once and returns a check of the state, which is called
 * straight after. Two fixed cases then follow cash drawers across clocks that disagree.
 */
import fc from "fast-check";
import { expect, it } from "vitest";
import type { EventEnvelope } from "../events/envelope.ts";
import { dayMs, hourMs, minuteMs } from "../formats/days.ts";
import { localDay } from "../formats/store-time.ts";
import { testDay } from "../testing/events.ts";
import { type TestTill, till } from "../testing/till.ts";
import { foldForeignEvents } from "./record-drafts.ts";

/** Each gives what to see on the till that ran it. Their values differ from step to step. */
const actions: Record<string, (t: TestTill, order_id: string, step: number) => () => boolean> = {
  moveTable(t, order_id, step) {
    t.run("moveTable", { order_id, to: `${10 + step}` });
    return () => t.order(order_id).table === `${10 + step}`;
  },
  setCovers(t, order_id, step) {
    t.run("setCovers", { order_id, covers: step + 1 });
    return () => t.order(order_id).covers === step + 1;
  },
  overridePrice(t, order_id, step) {
    const line_id = t.add(order_id, "COLA");
    t.run("overridePrice", { order_id, line_id, price: 100 + step, reason: "other", approved_by: "Max" });
    return () =>
      t.order(order_id).lines.find((line) => line.line_id === line_id)?.item.unit_price === 100 + step;
  },
  // The remainder keeps the percentage within 1 to 49. Step 0 gives 1, and step 24, the last of
  // the longest run, gives 25.
  setServiceCharge(t, order_id, step) {
    t.run("setServiceCharge", { order_id, pct: 1 + (step % 49), reason: "other", approved_by: "Max" });
    return () => t.order(order_id).service_charge?.pct === 1 + (step % 49);
  },
  // Each step has a course of its own, so firing it concerns only the line added here. Were the
  // fire ordered before the hold, the line would stay off the tickets.
  fireCourse(t, order_id, step) {
    const line_id = t.add(order_id, "BURGER", { course: 2 + step });
    t.run("sendOrder", { order_id, hold_courses: [2 + step] });
    t.run("fireCourse", { order_id, course: 2 + step });
    return () => t.state.tickets.some(({ lines }) => lines.some((line) => line.line_id === line_id));
  },
  bumpAndRecall(t, order_id) {
    const ticket = t.state.tickets.find((each) => each.order_id === order_id);
    if (!ticket) return () => true;
    const shown = () => t.state.tickets.find(({ ticket_id }) => ticket_id === ticket.ticket_id);
    const { bumped } = ticket;
    t.run(bumped ? "recallTicket" : "bumpTicket", { ...ticket });
    return () => shown()?.bumped === !bumped;
  },
  setAvailability(t) {
    const available = t.state.unavailable.includes("CHIPS");
    t.run("setAvailability", { code: "CHIPS", available });
    return () => t.state.unavailable.includes("CHIPS") === !available;
  },
  punchClock(t) {
    const isOn = () => t.state.attendance?.on.some(({ staff }) => staff === "ben") ?? false;
    const before = isOn();
    t.run(before ? "clockOut" : "clockIn", { staff_id: "ben" });
    return () => isOn() === !before;
  },
  tradeInDrawer(t) {
    const { device } = t.agent;
    const drawer = () => t.state.cash?.open.find((shift) => shift.drawer === device);
    if (!drawer()) t.run("openShift", { float: 0 });
    const expected = drawer()?.expected ?? 0;
    const order_id = t.open({}, "COLA");
    t.run("addPayment", { order_id, method: "cash" });
    // Read before the count, which ends the shift and leaves no drawer to look at. A drawer opened
    // with 0 expects 2000 after the COLA, and counting 2000 gives a variance of 0.
    const sold = drawer()?.expected === expected + 2000;
    t.run("countDrawer", { kind: "z", total: expected + 2000 });
    return () => sold && !drawer() && t.state.cash?.closed.every(({ z }) => z?.variance === 0) === true;
  },
  closeAndReopenDay(t) {
    t.run("closeDay", { force: true });
    // Has to be read between the two commands, as the reopened day hides whether it was ever
    // closed.
    const isClosed = t.state.business_day === null;
    t.run("openDay", { business_day: testDay, approved_by: "Max" });
    return () => isClosed && t.state.business_day === testDay;
  },
};

/** A clock's error, as a till's set of steps finds it: it may also be put right, or wrong, in between. */
const skew = fc.integer({ min: -6 * 60, max: 0 }).map((minutes) => minutes * minuteMs);

it("whatever a till's clock says and whichever events have reached it, its commands have their effect", () => {
  const step = fc.record({
    who: fc.nat(1),
    skew,
    action: fc.constantFrom(...Object.keys(actions)),
    hears: fc.boolean(),
  });
  fc.assert(
    fc.property(fc.array(step, { minLength: 1, maxLength: 25 }), (steps) => {
      const catalog = { hq: { service_charge: { pct: 10 } } };
      const logs: EventEnvelope[][] = [[], []];
      const tills = logs.map((log, index) =>
        till(catalog, {
          device: `till-${index + 1}`,
          dayOpen: index === 0,
          folded: (events) => log.push(...events),
        }),
      );
      const [first] = tills;
      const order_id = first?.open({ channel: "table", table: "1" }, "BURGER") ?? "";
      first?.run("sendOrder", { order_id });
      const start = (first?.now ?? 0) + hourMs;

      steps.forEach(({ who, skew, action, hears }, index) => {
        const t = tills[who];
        if (!t) return;
        // A till that lacks the order must listen, or the action would have nothing to work on.
        // The other's whole log is passed each time, so events that the till holds already must
        // change nothing.
        if (hears || !t.state.orders[order_id]) foldForeignEvents(t.agent, logs[1 - who] ?? []);
        // True time moves on a minute per step, and the skew only sets clocks back. At step 3 with
        // a skew of -120 minutes the clock shows 57 minutes before the first till's opening time,
        // so earlier events lie in its future.
        t.now = start + index * minuteMs + skew;
        expect(actions[action]?.(t, order_id, index)(), `${action} on ${t.agent.device}`).toBe(true);
      });
    }),
  );
});

it("a drawer that another till cashes up keeps what it took by a clock that was ahead", () => {
  const log: EventEnvelope[] = [];
  const ahead = till({}, { folded: (events) => log.push(...events) });
  const other = till({}, { device: "till-2", dayOpen: false });
  // Set before the shift opens, so for `other` both the opening and the sale lie an hour ahead
  // when it counts the drawer. Ordered by clock alone, the count would come before them.
  ahead.now = other.now + hourMs;
  ahead.run("openShift", { float: 0 });
  ahead.run("addPayment", { order_id: ahead.open({}, "COLA"), method: "cash" });
  foldForeignEvents(other.agent, log);
  other.run("countDrawer", { drawer: "till-1", kind: "z", total: 2000 });
  expect(other.state.cash?.closed).toMatchObject([{ expected: 2000, z: { variance: 0 } }]);
});

it.each([-200, -2, 2, 40])("a drawer's shifts stay apart on a till whose date was off by %i days", (days) => {
  const t = till();
  const startShift = () => {
    t.run("closeDay", { force: true });
    // The day is dated by the till's clock. With -200 the second day is dated long before the
    // first, and the third gets the first one's date again.
    t.run("openDay", { business_day: localDay(t.now), new_day: true });
    t.run("openShift", { float: 0 });
  };
  const sell = () => t.run("addPayment", { order_id: t.open({}, "COLA"), method: "cash" });
  const cashUp = () => t.run("countDrawer", { kind: "z", total: 4000 });
  startShift();
  sell();
  // The clock jumps in the middle of the first shift and back in the middle of the second. Each
  // must still keep both its sales, 2 × 2000, and leave the third at 0.
  t.now += days * dayMs;
  sell();
  cashUp();
  startShift();
  sell();
  t.now -= days * dayMs;
  sell();
  cashUp();
  startShift();
  expect(t.state.cash).toMatchObject({
    open: [{ expected: 0 }],
    closed: [{ expected: 4000 }, { expected: 4000 }],
  });
});
