// A generated restaurant: the log that three tills and a kitchen write over days of trade on
// `testCatalog`. The same options give the same log.
import type { StoreEvent } from "../events/envelope.ts";
import { dayMs, hourMs, minuteMs } from "../formats/days.ts";
import { testCatalog } from "./catalog.ts";
import { TestLog, testDayStart } from "./events.ts";
import { officeWork } from "./restaurant-office.ts";
import { orderStory } from "./restaurant-orders.ts";
import { Dice, type Scene, tills } from "./restaurant-scene.ts";

interface RestaurantOptions {
  /** An order is about ten events. The last day is left open. */
  days: number;
  /**
   * Also sets the pace: more orders make shorter pauses between events.
   */
  ordersPerDay?: number;
  /**
   * All choices draw from one row of dice, so one extra draw anywhere changes everything after it.
   */
  seed?: number;
  /** Tills work out of sync and staff slip: opposite merges, double closes, repeated payments. */
  troubled?: boolean;
  /** Also the work of `officeWork`, each morning. */
  office?: boolean;
}

const tradingMs = dayMs / 2;
/**
 * Up to six orders run side by side, so that their events interleave in the log.
 */
const ordersAtOnce = 6;
const staff = ["ann", "ben", "cal", "dee"];
const stockCodes = testCatalog().ingredients.map(({ code }) => code);

export function restaurantLog({
  days,
  ordersPerDay = 100,
  seed = 1,
  troubled = false,
  office = false,
}: RestaurantOptions): StoreEvent[] {
  const log = new TestLog();
  const dice = new Dice(seed);
  // Kept outside the loop over the days, as the numbers of a device run on from one day to the
  // next.
  const sequences = new Map<string, number>();
  // Counts on ten events an order and forty for the rest of the day. With 100 orders that is
  // 43,200,000 ms / 1040, rounded up to 41,539 ms.
  const longestPause = Math.ceil(tradingMs / (ordersPerDay * 10 + 40));
  let ids = 0;
  for (let index = 0; index < days; index++) {
    // The test day starts at 08:00 UTC, so the date cut from the ISO string is the business day.
    const start = testDayStart + index * dayMs;
    // Each day gets its own scene with empty tables and a clock set back to the morning, while
    // dice, ids and sequence numbers carry on.
    const scene: Scene = {
      dice,
      troubled,
      day: new Date(start).toISOString().slice(0, 10),
      now: start,
      tables: new Map(),
      // The zero padding makes ids sort in the order in which they were made.
      newId: () => `G${String(++ids).padStart(25, "0")}`,
      // Works on `scene` and not on `this`, so the functions below can destructure it. A `now`
      // that they destructure is a snapshot and stays behind as events are recorded.
      record(device, type, data) {
        const seq = (sequences.get(device) ?? 0) + 1;
        sequences.set(device, seq);
        // At least 1 ms passes per event, so no two events of a day share a time.
        scene.now += 1 + dice.below(longestPause);
        return log.add(type, data, { device, seq, business_day: scene.day, device_time: scene.now, sig });
      },
    };
    openUp(scene);
    if (office) officeWork(scene);
    trade(scene, ordersPerDay);
    if (index < days - 1) closeUp(scene);
  }
  return log.events;
}

/** As long as a real signature, so that the log weighs what a stored one does. */
const sig = `ed1:${"A".repeat(86)}`;

function openUp({ record, dice, newId, day, now }: Scene): void {
  record("till-1", "DayOpened", { business_day: day, opened_by: "ann" });
  for (const name of staff) {
    const clock_id = `${day}/${name}`;
    // The `clock_id` is built from day and name, so that later breaks and the clocking out can
    // name the same attendance without looking it up.
    const punch = { punch_id: clock_id, clock_id, staff: name, name, by: name };
    record(dice.pick(tills), "StaffClocked", { ...punch, kind: "in", at: now });
    if (dice.chance(0.2)) {
      const edit = {
        edit_id: newId(),
        at: now - dice.below(hourMs),
        reason: "Forgot",
        approved_by: "ann",
      };
      record(dice.pick(tills), "PunchEdited", { ...punch, ...edit, action: "move" });
    }
  }
  for (const drawer of tills) {
    record(drawer, "ShiftOpened", { shift_id: `${day}/${drawer}`, drawer, float: 50000, by: "ann" });
  }
  // Every stock item is received each morning, at least 1000 of it.
  const lines = stockCodes.map((code) => ({
    code,
    qty: 1000 + dice.below(4000),
    cost: 5000 + dice.below(20000),
  }));
  record("till-1", "StockReceived", {
    receipt_id: newId(),
    supplier: "Market",
    invoice: day,
    lines,
    by: "ann",
  });
}

function trade(scene: Scene, orders: number): void {
  const running: Iterator<unknown>[] = [];
  // The header has no step, because `number` rises only when an order starts. After the last start
  // the loop goes on until the running orders are finished.
  for (let number = 1; number <= orders || running.length > 0; ) {
    if (number <= orders && running.length < ordersAtOnce) running.push(orderStory(scene, number++));
    // Moves one random order on by a single step, which is what mixes the orders.
    const story = scene.dice.pick(running);
    if (story.next().done) running.splice(running.indexOf(story), 1);
    if (scene.dice.chance(scene.troubled ? 0.1 : 0.01)) scene.dice.pick(chores)(scene);
  }
}

const chores: ((scene: Scene) => void)[] = [
  ({ record, dice, newId }) => {
    const lines = [{ code: dice.pick(stockCodes), qty: 1 + dice.below(20), reason: "dropped" }];
    record(dice.pick(tills), "StockWasted", { waste_id: newId(), lines, by: "cal" });
  },
  ({ record, dice, newId }) => {
    const lines = [{ code: "CAN", qty: 6 }];
    record(dice.pick(tills), "StockMoved", { move_id: newId(), from: "main", to: "bar", lines, by: "cal" });
  },
  ({ record, dice, newId, day, troubled }) => {
    const drawer = dice.pick(tills);
    // On a troubled day most cash moves share one id, even across drawers, so a repeated move
    // turns up under different shifts.
    const move_id = troubled && dice.chance(0.7) ? `${day}/repeated` : newId();
    const move = { move_id, shift_id: `${day}/${drawer}`, amount: 2000, reason: "Float", by: "ann" };
    record(drawer, "CashMoved", { ...move, kind: dice.pick(["pay_in", "pay_out", "drop"] as const) });
  },
  ({ record, dice }) => {
    const mark = { code: dice.pick(["STEAK", "ing:HAM"]), available: dice.chance(0.5), by: "cal" };
    record(dice.pick(tills), "AvailabilitySet", mark);
  },
  ({ record, dice, now }) => {
    const till = dice.pick(tills);
    // The lock counts from before the pause that `record` adds. At 100 orders a day that is at
    // most about 42 seconds, so `until` still lies ahead of the event.
    record(till, "TableLockTaken", { table: String(1 + dice.below(8)), by: till, until: now + minuteMs });
  },
  ({ record, dice, newId, day, now }) => {
    const name = dice.pick(staff);
    const punch = { punch_id: newId(), clock_id: `${day}/${name}`, staff: name, name, at: now, by: name };
    record(dice.pick(tills), "StaffClocked", {
      ...punch,
      kind: dice.pick(["break_start", "break_end"] as const),
    });
  },
];

function closeUp({ record, dice, newId, day, now }: Scene): void {
  // Counted amounts are random and not taken from the stock so far, so counts bring variances.
  const lines = stockCodes.map((code) => ({ code, qty: dice.below(3000), at: now }));
  const kind = dice.chance(0.2) ? "full" : "essential";
  record("till-2", "StockCounted", { count_id: newId(), kind, lines, started_at: now, by: "ann" });
  for (const drawer of tills) {
    // Nine notes of 10000 make the 90000 that is counted, the same for each drawer.
    const count = { denominations: { 10000: 9 }, counted: 90000, expected: 90000, variance: 0, by: "ann" };
    record(drawer, "DrawerCounted", { ...count, count_id: newId(), shift_id: `${day}/${drawer}`, kind: "z" });
  }
  for (const name of staff) {
    const punch = { punch_id: newId(), clock_id: `${day}/${name}`, staff: name, name, by: name };
    record(dice.pick(tills), "StaffClocked", { ...punch, kind: "out", at: now });
  }
  // Comes last, after the drawers are counted and the staff has clocked out.
  record("till-1", "DayClosed", { business_day: day, closed_by: "ann", unsynced_devices: [] });
}
