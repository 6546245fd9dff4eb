import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { failPendingCommands } from "#frame/agent/agent-command.ts";
import { testStore } from "#test-store";
import { payments } from "../money/payments.ts";
import { PayDialog } from "./pay-dialog.tsx";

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
