// A rush: the day is opened and twenty customers are served by touch alone, with a finger that hits every
// next step two or three times. Afterwards the log must tell each order's story, and nothing besides.
import { setTimeout as sleep } from "node:timers/promises";
import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { type EventEnvelope, groupBy, isRecord } from "#core";
import { buttonRestMs, key, middleOf, sees } from "./cashier.ts";
import { type DeviceOptions, testManagerPin, useApp } from "./harness.ts";

const app = useApp({ fetchesAhead: true });

type Name = string | RegExp;

/** The third tap comes when the page's rest is over, and lands on whatever the first has put there. */
const tapGapMs = 190;

async function handsOn(page: Page) {
  const touchScreen = await page.context().newCDPSession(page);
  const sheets = page.getByRole("dialog");
  const panel = page.locator("aside.order");
  const bar = key(page, /^View order/);
  let drumRolls = 0;

  async function touch(target: Locator, times = 1): Promise<void> {
    await target.and(page.locator(":not([aria-busy])")).tap({ trial: true });
    const touchPoints = [await middleOf(target)];
    // A finger does not wait for a busy page: the taps are not awaited one by one, and carry their own time.
    const start = Date.now();
    const taps = Array.from({ length: times }, async (_, tap) => {
      await sleep(tap * tapGapMs);
      const timestamp = (start + tap * tapGapMs) / 1000;
      await Promise.all([
        touchScreen.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints, timestamp }),
        touchScreen.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [], timestamp }),
      ]);
    });
    await Promise.all(taps);
    await sleep(buttonRestMs);
  }

  const front = sheets.last().or(page.locator("body:not(:has([role=dialog]))"));

  return {
    async tap(...names: Name[]) {
      for (const name of names) await touch(key(front, name));
    },
    /** Three times and twice, in turn. */
    async hammer(...names: Name[]) {
      for (const name of names) await touch(key(front, name), 3 - (drumRolls++ % 2));
    },
    async type(label: string, text: string) {
      await page.getByLabel(label).tap();
      await page.keyboard.insertText(text);
    },
    /** Waits for the order to come to this total, and on a phone brings it up. */
    async review(total: string) {
      await panel.locator(".sum", { hasText: total }).waitFor({ state: "attached" });
      await sheets.waitFor({ state: "detached" });
      if (!(await panel.isVisible())) await touch(bar);
    },
    /** The till is ready for the next customer, with nothing opened by a stray tap. */
    async cleared() {
      await panel.locator(".order-empty").waitFor({ state: "attached" });
      expect([await sheets.count(), await page.locator(".order.open").count()]).toEqual([0, 0]);
    },
    sees: (text: Name) => sees(page, text),
  };
}

type Hands = Awaited<ReturnType<typeof handsOn>>;

async function payCash(till: Hands, total: string, ...choices: Name[]): Promise<void> {
  await till.review(total);
  await till.hammer(/^Pay /);
  await till.tap(...choices);
  await till.hammer(/^Take cash/);
}

async function payBySlip(till: Hands): Promise<void> {
  await till.tap("Card");
  await till.type("Slip reference", "4711");
  await till.hammer(/^Record card/);
}

/** Each with what the log must hold for its order. */
const customers: [story: string, serve: (till: Hands) => Promise<void>][] = [
  [
    "Large Margherita, cash 12900 of 20000, sent, closed",
    async (till) => {
      await till.tap("Pizzas", /^Margherita/);
      await till.hammer("Add · R129.00");
      await payCash(till, "R129.00", /^R200\.00/);
    },
  ],
  [
    "Chips, Chips, Coke 330ml, card 9200, sent, closed",
    async (till) => {
      await till.tap("Sides", /^Chips/, /^Chips/, "Drinks", /^Coke 330/);
      await till.review("R92.00");
      await till.hammer("Pay R92.00");
      await payBySlip(till);
    },
  ],
  [
    "2 Large for R199, qr 19900, sent, closed",
    async (till) => {
      await till.tap("Deals", /^2 Large/, /^Regina/, /^Choose/, /^Hawaiian/, /^Choose/);
      await till.hammer(/^Add deal/);
      await till.review("R199.00");
      await till.hammer("Pay R199.00");
      await till.tap("QR code");
      await till.type("Payment reference", "QR-77");
      await till.hammer(/^Record/);
    },
  ],
  [
    "Wings x6, cash 3750 of 3750, card 3750, sent, closed",
    async (till) => {
      await till.tap("Sides", /^Wings/);
      await payCash(till, "R75.00", "Split bill", "Split 2 ways");
      await till.sees("of R37.50 left");
      await payBySlip(till);
    },
  ],
  [
    "Garlic Bread, sent, cash 4500 of 5000 with tip 500, closed",
    async (till) => {
      await till.tap("Tables", "T2, Free");
      await till.hammer(/^Seat \d at T2/);
      await till.tap("Sides", /^Garlic/);
      await till.review("R45.00");
      await till.hammer("Add to table T2");
      await till.cleared();
      await till.tap("T2, In kitchen", "Open order");
      await payCash(till, "R45.00", /^10%/);
      await till.cleared();
      await till.tap("Counter");
    },
  ],
  [
    "Wings x6, sent, cash 7500 of 7500, closed",
    async (till) => {
      await till.tap("Collection");
      await till.type("Name", "Naledi");
      await till.hammer("Save");
      await till.tap("Sides", /^Wings/);
      await till.review("R75.00");
      await till.hammer("Send");
      await payCash(till, "R75.00");
      await till.cleared();
      await till.tap("Counter");
    },
  ],
  [
    "Chips, Chips, cash 3500 of 3500, voided, sent, closed",
    async (till) => {
      await till.tap("Sides", /^Chips/, /^Chips/);
      await payCash(till, "R70.00", "Split bill", "Split 2 ways");
      await till.sees("of R35.00 left");
      await till.hammer("Close");
      // What is left is paid for, so it is finished by itself.
      await till.tap(/^2× Chips/);
    },
  ],
  [
    "Chocolate Brownie, discounted, sent, closed",
    async (till) => {
      await till.tap("Desserts", /^Chocolate/);
      await till.review("R39.00");
      await till.tap("Discount", "100%", "Staff meal");
      await till.hammer("Apply 100% off the order");
      await till.tap(...testManagerPin);
      await till.hammer("Finish, nothing to pay");
    },
  ],
  [
    "Water 500ml, cash 1800 of 1800, sent, closed",
    async (till) => {
      await till.tap("Drinks", /^Water/);
      await payCash(till, "R18.00");
    },
  ],
];

/** Every kind of customer, and the quick ones again. */
const queue = [0, 8, 1, 2, 8, 3, 4, 0, 5, 8, 6, 1, 7, 8, 0, 3, 8, 1, 0, 8].flatMap((kind) =>
  customers.slice(kind, kind + 1),
);

function wordsFor({ type, data }: EventEnvelope): string[] {
  if (!isRecord(data)) return [];
  if (type === "LineAdded" && isRecord(data.item)) return [String(data.item.name)];
  if (type === "PaymentAdded") {
    const { method, amount, tendered, tip } = data;
    return [
      `${method} ${amount}${method === "cash" ? ` of ${tendered}` : ""}${tip ? ` with tip ${tip}` : ""}`,
    ];
  }
  const words: Record<string, string[]> = {
    LineVoided: ["voided"],
    DiscountApplied: ["discounted"],
    OrderSent: ["sent"],
    OrderClosed: ["closed"],
    OrderVoided: ["cleared"],
  };
  return words[type] ?? [];
}

function storiesIn(log: readonly EventEnvelope[]): string[] {
  const byOrder = groupBy(log, ({ data }) => (isRecord(data) ? data.order_id : undefined));
  return [...byOrder].flatMap(([id, events]) => (id ? [events.flatMap(wordsFor).join(", ")] : []));
}

async function mockTill(device: DeviceOptions) {
  const page = await app.open("/?mock=1", device);
  const log = (): Promise<EventEnvelope[]> =>
    page.evaluate(() => JSON.parse(localStorage.getItem("korvu-mock-events") ?? "[]"));
  return { page, log };
}

async function slowTill(device: DeviceOptions) {
  const agent = await app.agent();
  agent.delayMs = 300;
  return { page: await app.open(`/?agent=${agent.port}`, device), log: async () => agent.store.log };
}

async function workTheRush(open: typeof mockTill | typeof slowTill, width: number, height: number) {
  const { page, log } = await open({ touch: true });
  const where = `${open.name} at ${width}×${height}`;
  const complaints: string[] = [];
  await page.addLocatorHandler(
    page.locator(".toast-err").first(),
    async (toast) => complaints.push(await toast.innerText()),
    { times: 1, noWaitAfter: true },
  );
  const till = await handsOn(page);

  await till.hammer("Open trading day", "Start shift");
  // Whoever sells on a phone has counted the drawer before, at the till.
  await page.setViewportSize({ width, height });
  for (const [place, [story, serve]] of queue.entries()) {
    await serve(till)
      .then(till.cleared)
      .catch((cause) => {
        throw new Error(`${where}, customer ${place + 1}: ${story}`, { cause });
      });
  }

  const events = await log();
  const openings = events.map(({ type }) => type).filter((type) => /^(Day|Shift)Opened$/.test(type));
  expect({ openings, stories: storiesIn(events), complaints }, where).toEqual({
    openings: ["DayOpened", "ShiftOpened"],
    stories: queue.map(([story]) => story),
    complaints: [],
  });
}

// One test for the four tills: they spend their time waiting, and the harness ends all devices with a test.
test("twenty mixed orders under an impatient finger are each added, sent and charged once", async () => {
  const rushes = [mockTill, slowTill].flatMap((open) => [
    workTheRush(open, 1280, 800),
    workTheRush(open, 390, 844),
  ]);
  const failures = (await Promise.allSettled(rushes)).flatMap((end) => ("reason" in end ? [end.reason] : []));
  if (failures.length > 0) throw new AggregateError(failures, "A rush went wrong");
}, 600_000);
