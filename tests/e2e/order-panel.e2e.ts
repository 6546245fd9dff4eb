// Working on an order in the built app: changing, voiding, discounting, sending and finishing it.
import { setTimeout as sleep } from "node:timers/promises";
import { expect, test } from "vitest";
import { type Catalog, type CommandArgs, liveLines } from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import {
  approveAsManager,
  buttonRestMs,
  drum,
  finger,
  key,
  openTill,
  press,
  pressUnfolding,
  sees,
} from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * Tests here share this one handle; workingOn hands it to openTill, so a test still gets a till,
 * an order and a page of its own.
 */
const app = useApp();

/**
 * Line fish has no fixed price: open_price.max is in cents, so it takes at most R200.00. The hq
 * block replaces the demo catalog's own as a whole. With auto false the 10% service charge appears
 * only when the cashier presses for it.
 */
const catalog: Catalog = {
  ...demoCatalog,
  products: [
    ...demoCatalog.products,
    {
      sku: "FISH",
      name: "Line fish",
      category: "sides",
      kind: "item",
      price: 0,
      open_price: { max: 20_000 },
    },
  ],
  hq: { service_charge: { pct: 10, auto: false, taxable: true, min_covers: 0 } },
};
const counter = { channel: "counter" };
const table = { channel: "table", table: "4", guests: 2 };
const chips = { sku: "SD-CHIPS" };
const wings = { sku: "SD-WINGS" };
/**
 * The sku is whatever product stands first in the demo catalog, so that product must come in Large
 * and Medium for the tests to work.
 */
const largePizza = { sku: demoCatalog.products[0]?.sku, size: "L" };

/** An order with these lines, on the panel. */
async function workingOn(opening: CommandArgs, ...lines: object[]) {
  // Order and lines are made straight at the agent, not by pressing keys, so a test starts at the
  // step it is about.
  const { agent, page } = await openTill(app, { catalog });
  const { order_id } = await agent.run("openOrder", opening);
  // Runs a command on the same order without touching the page, as another device would. It is
  // also how tests change the order while the panel shows it.
  const elsewhere = (name: string, args?: CommandArgs) => agent.run(name, { order_id, ...args });
  // Lines are awaited one at a time so that they are stored in the order given; tests later read
  // lines[0] and compare whole lists of skus.
  for (const line of lines) await elsewhere("addLine", { line });
  // A function rather than a value: it reads the store anew on each call, so polls and late checks
  // see the present state.
  const order = () => agent.store.state().orders[String(order_id)];
  const panel = page.locator("aside.order");
  const sheet = page.getByRole("dialog");

  // Relies on the till having a single order, since the pattern fits any row that begins with a
  // number. It is also used to come back to an order after the panel has let go of it.
  async function pick(): Promise<void> {
    await press(page, /^Orders/);
    await press(sheet, /^#\d/);
  }
  await pick();

  return {
    agent,
    page,
    panel,
    sheet,
    order,
    elsewhere,
    pick,
    // Voided lines stay in order().lines but are left out here, which is how tests see that a line
    // is gone.
    skus: () => liveLines(order()).map(({ item }) => item.sku),

    async hold(row: RegExp) {
      // The delay is the time between button down and button up, which makes this a hold and not a
      // tap.
      await key(panel, row).click({ delay: 700 });
      await sleep(330);
    },

    // Needs the sheet with the reasons to be open already: the reason is picked first, and only
    // then does the manager approve.
    async approveVoid() {
      await press(sheet, "Kitchen mistake");
      await approveAsManager(page);
    },
  };
}

test("a tap takes one unsent line off its row, and opens the options of a line that has some", async () => {
  const { page, panel, sheet, order, skus } = await workingOn(counter, chips, chips, chips, largePizza);
  // Three equal lines of R35.00 share one row, hence 3 × 35 = R105.00; one tap leaves 2 × 35 =
  // R70.00.
  await press(panel, /^3× Chips R105\.00/);
  await key(panel, /^2× Chips R70\.00/).waitFor();
  // The tap voids the newest of the three, at index 2, and the voided line keeps its place in the
  // list.
  expect(order()?.lines.map(({ voided }) => voided)).toEqual([false, false, true, false]);

  await press(panel, /Large/);
  await press(sheet, /^Medium/);
  await press(sheet.locator("footer"), /R\d/);
  await key(page, /^1× Medium/).waitFor();
  // Changing the size keeps the product, so the sku is the same and no tap has removed the pizza.
  expect(skus()).toEqual([chips.sku, chips.sku, largePizza.sku]);
});

test("three lines are gone after three taps, and one that was aimed before the others closed up takes no more", async () => {
  const { page, panel, skus } = await workingOn(
    counter,
    wings,
    chips,
    { sku: "DR-WATER" },
    { sku: "DR-COKE330" },
  );
  const start = Date.now();
  // The three taps are prepared together, before the first is made, so they are aimed at where the
  // rows stood at the start.
  const taps = await Promise.all([/Wings/, /Chips/, /Water/].map((row) => finger(page, key(panel, row))));
  for (const [place, tap] of taps.entries()) {
    // Times are counted from one start, giving 450, 900 and 1350 ms, so the time a tap itself
    // takes does not push the later ones back.
    const at = start + 450 * (place + 1);
    await sleep(at - Date.now());
    await tap(at);
  }
  const [first] = taps;
  await expect.poll(skus).toEqual(["DR-COKE330"]);
  await key(panel, /Water/).waitFor({ state: "detached" });
  // Half a second after the hand's pause, which ends when the lines close up.
  await first?.(start + 3 * 450 + 1500 + 400);
  // Nothing is expected to happen, so a poll would pass at once. The wait gives a wrong removal
  // time to show up.
  await sleep(buttonRestMs);
  expect(skus()).toEqual(["DR-COKE330"]);
});

test("a new line is scrolled into view, and leaves the other rows as they are", async () => {
  // The differing notes keep the bags of chips on separate rows, which makes the list long enough
  // to need scrolling.
  const noted = Array.from({ length: 14 }, (_, place) => ({ line: chips, note: `Bag ${place}` }));
  const { panel, elsewhere } = await workingOn(counter);
  for (const line of noted) await elsewhere("addLine", line);
  await key(panel, /Chips/).nth(13).waitFor();
  // The handle keeps the array in the page, where the observer goes on filling it after this call
  // has returned. It has to be watching before the next line is added.
  const touched = await panel.locator(".rows").evaluateHandle((list) => {
    const records: MutationRecord[] = [];
    const watch = { subtree: true, childList: true, attributes: true, characterData: true };
    new MutationObserver((more) => records.push(...more)).observe(list, watch);
    return records;
  });

  await elsewhere("addLine", { line: wings });
  const row = await key(panel, /Wings/).boundingBox();
  const foot = await panel.locator("footer").boundingBox();
  // The bottom of the new row may pass the top of the footer by less than a pixel. A missing box
  // gives null, which fails the check too.
  expect(row && foot && row.y + row.height - foot.y).toBeLessThan(1);
  // Changes inside the last row are expected and dropped. A target that is not an element, such as
  // a text node, is kept and counted.
  const besideTheNewest = await touched.evaluate((records) =>
    records.filter(({ target }) => !(target instanceof Element && target.closest("li:last-child"))),
  );
  // The one record left room for is the list itself gaining a child; a second would mean another
  // row was touched.
  expect(besideTheNewest).toHaveLength(1);
});

test("what the kitchen has is voided only with a manager and a reason", async () => {
  const till = await workingOn(table, wings, chips, { sku: "DR-WATER" });
  const { agent, panel, sheet } = till;
  await till.elsewhere("sendOrder");
  await press(panel, /Chips.*Sent/);
  await press(sheet, "Close");
  // Opening the sheet for a sent line and closing it again must not send a void.
  expect(agent.commands("voidLine")).toEqual([]);

  await press(panel, /Chips/);
  await till.approveVoid();
  // Holding a row is the second way to remove it, and it must lead to the same reason and approval
  // as the tap on Chips.
  await till.hold(/Wings/);
  await press(sheet, "Remove");
  await till.approveVoid();
  expect(till.skus()).toEqual(["DR-WATER"]);

  await press(panel, "Clear");
  await till.approveVoid();
  await sees(till.page, "Tap an item to start");
  const approved = { reason: "Kitchen mistake", approved_by: expect.any(String) };
  // Two lines voided singly and one whole order make three commands, each carrying the reason and
  // whoever approved.
  expect([...agent.commands("voidLine"), ...agent.commands("voidOrder")]).toMatchObject([
    approved,
    approved,
    approved,
  ]);
});

test("an order is not cleared while money is taken or on its way", async () => {
  const { agent, page, panel, order, elsewhere } = await workingOn(counter, wings);
  const order_id = order()?.id ?? "";
  agent.setStatus({ card: [{ reference: "C1", order_id, kind: "sale", amount: 7500, state: "waiting" }] });
  await press(panel, "Clear");
  await sees(page, "A card payment is under way");
  await elsewhere("addPayment", { method: "cash", amount: 1000 });
  // Wings cost 7500 and 1000 is paid, so R65.00 is left. Waiting for it makes sure the panel knows
  // of the cash before Clear is pressed again.
  await sees(page, "Pay R65.00");
  await press(panel, "Clear");
  await sees(page, "Payments taken — refund first");
  expect(agent.commands("voidOrder")).toEqual([]);
});

test("a discount whose answer is lost is given once, and can be removed", async () => {
  const { agent, page, panel, sheet, order } = await workingOn(counter, chips, wings);
  await pressUnfolding(panel, "Discount");
  expect(await key(sheet, "Apply 10% off the order").isDisabled()).toBe(true);
  await press(sheet, /^Wings/);
  await press(sheet, "Goodwill");
  // The command takes effect but the page does not hear so, which tempts it to send the discount
  // again.
  agent.loseNextAnswer();
  await press(sheet, "Apply 10% off the item");
  await sees(page, "Discount applied");
  // 10% of the Wings at 7500 is 750. A discount given twice would show as a second entry, and the
  // list must match in length.
  expect(order()).toMatchObject({ discount_total: 750, discounts: [{ scope: "line", reason: "complaint" }] });

  await pressUnfolding(panel, "Discount");
  await sees(page, "Goodwill 10% · −R7.50");
  await press(sheet, "Remove");
  // Back to the full 3500 for Chips plus 7500 for Wings.
  await expect.poll(() => order()?.total).toBe(11_000);
});

test("a staff meal is approved, and finished without paying once the kitchen has it", async () => {
  const { agent, page, panel, sheet, order } = await workingOn(counter, wings);
  await pressUnfolding(panel, "Discount");
  await press(sheet, "100%");
  await press(sheet, "Staff meal");
  await press(sheet, "Apply 100% off the order");
  await approveAsManager(page);
  await key(panel, "Finish, nothing to pay").waitFor();
  expect(await key(panel, "Pay").isDisabled()).toBe(true);

  // Finishing has to send the order before closing it. With sending refused, no closeOrder may
  // follow, or the kitchen would miss a closed order.
  agent.handle("sendOrder", () => Promise.reject(new Error("The disk is full")));
  await press(panel, "Finish, nothing to pay");
  await sees(page, "The disk is full");
  expect(agent.commands("closeOrder")).toEqual([]);

  agent.handle("sendOrder", (args) => agent.run("sendOrder", args));
  await press(panel, "Finish, nothing to pay");
  await sees(page, "New order");
  expect(order()).toMatchObject({ status: "closed", lines: [{ sent: true }] });
});

test("an open price is typed within its range, and a price change over the limit asks a manager", async () => {
  const { page, sheet, order, hold } = await workingOn(counter, wings);
  await press(page, "Sides");
  await press(page, /^Line fish/);
  // 250 rand is 25,000 cents, above the 20,000 that the catalog allows.
  await sheet.getByLabel("Price in rand").fill("250");
  await sees(page, "Outside the allowed range");
  // The currency letter, the space and the decimal comma are accepted: this reads as 9950, and
  // with Wings at 7500 the order comes to R174.50.
  await sheet.getByLabel("Price in rand").fill("R 99,50");
  await page.keyboard.press("Enter");
  await sees(page, "Pay R174.50");

  await hold(/^1× Wings/);
  await sheet.getByLabel("New price in rand").fill("60");
  // From R75.00 to R60.00 is 15 / 75 = 20%, past the 10% a cashier may give alone.
  await sees(page, "20% off · over 10%: a manager approves");
  await sheet.getByLabel("Note (optional)").fill(" Only five ");
  await press(sheet, "Damaged or short");
  await press(sheet, "Change price");
  await approveAsManager(page);
  await sees(page, "Wings x6: R60.00, approved by");
  expect(order()?.lines[0]?.override).toMatchObject({ to: 6000, reason: "damaged", note: "Only five" });
});

test("later courses are held behind the starters and fired one by one", async () => {
  const { page, panel, order, pick } = await workingOn(table);
  await press(page, "Sides");
  await press(panel, "3");
  // The course is chosen before the tile, since it applies to the item rung up next. Seat 3,
  // pressed earlier, carries over, as the Wings row shows below.
  for (const [course, tile] of Object.entries({ Starters: /^Garlic/, Mains: /^Wings/, Dessert: /^Chips/ })) {
    await press(panel, course);
    await press(page, tile);
  }
  await press(panel, "Add to table 4");
  await sees(page, "Sent — holding Mains, Dessert");

  // Adding to the table lets go of the order, so it must be picked again before a course can be
  // fired.
  await pick();
  await press(panel, "Fire Mains");
  await key(panel, /Wings.*Seat 3.*Mains.*Sent/).waitFor();
  expect(await key(panel, /^Fire/).allTextContents()).toEqual(["Fire Dessert"]);
  expect(order()?.lines.map(({ fired }) => fired)).toEqual([true, true, false]);

  // 10% on R155.00 is R15.50, giving R170.50. Adding the charge asks nobody, while taking it off
  // again needs a manager.
  await pressUnfolding(panel, "Service charge");
  await sees(page, "Pay & close table · R170.50");
  await pressUnfolding(panel, "Service charge ✓");
  await approveAsManager(page);
  await sees(page, "Pay & close table · R155.00");
});

test("lines that qualify are exchanged for the deal, and come back when it is refused", async () => {
  const { agent, page, panel, skus } = await workingOn(counter, largePizza, largePizza);
  await sees(page, "You qualify for 2 Large for R199 — save");
  // Only the page's first addLine is refused. The two pizzas added during setup must not be in
  // this count, or the first attempt would not be number one.
  agent.handle("addLine", (args) => {
    if (agent.commands("addLine").length === 1) throw new Error("The deal has ended");
    return agent.run("addLine", args);
  });
  await press(panel, "Apply");
  await sees(page, "The deal has ended");
  // The pizzas make way for the deal before it is accepted, so a refusal has to bring both back.
  expect(skus()).toEqual([largePizza.sku, largePizza.sku]);

  await press(panel, "Apply");
  await sees(page, "2 Large for R199 applied — saved");
  expect(skus()).toEqual(["D-2L199"]);
});

test("a deal is there while the hand still works, and the next one not where the finger took the first", async () => {
  const { page, panel, skus, elsewhere } = await workingOn(counter, largePizza, largePizza, largePizza);
  // The Shift press before each count keeps input coming, so the offer has to appear or go without
  // waiting for a pause.
  const offered = async () => {
    await page.keyboard.press("Shift");
    return panel.locator(".offer:not(.gone)").count();
  };
  await press(panel, "Apply");
  await expect.poll(offered).toBe(0);
  // The first deal used two of three pizzas. One is left, and this one makes the pair that earns a
  // new offer.
  await elsewhere("addLine", { line: largePizza });
  await expect.poll(offered).toBe(1);

  await elsewhere("addLine", { line: largePizza });
  await elsewhere("addLine", { line: largePizza });
  await drum(page, "Apply", 900);
  await expect.poll(offered).toBe(1);
  // Four pizzas were on the order when the drumming began. One deal took two and two remain; had
  // the presses also caught the next offer, no pizza would be left.
  expect(skus()).toEqual(["D-2L199", largePizza.sku, largePizza.sku, "D-2L199"]);
});
