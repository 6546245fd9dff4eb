// The web till in an ordinary browser, on the browser's own database: set-up, selling with and without a
// network, printing, and leaving the store again.
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { dayMs, hourMs, isFinished, localHHMM, minuteMs } from "#core";
import { listen, stop } from "../../demo/local-server.ts";
import { staff } from "../../demo/store/staff.ts";
import { approveAsManager, buttonRestMs, key, press, pressUnfolding, sees, typePin } from "./cashier.ts";
import { useApp } from "./harness.ts";
import type { ServedRestaurant } from "./served-restaurant.ts";
import { pickDemoStore, signInToWebTill } from "./web-till-hands.ts";

/**
 * Plays a person at a web till through a real browser page, then checks the outcome in head
 * office's store, on the printer and on the screen. Each test first asks the shared `app` for a
 * restaurant, since the pages opened afterwards are served by it. The tests set
 * `headOffice.internet` to "gone" or "up" to cut and restore the connection in the middle of a
 * scenario. What happens elsewhere reaches the page with a delay, so the tests wait for a text or
 * poll before they go on.
 */
const app = useApp({ fetchesAhead: true });

/**
 * Expects an empty order, as both patterns look for the brownie's own 39 in the total. The Pay
 * button has to be gone before Escape is pressed, or the key could land in a payment that is still
 * under way.
 */
async function sellBrownie(page: Page): Promise<void> {
  await press(page, "Desserts");
  await press(page, /^Chocolate Brownie/);
  await press(page, /^Pay.*39/);
  await press(page, /^Take cash/);
  await key(page, /^Pay.*39/).waitFor({ state: "detached" });
  await page.keyboard.press("Escape");
}

/**
 * The locator is resolved anew at each use, so callers can keep it while other dialogs open and
 * close on top.
 */
async function openThisScreen(page: Page) {
  await pressUnfolding(page.locator(".topbar"), "This screen");
  return page.getByRole("dialog", { name: "This screen" });
}

/**
 * Filtering on the device keeps the orders of other tills and channels out of the counts.
 */
function salesAtHeadOffice({ store }: ServedRestaurant) {
  return Object.values(store.state().orders).filter(
    ({ opened_by_device }) => opened_by_device === "web-till-1",
  );
}

test("it sells and prints while head office and the page's server are away, and loses nothing", async () => {
  const restaurant = await app.restaurant();
  const page = await app.open("/till");
  await pickDemoStore(page);
  await signInToWebTill(page);
  await press(page, "Start shift");

  const sheet = await openThisScreen(page);
  await press(sheet, "Manager settings…");
  // The supervisor's PIN is tried first to show that a refusal leaves the approval dialog open for
  // the manager.
  await typePin(page.getByRole("dialog", { name: "Manager approval" }), staff.supervisor);
  await sees(page, "That PIN cannot approve this");
  await approveAsManager(page);
  await sheet.getByLabel("Printer address").fill(restaurant.printerAddress);
  await press(sheet, "Save");
  await press(sheet, "Print a test page");
  await sees(page, "Test page printed");
  await press(sheet, "Close");
  await sellBrownie(page);
  // Compares the whole list, so a slip printed twice or out of order fails as well.
  await expect
    .poll(() => restaurant.printer.printed)
    .toEqual(["Korvu test print", expect.stringMatching(/Paid cash +R39.00/)]);

  // The page is loaded anew, and is left at the PIN keys when the network goes.
  await press(await openThisScreen(page), "Log out");
  await page.reload({ waitUntil: "networkidle" });
  // Code that has not been fetched by now cannot be had once the server stops, so the network may
  // only go after this.
  await expect.poll(() => isFetchingDone(page)).toBe(true);
  // Two separate cuts: this one keeps sales from syncing, the next takes away the server that the
  // page itself came from.
  restaurant.headOffice.internet = "gone";
  stop(restaurant.server);
  const missed: string[] = [];
  // Each entry is a piece of code that the page still had to ask the stopped server for.
  page.on("requestfailed", (request) => request.url().includes("/assets/") && missed.push(request.url()));

  await signInToWebTill(page, staff.manager);
  await sellBrownie(page);
  await sees(page, /^Order #\d+ · Tell the kitchen what to make/);
  await sees(page, /Offline: sales are saved on this till.* to sync/);
  // Opens each of these dialogs once without a server, so that code loaded only on opening would
  // show up in `missed`.
  for (const name of ["Orders", "Stock", "Stock & cash", /^Clock/, "Roster", "Close day"]) {
    await pressUnfolding(page.locator(".topbar"), name);
    await page.getByRole("dialog").first().waitFor();
    await page.keyboard.press("Escape");
  }
  await press(await openThisScreen(page), "Close");
  // Three slips are the test page and two receipts. Head office knows one sale, because the second
  // was made offline.
  expect([missed, restaurant.printer.printed.length, salesAtHeadOffice(restaurant).length]).toEqual([
    [],
    3,
    1,
  ]);

  // The page is back before head office is, and a Wi-Fi login page answers in its place.
  await listen(restaurant.server, Number(new URL(restaurant.origin).port));
  // These answers have status 200 but are HTML, so the till must not take them for head office's.
  // The route outlives reloads and stays until the end of the test.
  await page.route("**/webtill/api/*", (route) =>
    route.fulfill({ contentType: "text/html", body: "<h1>Hotel</h1>" }),
  );
  // The wait starts together with the reload; started after it, it could miss the response.
  await Promise.all([page.waitForResponse("**/refresh"), page.reload()]);
  await sellBrownie(page);
  await page.reload();
  await sees(page, /Offline: sales are saved on this till.* to sync/);

  restaurant.headOffice.internet = "up";
  await sees(page, /^All saved/);
  const sales = salesAtHeadOffice(restaurant);
  // In cents: one sale made online, one without any network and one behind the login page.
  // Distinct numbers show that those given out offline do not collide.
  expect(sales.map(({ paid }) => paid)).toEqual([3900, 3900, 3900]);
  expect(new Set(sales.map(({ number }) => number)).size).toBe(3);
});

/** Code is fetched ahead one file at a time, each within a second of the last. */
async function isFetchingDone(page: Page): Promise<boolean> {
  return page.evaluate(() => {
    // Times are in milliseconds since the page began to load. If the last file finished at 10000,
    // this turns true after 14000, a gap that fetching one file after another does not leave. With
    // no files at all, the maximum is -Infinity and the answer is true at once.
    const fetched = performance.getEntriesByType("resource").filter(({ name }) => name.includes("/assets/"));
    return (
      performance.now() - Math.max(...fetched.map(({ startTime, duration }) => startTime + duration)) > 4000
    );
  });
}

test("on its first day it has the roster, and prints a gift voucher and the flash unasked", async () => {
  // Without the morning no trading day is open yet, which is why the manager has to open one
  // below.
  const { printer, printerAddress } = await app.restaurant({ morning: false });
  const page = await app.open("/till/?store=store-1");
  // A colleague's name was left chosen.
  await press(page, new RegExp(`^${staff.cashier.name}`));
  // Not `signInToWebTill`, which waits for the screen to go away and would hang on a refused PIN.
  await typePin(page.getByRole("main"), staff.manager);
  await sees(page, `Wrong PIN for ${staff.cashier.name}`);
  await signInToWebTill(page, staff.manager);
  await press(page, "Open trading day");
  await press(page, "This till takes no cash");
  await pressUnfolding(page.locator(".topbar"), "Roster");
  await press(page, "This week");
  await page.getByRole("dialog", { name: "Roster" }).getByText(staff.waiter.name).first().waitFor();
  await page.keyboard.press("Escape");

  // There is no printer yet, so the voucher goes to the browser's print dialog.
  await pressUnfolding(page.locator(".order"), "Gift voucher");
  for (const name of ["R200.00", /^Pay.*200/, "Card"]) await press(page, name);
  await page.getByPlaceholder("Slip reference").fill("T-4711");
  await press(page, "Record card R200.00");
  // Three groups of four digits are the voucher's code, so the page handed to the print dialog can
  // be redeemed later.
  expect(await page.locator("iframe").getAttribute("srcdoc")).toMatch(/\d{4} \d{4} \d{4}/);

  const sheet = await openThisScreen(page);
  await press(sheet, "Manager settings…");
  await approveAsManager(page);
  await sheet.getByLabel("Printer address").fill(printerAddress);
  await press(sheet, "Save");
  await press(sheet, "Close");
  await pressUnfolding(page.locator(".topbar"), "Close day");
  await press(page.getByRole("dialog", { name: /^Close trading day/ }), "Close day");
  // Exactly one slip: the voucher that went to the browser is not printed again once there is a
  // printer.
  await expect.poll(() => printer.printed).toEqual([expect.stringContaining("Net sales")]);
});

test("its day and people's hours are head office's, whatever this device's clock and zone are set to", async () => {
  const { store, headOffice } = await app.restaurant();
  // This zone is 14 hours ahead of UTC, and the clock is put a whole day ahead on top of that. The
  // clock is installed before the page opens, so that its scripts never see the real time.
  const device = await app.device({ timezoneId: "Pacific/Kiritimati" });
  await device.clock.install({ time: Date.now() + dayMs });
  const page = await app.open("/till/?store=store-1", device);
  await signInToWebTill(page);
  await press(page, "This till takes no cash");
  headOffice.internet = "gone";
  await page.reload();
  await sees(page, /^Offline/);
  // `count` does not wait, so the line above first makes sure that the reloaded page is there.
  expect(await page.getByText("still trading on").count()).toBe(0);
  headOffice.internet = "up";

  for (const [wrongMs, command] of [
    [-3 * hourMs, "Start break"],
    [3 * hourMs, "End break"],
  ] as const) {
    // `Date.now()` runs in the test's own process and is the true time; only the page's clock is
    // moved.
    await page.clock.setSystemTime(Date.now() + wrongMs);
    await pressUnfolding(page.locator(".topbar"), /^Clock/);
    const clock = page.getByRole("dialog", { name: "Time clock" });
    await typePin(clock, staff.cashier);
    await key(clock, command).waitFor();
    // The expected time comes from head office's records: the start of the break if there is one,
    // otherwise the start of work.
    const cashier = store.state().attendance?.on.find((entry) => entry.staff === staff.cashier.id);
    await clock
      .getByText(`since ${localHHMM(cashier?.break_since ?? cashier?.since ?? 0)}`)
      .first()
      .waitFor();
    await page.waitForTimeout(buttonRestMs);
    // The clock jumps another 20 minutes while the dialog is open, so the first punch is made 160
    // minutes behind and the second 200 minutes ahead.
    await page.clock.setSystemTime(Date.now() + wrongMs + 20 * minuteMs);
    await press(clock, command);
    await clock.waitFor({ state: "detached" });
  }
  await sees(page, /^All saved/);
  const punches = store.log.filter(({ device }) => device === "web-till-1").slice(-2);
  expect(punches.map(({ type }) => type)).toEqual(["StaffClocked", "StaffClocked"]);
  // Both punches must still carry the true time to within a minute.
  for (const { device_time } of punches) expect(Math.abs(device_time - Date.now())).toBeLessThan(minuteMs);
});

test("who clocks out leaves the till to the next, wherever they do it, but not in the middle of a payment", async () => {
  const { agent, store } = await app.restaurant();
  const page = await app.open("/till/?store=store-1");
  const isAsked = () => sees(page, "Who's on the till?");
  await signInToWebTill(page);
  await press(page, "Start shift");
  await pressUnfolding(page.locator(".topbar"), /^Clock/);
  const clock = page.getByRole("dialog", { name: "Time clock" });
  await typePin(clock, staff.cashier);
  await press(clock, "Clock out");
  await isAsked();

  await signInToWebTill(page, staff.waiter);
  await press(page, "Desserts");
  await press(page, /^Chocolate Brownie/);
  await press(page, /^Pay.*39/);
  await agent.run("clockOut", { staff_id: staff.waiter.id });
  // Proves that the till has heard of the clock-out before the cash is taken; without it the
  // payment might simply be faster. "attached" is enough, as the text need not be visible during a
  // payment.
  await page.getByText(/^Clock · 1/).waitFor({ state: "attached" });
  await press(page, /^Take cash/);
  await isAsked();
  await expect.poll(() => Object.values(store.state().orders).at(-1)).toMatchObject({ status: "closed" });

  await signInToWebTill(page, staff.manager);
  // The till is away from its page when the manager clocks out, and has to find out on coming
  // back.
  await page.goto("about:blank");
  await agent.run("clockOut", { staff_id: staff.manager.id });
  await page.goBack();
  await isAsked();
  // Somebody has to close the day.
  await signInToWebTill(page, staff.manager);
  await pressUnfolding(page.locator(".topbar"), "Close day");
  await sees(page, "Day-end flash so far");
});

test("a till that head office has dropped is set up again by a new link, and says what that costs", async () => {
  const { headOffice, devices, webTills } = await app.restaurant();
  const page = await app.open("/till/?store=store-1");
  await signInToWebTill(page);
  await press(page, "Start shift");
  headOffice.internet = "gone";
  await sellBrownie(page);
  const link = `/till/#setup=${webTills.invite("till").link}`;
  // A page in the same context shares the first one's storage, and so finds its unsynced sale.
  const other = await app.open(link, page.context());
  await sees(other, "Wait for sales to sync");

  // From here on the old till's sale has no way to head office, so waiting gives way to an offer
  // that names the loss.
  devices.confirmWipe("web-till-1");
  headOffice.internet = "up";
  await sees(other, /Sales not yet synced \([1-9]\d*\) would be lost/);
  await press(other, "Switch to the other store");
  await signInToWebTill(other);
  expect(devices.find("web-till-2")).toBeDefined();
});

test("a link sets up its own role, and only head office lets a screen leave its store", async () => {
  const restaurant = await app.restaurant();
  const { link } = restaurant.webTills.invite("kds");
  const page = await app.open("/till/");
  await sees(page, "Set up this screen");
  await page.goto(`/till/#setup=${link}`);
  await page.waitForURL("**/till/kds");
  await sees(page, "Garlic Bread");
  restaurant.headOffice.internet = "gone";
  await sees(page, "No internet: new orders do not reach this screen");
  expect(await page.getByText("All saved").count()).toBe(0);
  restaurant.headOffice.internet = "up";
  await sees(page, /^All saved/);

  await page.goto("/till/kds?store=another");
  await sees(page, "Switch store?");
  await press(page, /^Keep Korvu/);
  await press(page, "More");
  await press(page, "Ask head office…");
  const code = await page.locator(".large-code").innerText();
  await page.getByLabel("Unlock code").fill("no 000 0000");
  await press(page, "Unlock");
  await sees(page, "That unlock code is not right");
  // Puts a space after the third character, as in "123 456", to show that a code may be typed in
  // groups.
  await page.getByLabel("Unlock code").fill(restaurant.webTills.unlockCodeFor(code).replace(/^.../, "$& "));
  await press(page, "Unlock");
  await press(page, "Remove this screen…");
  await press(page, "Yes, remove it");
  await sees(page, "Set up this screen");

  await page.getByLabel("Set-up code").fill("ABCD-2345");
  await press(page, "Set up");
  await sees(page, "That set-up code is not right");
  // In lower case, since people type codes as they like.
  await page.getByLabel("Set-up code").fill(restaurant.webTills.invite("till").code.toLowerCase());
  await press(page, "Till");
  await press(page, "Set up");
  await signInToWebTill(page, staff.waiter);
  await press(page, "Start shift");

  // Another tab has no agent of its own, and must still know of what waits for head office.
  restaurant.headOffice.internet = "gone";
  await sellBrownie(page);
  const other = await app.open("/till/?store=another", page.context());
  await sees(other, "Wait for sales to sync");
  expect(await key(other, "Wait for sales to sync").isDisabled()).toBe(true);
  await press(other, /^Keep Korvu/);
  await sees(other, /already open in another tab/);
  await other.close();

  await press(await openThisScreen(page), "Manager settings…");
  await approveAsManager(page);
  await press(page, "Reset demo day");
  await sees(page, /^Demo reset: [1-9] open orders voided/);
  restaurant.headOffice.internet = "up";
  // Lists what the reset should have cleared at head office. It is polled because the reset was
  // made offline and only arrives after the connection is back.
  const leftOver = () => {
    const { orders, tickets } = restaurant.store.state();
    return [
      ...Object.values(orders).filter((order) => !isFinished(order)),
      ...tickets.filter(({ bumped }) => !bumped),
    ];
  };
  await expect.poll(leftOver).toEqual([]);
});
