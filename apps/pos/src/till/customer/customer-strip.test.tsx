/*
 * Drives the customer strip in a browser against a test store, mostly to prove that a customer
 * ends up on the right order. Many tests hold an agent command or leave a question open, change
 * the current order meanwhile, then let the answer in. They check both sides: the order that
 * should have the customer, and the order entry state that should not. The order entry state is
 * shared by the tests, so it is reset after each one.
 */
import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { type CommandArgs, type HqSettings, liveLines, type PriceList } from "#core";
import { testStaff } from "#core/testing";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { key, press, testStore } from "#test-store";
import { addLineToOrder } from "../entry/add-line.ts";
import { finishPaidOrder } from "../entry/finish-order.ts";
import {
  currentOrder,
  orderCustomer,
  resetOrderEntry,
  selectOrder,
  setOrderCustomerDraft,
} from "../entry/order-entry.ts";
import { createTillControls } from "../screen/till-controls.ts";
import { SheetRouter } from "../sheets/sheet-router.tsx";
import { CustomerHistorySheet } from "./customer-history-sheet.tsx";
import { CustomerStrip } from "./customer-strip.tsx";

const anna = { phone: "0821110001", name: "Anna" };
const search = () => page.getByLabelText("Customer phone number or name");

/**
 * Renders the sheet router beside the strip on the same till controls, because pressing "New
 * customer" only asks those controls for a sheet and the router is what draws it.
 */
function openStrip(hq: HqSettings = {}) {
  const store = testStore({ catalog: { hq }, staff: testStaff, operator: "ann" });
  store.render(() => {
    const till = createTillControls();
    return [<CustomerStrip sheets={till} />, <SheetRouter till={till} />];
  });
  return store;
}

afterEach(resetOrderEntry);

test.each(["another order is picked", "another till voids her order"])(
  "a guest is forgotten when %s",
  async (turn) => {
    const store = openStrip();
    await agentCommand("saveCustomer", anna);
    await search().fill("anna");
    await press(/Anna/);
    await addLineToOrder({ sku: "COLA" });
    expect(currentOrder()?.opened.customer?.name).toBe("Anna");

    // The first turn moves to an order opened without a customer. The second voids Anna's order on
    // the till itself, not through the screen, as another till would.
    if (turn === "another order is picked") selectOrder(store.till.order(store.till.open({}, "BURGER")));
    else store.till.run("voidOrder", { order_id: currentOrder()?.id, reason: "left" });
    await expect.element(search()).toBeVisible();
    // After the void there is no order to add to, so this line opens a new one; after the pick it
    // goes on the picked order. Neither may carry Anna.
    await addLineToOrder({ sku: "COLA" });
    expect(currentOrder()?.opened.customer).toBeUndefined();
  },
);

test("a masked hit's record that comes late does not land on the order picked meanwhile", async () => {
  const store = openStrip();
  // A remote hit has only a masked phone, so choosing it has to fetch the full record through
  // customerHistory. That fetch is the gap this test holds open.
  store.handle("customerSearch", () => ({
    local: [],
    remote: [{ id: "c1", name: "Anna", phone: "082***0001" }],
  }));
  store.handle("customerHistory", () => ({ customer: anna }));
  const release = store.hold("customerHistory");
  await search().fill("anna");
  await press(/Anna/);
  selectOrder(store.till.order(store.till.open({}, "BURGER")));
  release();
  // Asks the same command again and waits for it, which gives the released answer time to land
  // before the checks. Without this they could pass merely because nothing had arrived yet.
  await agentCommand("customerHistory", { id: "c1" });
  expect(orderCustomer()).toBeNull();
  await expect.element(search()).toHaveValue("");
});

test("a guest who is picked while the order is still being opened is its customer", async () => {
  const store = openStrip();
  await agentCommand("saveCustomer", anna);
  const release = store.hold("openOrder");
  // Not awaited here: openOrder is held, so waiting would never end. The order exists only after
  // release().
  const adding = addLineToOrder({ sku: "COLA" });
  await search().fill("anna");
  await press(/Anna/);
  release();
  await adding;
  await expect.poll(() => currentOrder()?.opened.customer?.name).toBe("Anna");
});

test("who gives their number while a slow agent closes their order is not the next one's customer", async () => {
  const store = openStrip();
  await agentCommand("saveCustomer", anna);
  await addLineToOrder({ sku: "COLA" });
  const order_id = currentOrder()?.id ?? "";
  store.till.run("addPayment", { order_id, method: "cash" });
  const close = store.hold("closeOrder");
  const closed = finishPaidOrder(order_id);
  await expect.poll(() => store.sent()).toContain("closeOrder");
  await search().fill("anna");
  // The hit has to be on screen before the close is let through, so that it belongs to the old
  // order although it is pressed after that order has closed.
  await expect.element(key(/Anna/)).toBeVisible();
  close();
  await closed;
  await press(/Anna/);
  // Anna goes on the closed order she was searched for, and the draft for the next order stays
  // empty.
  await expect.poll(() => store.till.order(order_id).opened.customer?.name).toBe("Anna");
  expect(orderCustomer()).toBeNull();
});

// The day is turned twice from outside, once with the sheet half filled and once after the
// customer was added. Neither may lose what was entered.
test("a new customer answers the marketing question and joins the rewards, whatever day others close and open", async () => {
  const store = openStrip({ rewards: { brand: "Slice", points_per_rand: 1 } });
  const turnDay = (day: CommandArgs) => {
    store.till.run("closeDay", { force: true });
    store.till.run("openDay", day);
  };
  await search().fill("0821110003");
  await press(/New customer/);
  await page.getByLabelText("Name (optional)").fill("Cleo");
  turnDay({ business_day: "2099-01-01" });
  await press("No");
  await expect.element(page.getByText("Noted: no specials.")).toBeVisible();
  await page.getByText("Customer agrees to join Slice rewards", { exact: true }).click();
  await press("Add customer");
  await expect.element(key(/^Customer history/)).toHaveTextContent(/Cleo.*Rewards member/);
  turnDay({ business_day: "2099-01-01", new_day: true });
  expect(orderCustomer()?.name).toBe("Cleo");
  // An array in toMatchObject must match in length too, so this also proves that the answer was
  // recorded exactly once.
  expect(store.commands("recordConsent")).toMatchObject([
    { granted: false, wording_version: "till-2026-10" },
  ]);
});

test("where the number is required, only a manager skips it", async () => {
  const store = openStrip({ counter_phone: "required" });
  await press("Skip (manager)");
  await store.approve("9999");
  // This key replaces the search field only once the skip is in force.
  await expect.element(key("No customer · add one")).toBeVisible();
});

test("what takes longer than a guest's order is not for the next guest", async () => {
  const store = openStrip({ counter_phone: "required" });
  const ringUp = async () => {
    await addLineToOrder({ sku: "COLA" });
    return currentOrder()?.id ?? "";
  };
  const first = await ringUp();
  await press("Skip (manager)");
  store.till.run("voidOrder", { order_id: first, reason: "left" });
  // The manager approves after the order was voided, so the skip must not count for the next
  // guest. The fill below works only if the question is still being asked.
  await store.approve("9999");
  await search().fill("0821110003");

  const second = await ringUp();
  await search().fill("0821110003");
  await press(/New customer/);
  // Order entry is reset while the new customer sheet is open. The customer must still reach the
  // second order, whose id the sheet was opened with, and not become the draft.
  resetOrderEntry();
  await press("Add customer");
  // Only the end is matched, as the stored number may begin differently from what was typed.
  await expect.poll(() => store.till.order(second).opened.customer?.phone).toMatch(/821110003$/);
  await expect.element(search()).toBeVisible();
  expect(orderCustomer()).toBeNull();
});

test("the last order is repeated at today's prices, without what has left the menu", async () => {
  const allDay = { from: "00:00", to: "00:00" };
  // Both lists run all day, so the result does not depend on when the test runs. The phone list's
  // 9000 must not be used: the burger is expected at 5000.
  const price_lists: PriceList[] = [
    { id: "p", name: "Phone", ...allDay, channels: ["phone"], rules: [{ price: 9000 }] },
    { id: "h", name: "Happy day", ...allDay, rules: [{ price: 5000 }] },
  ];
  const store = testStore({ catalog: { price_lists } });
  const [burger, cola] = store.till
    .order(store.till.open({}, "BURGER", "COLA"))
    .lines.map(({ item }) => item);
  // The burgers were 2 × 6000 = 12000 cents, shown as "was R120.00"; today they are 2 × 5000 =
  // 10000, shown as R100.00. The other line's sku is not on the menu, so it is listed as not
  // added. The button counts pieces, not lines: 2.
  const lines = [
    { qty: 2, item: { ...burger, unit_price: 6000 } },
    { qty: 1, item: { ...cola, sku: "GONE" } },
  ];
  const orders = [{ at: Date.now(), total: 14_000, lines }];
  store.handle("customerHistory", () => ({
    customer: { ...anna, consent: {} },
    visits: 1,
    orders,
    favourites: [],
  }));
  setOrderCustomerDraft(anna);
  const onClose = vi.fn();
  store.render(() => <CustomerHistorySheet onClose={onClose} />);

  await press("Repeat last order");
  await expect.element(page.getByText("was R120.00")).toBeVisible();
  await expect.element(page.getByText(": not added")).toBeVisible();
  await press("Add 2 item(s) · R100.00");
  await expect.poll(() => onClose).toHaveBeenCalled();
  expect(liveLines(currentOrder())).toMatchObject([{ qty: 2, item: { sku: "BURGER", unit_price: 5000 } }]);
  expect(currentOrder()?.opened.customer).toEqual(anna);
});
