// Orders that others send, on two tills and a kitchen display: what their channel does to them, and who is kept
// waiting meanwhile.
import { expect, test } from "vitest";
import { type CommandArgs, hourMs } from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import { approveAsManager, key, openTill, press, sees } from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * Sends orders into a store agent as a delivery platform or web shop would, and follows them on a
 * till and a kitchen display that are connected to that same agent. `store` opens both screens and
 * returns `arrives`, which puts an order in and gives back its id, and `list`, which finds a named
 * group of orders on the till. Later changes go in through the agent by that id, while the staff's
 * part is pressed on the till.
 */
const app = useApp();

const hq = { delivery: true, collection: true };
const webOrder: CommandArgs = {
  source: "web",
  ref: "W1",
  customer: { name: "Zoe", phone: "082 123 4567", address: "1 Oak Rd" },
  lines: [{ sku: "SD-WINGS" }, { sku: "SD-CHIPS" }],
  delivery_fee: 1500,
};

async function store() {
  const { agent, page } = await openTill(app, { catalog: { ...demoCatalog, hq } });
  const kitchen = await app.open(`/kds?agent=${agent.port}`);
  async function arrives(order: CommandArgs): Promise<string> {
    const { order_id } = await agent.run("ingestAggregatorOrder", order);
    return String(order_id);
  }
  const list = (name: string) => page.getByRole("region", { name, exact: true });
  return { agent, page, kitchen, arrives, list };
}

test("a platform's order that arrives covers nothing that is pressed, and leads to the orders", async () => {
  const { agent, page, arrives } = await store();
  const wings = { lines: [{ sku: "SD-WINGS" }], via: "direct" };
  const order_id = await arrives({ ...wings, source: "mrd", ref: "M1" });
  await sees(page, "Mr D order received");
  await arrives({ ...wings, source: "ubereats", ref: "U1" });
  const latest = page.getByRole("alert").filter({ hasText: "Uber Eats order received" });
  await latest.waitFor();
  // A trial click waits until the button could really take the press, but does not press it. A
  // notice lying over one of them would therefore make this time out.
  for (const button of await page.locator(".till .btn:enabled:visible").all())
    await button.click({ trial: true });
  // Only the first order is cancelled, so its notice must go while the later one stays and can
  // still be pressed.
  await agent.run("setAggregatorStatus", { order_id, status: "cancelled" });
  await page.getByText("Mr D order received").waitFor({ state: "detached" });
  await press(latest, "View");
  await page.getByRole("dialog", { name: "Orders" }).waitFor();
});

test("what is done to a web order reaches the till, the kitchen and the customer's money", async () => {
  const { agent, page, kitchen, arrives, list } = await store();
  const order_id = await arrives(webOrder);
  // Thirty hours ahead is a later calendar day at whatever hour the test runs, which is why the
  // list is expected to show a date beside the time.
  const tomorrow = { promised_at: Date.now() + 30 * hourMs, customer: { name: "Yan", address: "2 Oak Rd" } };
  await arrives({ ...webOrder, ref: "W2", ...tomorrow });
  const ticket = kitchen.getByRole("button", { name: /Wings/ }).first();
  await ticket.waitFor();

  await press(page, "Orders");
  await press(list("Open"), /Zoe/);
  await press(page, /Delivery fee/);
  // The fee of 1500 cents from `webOrder`. The other amounts are matched by pattern, as they come
  // from the demo catalog.
  await sees(page, "The customer paid R15.00 online for this.");
  await page.keyboard.press("Escape");
  await press(page, /Wings/);
  await sees(page, /A manager must approve the void\. The customer paid R\d+\.\d\d online for this\./);
  await press(page, "Out of stock");
  await approveAsManager(page);
  await sees(page, /^R\d+\.\d\d was paid online for items taken off since\./);

  await press(page, "Orders");
  await expect.poll(() => list("Delivery").innerText()).toMatch(/Yan · \w{3}, \d+ \w+, \d\d:\d\d/);
  // Two deliveries are in the list by now, and just one of them may be sent out.
  expect(await key(list("Delivery"), "Dispatch").count()).toBe(1);
  await press(list("Open"), /Yan/);
  expect(await page.getByText("Not sent to the kitchen").count()).toBe(0);

  await agent.run("setAggregatorStatus", { order_id, status: "cancelled", reason: "Shop closed" });
  // The locator searches again at each poll, so it reads the ticket as it stands after the void
  // and the cancellation.
  await expect.poll(() => ticket.innerText()).toContain("CANCELLED — DON'T MAKE");
  await press(page, "Orders");
  await expect.poll(() => list("CANCELLED — DON'T MAKE").innerText()).toContain("Shop closed");
});

test("what a driver was paid for an order that was cancelled meanwhile is booked, and can be given back", async () => {
  const { agent, page, arrives, list } = await store();
  const order_id = await arrives({ ...webOrder, payment_flow: "pay_last" });
  // What the first open drawer should hold, in cents. It starts at the float of 50000 from
  // `openTill`; the payment of 12500 makes it 62500, and the refund brings it back to 50000.
  const cashInDrawer = () => agent.store.state().cash?.open[0]?.expected;
  // The driver has to be out before the cancellation: that is how cash can have been paid for an
  // order that no longer stands.
  await agent.run("setDeliveryStatus", { order_id, status: "out", driver: "d1" });
  await agent.run("setAggregatorStatus", { order_id, status: "cancelled" });
  await press(page, "Orders");
  await press(list("CANCELLED — DON'T MAKE"), "Open order");
  await press(page, "Pay R125.00");
  await sees(page, /Record only what its driver was paid/);
  await press(page, "Take cash R125.00");
  await sees(page, "Needs a manager: cancelled external");
  expect(cashInDrawer()).toBe(62_500);
  await press(page, "Refund");
  await approveAsManager(page);
  await press(page, "Wrong order");
  await press(page, /^Refund R125/);
  await expect.poll(cashInDrawer).toBe(50_000);
});

test("a caller is kept while another order is handed out, and is told that delivery went off", async () => {
  const { agent, page, arrives, list } = await store();
  await arrives({
    source: "ubereats",
    ref: "U1",
    lines: [{ sku: "SD-CHIPS" }],
    customer: { name: "Kabelo" },
  });
  await press(page, "Delivery");
  await page.getByLabel("Name").fill("Pieter");
  await page.getByLabel("Address").fill("12 Regent Rd");
  await press(page, "Save");
  await press(page, "Orders");
  await press(list("Open"), /Kabelo/);
  await press(page, "Ready for pickup");
  await press(page, "Sides");

  agent.store.publish({ ...demoCatalog, hq: { ...hq, delivery: false } });
  await sees(page, "Head office switched this off: Delivery. Choose another order mode.");
  await press(page.getByRole("main"), /^Chips/);
  // Pressing a product while the chosen mode is switched off must not open an order, not even
  // under another mode.
  expect(agent.commands("openOrder")).toHaveLength(0);
  await press(page, "Collection");
  expect(await page.getByLabel("Name").inputValue()).toBe("Pieter");
  await press(page, "Save");
  await press(page.getByRole("main"), /^Chips/);
  // The list has to match in length too, so exactly one order was opened, with the name that was
  // typed for the delivery.
  await expect
    .poll(() => agent.commands("openOrder"))
    .toMatchObject([{ service: "collection", customer: { name: "Pieter" } }]);
});
