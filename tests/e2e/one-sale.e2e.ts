// One sale, watched in four windows at once: the till, the kitchen, the order-ready board and the customer
// display. Each must be right within a second, and the board chimes for news only.
import { setTimeout as sleep } from "node:timers/promises";
import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import { buttonRestMs, key, press, sees } from "./cashier.ts";
import { useApp } from "./harness.ts";

declare global {
  interface Window {
    tonesPlayed: number;
  }
}

const app = useApp();
const television = { viewport: { width: 1920, height: 1080 } };
const layout_def = { id: "collect", template: "pickup", pickup: { chime: true } };
const boards = { screens: [{ screen: "board1", store: "store-1", layout_def }] };
const catalog = { ...demoCatalog, hq: { ...demoCatalog.hq, boards } };

/**
 * The waits run side by side, so the windows are checked over the same stretch of time and not one
 * after another. Taking the first match avoids the error that Playwright raises when a locator
 * fits several elements.
 */
async function allShow(...shown: Locator[]): Promise<void> {
  await Promise.all(shown.map((each) => each.first().waitFor()));
}

/**
 * This function is sent to the page as text, so it can use nothing from this module. It counts and
 * then calls the real start, so tones still sound, and the count begins at 0 with each page load.
 */
function countTones(): void {
  const { start } = OscillatorNode.prototype;
  window.tonesPlayed = 0;
  OscillatorNode.prototype.start = function (when) {
    window.tonesPlayed++;
    start.call(this, when);
  };
}

const tonesOf = (page: Page) => page.evaluate(() => window.tonesPlayed);

async function switchDisplayOn(till: Page): Promise<Page> {
  await press(till, "till-1");
  // The popup is awaited together with the press that opens it, or a fast window would be missed.
  const [display] = await Promise.all([till.waitForEvent("popup"), press(till, "Switch on")]);
  await press(till, "Close");
  return display;
}

async function openStore() {
  const tillAgent = await app.agent({ catalog });
  const { store } = tillAgent;
  // The kitchen and board agents share the till's store, so a sale on one is news for the others,
  // while each has its own device and role.
  const kitchenAgent = await app.agent({ store, device: "kitchen-1", role: "kds" });
  const boardAgent = await app.agent({ store, device: "board-1", role: "board" });
  await tillAgent.run("openDay");
  await tillAgent.run("openShift", { float: 50_000 });

  const pickupPoint = await app.device(television);
  // The counter must be installed before the board opens, since it works only on pages loaded
  // afterwards.
  await pickupPoint.addInitScript(countTones);

  const till = await app.open(`/?agent=${tillAgent.port}`);
  const display = await switchDisplayOn(till);
  const kitchen = await app.open(`/?agent=${kitchenAgent.port}`, television);
  const board = await app.open(`/?agent=${boardAgent.port}`, pickupPoint);
  // All windows must be up before the sale begins, so that their start is not counted as delay in
  // showing it.
  await Promise.all([
    sees(kitchen, "Kitchen"),
    board.getByTitle("Online").waitFor(),
    sees(display, "Welcome to"),
  ]);
  return { store, tillAgent, boardAgent, till, kitchen, board, display };
}

test("a sale is rung up, paid, cooked and called, though the day is closed in the middle of it", async () => {
  const { store, tillAgent, boardAgent, till, kitchen, board, display } = await openStore();

  await press(till, "Sides");
  await key(till, /^Wings/).click();
  await allShow(key(till, "Pay R75.00"), display.getByRole("listitem").getByText("Wings"));
  const number = String(Object.values(store.state().orders)[0]?.number);
  await sleep(buttonRestMs);
  await press(till, "Pay R75.00");
  await allShow(display.getByText("To pay"));
  // A colleague closes the day while the customer looks for their money.
  await tillAgent.run("closeDay", { force: true });

  await press(till, /^R100\.00/);
  await key(till, "Take cash · change R25.00").click();
  const ticket = kitchen.getByRole("button", { name: /Wings/ });
  await allShow(
    till.getByText("Change R25.00"),
    display.getByText("Cash (given R100.00)"),
    display.locator(".cd-huge", { hasText: "R25.00" }),
    ticket,
    board.locator(".or-stage").getByText(number, { exact: true }),
  );
  // The number is on the board as an order in preparation, which must make no sound.
  expect(await tonesOf(board)).toBe(0);

  // A sale can leave more than one ticket, so the kitchen is tapped until the store has none open.
  // The number is called only then.
  while (store.state().tickets.some(({ bumped }) => !bumped)) await press(kitchen, /Wings.*Tap/);
  const called = board.getByRole("status").getByText(number, { exact: true });
  await allShow(called);
  // One call plays two tones, so the count stays at 2 through the lost link below if nothing is
  // called twice.
  expect(await tonesOf(board)).toBe(2);

  boardAgent.goAway();
  await board.getByTitle("Showing the last orders received").waitFor();
  expect(await called.isVisible()).toBe(true);
  await boardAgent.start();
  await board.getByTitle("Online").waitFor();
  expect(await tonesOf(board)).toBe(2);

  await board.reload();
  await called.waitFor();
  // The reload set the count back to 0. The number is shown again, but as old news: no tone and no
  // mark as fresh.
  expect([await tonesOf(board), await board.locator(".fresh").count()]).toEqual([0, 0]);

  await sees(display, `Your order number is ${number}`);
  await sees(display, "Welcome to");
  // A finished sale must not return to the display when its page is loaded again.
  await display.reload();
  await sees(display, "Welcome to");

  await press(till, "till-1");
  await Promise.all([display.waitForEvent("close"), press(till, "Switch off")]);
});

test("the customer display loads nothing that could reach an agent, and says when it is switched off", async () => {
  const display = await (await app.device()).newPage();
  // Reading a body takes time, so the promises are collected here and awaited together once the
  // page has shown its greeting.
  const scripts: Promise<string>[] = [];
  display.on("response", (response) => {
    if (response.url().includes("/assets/")) scripts.push(response.text());
  });
  await display.goto("/customer-display");
  await sees(display, "Welcome");
  // The loaded code itself is searched, so even an unused import that brings in one of these words
  // fails the test.
  expect((await Promise.all(scripts)).filter((text) => /WebSocket|unfinishedOrders/.test(text))).toHaveLength(
    0,
  );

  await display.evaluate(() => {
    // Closing is disabled so that the page stays and its message can be read.
    window.close = () => undefined;
    // A channel does not hear its own messages, but another one of the same name in the same page
    // does, so a new channel can play the part of the till.
    new BroadcastChannel("korvu-customer-display").postMessage({ t: "off" });
  });
  await sees(display, "The customer display is switched off.");
});
