// Once a guest has paid, the food is made, the order closed and one receipt printed, whatever happens between
// the press and the paper: every moment is crossed with every mishap, and the ways to pay take turns.
import { setTimeout as sleep } from "node:timers/promises";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import type { PeerHandler } from "../../demo/agent-peer.ts";
import { CardTerminal } from "../../demo/peers/card-terminal.ts";
import type { StandInAgent } from "../../demo/store-agent.ts";
import { key, openTill, press, pressUnfolding } from "./cashier.ts";
import { useApp } from "./harness.ts";

const app = useApp();

const catalog = {
  ...demoCatalog,
  hq: {
    collection: true,
    services: { drive_thru: true },
    accounts: {
      list: [
        { id: "zoo", name: "Zoo", balance: 0 },
        { id: "botha", name: "Botha", balance: -100_000 },
      ],
    },
    residents: { list: [{ number: "101", name: "Botha", estate: "Jacaranda", account_id: "botha" }] },
  },
};

interface Way {
  /** The command that takes the money. */
  asks: "addPayment" | "chargeAccount";
  /** From the pay dialog on. */
  take: (page: Page) => Promise<void>;
  /** Where the order is rung up, in place of the counter. */
  mode?: string;
  resident?: true;
}

async function takeCash(page: Page): Promise<void> {
  await press(page, "Cash");
  await press(page, "Take cash R75.00");
}

const ways: Way[] = [
  { asks: "addPayment", take: takeCash },
  {
    asks: "addPayment",
    async take(page) {
      await press(page, "Card");
      await page.getByLabel("Slip reference").fill("1234");
      await press(page, "Record card R75.00");
    },
  },
  { asks: "chargeAccount", resident: true, take: (page) => press(page, "Pay R75.00 from wallet") },
  { asks: "addPayment", mode: "Drive-thru", take: takeCash },
  {
    asks: "chargeAccount",
    async take(page) {
      await press(page, "Account");
      await press(page, /^Zoo/);
      await press(page, "Charge R75.00 to Zoo");
    },
  },
];

/** The terminal books by itself, so its sale is interrupted from the kitchen on. */
const byTerminal: Way = {
  asks: "addPayment",
  async take(page) {
    await press(page, "Card");
    await press(page, "Card R75.00");
  },
};

const moments = ["payment", "sendOrder", "closeOrder", "printReceipt"] as const;

interface Mishap {
  name: string;
  /** The agent still gets the command. */
  runs: boolean;
  /** Nothing is heard for so long, where the links are not simply cut. */
  outMs?: number;
  /** What becomes of the page, which may be another then. */
  follows: (page: Page) => Promise<Page>;
  /** Their order stays on the screen once it is paid, as they may add to it. */
  caller?: string;
}

const mishaps: Mishap[] = [
  { name: "the cable is cut before", runs: false, follows: async (page) => page, caller: "Naledi" },
  { name: "the cable is out for some seconds", runs: true, outMs: 3500, follows: async (page) => page },
  { name: "the page reloads", runs: true, follows: (page) => page.reload().then(() => page) },
  { name: "the app is killed before", runs: false, follows: openAgain },
  { name: "the cashier goes on", runs: true, follows: goOn },
];

async function openAgain(page: Page): Promise<Page> {
  const [device, address] = [page.context(), page.url()];
  await page.close();
  const next = await device.newPage();
  await next.goto(address);
  return next;
}

/** The dialog may close by itself under the finger. */
async function goOn(page: Page): Promise<Page> {
  const cancel = key(page, "Cancel");
  if (await cancel.isVisible()) await cancel.click({ timeout: 2000 }).catch(() => {});
  await press(page, "Counter");
  return page;
}

/** The next command of that name meets the mishap. Gives when it has. */
function interrupt(agent: StandInAgent, name: string, { runs, outMs }: Mishap): Promise<void> {
  const table = agent.tables.all.find(({ handlers }) => name in handlers);
  const handlers: Record<string, PeerHandler | undefined> = { ...table?.handlers };
  const asEver = handlers[name] ?? ((args) => agent.run(name, args, "screen"));
  return new Promise((resolve) => {
    let met = false;
    agent.handle(name, async (args, screen) => {
      if (met) return asEver(args, screen);
      met = true;
      if (outMs !== undefined) {
        agent.silent = true;
        setTimeout(() => {
          agent.silent = false;
        }, outMs);
      }
      if (runs) await asEver(args, screen);
      if (outMs === undefined) agent.dropLinks();
      resolve();
      return {};
    });
  });
}

async function takeCall(page: Page, name: string): Promise<void> {
  await press(page, "Collection");
  await page.getByLabel("Name").fill(name);
  await press(page, "Save");
}

async function ringUp(page: Page, { mode = "Counter", resident }: Way, caller?: string): Promise<void> {
  if (caller && mode === "Counter") await takeCall(page, caller);
  else await press(page, mode);
  if (resident) {
    await pressUnfolding(page.locator(".topbar"), "Resident");
    await press(page, /^101 Botha/);
  }
  await press(page, "Sides");
  await press(page, /^Wings/);
}

test("a paid order is made, closed and printed once, whatever happens on the way", async () => {
  await Promise.all(
    mishaps.map(async (mishap, place) => {
      const { name, runs, follows, caller } = mishap;
      const printed: string[] = [];
      const printer = {
        networked: () => true,
        lines: () => "",
        receipt: ({ id }: { id: string }) => String(printed.push(id)),
      };
      const opened = await openTill(app, { printer, catalog }, await app.device());
      const { agent } = opened;
      let { page } = opened;
      const hasTerminal = place % 2 === 1;
      if (hasTerminal) new CardTerminal(agent).answer = { with: "approved", afterMs: 300 };

      const orders = () => {
        const count = (...types: string[]) =>
          agent.store.log.filter(({ type }) => types.includes(type)).length;
        const counts = [count("PaymentAdded", "AccountPosted"), count("OrderSent"), count("OrderClosed")];
        return [...counts, printed.length, new Set(printed).size];
      };
      // A payment that never reached the agent is pressed again by the cashier, which is no matter of this.
      const crossed = moments.slice(hasTerminal || !runs ? 1 : 0);
      for (const [sale, moment] of crossed.entries()) {
        const way = (!hasTerminal && ways[(place + sale) % ways.length]) || byTerminal;
        await ringUp(page, way, caller);
        const met = interrupt(agent, moment === "payment" ? way.asks : moment, mishap);
        await press(page, "Pay R75.00");
        await way.take(page);
        await met;
        page = await follows(page);
        const done = Array(5).fill(sale + 1);
        await expect.poll(orders, { timeout: 60_000, message: `${name}: ${moment}` }).toEqual(done);
      }
      await sleep(1500);
      expect(orders()).toEqual(Array(5).fill(crossed.length));
    }),
  );
});
