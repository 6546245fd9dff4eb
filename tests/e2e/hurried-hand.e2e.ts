// A hand that knows the till by heart: it taps sooner than anybody looks, and sometimes once more than it meant.
import { setTimeout as sleep } from "node:timers/promises";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { liveLines, minuteMs } from "#core";
import { staff } from "../../demo/store/staff.ts";
import { finger, key, middleOf, press, pressUnfolding, rowRestMs, signIn, typePin } from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * Taps at set times on places found beforehand, as a quick or repeating finger does, and then
 * reads from the store what was really sold. Two helpers set the pace: tapOnAndOn stays on one
 * spot whatever comes to lie there, pressEvery goes from button to button at a fixed beat. Presses
 * that only prepare a test go through press instead. Several tests slow the agent or hold its
 * commands back, so that taps arrive while an earlier one is unanswered. The same tap may have to
 * count or be ignored, depending on what the hand could have meant.
 */
const app = useApp();

type Name = string | RegExp;

async function openRestaurant(width: number, height: number, touch = false) {
  const { store, agent } = await app.restaurant();
  const page = await app.open("/", { viewport: { width, height }, touch });
  await signIn(page);

  // Looks at the last order in the store, not at the screen, and at the first payment on it. Its
  // lines are joined by commas, and paid is undefined until there is a payment, as in "card 3500"
  // for R35.00.
  function newest() {
    const [order] = Object.values(store.state().orders).slice(-1);
    const [payment] = order?.payments ?? [];
    const lines = liveLines(order).map(({ item }) => item.name);
    return {
      lines: lines.join(),
      status: order?.status,
      paid: payment && `${payment.method} ${payment.amount}`,
    };
  }
  return { page, newest, agent };
}

/** Only a phone has it: the order is folded away there. */
const orderBar = /^View order/;

/** With chips and wings on the order: what is pressed then, which button is tapped too often, and what is left. */
const secondTaps: [before: Name[], button: Name, left: string][] = [
  [["Pizzas", /^Regina/], /^Add · /, "Chips,Wings x6,Large Regina"],
  [
    ["Deals", /^2 Large/, /^Regina/, /^Choose/, /^Hawaiian/, /^Choose/],
    /^Add deal/,
    "Chips,Wings x6,2 Large for R199",
  ],
  [[orderBar, "Discount", "5%", "Staff meal"], /^Apply 5% off/, "Chips,Wings x6"],
  [["Orders"], "Close", "Chips,Wings x6"],
  [[orderBar], /^1× Chips/, "Wings x6"],
  [[orderBar], /^No thanks/, "Chips,Wings x6"],
];

async function tapOnAndOn(page: Page, target: Parameters<typeof finger>[1]): Promise<void> {
  // The spot is fixed before the first tap, so the later ones land there even when the button has
  // gone. The times count from the start, which keeps a slow tap from delaying the rest; the gaps
  // are 350, 600 and 900 ms.
  const tap = await finger(page, target);
  const start = Date.now();
  for (const afterMs of [0, 350, 950, 1850]) {
    await sleep(start + afterMs - Date.now());
    await tap(start + afterMs);
  }
}

test.each([
  [1280, 800],
  [1024, 600],
  [390, 844],
])("at %i×%i, tapping on where a button was leaves the order as it is", async (width, height) => {
  const till = await openRestaurant(width, height);
  const left: unknown[] = [];
  for (const [before, button] of secondTaps) {
    for (const name of ["Sides", /^Chips/, /^Wings/, ...before]) {
      // Wide screens show the order beside the menu and have no bar to press, so that step is
      // passed over there.
      if (name !== orderBar || (await key(till.page, name).isVisible())) await press(till.page, name);
    }
    await tapOnAndOn(till.page, key(till.page, button).first());
    left.push(till.newest());
    // Starts the next case on a fresh order. The results are compared together at the end, so one
    // failure does not hide the others.
    await till.page.reload();
  }
  expect(left).toEqual(secondTaps.map(([, , lines]) => ({ lines, status: "open", paid: undefined })));
});

/** A hand that goes on at once. Only between dishes does the page rest, for 300 ms. */
const quickSales: [presses: Name[], sold: string, paid: string][] = [
  [["Sides", /^Chips/, /^Pay/, "Card", /^Card R/], "Chips", "card 3500"],
  [
    ["Sides", /^Wings/, /^Pay/, "Split bill", "Split 2 ways", "Card", /^10%/, /^Card R/],
    "Wings x6",
    "card 3750",
  ],
  [
    ["Pizzas", /^Regina/, /^Small/, /^Half & half/, "Hawaiian", /^Add · /, /^Pay/, /^R100/, /^Take cash/],
    "Small ½ Regina ½ Hawaiian",
    "cash 7900",
  ],
  [["Pizzas", /^Regina/, /^Add · /, /^Pay/, "Card", /^Card R/], "Large Regina", "card 13900"],
  [
    [
      "Deals",
      /^2 Large/,
      /^Regina/,
      /^Choose/,
      /^Hawaiian/,
      /^Choose/,
      /^Add deal/,
      /^Pay/,
      "Card",
      /^Card R/,
    ],
    "2 Large for R199",
    "card 19900",
  ],
  [
    ["Sides", /^Chips/, "Discount", "10%", "Promotion", /^Apply /, /^Pay/, /^Take cash/],
    "Chips",
    "cash 3150",
  ],
];

async function pressEvery(page: Page, gapMs: number, presses: Name[]): Promise<void> {
  let at = Date.now();
  for (const name of presses) {
    // The button is found first and tapped when its time has come. At 200 ms the taps are due at
    // 200, 400 and 600; if finding one takes longer than the gap, it is tapped at once and the
    // beat is not shifted.
    const tap = await finger(page, key(page, name).first());
    at += gapMs;
    await sleep(at - Date.now());
    await tap(at);
  }
}

test("a card sale, a split bill, a small pizza, a deal and a discount are paid as chosen, with a fifth of a second between taps", async () => {
  const { page, newest } = await openRestaurant(1280, 800);
  for (const [presses, lines, paid] of quickSales) {
    await pressEvery(page, 200, presses);
    // The sums show that each choice counted: half of 7500 is 3750 on the split bill, and 3500
    // less 10% is 3150. The small pizza is paid with 7900, not with the 100 that was handed over.
    await expect.poll(newest).toMatchObject({ lines, paid });
    await page.reload();
  }
});

test("on a small tablet, a second tap on a pizza's Add leads to no payment in cash", async () => {
  const { page, newest } = await openRestaurant(1024, 600);
  for (const name of ["Pizzas", /^Regina/]) await press(page, name);
  const tap = await finger(page, key(page, /^Add · /));
  const start = Date.now();
  await tap(start);
  await sleep(start + 400 - Date.now());
  // Falls on whatever has taken the place of Add by then. Had it counted towards a cash payment,
  // the card could not be the first payment below.
  await tap(start + 400);
  await pressEvery(page, 400, [/^Pay/, "Card", /^Card R/]);
  await expect.poll(newest).toMatchObject({ lines: "Large Regina", paid: "card 13900" });
});

test("on a phone, the way to the payment counts though each of its steps lies where the one before was", async () => {
  const { page, newest } = await openRestaurant(390, 844);
  const dishes = ["Sides", /^Chips/, "Pizzas", /^Regina/, /^Add · /];
  await pressEvery(page, 200, [...dishes, orderBar, /^Pay/, "Card", /^Card R/]);
  // 3500 for the chips and 13900 for the pizza, so no dish was dropped on the way.
  await expect.poll(newest).toMatchObject({ paid: "card 17400" });
});

test("on a phone, a payment tapped on and on leaves the menu open for the next guest", async () => {
  const { page, newest } = await openRestaurant(390, 844);
  for (const name of ["Sides", /^Chips/, orderBar, /^Pay/]) await press(page, name);
  await tapOnAndOn(page, key(page, /^Take cash/));
  // Sides and wings have to be within reach right away, and the wings must start a new order, not
  // join the one just paid.
  await pressEvery(page, 350, ["Sides", /^Wings/]);
  await expect.poll(newest).toMatchObject({ lines: "Wings x6", status: "open" });
});

test("a dish counts where the finger has just begun to scroll", async () => {
  const { page } = await openRestaurant(390, 844, true);
  await press(page, "Pizzas");
  const screen = await page.context().newCDPSession(page);
  const [x, from, to] = [120, 720, 450];
  await screen.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [{ x, y: from }] });
  // Ten moves of the finger, from 720 up to 450. The tap afterwards is at the point where the
  // finger first came down, and must open a pizza.
  for (let y = from; y >= to; y -= 30) {
    await screen.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: [{ x, y }] });
  }
  // Held still for a moment, so that the list does not roll on.
  await sleep(60);
  await screen.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  await page.touchscreen.tap(x, from);
  await page.getByRole("dialog").waitFor();
});

test("behind a slow agent, the way to pay or a discount is chosen before the first dish has arrived", async () => {
  const { page, newest, agent } = await openRestaurant(1280, 800);
  await press(page, "Sides");
  agent.delayMs = 400;
  // Pay follows the chips after 300 ms, sooner than the agent's 400 ms, so the order is still
  // without its dish when the way to pay is chosen.
  await pressEvery(page, 300, [/^Chips/, /^Pay/, "Card"]);
  await press(page, "Card R35.00");
  await expect.poll(newest).toMatchObject({ lines: "Chips", paid: "card 3500", status: "closed" });

  await pressEvery(page, 300, [/^Wings/, "Discount", "10%", "Promotion", /^Apply /]);
  // 7500 less 10%, so the discount chosen early was applied to the wings once they had arrived.
  for (const name of ["Pay R67.50", /^Take cash/]) await press(page, name);
  await expect.poll(newest).toMatchObject({ lines: "Wings x6", paid: "cash 6750" });
});

test("on a phone, a topping that was tapped too soon is not passed over: the pizza is not added until somebody has looked", async () => {
  const { page, newest } = await openRestaurant(390, 844);
  for (const name of ["Pizzas", /^Pepperoni/]) await press(page, name);
  // Both places are measured while the pizza is open. It is then closed again, so that the taps
  // below can come before anybody could have seen the sheet.
  const tapBacon = await finger(page, key(page, /^\+ Bacon/));
  const tapAdd = await finger(page, key(page, /^Add · /));
  await press(page, "Close");
  await sleep(rowRestMs);
  // The tile lies where the topping will be.
  const start = Date.now();
  // The first tap opens the pizza, the second hits the bacon 350 ms later, too soon to count, and
  // the third hits Add at 700 ms.
  for (const [place, tap] of [tapBacon, tapBacon, tapAdd].entries()) {
    const at = start + 350 * place;
    await sleep(at - Date.now());
    await tap(at);
  }
  // The price is still the one without bacon, and Add is holding back. Pressing the bacon again
  // brings it to 177, after which Add goes through.
  expect(await key(page, "Add · R149.00").getAttribute("data-rest")).toBe("unlooked");
  for (const name of [/^\+ Bacon/, "Add · R177.00"]) await press(page, name);
  await expect.poll(newest).toMatchObject({ lines: "Large Pepperoni" });
});

test("on a phone, a course is chosen right after a second tap on the button that opened the order", async () => {
  const { page } = await openRestaurant(390, 844);
  await press(page, "Tables");
  await key(page, /Free/).first().click();
  for (const name of [/^Seat \d/, "Sides", /^Chips/]) await press(page, name);
  const tapBar = await finger(page, key(page, orderBar));
  await press(page, orderBar);
  const tapMains = await finger(page, key(page, "Mains"));
  await press(page, "Menu");
  await sleep(rowRestMs);
  const start = Date.now();
  // The bar is tapped twice and then Mains, at 0, 350 and 700 ms. The second tap is a slip to be
  // ignored, yet ignoring it must not swallow the third.
  for (const [place, tap] of [tapBar, tapBar, tapMains].entries()) {
    const at = start + 350 * place;
    await sleep(at - Date.now());
    await tap(at);
  }
  await expect.poll(() => key(page, "Mains").getAttribute("aria-pressed")).toBe("true");
});

test("on a phone, a table's food is sent right after its order was opened, but not by tapping on there", async () => {
  const { page, newest } = await openRestaurant(390, 844);
  await press(page, "Tables");
  await key(page, /Free/).first().click();
  for (const name of [/^Seat \d/, "Sides", /^Chips/]) await press(page, name);
  await tapOnAndOn(page, key(page, orderBar));
  // The first tap opened the order; the other three fell on what lies there now and must not have
  // sent the food.
  expect(newest()).toMatchObject({ lines: "Chips", status: "open" });
  await press(page, "Menu");
  await pressEvery(page, 200, [orderBar, /^Add to/]);
  await expect.poll(newest).toMatchObject({ lines: "Chips", status: "sent" });
});

test("an empty order is not voided while its first dish is on its way", async () => {
  const { page, newest, agent } = await openRestaurant(1280, 800);
  for (const name of ["Sides", /^Chips/, /^1× Chips/]) await press(page, name);
  // Chips were added and taken off again, so the order is open but empty. New is located now, so
  // that it can be tapped without delay while the wings are held back.
  const tapNew = await finger(page, key(page, "New"));
  const release = agent.holdCommands();
  await press(page, /^Wings/);
  await tapNew(Date.now());
  release();
  for (const name of [/^Pay R75/, /^Take cash/]) await press(page, name);
  // The wings are on an order that can still be paid, so New did not void it from under them.
  await expect.poll(newest).toMatchObject({ lines: "Wings x6", paid: "cash 7500" });
});

test("the next order is not rung up by half, its first dish tapped while the last sale is still being booked", async () => {
  const { page, newest, agent } = await openRestaurant(1280, 800);
  for (const name of ["Sides", /^Chips/, /^Pay/]) await press(page, name);
  agent.delayMs = 400;
  // Chips are tapped 350 ms after Take cash, within the agent's 400 ms. Were that tap lost and the
  // next ones taken, the new order would lack its first dish, so none of them may open one.
  await pressEvery(page, 350, [/^Take cash/, /^Chips/, /^Wings/, /^Garlic/]);
  await expect.poll(newest).toMatchObject({ lines: "Chips", status: "closed" });
  expect(agent.commands("openOrder")).toHaveLength(1);
});

test("a second tap on a card that was left open at the time clock rings up nothing behind it", async () => {
  const { page, newest } = await openRestaurant(1280, 800);
  await press(page, "Sides");
  // Measured before the clock covers the menu, as the clicks below are aimed at the chips behind
  // it.
  const { x, y } = await middleOf(key(page, /^Chips/));
  const before = newest();
  await pressUnfolding(page.locator(".topbar"), /^Clock/);
  const clock = page.getByRole("dialog", { name: "Time clock" });
  await typePin(clock, staff.manager);
  await key(clock, "Clock out").waitFor();
  // As after a sleep, in which no timer ran.
  await page.evaluate(`{ const now = Date.now; Date.now = () => now() + ${40 * minuteMs}; }`);
  // The first click may close the clock, but the second, 250 ms later, must not reach the chips.
  // The last pause gives a wrongly opened order time to show up in the store.
  for (const restMs of [250, 1000]) {
    await page.mouse.click(x, y);
    await sleep(restMs);
  }
  expect([await clock.count(), newest()]).toEqual([0, before]);
});
