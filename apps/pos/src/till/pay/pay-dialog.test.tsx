import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { failPendingCommands } from "#frame/agent/agent-command.ts";
import { press, type TestStore, testStore } from "#test-store";
import { payments } from "../money/payments.ts";
import { PayDialog } from "./pay-dialog.tsx";
import { printBill } from "./print-bill.ts";

test("a slip without an answer is offered again as a card payment by the next dialog", async () => {
  const store = testStore();
  const order_id = store.till.open({}, "COLA");
  store.handle("addPayment", () => new Promise(() => {}));
  const taken = { method: "card", terminal_ref: "T-1", amount: 2000 } as const;
  const sending = payments.send({ order_id, ...taken }, { due: 2000, taken });
  failPendingCommands("addPayment timed out");
  await sending;
  store.render(() => <PayDialog orderId={order_id} onClose={() => {}} onPaid={() => {}} />);
  await expect.element(page.getByRole("button", { name: "Record card R20.00" })).toBeVisible();
});

type Change = (store: TestStore, order_id: string) => unknown;

test.each<[string, string, string, Change, object]>([
  [
    "takes a dish off",
    "Card",
    "Record card R85.00",
    ({ till }, order_id) => {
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
    change(store, order_id);
    await expect.element(page.getByText("How much has the customer paid?")).toBeVisible();
    await page.getByPlaceholder(/reference$/).fill("T-4711");
    await expect.element(page.getByRole("button", { name: record })).not.toHaveAttribute("aria-disabled");
    await press(record);
    await expect.poll(() => store.till.order(order_id)).toMatchObject(books);
  },
);

test("what the printed bill said can be recorded, though a colleague has added to it since", async () => {
  const store = testStore();
  const order_id = store.till.open({}, "BURGER");
  await printBill(store.till.order(order_id));
  store.till.add(order_id, "COLA");
  store.render(() => <PayDialog orderId={order_id} onClose={() => {}} onPaid={() => {}} />);
  await page.getByRole("radio", { name: "Card" }).click();
  await page.getByPlaceholder("Slip reference").fill("T-4711");
  await expect.element(page.getByRole("button", { name: "Record card R85.00" })).toBeEnabled();
  await press("R65.00");
  await press("Record card R65.00");
  await expect.poll(() => store.till.order(order_id).due).toBe(2000);
});
