// An agent keeps a store's whole past, and its screens none of it: after two years of trade a `hello` costs what it
// did after one month, and whatever changes is sent alone.
import { dayMs, type EventEnvelope } from "#core";
import { restaurantLog, testCatalog, testDayStart, testEvent, testItem } from "#core/testing";
import { SharedStore, type StoreListener } from "../../demo/shared-store.ts";
import { bundledScreen } from "./bundled-screen.ts";
import { type Benchmark, compare, repeated } from "./measure.ts";

const month = 30;
const twoYears = 730;
const ordersPerDay = 20;
const residents = Array.from({ length: 20 }, (_, n) => `R${n}`);
/**
 * Counts the characters of the JSON, in thousands, which is fewer than its bytes where a text is
 * not plain ASCII.
 */
const kilobytes = (message: unknown) => JSON.stringify(message).length / 1000;

/** Each resident has lunch every day. Head office has counted all but the last day's. */
function meals(days: number): EventEnvelope[] {
  const log: EventEnvelope[] = [];
  for (let day = 0; day < days; day++) {
    const device_time = testDayStart + day * dayMs;
    const date = new Date(device_time).toISOString().slice(0, 10);
    // Has the type of `testEvent`, so that the data is checked against the event type. The number
    // it is given is ignored, hence the zeros below: events are numbered by their place in the
    // log, `M1`, `M2` and so on.
    const add: typeof testEvent = (_n, type, data) => {
      const n = log.length + 1;
      const event = testEvent(n, type, data, {
        id: `M${n}`,
        device: "meals",
        business_day: date,
        device_time,
      });
      log.push(event);
      return event;
    };
    for (const resident of residents) {
      const booking_id = `${date}/${resident}`;
      const meal = { date, daypart: "lunch", option: "A", service: "eat_in" } as const;
      // The posting takes the booking's id, so that `MealCollected` below can name the charge it
      // belongs to. Date and resident together keep that id unique.
      const posting = { posting_id: booking_id, account: resident, name: resident, amount: 4500 };
      add(0, "MealBooked", { booking_id, resident, estate: "Oaks", ...meal, by: "ann" });
      add(0, "AccountPosted", { ...posting, kind: "charge", source: "meal", by: "ann" });
      add(0, "MealCollected", { booking_id, posting_id: booking_id, amount: 4500, by: "ann" });
    }
  }
  return log;
}

/**
 * Builds a store whose account balances stand as of one millisecond before the last day starts:
 * for 30 days, that is `testDayStart` plus 29 days less 1 ms. So just the last day's 20 meal
 * charges are newer. Over two years the meals alone add 730 × 20 × 3 = 43,800 events.
 */
function storeAfter(days: number): SharedStore {
  const as_of = testDayStart + (days - 1) * dayMs - 1;
  const catalog = testCatalog({ hq: { accounts: { list: [], as_of } } });
  return new SharedStore(catalog, [...restaurantLog({ days, ordersPerDay }), ...meals(days)]);
}

/** What every screen is sent at that change, in kilobytes. */
function sentAt(store: SharedStore, change: () => void): number {
  const sent: unknown[] = [];
  // Stands in for a screen's connection. An appended event costs its patch; a published catalogue
  // costs the whole catalogue, and the whole state as well if the store had to fold anew.
  const listener: StoreListener = {
    folded: (_events, patch) => sent.push(patch),
    published: ({ foldedAnew }) => sent.push(store.catalog, foldedAnew && store.screenState()),
  };
  store.listeners.add(listener);
  // The listener goes right after this, so only what the store tells before `change` returns is
  // counted.
  change();
  store.listeners.delete(listener);
  return kilobytes(sent);
}

const hello: Benchmark = async function* () {
  const { greetScreen } = await bundledScreen();
  const [old, young] = [storeAfter(twoYears), storeAfter(month)];
  // The state is taken and turned into JSON within each run, so the time covers the store's side
  // of a `hello` as well as the screen's.
  const greeting = (store: SharedStore) => () => greetScreen(JSON.stringify(store.screenState()));
  yield await compare(
    repeated("a screen's `hello` after two years", greeting(old)),
    repeated("after one month", greeting(young)),
    { atMost: 1.5 },
  );
  yield {
    name: "the size of that `hello` against one month's",
    value: kilobytes(old.screenState()) / kilobytes(young.screenState()),
    unit: "×",
    atMost: 1.5,
  };

  // The last order in the state of the old store, which the ticket and the line below are added
  // to.
  const { id: order_id = "" } = Object.values(old.screenState().orders).at(-1) ?? {};
  // Gives back a function, so that the event is appended only once `sentAt` is listening.
  const add = (event: EventEnvelope) => () => old.append([event]);
  const ticket = { order_id, ticket_id: "T1", printer: "grill", by_takeover: false };
  const line = { order_id, line_id: "L1", qty: 1, item: testItem(5000) };
  const booking = { booking_id: "B1", resident: "R1", estate: "Oaks", date: "2030-01-01", by: "ann" };
  const meal = { ...booking, daypart: "lunch", option: "A", service: "eat_in" } as const;
  const changes: [name: string, change: () => void, atMost: number][] = [
    ["a printed ticket", add(testEvent(1, "TicketPrinted", ticket, { id: "N1" })), 0.2],
    ["a line rung up", add(testEvent(2, "LineAdded", line, { id: "N2" })), 5],
    ["a meal booked", add(testEvent(3, "MealBooked", meal, { id: "N3" })), 0.4],
    ["a new catalogue", () => old.publish({ ...old.catalog, version: 2 }), 25],
  ];
  // The changes run in turn on the same store, so each is measured with those before it already
  // applied.
  for (const [name, change, atMost] of changes) {
    yield { name: `sent at ${name} after two years`, value: sentAt(old, change), unit: "KB", atMost };
  }
};

export default hello;
