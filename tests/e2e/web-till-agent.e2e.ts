// The web till's agent on what only a real browser has: its lock, its database and its socket.
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { regulars, vouchers } from "../../demo/store/customers.ts";
import { staff } from "../../demo/store/staff.ts";
import { key, press, sees } from "./cashier.ts";
import { useApp } from "./harness.ts";
import { signInToWebTill } from "./web-till-hands.ts";

/**
 * The tests run the web till and its boards in real browser pages and compare them with what head
 * office and the store have recorded for the device. Most sign in, cause something outside the
 * page with a short order such as an offer, a wipe or an outage, and wait for the page to react.
 * The probe lets a test read the till's state and send commands without going through the screen.
 */
const app = useApp({ probe: true });
const device = "web-till-1";

/**
 * Lists the names of the databases in the page's own browser context.
 */
const databasesOf = (page: Page) =>
  page.evaluate(async () => (await indexedDB.databases()).map(({ name }) => name));

async function startOrder(page: Page): Promise<void> {
  await press(page, "Sides");
  await press(page, /^Garlic Bread/);
}

test("a second tab waits, and goes on with the first one's numbers when that is closed", async () => {
  const { deviceLogs } = await app.restaurant();
  const typesAtOffice = () => deviceLogs.of(device).map(({ type }) => type);
  const first = await app.open("/till/?store=store-1");
  await signInToWebTill(first);
  await press(first, "Start shift");
  // Sharing the first tab's context gives both tabs the same storage and the same locks; a context
  // of its own would be a separate till. It also needs no store in its address, as the first tab
  // has already set that up.
  const second = await app.open("/till/", first.context());
  await sees(second, "This screen is already open in another tab or window.");

  await startOrder(first);
  // The first line must have reached head office before its tab closes, so that the count of two
  // below is certain to include it.
  await expect.poll(typesAtOffice).toContain("LineAdded");
  expect(await key(second, "Sides").count()).toBe(0);
  await first.close();

  // The second tab sells under the same device and without starting a shift, so it carries on from
  // what the first one left.
  await signInToWebTill(second);
  await startOrder(second);
  await expect.poll(() => typesAtOffice().filter((type) => type === "LineAdded").length).toBe(2);
});

test("asks head office, and acts on what it is told", async () => {
  const { deviceLogs, store, happen } = await app.restaurant();
  const lastRecorded = () => deviceLogs.of(device).at(-1);
  const page = await app.open("/till/?store=store-1");
  await signInToWebTill(page);
  const status = () => page.evaluate(() => window.probe.store().status);
  // The arguments travel as one tuple because evaluate passes a single value into the page.
  const command = (name: string, args: object) =>
    page.evaluate(([name, args]) => window.probe.command(name, args), [name, args] as const);
  // The questions below wait until a copy of the customers has arrived.
  await expect.poll(async () => (await status())?.customers?.copy).toBeGreaterThan(0);
  expect((await status())?.drivers).toHaveLength(3);

  const { phone } = regulars.naledi;
  expect(await command("checkVoucher", { code: vouchers.gift.code })).toMatchObject({ kind: "gift" });
  expect(await command("rewardsLookup", { phone })).toMatchObject({ member: true });
  expect(await command("customerHistory", { phone })).toMatchObject({ source: "cloud" });
  expect(await command("customerSearch", { q: "naledi" })).not.toHaveProperty("note");
  expect(await command("addressSuggest", { q: "9 oxf" })).toHaveProperty("remote.0.source", "map");

  await happen("offer mrd");
  await expect.poll(async () => (await status())?.offers).toHaveLength(1);
  // The key is read from the current status, since the till accepts an offer by the key under
  // which it was announced.
  await command("acceptAggOffer", { key: (await status())?.offers?.[0]?.key });
  await expect.poll(() => lastRecorded()?.data).toMatchObject({ status: "accepted" });
  await happen("cancel");
  await expect.poll(() => lastRecorded()?.data).toMatchObject({ status: "cancelled" });

  await happen("pay 3");
  // Filtering on the device proves that the payment at the table was recorded by this till and not
  // by another one.
  const paidAtTable = () =>
    store.log.filter((event) => event.type === "PaymentAdded" && event.device === device);
  await expect.poll(paidAtTable).toHaveLength(1);
});

test("an offer shows on the PIN screen, and is answered after the sign-in", async () => {
  const { deviceLogs, happen } = await app.restaurant();
  const page = await app.open("/till/?store=store-1");
  // One event at head office shows that the till is connected, although nobody has signed in, so
  // the offer has somewhere to go.
  await expect.poll(() => deviceLogs.of(device)).toHaveLength(1);
  await happen("offer mrd");
  await sees(page, /New Mr D order/);
  await signInToWebTill(page);
  await page.getByRole("alertdialog", { name: "New Mr D order" }).waitFor();
});

test("nobody sells under last night's sign-in, and a device that head office has dropped is told so", async () => {
  const { agent, devices, happen } = await app.restaurant({ signedIn: false });
  const page = await (await app.device()).newPage();
  // The clock is installed before the page loads, so the till's timers run on it from the start.
  await page.clock.install();
  await page.goto("/till/?store=store-1");
  await signInToWebTill(page, staff.manager);
  await press(page, "Start shift");
  // Ten hours alone do not end the sign-in. The new business day does, which the agent starts
  // next.
  await page.clock.fastForward("10:00:00");
  await key(page, "Sides").waitFor();
  await agent.run("closeDay", { force: true });
  await agent.run("openDay", { business_day: "2099-01-01" });
  await sees(page, "Who's on the till?");

  await signInToWebTill(page);
  // Head office drops the device first; the till learns of it only when it reconnects after the
  // outage.
  devices.confirmWipe(device);
  await happen("internet gone");
  await sees(page, /sync when the internet is back/);
  await happen("internet up");
  await sees(page, /^Head office refuses this till.*call head office/);
});

test("an order-ready board says when head office is gone", async () => {
  const { happen } = await app.restaurant();
  const page = await app.open("/till/board?store=store-1");
  // The page takes the store out of its address once it has kept it. Going on earlier could lose
  // it, and the next address does not name it again.
  await page.waitForURL(/\/till\/board$/);
  await page.goto("/till/board?pickup=1");
  await page.getByTitle("Online").waitFor();
  await happen("internet gone");
  await page.getByTitle("Showing the last orders received").waitFor();
});

test("a menu board's heartbeat tells what it plays, and that its page froze", async () => {
  await app.restaurant();
  const page = await (await app.device()).newPage();
  let health: { loop_lag_ms?: number } | undefined;
  // The listener is in place before the page loads, so the first heartbeat is caught. Frames
  // without health leave the last known one standing.
  page.on("websocket", (socket) =>
    socket.on("framesent", ({ payload }) => {
      health = JSON.parse(String(payload)).health ?? health;
    }),
  );
  await page.goto("/till/board?store=store-1");
  const board = { screen: "web-board-1", ready: ["standing", "feast-week"], clock: { source: "cloud" } };
  await expect.poll(() => health).toMatchObject({ board: [board] });

  // A busy loop holds the page's only thread for two seconds, so its timers run late and the next
  // heartbeat must report a lag of more than 900 ms.
  await page.evaluate("for (const end = performance.now() + 2000; performance.now() < end; );");
  await expect.poll(() => health?.loop_lag_ms).toBeGreaterThan(900);
});

test("after a wipe the database is gone and stays so", async () => {
  const { devices, deviceLogs, headOffice, happen } = await app.restaurant();
  const page = await app.open("/till/?store=store-1");
  await signInToWebTill(page);
  await expect.poll(() => deviceLogs.of(device)).toHaveLength(1);

  await happen("wipe");
  await sees(page, /Reported stolen/);
  await expect.poll(() => devices.find(device)?.wiped).toBe(true);
  // A changed catalog gives head office something new to send, which a till that still listened
  // would store and so bring the database back.
  headOffice.edit((catalog) => ({ ...catalog, brand: "Another" }));
  // Longer than a heartbeat, whose answer would be the first to write again.
  await page.waitForTimeout(3000);
  expect(await databasesOf(page)).not.toContain("korvu-webtill-till");
  expect(await page.evaluate(() => sessionStorage.getItem("webtill.staff"))).toBeNull();

  // With its data gone, the device must start as one that was never set up.
  await page.reload();
  await sees(page, "Set up this screen");
});
