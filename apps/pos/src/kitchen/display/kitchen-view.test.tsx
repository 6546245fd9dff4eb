// What stands in the columns, and in which order.
import { createRoot } from "solid-js";
import { expect, onTestFinished, test, vi } from "vitest";
import { type Catalog, dayMs, type KitchenTicket, minuteMs } from "#core";
import { TestStore } from "#test-store";
import { createKitchenView, type KitchenView } from "./kitchen-view.ts";

/**
 * The one slot at "make" is what a big order fills up: 60 pizzas at 60 seconds each keep it busy
 * for an hour before the oven is done with them.
 */
const kitchen: Catalog["kitchen"] = {
  stations: [
    { code: "make", kind: "parallel", slots: 1, seconds: 60 },
    { code: "oven", kind: "conveyor", slots: 6, seconds: 360 },
    { code: "grill", kind: "parallel", slots: 2, seconds: 300 },
  ],
};

/**
 * The till's clock and the promised times count minutes from the same `opened`, so a test can give
 * both as plain offsets. Orders are known by the names given to `send`, and `columns` translates
 * their ids back.
 */
function createKitchen(catalog: Partial<Catalog>) {
  const opened = Date.now();
  let minute = 0;
  const { till } = new TestStore({ catalog, agent: { now: () => opened + minute * minuteMs } });
  const names = new Map<string, string>();
  let view: KitchenView | undefined;
  return {
    till,
    /** At that minute from now, with a time that is promised for another. */
    send(name: string, at: number, promised: number | undefined, sku: string, qty = 1, bumpedAt?: string) {
      // Sets the clock instead of moving it on, so the calls of a test have to come in order of
      // time. After the sending it goes on by one: an order sent at -19 is bumped at -18.
      minute = at;
      const promised_at = promised && opened + promised * minuteMs;
      const order_id = till.open({ promised_at });
      names.set(order_id, name);
      till.run("addLine", { order_id, line: { sku, size: "L" }, qty });
      till.run("sendOrder", { order_id });
      minute++;
      if (bumpedAt) till.run("bumpTicket", { order_id, station: bumpedAt });
      return order_id;
    },
    /** Of each column: "to make now | for later". */
    columns() {
      // Created at the first reading and then kept, because the view remembers which tickets a
      // rush brought up. A new one for each reading would have forgotten them. The root gives its
      // memos an owner that ends with the test.
      view ??= createRoot((dispose) => {
        onTestFinished(dispose);
        return createKitchenView();
      });
      const read = (tickets: KitchenTicket[]) => tickets.map(({ order_id }) => names.get(order_id)).join(" ");
      return Object.fromEntries(
        view
          .columns()
          .map(({ station, live, upcoming }) => [station, `${read(live())} | ${read(upcoming())}`]),
      );
    },
  };
}

// The same orders run twice. "feast", promised in 65 minutes, is to be made now only if a kitchen
// model can tell how long it takes; without one it waits beside "tomorrow".
test.each([
  [
    "with a kitchen model, by when it is due",
    { kitchen },
    {
      make: "table 1 2 feast | tomorrow",
      oven: "early | ",
      grill: "chips | ",
      pass: "table 1 grilled chips 2 feast | early tomorrow",
    },
  ],
  [
    "without one, by when it was sent",
    {},
    {
      make: "1 table 2 | feast tomorrow",
      oven: "early | ",
      grill: "chips | ",
      pass: "1 grilled chips table 2 | feast tomorrow early",
    },
  ],
])("whatever a guest waits for is to be made now: %s", (_, catalog, expected) => {
  const { send, columns } = createKitchen(catalog);
  // Sixty pizzas take this kitchen more than an hour.
  send("feast", -60, 65, "MARG", 60);
  send("tomorrow", -59, dayMs / minuteMs, "MARG");
  // In a rush, the till itself promises times like the others'.
  send("1", -20, 30, "MARG", 3);
  // Bumped at "make", so it is live at the oven although it is promised only in 130 minutes. The
  // pass still lists it for later.
  send("early", -19, 130, "MARG", 1, "make");
  send("grilled", -18, 32, "CHIPS", 1, "grill");
  send("chips", -17, 33, "CHIPS");
  // Has no promised time, and is live in both runs. By due time it comes first, by sending time
  // only after "1".
  send("table", -16, undefined, "MARG");
  send("2", -15, 50, "MARG", 3);
  expect(columns()).toEqual(expected);
});

test("what was brought up because of a rush stays up after it", () => {
  // Only the timeouts are faked. `Date` runs on, as `createKitchen` takes its start from it.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  const { till, send, columns } = createKitchen({ kitchen });
  send("later", -90, 50, "MARG");
  const order_id = send("rush", -1, 15, "MARG", 60);
  // More than a check: this reading creates the view and lets it note that "later" was brought up.
  // Without it, the view would first see the kitchen after the rush.
  expect(columns()).toMatchObject({ make: "rush later | " });
  till.run("markOrderReady", { order_id });
  // Lets whatever was put off by up to a second run before the columns are read again.
  vi.advanceTimersByTime(1000);
  expect(columns()).toMatchObject({ make: "later | " });
});
