// The kitchen display on a store agent: a ticket's way through the stations, and a service that is disturbed.
import { setTimeout as sleep } from "node:timers/promises";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { type Catalog, defaultScreenSettings, hourMs, minuteMs } from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import type { StandInAgent } from "../../demo/store-agent.ts";
import { finger, rowRestMs } from "./cashier.ts";
import { testManagerPin, useApp } from "./harness.ts";

const app = useApp();
const buttonsRestMs = 350;
/** Enter waits for half a second after it has chosen a ticket by itself. */
const choiceRestMs = 530;

/**
 * Resolves once the order is sent. With promised_at, the promised time has a say in the ticket's
 * place on the board, as the tests below check.
 */
async function sendPizza(agent: StandInAgent, table: string, promised_at?: number) {
  const { order_id } = await agent.run("openOrder", { channel: "table", table, promised_at });
  await agent.run("addLine", { order_id, line: { sku: "PZ-REG" } });
  await agent.run("sendOrder", { order_id });
}

/** With tables 1 and 2 on the make line, and a count of the beeps that outlasts a reload. */
async function kitchen() {
  const agent = await app.agent({ role: "kds" });
  await agent.run("openDay");
  for (const table of ["1", "2"]) await sendPizza(agent, table);
  const device = await app.device({ viewport: { width: 1920, height: 1080 }, touch: true });
  // The script runs anew before the page's own on each load. In place of a sound it adds one mark
  // to sessionStorage, which a reload leaves alone: the first beep stores "!", the next makes it
  // "!!", and beeps() counts the marks.
  await device.addInitScript(() => {
    OscillatorNode.prototype.start = () => sessionStorage.setItem("beeps", `${sessionStorage.beeps ?? ""}!`);
  });
  const page = await app.open(`/kds?agent=${agent.port}`, device);
  await expectBoard(page, { "Make line": "1 2" });
  return { agent, page, beeps: () => page.evaluate(() => sessionStorage.getItem("beeps")?.length ?? 0) };
}

/** The tables in each column that has any. */
async function expectBoard(page: Page, expected: Record<string, string>) {
  // Each column becomes its name and the first number in each ticket's label, in document order.
  // Tickets marked gone are left out, although they are still in the document.
  const read = () =>
    page.$$eval(".kds-station", (columns) =>
      columns.map((column) => [
        column.ariaLabel,
        [...column.querySelectorAll(".kds-ticket:not(.gone) .kds-label")]
          .map((label) => label.textContent?.match(/\d+/)?.[0])
          .join(" "),
      ]),
    );
  // Empty columns drop out because "" is falsy, and toEqual compares all that is left. So a column
  // that is not named in expected must be empty: { "Make line": "1 2" } fails if anything stands
  // in the oven.
  await expect
    .poll(async () => Object.fromEntries((await read()).filter(([, tables]) => tables)))
    .toEqual(expected);
}

async function tap(page: Page, name: string, column?: string) {
  await page.waitForTimeout(buttonsRestMs);
  await (column ? page.getByRole("region", { name: column }) : page).getByRole("button", { name }).tap();
}

async function strike(page: Page, ...keys: string[]) {
  // The rest comes once, before the first key; the keys after it follow each other without a
  // pause.
  await page.waitForTimeout(choiceRestMs);
  for (const key of keys) await page.keyboard.press(key);
}

test("tickets are bumped along their route and recalled, by touch and by bump bar", async () => {
  const { agent, page } = await kitchen();
  await sendPizza(agent, "3", Date.now() + 60_000);
  await expectBoard(page, { "Make line": "3 1 2" });
  await page.getByText("Fire now · running late").waitFor();

  // While the commands are held, the second tap comes before the first has been answered; one
  // bumpTicket must be all that is sent.
  const release = agent.holdCommands();
  await tap(page, "Table 3");
  await tap(page, "Table 3");
  release();
  await expectBoard(page, { "Make line": "1 2", Oven: "3" });
  expect(agent.commands("bumpTicket")).toHaveLength(1);
  await tap(page, "Recall last");
  await expectBoard(page, { "Make line": "3 1 2" });
  expect(await page.getByRole("button", { name: "Recall last" }).isDisabled()).toBe(true);

  // From 3 1 2 the first press lands on table 3 and the second on table 1, which Enter bumps.
  await strike(page, "ArrowDown", "ArrowDown", "Enter");
  await expectBoard(page, { "Make line": "3 2", Oven: "1" });
  await strike(page, "ArrowDown", "Enter");
  await expectBoard(page, { "Make line": "3", Oven: "1 2" });
  await strike(page, "ArrowRight", "Enter");
  await expectBoard(page, { "Make line": "3", Oven: "2", "Cut & dispatch": "1" });
  // Recalls go backwards through the bumps that still stand. The last was table 1 from the oven,
  // so it returns there; the next Backspace undoes the one before, table 2 from the make line.
  await strike(page, "Backspace");
  await expectBoard(page, { "Make line": "3", Oven: "1 2" });
  await strike(page, "Backspace");
  await expectBoard(page, { "Make line": "3 2", Oven: "1" });

  // Brought back by touch, it is the one that Enter is meant for.
  await tap(page, "Table 2");
  await expectBoard(page, { "Make line": "3", Oven: "1 2" });
  await tap(page, "Recall last");
  await expectBoard(page, { "Make line": "3 2", Oven: "1" });
  await strike(page, "Enter");
  await strike(page, "Enter");
  await expectBoard(page, { "Make line": "3", Oven: "1 2" });
});

test("a column holds still under a cook who clears it, and still tells what is more urgent", async () => {
  const { agent, page } = await kitchen();
  for (const table of ["3", "4", "5", "6"]) await sendPizza(agent, table);
  await expectBoard(page, { "Make line": "1 2 3 4 5 6" });
  const tickets = page.locator(".kds-ticket");
  const taps = await Promise.all([0, 1, 2, 3, 4].map((place) => finger(page, tickets.nth(place))));
  // The latest ticket has just come, and rests.
  const start = Date.now() + rowRestMs;
  for (const [place, tapThere] of taps.entries()) {
    // The times are fixed from the start, at 0, 450, 900, 1350 and 1800 ms after it, so a slow
    // step does not push the later taps back. If a time has already passed, sleep returns almost
    // at once.
    const at = start + 450 * place;
    await sleep(at - Date.now());
    await tapThere(at);
    await expect.poll(() => agent.commands("bumpTicket").length).toBe(place + 1);
    // The urgent table 7 comes after the second tap, while the cook is still at work; the
    // remaining taps must still land on tables 3, 4 and 5.
    if (place === 1) await sendPizza(agent, "7", Date.now() + minuteMs);
  }
  // Five of seven tickets are bumped, so the heading counts 2, and it names table 7 as the urgent
  // one. The board then has 7 before 6, although 7 came last.
  await page.getByRole("heading", { name: "Make line Table 7 2" }).waitFor();
  await expectBoard(page, { "Make line": "7 6", Oven: "1 2 3 4 5" });
});

test("food whose guest has all of the money back is marked, so that the cook asks before making it", async () => {
  const { agent, page } = await kitchen();
  await agent.run("openShift", { float: 0 });
  const { order_id } = await agent.run("openOrder", { channel: "counter" });
  await agent.run("addLine", { order_id, line: { sku: "SD-WINGS" } });
  await agent.run("sendOrder", { order_id });
  await agent.run("addPayment", { order_id, method: "cash" });
  await agent.run("closeOrder", { order_id });
  const giveBack = (amount: number) =>
    agent.run("refundPayment", { order_id, method: "cash", amount, reason: "Left", approved_by: "Ann" });
  const ticket = page.getByRole("button", { name: /Wings/ });
  await giveBack(2500);
  await ticket.waitFor();
  expect(await ticket.innerText()).not.toContain("refunded");
  await giveBack(5000);
  await expect.poll(() => ticket.innerText()).toContain("refunded");

  // What a table is given for nothing after that has still to be made.
  const table = await agent.run("openOrder", { channel: "table", table: "T1" });
  const comped = { order_id: table.order_id, approved_by: "Ann" };
  await agent.run("addLine", { ...comped, line: { sku: "SD-CHIPS" } });
  await agent.run("addPayment", { ...comped, method: "cash" });
  await agent.run("refundPayment", { ...comped, method: "cash", reason: "Cold" });
  // The full discount comes after the refund and leaves nothing to pay. The food is sent only
  // then, so its ticket is made when the money has already gone back.
  await agent.run("applyDiscount", { ...comped, kind: "percent", value: 100, reason: "complaint" });
  await agent.run("sendOrder", comped);
  expect(await page.getByRole("button", { name: /Chips/ }).first().innerText()).not.toContain("refunded");
});

test("a manager sets the screen up; a tap that finishes a ticket everywhere is recalled everywhere", async () => {
  const { agent, page } = await kitchen();
  await tap(page, "Settings");
  await page.getByText("Change what this kitchen screen shows").waitFor();
  for (const digit of testManagerPin) await page.getByRole("button", { name: digit, exact: true }).tap();
  await page.getByLabel("Screen name").fill("Pizza");
  await page.getByLabel("Show upcoming tickets").check();
  // The stations are tapped in the order in which the command must list them, oven before make
  // line. The search is kept to the dialog because the board behind it may have buttons with the
  // same words.
  for (const name of ["Oven", "Make line", "Mark finished", "Save"]) {
    await page.waitForTimeout(buttonsRestMs);
    await page.getByRole("dialog").getByRole("button", { name }).tap();
  }
  await page.getByRole("heading", { name: "Pizza" }).waitFor();
  const changes = { name: "Pizza", stations: ["oven", "make"], bump: "complete", show_upcoming: true };
  expect(agent.commands("setScreen")).toEqual([{ ...defaultScreenSettings, ...changes }]);

  // The tap in the oven is answered with where the ticket still is; the one at the make line then
  // takes it off both columns.
  await tap(page, "Table 1", "Oven");
  await page.getByText("Still at Make line").waitFor();
  await tap(page, "Table 1", "Make line");
  await expectBoard(page, { "Make line": "2", Oven: "2" });
  agent.loseNextAnswer();
  await tap(page, "Recall last");
  await expectBoard(page, { "Make line": "1 2", Oven: "1 2" });
  // One tap on recall becomes a command for each station, also for dispatch, which this screen
  // does not show. Each stands in the list once, although an answer was lost.
  await expect
    .poll(() => agent.commands("recallTicket").map(({ station }) => station))
    .toEqual(["make", "oven", "dispatch"]);

  // Another screen's agent stands in, and then also greets the page.
  agent.goAway();
  // These settings name only dispatch. The board below still has the make line and the oven, so
  // the page must not take them over from the agent that stands in.
  const settings = { read: () => ({ name: "Pass", stations: ["dispatch"] }), write() {} };
  const { port, store } = agent;
  const other = await app.agent({ device: "kds-2", role: "kds", port, store, screenSettings: settings });
  await expect.poll(() => other.screens().length).toBe(1);
  await page.getByText("This screen lost its connection").waitFor({ state: "detached" });
  await expectBoard(page, { "Make line": "1 2", Oven: "1 2" });
  await tap(page, "Table 1", "Make line");
  await expectBoard(page, { "Make line": "2", Oven: "2" });

  // Reloaded while nobody answers, it does not know whether anything waits.
  other.goAway();
  await page.reload();
  await page.getByText("This screen lost its connection").waitFor();
  // Counted only after the banner has come, when the page has drawn itself: an empty board must
  // not read as no work.
  expect(await page.getByText("All clear").count()).toBe(0);
});

test("a reload, a lost link and a new catalogue lose no ticket and ring no false bell", async () => {
  const { agent, page, beeps } = await kitchen();
  await page.reload();
  await expectBoard(page, { "Make line": "1 2" });

  agent.goAway();
  await page.getByText("This screen lost its connection").waitFor();
  await tap(page, "Table 1");
  await page.getByText("Not connected to this till").waitFor();
  await expectBoard(page, { "Make line": "1 2" });

  const stations = demoCatalog.stations.map((one) => (one.code === "make" ? { ...one, name: "Bench" } : one));
  const catalog: Catalog = { ...demoCatalog, version: 2, stations };
  // The new agent gets the old one's log and port, so the tickets are still there while the
  // station has a new name.
  const next = await app.agent({ role: "kds", port: agent.port, catalog, log: agent.store.log });
  await expectBoard(page, { Bench: "1 2" });
  expect(await beeps()).toBe(0);

  await sendPizza(next, "3");
  await expectBoard(page, { Bench: "1 2 3" });
  // A ticket that is really new rings once, which also shows that the zero above did not come from
  // a count that never works.
  expect(await beeps()).toBe(1);
});

test("a bump whose answer was lost is still the one that is recalled, also after a merge", async () => {
  const { agent, page } = await kitchen();
  await tap(page, "Table 1");
  await expectBoard(page, { "Make line": "2", Oven: "1" });
  agent.loseNextAnswer();
  await tap(page, "Table 2");
  await expectBoard(page, { Oven: "1 2" });
  // Table 2's order goes into table 1's, and both tickets are then labelled 1. The board can no
  // longer tell them apart, which is why the end compares ticket ids.
  const [order_id, from_order_id] = Object.keys(agent.store.state().orders);
  await agent.run("mergeTables", { order_id, from_order_id });
  await expectBoard(page, { Oven: "1 1" });
  await tap(page, "Recall last");
  await expectBoard(page, { "Make line": "1", Oven: "1" });
  const lastTicket = (name: string) => agent.commands(name).at(-1)?.ticket_id;
  expect(lastTicket("recallTicket")).toBe(lastTicket("bumpTicket"));
});

test("in a rush of 60 orders every ticket can be reached, by scrolling and by bump bar", async () => {
  const { agent, page } = await kitchen();
  for (let table = 3; table <= 60; table++) await sendPizza(agent, `${table}`);
  await page.getByRole("heading", { name: "Make line 60" }).waitFor();
  const ticket = (name: string) => page.getByRole("button", { name });

  await ticket("Table 1 ").first().hover();
  // Each round of the poll scrolls 2000 px further and counts again. The count is of the document,
  // where table 60 has no button while it is far from the view.
  const scrollOn = () => page.mouse.wheel(0, 2000).then(() => ticket("Table 60").count());
  await expect.poll(scrollOn).toBe(1);
  await page.mouse.wheel(0, -100_000);
  // Waits until the ticket has left the document again, or the next way of reaching it would start
  // with the answer already there.
  await ticket("Table 60").waitFor({ state: "detached" });
  // The bar lies over tickets, and a tap on it bumps none.
  const bar = page.locator(".kds-edge-below").first();
  const turnPage = () => bar.tap().then(() => ticket("Table 60").count());
  await expect.poll(turnPage).toBe(1);
  expect(agent.commands("bumpTicket")).toEqual([]);
  await page.mouse.wheel(0, -100_000);
  await ticket("Table 60").waitFor({ state: "detached" });

  const stepOn = () => page.keyboard.press("ArrowDown").then(() => page.locator(":focus").textContent());
  await expect.poll(stepOn).toContain("Table 60");
  await strike(page, "Enter");
  await page.getByRole("region", { name: "Oven" }).getByText("Table 60").waitFor();
});

test("beside a ticket that is higher than the screen others begin, and it is bumped once it was read", async () => {
  const agent = await app.agent({ role: "kds" });
  await agent.run("openDay");
  const { order_id } = await agent.run("openOrder", { channel: "table", table: "1" });
  for (let seat = 1; seat <= 25; seat++)
    await agent.run("addLine", { order_id, line: { sku: "PZ-REG" }, seat, note: `Seat ${seat}` });
  await agent.run("sendOrder", { order_id });
  for (const table of ["2", "3", "4", "5", "6", "7"]) await sendPizza(agent, table);
  const device = await app.device({ viewport: { width: 1280, height: 800 } });
  const page = await app.open(`/kds?agent=${agent.port}&stations=make`, device);
  await expectBoard(page, { "Make line": "1 2 3 4 5 6 7" });
  const heads = page.locator(".kds-top");
  await expect
    .poll(() => heads.evaluateAll((all) => all.every((head) => head.getBoundingClientRect().bottom < 750)))
    .toBe(true);

  const lastLine = page.locator(".kds-ticket").first().locator(".kds-line").last();
  const isInSight = () => lastLine.evaluate((line) => line.getBoundingClientRect().bottom < 750);
  await strike(page, "ArrowDown");
  // Enter on even rounds and ArrowDown on odd ones must both read on through the ticket. If the
  // last line never comes, the eleventh round fails the test instead of going on without end.
  for (let presses = 0; !(await isInSight()); presses++) {
    expect(presses).toBeLessThan(10);
    await strike(page, presses % 2 ? "ArrowDown" : "Enter");
  }
  await expectBoard(page, { "Make line": "1 2 3 4 5 6 7" });
  await strike(page, "Enter");
  await expectBoard(page, { "Make line": "2 3 4 5 6 7" });
});

test("without a kitchen model, food ordered ahead stands after tonight's and is not counted with it", async () => {
  const agent = await app.agent({ role: "kds", catalog: { ...demoCatalog, kitchen: undefined } });
  await agent.run("openDay");
  // Table 1 is sent first but promised in three hours, so sorting by arrival alone would give 1 2.
  await sendPizza(agent, "1", Date.now() + 3 * hourMs);
  await sendPizza(agent, "2");
  const page = await app.open(`/kds?agent=${agent.port}`);
  await expectBoard(page, { "Make line": "2 1" });
  // The heading counts only one of the two tickets; exact keeps a longer number such as 12 from
  // passing.
  await page.getByRole("heading", { name: "Make line 1", exact: true }).waitFor();
});

test("in a rush, food from a till whose clock is an hour ahead has its turn, also after a reload", async () => {
  const { agent, page } = await kitchen();
  const now = () => Date.now() + hourMs;
  const fastTill = await app.agent({ device: "till-2", store: agent.store, now });
  await sendPizza(fastTill, "3");
  await expectBoard(page, { "Make line": "1 2 3" });
  // Table 4 comes after table 3 but from a clock an hour behind the fast one; sorted by the tills'
  // own times it would stand before 3.
  await sendPizza(agent, "4");
  await expectBoard(page, { "Make line": "1 2 3 4" });
  await page.reload();
  await expectBoard(page, { "Make line": "1 2 3 4" });
});

test("food that an outage held up says since when it waits, also after a reload", async () => {
  const { agent, page } = await kitchen();
  const now = () => Date.now() - 10 * minuteMs;
  // This till's clock puts the order ten minutes in the past, as if it had been sent then and had
  // only now come through.
  await sendPizza(await app.agent({ device: "till-2", store: agent.store, now }), "3");
  await page.getByText(/^Sent at \d\d:\d\d, came late/).waitFor();
  await page.reload();
  await page.getByText(/^Sent at/).waitFor();
  expect(await page.getByText(/^Sent at/).count()).toBe(1);
});

test("a display that lost its time with its power is set right, and still holds what is for later", async () => {
  const agent = await app.agent({ role: "kds" });
  await agent.run("openDay");
  await sendPizza(agent, "1", Date.now() + hourMs);
  const device = await app.device();
  await device.clock.install({ time: Date.now() - 2 * hourMs });
  const page = await app.open(`/kds?agent=${agent.port}`, device);
  await page.getByText(/^Hold until/).waitFor();
  // setSystemTime moves the clock without firing timers; the minute after it lets them run, so
  // that the page can notice.
  await page.clock.setSystemTime(Date.now());
  await page.clock.fastForward(minuteMs);
  await page.getByText(/^Hold until/).waitFor();
  // Between 1:00 and 2:59: the ticket was sent just now and one minute has been added. The two
  // hours by which the display was wrong must not be counted.
  await page.getByText(/^[12]:\d\d$/).waitFor();
});

test("a tablet that slept for 20 minutes counts them for the food that waits", async () => {
  let passed = 0;
  // The agent's clock is moved by passed and the page's by its own calls, so a test step has to
  // move both.
  const agent = await app.agent({ role: "kds", now: () => Date.now() + passed });
  await agent.run("openDay");
  const device = await app.device();
  await device.clock.install({ time: Date.now() });
  const page = await app.open(`/kds?agent=${agent.port}`, device);
  await sendPizza(agent, "1");
  await expectBoard(page, { "Make line": "1" });
  passed += minuteMs;
  await page.clock.fastForward(minuteMs);
  await sendPizza(agent, "2");
  await expectBoard(page, { "Make line": "1 2" });

  // Asleep, a page's own count stands still.
  passed += 20 * minuteMs;
  // The time jumps by 20 minutes and no timer fires, as in sleep. Table 1 is then about 21 minutes
  // old and table 2 about 20, and both must count as late.
  await page.clock.setSystemTime(Date.now() + passed);
  await expect.poll(() => page.locator(".kds-old").count()).toBe(2);
});

test("a screen that has been empty for five minutes plays tips until a ticket comes", async () => {
  const catalog = {
    ...demoCatalog,
    hq: { training: { tips: [{ url: "/dough.mp4", title: "Stretching dough" }] } },
  };
  const agent = await app.agent({ role: "kds", catalog });
  await agent.run("openDay");
  const device = await app.device();
  await device.clock.install();
  const page = await app.open(`/kds?agent=${agent.port}&stations=make`, device);
  const tip = page.getByRole("region", { name: "Training tip" });
  await page.getByRole("heading", { name: "Make line", level: 1 }).waitFor();

  await device.clock.fastForward("04:00");
  expect(await tip.count()).toBe(0);
  await device.clock.fastForward("01:00");
  await tip.getByText("Stretching dough").waitFor();
  await sendPizza(agent, "1");
  await tip.waitFor({ state: "detached" });
});
