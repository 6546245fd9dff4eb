/*
 * Renders the pay dialog in a browser on top of a test store, taps through it as a cashier would
 * and checks what is offered and what lands on the order. Most cases concern doubt: a payment
 * whose answer never came, or an order that others change while a guest pays at another machine.
 * What happens before the dialog is rendered, or between two openings, is the point of several
 * tests, so the order of those steps matters. A cola costs 2000 cents and a burger 6500.
 */
import { createSignal, Show } from "solid-js";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import type { CommandArgs } from "#core";
import { failPendingCommands } from "#frame/agent/agent-command.ts";
import { key, press, type TestStore, testStore } from "#test-store";
import { payments } from "../money/payments.ts";
import { PayDialog } from "./pay-dialog.tsx";
import { printBill } from "./print-bill.ts";

test("a slip without an answer is offered again as a card payment by the next dialog", async () => {
  const store = testStore();
  const order_id = store.till.open({}, "COLA");
  // This promise never settles, so the payment stays pending until failPendingCommands ends it.
  // The send is awaited before the dialog is rendered, so that the dialog finds an attempt that is
  // already in doubt.
  store.handle("addPayment", () => new Promise(() => {}));
  const taken = { method: "card", terminal_ref: "T-1", amount: 2000 } as const;
  const sending = payments.send({ order_id, ...taken });
  failPendingCommands("addPayment timed out");
  await sending;
  store.render(() => <PayDialog orderId={order_id} onClose={() => {}} onPaid={() => {}} />);
  await expect.element(page.getByRole("button", { name: "Record card R20.00" })).toBeVisible();
});

// The tip is 10% of R20.00. The same label on a button that can be pressed again shows that the
// refusal cleared neither the tip nor the amount.
test("a card that the terminal refused to ask for is asked for again with its tip", async () => {
  const store = testStore();
  const order_id = store.till.open({}, "COLA");
  store.setStatus({ card: [] });
  store.refuse("startCardPayment", "The terminal is off");
  store.render(() => <PayDialog orderId={order_id} onClose={() => {}} onPaid={() => {}} />);
  await page.getByRole("radio", { name: "Card" }).click();
  await press(/^10%/);
  await press("Card R20.00 + tip R2.00");
  await expect.element(page.getByText("The terminal is off")).toBeVisible();
  await expect.element(key("Card R20.00 + tip R2.00")).toBeEnabled();
});

// Half of the R20.00 was sent as cash and never answered. Though the cashier has moved on to a QR
// code, the button offers that cash first, and only then the second guest's R10.00.
test("the second guest's payment does not take the place of a share that nobody has heard of", async () => {
  const store = testStore();
  const order_id = store.till.open({}, "COLA");
  store.handle("addPayment", () => new Promise(() => {}));
  const taken = { method: "cash", amount: 1000 } as const;
  const sending = payments.send({ order_id, ...taken });
  failPendingCommands("addPayment timed out");
  await sending;
  store.render(() => <PayDialog orderId={order_id} onClose={() => {}} onPaid={() => {}} />);
  await page.getByRole("radio", { name: "QR code" }).click();
  await page.getByPlaceholder(/reference$/).fill("T-4711");
  // From here on the command is handled in the usual way again, so the payment can reach the
  // order.
  store.handle("addPayment");
  // It is sent again by itself, too.
  const release = store.hold("addPayment");
  await press("Take cash R10.00");
  release();
  // The list must match in length as well: the press and the automatic sending together book one
  // payment, not two.
  await expect.poll(() => store.till.order(order_id).payments).toMatchObject([taken]);
  // The QR reference typed earlier outlives the cash payment, so the second guest's button follows
  // without typing it again.
  await expect.element(page.getByRole("button", { name: "Record SnapScan R10.00" })).toBeVisible();
});

/**
 * What somebody else does to the order. Its result is unknown so that a change may be immediate or
 * a promise.
 */
type Change = (store: TestStore, order_id: string) => unknown;

// Each row gives the colleague's act, the method, the button and the order afterwards. The guest
// paid R85.00 in every case: without the burger the bill is 2000, so 6500 too much; with another
// cola 2000 is still due; after cash for everything all 8500 is too much.
test.each<[string, string, string, Change, object]>([
  [
    "takes a dish off",
    "Card",
    "Record card R85.00",
    ({ till }, order_id) => {
      // The burger was ordered first, so it is the first line.
      const [line] = till.order(order_id).lines;
      till.run("voidLine", { order_id, line_id: line?.line_id, reason: "mistake" });
    },
    { due: -6500, flags: ["overpaid"] },
  ],
  [
    "adds a dish",
    "QR code",
    "Record SnapScan R85.00",
    ({ till }, order_id) => till.add(order_id, "COLA"),
    { due: 2000 },
  ],
  [
    "takes cash for it",
    "QR code",
    "Record SnapScan R85.00",
    ({ till }, order_id) => till.run("addPayment", { order_id, method: "cash" }),
    { due: -8500, flags: ["overpaid"] },
  ],
])(
  "what a guest has paid at another machine is booked, though a colleague %s meanwhile",
  async (_, method, record, change, books) => {
    const store = testStore();
    const order_id = store.till.open({}, "BURGER", "COLA");
    store.render(() => <PayDialog orderId={order_id} onClose={() => {}} onPaid={() => {}} />);
    await page.getByRole("radio", { name: method }).click();
    // It must come after the method is chosen: the dialog has then shown R85.00, which the guest
    // may already have paid elsewhere.
    change(store, order_id);
    await expect.element(page.getByText("How much has the customer paid?")).toBeVisible();
    await page.getByPlaceholder(/reference$/).fill("T-4711");
    // Only the cashier can tell, unless there is nothing else that they can have paid.
    if (store.till.order(order_id).due > 0) await expect.element(key(/^Record/)).toBeDisabled();
    await press("R85.00");
    await press(record);
    await expect.poll(() => store.till.order(order_id)).toMatchObject(books);
  },
);

// The dialog opens only after the cola was added, so it has never shown R65.00 itself; that sum
// can come only from the printed bill. Recording it leaves the cola's 2000 due.
test("what the printed bill said can be recorded, though a colleague has added to it since", async () => {
  const store = testStore();
  const order_id = store.till.open({}, "BURGER");
  await printBill(store.till.order(order_id));
  store.till.add(order_id, "COLA");
  store.render(() => <PayDialog orderId={order_id} onClose={() => {}} onPaid={() => {}} />);
  await page.getByRole("radio", { name: "Card" }).click();
  await page.getByPlaceholder("Slip reference").fill("T-4711");
  await expect.element(key("Record card R85.00")).toBeDisabled();
  await press("R65.00");
  await press("Record card R65.00");
  await expect.poll(() => store.till.order(order_id).due).toBe(2000);
});

const atTable = { channel: "table", table: "4" };
const addsCola: Change = ({ till }, order_id) => till.add(order_id, "COLA");

// Each row gives the sums to offer, how the order is opened, what happens before the first dialog
// and what happens between the two. An empty list means that the cashier is not asked. That holds
// for the counter, and for a part payment even at a table.
test.each<[string, string[], CommandArgs, Change, Change]>([
  ["a guest at the counter adds a drink", [], {}, () => {}, addsCola],
  ["a colleague adds to the table's bill", ["R65.00", "R85.00"], atTable, () => {}, addsCola],
  [
    "the bill was printed before a drink was added",
    ["R65.00", "R85.00"],
    atTable,
    async (store, order_id) => {
      await printBill(store.till.order(order_id));
      addsCola(store, order_id);
    },
    () => {},
  ],
  [
    "another guest has paid a part",
    [],
    atTable,
    () => {},
    ({ till }, order_id) => till.run("addPayment", { order_id, method: "cash", amount: 3000 }),
  ],
])(
  "a dialog that is opened again, when %s, offers the sums %j",
  async (_, sums, opening, before, between) => {
    const store = testStore();
    const order_id = store.till.open(opening, "BURGER");
    await before(store, order_id);
    // Slowly: two quick taps in one place would count as one.
    const chooseCard = () => page.getByRole("radio", { name: "Card" }).click({ delay: 350 });
    // Closing has to remove the dialog altogether, so that the second opening starts with a new
    // form and not with the old one hidden.
    const [isOpen, setOpen] = createSignal(true);
    store.render(() => (
      <Show when={isOpen()}>
        <PayDialog orderId={order_id} onClose={() => {}} onPaid={() => {}} />
      </Show>
    ));
    await chooseCard();
    setOpen(false);
    await between(store, order_id);
    setOpen(true);
    await chooseCard();
    await expect.element(page.getByPlaceholder("Slip reference")).toBeVisible();
    const offered = page.getByRole("group", { name: /How much has the customer paid/ }).getByRole("button");
    // The buttons are read once, without waiting, so the slip field must be visible first;
    // otherwise an empty list could just mean that the panel was not drawn yet.
    expect(offered.elements().map((button) => button.textContent?.trim())).toEqual(sums);
  },
);
