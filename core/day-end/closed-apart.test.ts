/*
 * Lets two tills trade and close without hearing from each other, then swaps their events and
 * checks that both arrive at one truth. A property test runs random evenings and looks for lost
 * bills and doubled hours; a fixed example checks that a sale is not told again in a later Z. Both
 * start from twoTills, and its `meet` has to run before the tills are compared.
 */
import fc from "fast-check";
import { expect, it } from "vitest";
import { CommandError } from "../commands/command-error.ts";
import type { EventEnvelope } from "../events/envelope.ts";
import { hourMs, minuteMs } from "../formats/days.ts";
import { isFinished } from "../orders/derived-order.ts";
import { ordersOfDay } from "../orders/order-lookup.ts";
import { todaysOrders } from "../orders/todays-orders.ts";
import { testDay } from "../testing/events.ts";
import { type TestTill, till } from "../testing/till.ts";
import { sumBy } from "../values/numbers.ts";
import { closeDayCheck } from "./close-day-checks.ts";
import { dayFlash } from "./day-flash.ts";

/**
 * The same person on both tills, so that clock-ins made out of reach can overlap.
 */
const ben = { staff_id: "ben" };

/** A store's till and a web till, out of each other's reach until they meet. */
function twoTills() {
  const log: EventEnvelope[] = [];
  const folded = (events: readonly EventEnvelope[]) => log.push(...events);
  const tills = [
    till({}, { tillCount: 2, folded }),
    till({}, { dayOpen: false, device: "web-1", tillIndex: 2, tillCount: 2, folded }),
  ] as const;
  // Replays the whole log to both tills, their own events included, and again at a later meeting.
  // An event applied twice must therefore change nothing.
  const meet = () => {
    for (const { agent } of tills) for (const event of log) agent.projector.apply(event);
  };
  // The web till starts without an open day and learns of the store's day here.
  meet();
  return { tills, meet };
}

function sell(t: TestTill, sku: string): void {
  const order_id = t.open({}, sku);
  t.run("addPayment", { order_id, method: "cash" });
  t.run("closeOrder", { order_id });
}

/** What a till may be used for. A refusal is an answer. */
const uses: Record<string, (t: TestTill) => unknown> = {
  seat: (t) => t.open({ channel: "table", table: String(1 + (t.now % 4)) }, "BURGER"),
  sell: (t) => sell(t, "COLA"),
  clockIn: (t) => t.run("clockIn", ben),
  clockOut: (t) => t.run("clockOut", ben),
  startBreak: (t) => t.run("startBreak", ben),
  // Without force a seated table would refuse the close, and few evenings would hold orders left
  // open by one.
  close: (t) => t.run("closeDay", { force: true }),
  // A date already closed opens under its next Z, which takes no manager.
  open: (t) => t.run("openDay", { new_day: true }),
};

it("loses no bill, tells no sale twice and pays no hour twice when two tills close a day apart", () => {
  // "seat" and "close" are in the draw twice, so bills left open across a close come up more
  // often.
  const use = fc.record({
    at: fc.constantFrom(0, 1),
    use: fc.constantFrom(...Object.keys(uses), "seat", "close"),
    wait: fc.constantFrom(minuteMs, hourMs, 5 * hourMs),
  });
  const evening = fc.array(use, { minLength: 3, maxLength: 14 });
  fc.assert(
    fc.property(evening, (steps) => {
      const { tills, meet } = twoTills();
      for (const { at, use: name, wait } of steps) {
        // Time passes on both tills, though only one of them acts in a step.
        for (const t of tills) t.now += wait;
        const t = tills[at];
        try {
          if (t) uses[name]?.(t);
        } catch (error) {
          // A rule may refuse a step, but another kind of error is a crash and fails the run.
          expect(error).toBeInstanceOf(CommandError);
        }
      }
      meet();
      const [store, web] = tills;
      store.now = web.now = Math.max(store.now, web.now) + minuteMs;
      expect(store.state).toEqual(web.state);
      // At most 14 waits of 5 hours make 70 hours, just under three days, so 9 March has not been
      // closed yet and opens without approval.
      if (!store.state.business_day) store.run("openDay", { business_day: "2024-03-09" });

      const owing = Object.values(store.state.orders).filter((order) => !isFinished(order));
      expect(todaysOrders(store.state)).toEqual(expect.arrayContaining(owing));
      // Open orders are listed first, so the first item is enough. With none open it may be
      // another kind or absent, and then nothing may be owing.
      const [listed] = closeDayCheck(store.state).items;
      expect(listed?.kind === "open_orders" ? listed.count : 0).toBe(owing.length);

      const shifts = store.agent.projector.attendance.shifts(store.now);
      const starts = shifts.map((shift) => shift.in);
      // One person cannot work longer than from the first clock-in to the last clock-out, so hours
      // counted twice would exceed this span. Without shifts it is minus infinity, which the
      // comparison lifts to 0.
      const span = Math.max(...shifts.map(({ out = store.now }) => out)) - Math.min(...starts);
      expect(sumBy(shifts, ({ worked_ms }) => worked_ms)).toBeLessThanOrEqual(Math.max(0, span));
    }),
    { numRuns: 60 },
  );
});

it("tells in the next Z only what no close before had told, whichever till closed last", () => {
  for (const order of [
    [0, 1],
    [1, 0],
  ]) {
    const { tills, meet } = twoTills();
    const [store, web] = tills;
    sell(store, "COLA");
    meet();
    // Sold after the meeting, so the web till closes without knowing of this one.
    sell(store, "BURGER");
    for (const at of order) {
      for (const t of tills) t.now += hourMs;
      tills[at]?.run("closeDay");
    }
    meet();
    web.now = store.now += 2 * hourMs;
    web.run("openDay", { business_day: testDay, new_day: true });
    sell(web, "COFFEE");
    // Both closes told Z 1, so the next is Z 2 and holds the coffee alone, while the date itself
    // has three orders.
    expect(dayFlash(web.state, web.agent.catalog, testDay)).toMatchObject({ z: 2, orders: 1, gross: 3000 });
    expect(ordersOfDay(web.state, testDay)).toHaveLength(3);
  }
});
