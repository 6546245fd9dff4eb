// The till's own screen in the built app: starting the day, the menu, scans, and the sheets it routes to.
import { setTimeout as sleep } from "node:timers/promises";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { type Catalog, liveLines } from "#core";
import { testCatalog } from "#core/testing";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import type { StandInAgent } from "../../demo/store-agent.ts";
import { approveAsManager, key, openTill, press, scan, sees, signIn } from "./cashier.ts";
import { useApp } from "./harness.ts";

const app = useApp();

const dialog = (page: Page, name: string | RegExp) => page.getByRole("dialog", { name });
/**
 * Gives one list of SKUs for each order, in the order in which the store holds them, so it shows
 * both how lines were split over orders and how they were sequenced.
 */
const soldBy = (agent: StandInAgent) =>
  Object.values(agent.store.state().orders).map((order) => liveLines(order).map(({ item }) => item.sku));

test("the day and the drawer are opened; a closed day is reopened only by a manager whom the agent knows", async () => {
  const agent = await app.agent({ staff: [{ id: "mo", name: "Mo", role: "manager", pin: "90817" }] });
  const page = await app.open(`/?agent=${agent.port}`);
  await press(page, "Open trading day");
  await signIn(page, { pin: "90817" });
  await dialog(page, "Opening float for this till").waitFor();
  // The day is closed behind the till's back while its float sheet is still open.
  await agent.run("closeDay");

  await sees(page, /^Today \(\d{4}-\d\d-\d\d\) was closed/);
  await press(page, "Reopen today");
  await approveAsManager(page, "90817");
  // The empty object matches any command, so it only counts the first opening. The second must
  // carry the manager's name and an approval.
  expect(agent.commands("openDay")).toMatchObject([{}, { approved_by: "Mo", approval: expect.any(String) }]);

  // A comma is read as the decimal sign. That makes 1,000.50 no amount at all, while 1,5 is R1.50,
  // sent as 150 cents. Escape must not close the sheet, as Start shift is pressed on it right
  // after.
  await page.getByLabel("Float (R)").fill("1,000.50");
  await page.keyboard.press("Escape");
  await press(page, "Start shift");
  await sees(page, "Enter the float in rand, like 500");
  await page.getByLabel("Float (R)").fill("1,5");
  await press(page, "Start shift");
  await sees(page, "Shift opened with a float of R1.50");
  await page.getByRole("dialog").waitFor({ state: "detached" });
  // A single command shows that the refused amount never left the till.
  expect(agent.commands("openShift")).toMatchObject([{ float: 150, staff: "Mo" }]);
});

test("a till that takes no cash is asked once; a day left open and a lost internet are told", async () => {
  const agent = await app.agent({
    // The agent's clock runs three days behind, so the day it opens next is already old to the
    // browser, whose clock is right.
    now: () => Date.now() - 3 * 86_400_000,
    status: { cloud: "down", outbox: 3 },
  });
  await agent.run("openDay");
  const page = await app.open(`/?agent=${agent.port}`);
  await press(page, "This till takes no cash");
  // The answer about cash has to outlive a reload. Dialogs are counted only after both messages
  // are up, when the question would have had its chance to appear.
  await page.reload();
  await sees(page, /still trading on .*, \d days ago/);
  await sees(page, "sync when the internet is back · 3 to sync");
  expect(await page.getByRole("dialog").count()).toBe(0);
});

test("cash at a till whose drawer a colleague has cashed up waits for the next float", async () => {
  const { agent, page } = await openTill(app);
  await press(page, "Sides");
  await press(page, /^Chips/);
  await press(page, "Pay R35.00");
  // The drawer is counted at R500 from elsewhere while the pay sheet is open, so the till finds
  // out at the moment it takes the cash.
  await agent.run("countDrawer", { kind: "z", total: 50_000 });
  await press(page, "Take cash R35.00");
  // Declining the float drops the waiting payment too, hence no addPayment.
  await press(page, "This till takes no cash");
  expect(agent.commands("addPayment")).toEqual([]);

  // On the second try the float is given, and the payment goes through without another press: the
  // order is paid and its 3500 cents are in the new shift's cash sales.
  await press(page, "Take cash R35.00");
  await press(dialog(page, "Opening float for this till"), "Start shift");
  await sees(page, /^Order #\d+ paid/);
  expect(agent.store.state().cash?.open).toMatchObject([{ float: 50_000, cash_sales: 3500 }]);
});

test("a finger turns pages without pressing tiles, and the page follows the width", async () => {
  // Thirteen products are one more than fits on a page of twelve, so the second page shows a
  // single tile.
  const products = Array.from({ length: 13 }, (_, n) => ({
    sku: `P${n}`,
    name: `Pie ${n}`,
    category: "pizza",
    kind: "item" as const,
    price: 100,
  }));
  const { agent, page } = await openTill(app, { catalog: testCatalog({ products }) }, { touch: true });
  const tiles = () => page.locator(".tile").count();
  const touch = await page.context().newCDPSession(page);
  // Sends a start, two moves and an end position, then lifts the finger. For -66 across and 6 down
  // the points are (290, 100), (268, 102), (246, 104) and (224, 106).
  async function drag(across: number, down: number): Promise<void> {
    for (const step of [0, 1, 2, 3]) {
      const touchPoints = [{ x: 290 + (across * step) / 3, y: 100 + (down * step) / 3 }];
      await touch.send("Input.dispatchTouchEvent", { type: step ? "touchMove" : "touchStart", touchPoints });
    }
    await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  }

  await expect.poll(tiles).toBe(12);
  // The first drag is too short to turn the page and the second runs mostly downwards, so both
  // must leave the twelve tiles in place.
  await drag(-30, 0);
  await drag(-70, 300);
  expect(await tiles()).toBe(12);
  await drag(-66, 6);
  await expect.poll(tiles).toBe(1);
  // All three drags began over the page of tiles, and none of them may have counted as a tap that
  // starts an order.
  expect(agent.commands("openOrder")).toEqual([]);

  // The width changes while the second page is showing. The narrow screen has room for the whole
  // list, so all thirteen tiles appear at once.
  await page.setViewportSize({ width: 1024, height: 768 });
  await expect.poll(tiles).toBe(4);
  await page.setViewportSize({ width: 390, height: 844 });
  await expect.poll(tiles).toBe(13);
});

test("taps and scans that outrun a slow agent land on one order, in their order", async () => {
  const { agent, page } = await openTill(app);
  await press(page, "Sides");
  // The delay starts after the till is open and the category chosen, so it hits the taps
  // themselves. Both chips must join one order, 2 × R35, although the order is still being opened.
  agent.delayMs = 600;
  await press(page, /^Chips/);
  await press(page, /^Chips/);
  await key(page, "Pay R70.00").waitFor();
  expect(agent.commands("openOrder")[0]?.promised_at).toBeGreaterThan(Date.now());

  await press(page, "Counter");
  // The code in the middle is unknown. It must be reported without stopping the scan behind it or
  // changing the sequence: water at R18 and cola at R22 make R40.
  for (const code of ["6009990000032", "4000000000000", "6009990000018"]) await scan(page, code);
  await sees(page, "No menu item has barcode 4000000000000. Add it to the item in HQ");
  await key(page, "Pay R40.00").waitFor();

  await press(page, "Orders");
  await scan(page, "6009990000032");
  // Nothing on screen tells that a scan was ignored, so a wrongly added line gets a moment to
  // arrive. Four lines are the two chips and the two drinks.
  await sleep(200);
  expect(agent.commands("addLine")).toHaveLength(4);
  expect(soldBy(agent)).toEqual([
    ["SD-CHIPS", "SD-CHIPS"],
    ["DR-WATER", "DR-COKE330"],
  ]);
});

test("every sheet that is built opens from its key, one at a time", async () => {
  const catalog = testCatalog({ hq: { collection: true } });
  const { agent, page } = await openTill(app, { catalog });
  // Waits for the sheet, makes sure no other is open with it, and closes it with Escape so that
  // the next key can be reached.
  async function opens(title: string | RegExp): Promise<void> {
    await dialog(page, title).waitFor();
    expect(await page.getByRole("dialog").count()).toBe(1);
    await page.keyboard.press("Escape");
  }
  // The order needs a line before Discount and Pay have something to work on, and the Cola's price
  // is the R20.00 on the pay key below.
  await press(page, "Drinks");
  await press(page, /^Cola/);

  const roads: [keys: (string | RegExp)[], title: string | RegExp][] = [
    [["Pizzas", /^Margherita/], /Margherita/],
    [["Mains", /^Steak/], /Steak/],
    [[/^Special/], /Special/],
    [["Deals", /^Burger meal/], /Burger meal/],
    [["Discount"], /Discount/],
    [["Pay R20.00"], /^Pay/],
    [["Orders"], "Orders"],
    [["No sale"], "Manager approval"],
  ];
  for (const [keys, title] of roads) {
    for (const name of keys) await press(page, name);
    await opens(title);
  }
  // Holding the line for a second opens its sheet, where the tiles above took a short press.
  await key(page, /^1× Cola/).click({ delay: 1000 });
  await opens(/Cola/);
  await press(page, "Collection");
  await opens(/customer/i);
  // Every sheet was left with Escape, so the order must still hold nothing but the Cola.
  expect(soldBy(agent)).toEqual([["COLA"]]);
});

test("a held tile is marked sold out and refuses taps; the drawer opens for a manager with a reason", async () => {
  const { agent, page } = await openTill(app);
  // A long hold marks the tile; the short press afterwards is the one that must be refused.
  await key(page, /^Regina/).click({ delay: 1000 });
  await sees(page, "Regina marked sold out on every till and channel");
  await press(page, /^Regina.*Sold out$/);
  await sees(page, "Regina: Sold out");

  await press(page, "No sale");
  await press(page, "Making change");
  await approveAsManager(page);
  await sees(page, "Drawer opened (no sale), recorded");
  expect(agent.commands("openDrawer")).toEqual([
    { reason: "no_sale", why: "Making change", approved_by: "manager" },
  ]);
});

test("a till starts in the store's first mode, yet an order of another mode can be picked and finished", async () => {
  // With the counter channel switched off, the till has to start in Tables.
  const catalog: Catalog = { ...demoCatalog, hq: { channels: { counter: false } } };
  const { agent, page } = await openTill(app, { catalog }, { viewport: { width: 390, height: 844 } });
  const tablesOn = () => key(page, "Tables").getAttribute("aria-pressed");
  await expect.poll(tablesOn).toBe("true");
  // The counter order is made on the agent, because this till does not start in that mode.
  await agent.run("openOrder", { channel: "counter" });
  const [order_id] = Object.keys(agent.store.state().orders);
  await agent.run("addLine", { order_id, line: { sku: "SD-CHIPS" } });

  await press(page, "Orders");
  await press(page, /^#1/);
  await press(page, "Pay R35.00");
  await press(dialog(page, /^Pay/), /^Take/);
  await sees(page, "Order #1 paid and sent to the kitchen");
  // Once the order is paid the till returns to its own mode with an empty order, and the receipt
  // has been asked for exactly once.
  await expect.poll(tablesOn).toBe("true");
  await key(page, /^View order \(0\)/).waitFor();
  expect(agent.commands("printReceipt")).toEqual([{ order_id, once: true }]);
});

test("a blind order shows no amount until it is locked for payment; a resident's tag sells nothing", async () => {
  const resident = {
    number: "A12",
    name: "Mrs Dube",
    tag_uid: "04A1B2C3D4",
    account_id: "a12",
    estate: "oaks",
  };
  const catalog: Catalog = { ...demoCatalog, hq: { blind_order: true, residents: { list: [resident] } } };
  const { agent, page } = await openTill(app, { catalog }, { viewport: { width: 390, height: 844 } });
  await key(page, /^View order/).waitFor();
  // The tag comes in through the scanner like a barcode. The water scanned next is then counted as
  // the first item, which shows that the tag added no line.
  await scan(page, resident.tag_uid);
  await sees(page, "A12 Mrs Dube · wallet R0.00");
  await scan(page, "6009990000032");
  await press(page, "View order (1)");
  await press(page, "Pay");
  await dialog(page, /^Pay/).waitFor();
  // Pay has locked the order, and its total is the water alone at 1800 cents.
  expect(Object.values(agent.store.state().orders)).toMatchObject([{ locked: true, total: 1800 }]);
});
