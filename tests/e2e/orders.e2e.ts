// Orders of every mode from the first press to their close, and finding them again in the orders sheet.
import { setTimeout as sleep } from "node:timers/promises";
import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { type CommandArgs, type HqSettings, hourMs } from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import { approveAsManager, drum, key, openTill, press, rowRestMs, sees } from "./cashier.ts";
import { useApp } from "./harness.ts";

const app = useApp();

/**
 * Boards are not set here, so tills with these settings have no order-ready list; the tests for a
 * pickup board pass their own settings.
 */
const everyMode: HqSettings = { services: { bar: true, drive_thru: true }, delivery: true, collection: true };
/**
 * Lerato is off shift, so dispatch may offer only Sipho, although another device can still assign
 * her.
 */
const drivers = [
  { id: "d1", name: "Sipho", on_shift: true },
  { id: "d2", name: "Lerato", on_shift: false },
];

/**
 * The given settings replace the demo catalog's hq block completely, so a mode that is not named
 * is not switched on by this helper.
 */
async function tillWith(hq: HqSettings) {
  const { agent, page } = await openTill(app, { catalog: { ...demoCatalog, hq } });
  // Tests take the last entry for the newest order, which relies on the store keeping its keys in
  // the order they were added.
  const orders = () => Object.values(agent.store.state().orders);

  /** Opens an order of chips on another screen. */
  async function elsewhere(opening: CommandArgs) {
    const { order_id } = await agent.run("openOrder", opening);
    // These commands go straight to the agent and so bypass the page, including any hold or delay
    // a test puts on the page's own commands.
    const run = (name: string, args?: CommandArgs) => agent.run(name, { order_id, ...args });
    const order = () => agent.store.state().orders[String(order_id)];
    await run("addLine", { line: { sku: "SD-CHIPS" } });
    return {
      run,
      order,
      number: `#${order()?.number}`,
      // Pays whatever is due at that moment, then sends and closes. The amount is read before the
      // payment runs, so extra charges such as delivery are covered.
      async settle() {
        await run("addPayment", { method: "card", terminal_ref: "1234", amount: order()?.due });
        await run("sendOrder");
        await run("closeOrder");
      },
    };
  }

  // An exact name is needed because role queries otherwise match part of a name, without regard to
  // case.
  const list = (name: string) => page.getByRole("region", { name, exact: true });
  return { agent, page, orders, elsewhere, list };
}

async function ringUpChips(page: Page): Promise<void> {
  await press(page, "Sides");
  // Looking only inside the main region keeps the pattern from matching Chips named elsewhere on
  // the page.
  await press(page.getByRole("main"), /^Chips/);
}

/**
 * Waiting for the closing message means the next step starts from a finished sale.
 */
async function takeCash(page: Page, done: string | RegExp): Promise<void> {
  await press(page, /^Take cash/);
  await sees(page, done);
}

/**
 * Runs of spaces and line breaks become one space, so a row can be compared as one sentence. It
 * returns a poll that retries until the matcher fits, so callers must await it.
 */
const textOf = (part: Locator) => expect.poll(async () => (await part.innerText()).replace(/\s+/g, " "));

test("counter, drive-thru, collection and delivery orders are rung up and paid", async () => {
  const { page, orders } = await tillWith(everyMode);
  // The order number is read only after Chips was rung up and Pay pressed, when the order exists
  // and is the last in the store.
  const sell = async () => {
    await ringUpChips(page);
    await press(page, /^Pay R/);
    await takeCash(page, `Order #${orders().at(-1)?.number} paid`);
  };
  await sell();
  await press(page, "Drive-thru");
  await sell();

  await press(page, "Collection");
  await page.getByLabel("Name").fill("Naledi");
  await press(page, "Save");
  await sell();

  await press(page, "Delivery");
  await page.getByLabel("Phone").fill("082 123 4567");
  await page.getByLabel("Name").fill("Pieter");
  // Name and phone are not enough for a delivery: Save stays shut until there is an address.
  expect(await key(page, "Save").isDisabled()).toBe(true);
  await page.getByLabel("Address").fill("12 Regent Rd");
  await page.getByLabel("Delivery instructions").fill("Green gate");
  // Enter submits the form just as the Save key did for the collection.
  await page.keyboard.press("Enter");
  await sell();

  const pieter = { name: "Pieter", address: "12 Regent Rd", notes: "Green gate" };
  // The shared fields are added to all four expectations. The delivery comes to 7000, which is
  // 3500 above the same Chips in the other modes.
  expect(orders()).toMatchObject(
    [
      { total: 3500, opened: { channel: "counter" } },
      { total: 3500, opened: { lane: "drive_thru" } },
      { total: 3500, opened: { channel: "phone", service: "collection", customer: { name: "Naledi" } } },
      { total: 7000, opened: { channel: "phone", service: "delivery", customer: pieter } },
    ].map((order) => ({ ...order, status: "closed", due: 0 })),
  );
});

test("a table is seated once, resumed, paid and cleared; a tab is opened by name and paid", async () => {
  const { agent, page, orders } = await tillWith({ ...everyMode, clear_after_pay: true });
  // With answers 300 ms late and the Seat key drummed at 250, presses can fall while the first is
  // still unanswered. They must not open a second order.
  agent.delayMs = 300;
  await press(page, "Tables");
  await press(page, "T2, Free");
  await press(page.getByRole("dialog"), "3");
  await drum(page, "Seat 3 at T2", 250);
  await ringUpChips(page);
  await press(page, "Add to table T2");
  // The till may show either the order or the table plan after sending. The first match is taken
  // because a locator that finds both would be refused.
  await key(page, /^Pay & close table/)
    .or(key(page, "T2, In kitchen"))
    .first()
    .waitFor();
  agent.delayMs = 0;
  await press(page, "Tables");
  await press(page, "T2, In kitchen");
  await press(page, "Open order");
  await press(page, "Pay & close table · R35.00");
  await takeCash(page, "Table T2 paid and closed");
  // Payment closes the order but, with clear_after_pay set, the table stays marked as paid until
  // someone clears it.
  await press(page, "T2, Paid · clear table");
  await press(page, "Clear T2");
  await key(page, "T2, Free").waitFor();

  await press(page, "Bar tabs");
  // Pressing without a name must ask for one and open nothing, which the count of openOrder
  // commands confirms at the end.
  await press(page, "Open tab");
  await sees(page, "Name the tab first");
  // The spaces around the name are dropped: the tab is listed as Sam.
  await page.getByLabel("Name on the tab").fill(" Sam ");
  await press(page, "Open tab");
  await ringUpChips(page);
  await press(page, "Bar tabs");
  await press(page, "Sam, Seated");
  await press(page, "Pay or split bill");
  await takeCash(page, "Tab Sam paid and closed");
  await sees(page, "No open tabs.");

  // One for the table and one for the tab, in spite of the drumming and the nameless attempt.
  expect(agent.commands("openOrder")).toHaveLength(2);
  // A tab keeps its name in the table field. Nothing was pressed to send its Chips, so taking
  // payment must have sent them.
  expect(orders()).toMatchObject([
    { table: "T2", covers: 3, status: "closed", cleared: true },
    { table: "Sam", status: "closed", lines: [{ sent: true }] },
  ]);
});

test("today's orders are found again: picked up, printed again, voided once refunded", async () => {
  const { agent, page, elsewhere, list } = await tillWith(everyMode);
  await press(page, "Orders");
  await sees(page, "No open orders.");
  await sees(page, "Nothing closed yet today.");

  const sold = await elsewhere({ channel: "counter" });
  await sold.settle();
  const table = await elsewhere({ channel: "table", table: "T5" });
  const unsent = "Not sent to the kitchen: Chips";
  // The comparison is with the whole text of the region, so the settled order must not be listed
  // here.
  await textOf(list("Open")).toBe(`Open ${table.number} Open Table T5 R35.00 due ${unsent}`);
  expect(await list("Order-ready screen").count()).toBe(0);

  await press(list("Recently closed"), "Reprint");
  await sees(page, "Receipt printed");
  // The manual flag marks a receipt that was asked for by hand.
  expect(agent.commands("printReceipt")).toMatchObject([{ order_id: sold.order()?.id, manual: true }]);

  await press(list("Open"), /Table T5/);
  await key(page, "Add to table T5").waitFor();

  // The refund equals the full R35.00 that was paid, which is what makes the closed order fit for
  // voiding.
  await sold.run("refundPayment", { method: "cash", amount: 3500, reason: "cold", approved_by: "Mo" });
  await press(page, "Orders");
  // Waiting for the refund to show keeps Void from being pressed while the sheet still has the
  // order as paid.
  await sees(page, "R35.00 · refunded R35.00");
  await press(list("Recently closed"), "Void");
  await approveAsManager(page);
  await sees(page, `Order ${sold.number} voided`);
});

test("with a pickup board, an order is called ready and taken off once collected", async () => {
  const screens = [{ screen: "board1", store: "store-1", layout_def: { id: "p", template: "pickup" } }];
  const { agent, page, orders, elsewhere, list } = await tillWith({ boards: { screens } });
  // The awaits inside the array run one after the other, so the first order is opened first.
  const [first, second] = [await elsewhere({ channel: "counter" }), await elsewhere({ channel: "counter" })];
  await first.settle();
  await press(page, "Orders");
  const ready = list("Order-ready screen");
  // Only the first order has been settled so far, so there is a single Ready key to find.
  await press(ready, "Ready");
  await sees(page, `${first.number} is ready`);

  await second.settle();
  await textOf(ready).toContain(
    `${first.number} on the screen as ready Collected ${second.number} preparing`,
  );
  // The list has just gained a row, so the press waits out rowRestMs before landing in it.
  await sleep(rowRestMs);
  await press(ready, "Collected");
  await textOf(ready).toBe(`Order-ready screen ${second.number} preparing Ready`);

  // The kitchen's clock runs an hour behind the till's, yet its ready mark must still reach the
  // screen.
  const slowClock = () => Date.now() - hourMs;
  // Sharing the store makes this a second device of the same shop: what it marks shows up on the
  // till.
  const kitchen = await app.agent({ device: "kds-1", store: agent.store, now: slowClock });
  await kitchen.run("markOrderReady", { order_id: second.order()?.id });
  await textOf(ready).toContain(`${second.number} on the screen as ready`);

  const sent = {
    source: "ubereats",
    ref: "R1",
    via: "direct",
    display_id: "A1B2",
    lines: [{ sku: "SD-CHIPS" }],
  };
  await agent.run("ingestAggregatorOrder", sent);
  const online = () => orders().at(-1);
  await kitchen.run("markOrderReady", { order_id: online()?.id });
  await page.reload();
  await press(page, "Orders");
  // The exact text proves that the reload leaves just the platform's order listed, under the
  // platform's name and its display id.
  await textOf(ready).toBe(`Order-ready screen #${online()?.number} · Uber Eats A1B2 ready Collected`);
  await press(ready, "Collected");
  // Collecting a platform's order also closes it, which is checked in the store and not only on
  // the page.
  await expect.poll(() => online()?.status).toBe("closed");
});

test("a delivery goes to a driver once it is paid, and one that failed is not reported as handed over", async () => {
  const { agent, page, elsewhere, list } = await tillWith(everyMode);
  const customer = { name: "Pieter", address: "12 Regent Rd" };
  const order = await elsewhere({ channel: "phone", service: "delivery", customer });
  await press(page, "Orders");
  const row = list("Delivery");
  // An unpaid delivery says why it cannot go out yet and what is owed.
  await textOf(row).toContain(
    "Pieter Open · R70.00 to pay 12 Regent Rd Delivery orders are paid before dispatch",
  );

  await order.settle();
  await press(row, "Dispatch");
  await sees(page, "No drivers on shift");
  agent.setStatus({ drivers });
  // The pattern ends at Sipho, so a key for Lerato after his would fail it.
  await textOf(row).toMatch(/in the kitchen · waiting for a driver 12 Regent Rd Sipho$/);
  const toLerato = { status: "assigned", driver: "d2", driver_name: "Lerato" };
  // Holds back the page's command so that the assignment to Lerato lands first, though Sipho was
  // pressed before it.
  const release = agent.holdCommands();
  await press(row, "Sipho");
  await order.run("setDeliveryStatus", toLerato);
  // Sipho's command now arrives last and wins, so the till may report him and must not speak of
  // another driver.
  release();
  await sees(page, `${order.number} → Sipho`);
  await textOf(row).toMatch(/Pieter in the kitchen · with driver · Sipho 12 Regent Rd$/);
  expect(await page.getByText("instead").count()).toBe(0);
  // This time Lerato is assigned after Sipho's handover went through, so the cashier has to be
  // told that it changed.
  await order.run("setDeliveryStatus", toLerato);
  await sees(page, `${order.number} went to Lerato instead`);
  // Puts Sipho back, because the failed delivery below is expected under his name.
  await order.run("setDeliveryStatus", { status: "assigned", driver: "d1", driver_name: "Sipho" });

  await order.run("setDeliveryStatus", { status: "failed", reason: "no answer" });
  await textOf(row).toContain("not delivered — back at store · Sipho (no answer)");
  await press(row, "Dispatch");
  await press(row, "Sipho");
  // The failed delivery is not accepted for another handover. The till must say so, keep the
  // driver's key on offer and leave the status as failed.
  await sees(page, "That delivery could not be handed over again");
  expect(await key(row, "Sipho").count()).toBe(1);
  expect(order.order()?.delivery?.status).toBe("failed");
});

test("without a pickup board, a platform's order that is ready is closed from its card", async () => {
  const { agent, page, orders, list } = await tillWith(everyMode);
  const lines = [{ sku: "SD-CHIPS" }];
  await agent.run("ingestAggregatorOrder", { source: "ubereats", ref: "R1", via: "direct", lines });
  // Marked ready at the agent, as a kitchen would do, so the card opens with the pickup key to
  // press.
  await agent.run("markOrderReady", { order_id: orders()[0]?.id });
  await press(page, "Orders");
  await press(list("Open"), /Uber Eats/);
  await press(page, "Ready for pickup");
  await expect.poll(() => orders()[0]?.status).toBe("closed");
});
