// The forecast as its users meet it: over the state of a till that has sent real orders.
import { expect, test } from "vitest";
import type { Catalog, KitchenModel } from "../catalog/catalog.ts";
import type { CommandArgs } from "../commands/context.ts";
import { draftEvent } from "../events/envelope.ts";
import { hourMs, minuteMs } from "../formats/days.ts";
import { buildItem } from "../menu/build-item.ts";
import { testCatalog } from "../testing/catalog.ts";
import { testDayStart } from "../testing/events.ts";
import { till } from "../testing/till.ts";
import { kitchenJobs } from "./kitchen-jobs.ts";
import { kitchenLoad, kitchenSummary } from "./kitchen-load.ts";
import { quotePromiseTime, sampleLines } from "./promise-quote.ts";
import { ticketTiming } from "./ticket-timing.ts";

/**
 * The oven admits a pizza every 360 / 6 = 60 seconds, so a lone MARG is ready after 1 + 6 = 7
 * minutes and a HAWAII after 7.25. The minutes expected in the tests below rest on these numbers.
 */
const kitchen: KitchenModel = {
  stations: [
    { code: "make", kind: "parallel", slots: 1, seconds: 60 },
    { code: "oven", kind: "conveyor", slots: 6, seconds: 360 },
  ],
  product_seconds: { HAWAII: { make: 75 } },
};
const pizza = { sku: "MARG", size: "L" };
const at = (minutes: number) => testDayStart + minutes * minuteMs;

/**
 * The default applies only when no argument is passed: `shop({})` has no kitchen model, and
 * settings that need one must include it themselves. `send` takes an order through opening, one
 * line and sending, and leaves `promised_at` undefined for an order without a promise.
 */
function shop(settings: Partial<Catalog> = { kitchen }) {
  const counter = till(settings);
  function send(line: CommandArgs, qty = 1, promised_at?: number): string {
    const order_id = counter.open({ channel: "phone", customer: { phone: "0821234567" }, promised_at });
    counter.run("addLine", { order_id, line, qty });
    counter.run("sendOrder", { order_id });
    return order_id;
  }
  return { counter, catalog: counter.agent.catalog, send };
}

test("jobs: one a unit and slot, at the model's stations that are not bumped", () => {
  const { counter, catalog, send } = shop();
  // Only the unit's number, after the `#`, is kept from a job's id, so the expected text does not
  // depend on the rest. The template joins the steps with commas.
  const routes = (now = at(1)) =>
    kitchenJobs(counter.state, catalog, now).map(
      ({ id, steps }) => `${id.split("#")[1]} ${steps.map((step) => `${step.station}:${step.seconds}`)}`,
    );
  send({ sku: "BURGER" });
  expect(routes()).toEqual([]);

  const halves = { sku: "HAWAII", size: "L", halves: ["HAWAII", "MARG"] };
  // Two deals of two pizzas make 2 x 2 = 4 jobs, numbered deal by deal. The halved pizza is timed
  // at HAWAII's 75 seconds.
  const order_id = send({ sku: "TWO-LARGE", deal: { id: "TWO-LARGE", slots: [halves, pizza] } }, 2);
  expect(routes()).toEqual([
    "0 make:75,oven:360",
    "1 make:60,oven:360",
    "2 make:75,oven:360",
    "3 make:60,oven:360",
  ]);
  counter.run("bumpTicket", { order_id, station: "make" });
  expect(routes()).toEqual(["0 oven:360", "1 oven:360", "2 oven:360", "3 oven:360"]);
  // The oven was not bumped, yet 12 hours on its tickets no longer count as work. The void is then
  // checked at minute 1 again, where the four jobs would still show without it.
  expect(routes(at(1) + 12 * hourMs)).toEqual([]);
  counter.run("voidOrder", { order_id, reason: "Mistake", approved_by: "Bea" });
  expect(routes()).toEqual([]);
});

test("the order that is due first is made first, and lateness is counted against promises", () => {
  const { counter, catalog, send } = shop();
  const relaxed = send({ sku: "HAWAII", size: "L" });
  // Both urgent pizzas pass the make station first, at minutes 1 to 2 and 2 to 3, and leave the
  // oven at 8 and 9. That is 1.5 minutes past the promise, counted as 2. The HAWAII is made from 3
  // to 4.25 and baked by 10.25, so the backlog is 9.25 minutes, shown as 9.3.
  const urgent = send(pizza, 2, at(7.5));
  expect(kitchenLoad(counter.state, catalog, at(1))).toEqual({
    orders: {
      [urgent]: { ready_at: at(9), promised_at: at(7.5), late_min: 2 },
      [relaxed]: { ready_at: at(10.25), late_min: 0 },
    },
    stations: [
      { code: "make", queue: 3, in_use: 1, slots: 1 },
      { code: "oven", queue: 3, in_use: 0, slots: 6 },
    ],
    backlog_min: 9.3,
    behind_min: 2,
  });
});

test("food from a till whose clock is ahead is made in its turn", () => {
  const { counter, catalog, send } = shop();
  counter.now = at(60);
  const first = send(pizza);
  counter.now = at(1);
  const second = send(pizza);
  // The callback supplies the sending times, 0 and 1, in place of the tills' clocks, which would
  // put the first order an hour after the second. From minute 2 the pizzas are made one after the
  // other, and are ready at 9 and 10.
  const load = kitchenLoad(counter.state, catalog, at(2), ({ order_id }) => at(order_id === first ? 0 : 1));
  expect(load?.orders).toMatchObject({ [first]: { ready_at: at(9) }, [second]: { ready_at: at(10) } });
});

test("what was ordered ahead is no work before its hour, and neither lengthens a quote nor counts as late", () => {
  const { counter, catalog, send } = shop();
  const jobsAt = (hours: number) => kitchenJobs(counter.state, catalog, at(hours * 60)).length;
  // In a rush, the next guest may be told a time as late as this.
  send(pizza, 1, at(1.9 * 60));
  send(pizza, 40, at(5 * 60));
  send(pizza, 60, at(22 * 60));
  // The 40 pizzas for hour 5 become work between 3.9 and 4.1, about an hour ahead, while the one
  // for hour 1.9 counts at once. Old work drops out later, but its age cannot run from the
  // sending: the 60 pizzas for hour 22 are still there at 21.1, and gone by 35.
  expect([0.1, 3.9, 4.1, 20.9, 21.1, 35].map(jobsAt)).toEqual([1, 1, 41, 0, 60, 0]);
});

// Making and baking take 7 minutes, so the latest start is 30 - 7 = 23, and the ticket may be
// fired from 22. A hold is given only while 22 is more than 4 minutes away, hence at 17.9 but not
// at 18. Starting at 23 exactly is still in time. In the first row each time moves back by a full
// 60 minutes.
test.each([
  // As it is sent, by a till whose clock is an hour ahead of this kitchen's.
  [-59.95, { priority: at(-30), latest_start: at(-37), fire_now: false, late: false, hold_until: at(-38) }],
  [17.9, { fire_now: false, late: false, hold_until: at(22) }],
  [18, { fire_now: false, late: false }],
  [22, { fire_now: true, late: false }],
  [23, { fire_now: true, late: false }],
  [23.1, { fire_now: true, late: true }],
])("a ticket promised for minute 30, at minute %d", (minute, expected) => {
  const { counter, catalog, send } = shop();
  send(pizza, 1, at(30));
  const id = counter.state.tickets.find(({ station }) => station === "make")?.ticket_id ?? "";
  const timing = ticketTiming(counter.state, catalog, at(minute))[id];
  // A row overrides the usual priority and latest start only where it differs. A row without
  // `hold_until` also requires that the result has none.
  expect(timing).toEqual({ priority: at(30), latest_start: at(23), ...expected });
});

test("without a kitchen model there is no forecast, but every open ticket has its turn", () => {
  const { counter, catalog, send } = shop({});
  send(pizza);
  // With no model to estimate from, a ticket without a promise is due 15 minutes after it was
  // created, and its latest start is that same moment.
  const due = (counter.state.tickets[0]?.created_at ?? 0) + 15 * minuteMs;
  expect(kitchenSummary(counter.state, catalog, at(1))).toBeNull();
  expect(Object.values(ticketTiming(counter.state, catalog, at(1)))).toEqual(
    Array(3).fill({ priority: due, latest_start: due, late: false, fire_now: true }),
  );
});

test.each<[string, Partial<Catalog>, string, number, number, string]>([
  ["flat", {}, "MARG", 10, 20, "flat"],
  ["flat and busy", { hq: { status: "busy", busy_extra_min: 10 } }, "MARG", 10, 30, "flat"],
  ["a negative extra is none", { hq: { status: "busy", busy_extra_min: -5 } }, "MARG", 0, 20, "flat"],
  ["behind five pizzas", { kitchen, hq: { busy_extra_min: 10 } }, "MARG", 10, 12, "kitchen"],
  ["no work: the floor", { kitchen, hq: { status: "busy", busy_extra_min: 5 } }, "COLA", 10, 15, "kitchen"],
])("a quote: %s", (_, settings, sku, minMin, minutes, source) => {
  const { counter, catalog, send } = shop(settings);
  send(pizza, 5);
  const lines = [{ item: buildItem(testCatalog(), { sku }) }];
  // The fourth row queues behind five pizzas: made from minute 6 to 7, baked by 13, so 12 minutes
  // from minute 1. Its extra is ignored because the status is not busy. COLA needs no station, so
  // its 0 minutes rise to the floor of 10 before the extra 5 is added. Flat quotes ignore the
  // floor.
  const quote = quotePromiseTime(catalog, at(1), 20, { state: counter.state, lines, minMin });
  expect(quote).toMatchObject({ minutes, source, at: at(1 + minutes) });
});

test("before anything is rung up, a quote is for a pizza, or else for what keeps the stations busy longest", () => {
  const routes: Record<string, string[]> = { COFFEE: ["make"], STEAK: ["make", "oven"], BURGER: ["oven"] };
  const { products } = testCatalog();
  const others = products
    .filter(({ kind }) => kind !== "pizza")
    .map((product) => ({ ...product, stations: routes[product.sku] }));
  const quotedFor = (menu: Catalog["products"]) =>
    sampleLines(testCatalog({ products: menu, kitchen })).map(({ item }) => item.sku);
  // STEAK wins among the others because its seconds at both stations are added up, 60 + 360. An
  // empty menu gives no sample line at all.
  expect([products, others, []].map(quotedFor)).toEqual([["MARG"], ["STEAK"], []]);
});

test("a line of any quantity makes a bounded number of jobs", () => {
  const { counter, catalog } = shop();
  const order_id = counter.open();
  const item = buildItem(catalog, pizza);
  // The event is recorded directly, so this quantity reaches the state without going through the
  // `addLine` command. The jobs stop at 500.
  counter.record([draftEvent("LineAdded", { order_id, line_id: "l", qty: 1_000_000, item })]);
  counter.run("sendOrder", { order_id });
  expect(kitchenJobs(counter.state, catalog, at(1))).toHaveLength(500);
});
