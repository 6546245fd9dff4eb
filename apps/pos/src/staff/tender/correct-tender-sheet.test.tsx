/*
 * Draws the sheet over a test store and presses its buttons, then checks the toast, the order's
 * payments and the commands sent. One test changes the order while the sheet is open; the other
 * has a refund still running on the card terminal.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { press, testStore } from "#test-store";
import { CorrectTenderSheet } from "./correct-tender-sheet.tsx";

test("the chosen tender stays when the order changes, and a slip goes only with a card", async () => {
  const store = testStore();
  const order_id = store.till.open({ channel: "counter" }, "BURGER");
  store.till.run("addPayment", { order_id, method: "cash", amount: 1000 });
  const order = store.till.order(order_id);
  store.render(() => <CorrectTenderSheet order={order} manager="Max" onClose={vi.fn()} />);
  // The payment is cash, so the sheet starts with card as the target and shows the slip field.
  // Switching to QR hides it, and the text typed here must not be sent.
  await page.getByPlaceholder("Card slip reference (optional)").fill("4711");
  await press("QR");
  store.till.run("addPayment", { order_id, method: "card", terminal_ref: "1" });
  // This is too weak a reason, so the button stays disabled.
  await page.getByPlaceholder("Or say why").fill("no");
  await expect.element(page.getByRole("button", { name: /^Correct/ })).toBeDisabled();
  await press("Rang the wrong tender");
  await press("Correct · approved by Max");

  await expect.element(page.getByText("R10.00 corrected to qr")).toBeVisible();
  expect(store.till.order(order_id).payments.map(({ method }) => method)).toEqual(["qr", "card"]);
  expect(store.commands("correctTender")[0]?.terminal_ref).toBeUndefined();
});

test("a card payment is not corrected while its refund is on the terminal", async () => {
  const store = testStore();
  const order_id = store.till.open({ channel: "counter" }, "COLA");
  store.till.run("addPayment", { order_id, method: "card", terminal_ref: "1" });
  store.setStatus({ card: [{ reference: "C-2", kind: "refund", order_id, amount: 2000, state: "waiting" }] });
  store.render(() => (
    <CorrectTenderSheet order={store.till.order(order_id)} manager="Max" onClose={vi.fn()} />
  ));
  await press("Rang the wrong tender");
  await press("Correct · approved by Max");

  await expect.element(page.getByText(/^A card payment is under way/)).toBeVisible();
  // The refusal comes before anything is sent, not from the agent.
  expect(store.sent()).toEqual([]);
});
