/*
 * Drives the cash drawer through its buttons and fields and compares what the page says with the
 * till's state or the commands it was sent. Every test begins with openDrawer, so a shift is open
 * before its own steps. Commands run directly on the till play the part of another screen, and
 * loseNextAnswer lets a command arrive while its answer goes missing. Amounts in commands and
 * state are in cents, those typed and shown are in rand.
 */
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import type { InventorySettings } from "#core";
import { press, testStore } from "#test-store";
import { runWithApproval } from "../forms/office-run.ts";
import { CashDrawer } from "./cash-drawer.tsx";

const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true });
const sees = (text: string | RegExp) => expect.element(page.getByText(text).first()).toBeVisible();

/**
 * Opens the shift by the button, with the float the form proposes: the catalog's default_float, or
 * R500.00 where a test sets none.
 */
async function openDrawer(inventory: InventorySettings = {}) {
  const store = testStore({ shiftOpen: false, catalog: { inventory } });
  store.render(() => <CashDrawer run={runWithApproval()} done={() => {}} />);
  await press("Open shift");
  await sees("Shift opened");
  return store;
}

test("cash moves are booked once each, under their account or reason", async () => {
  const store = await openDrawer({ expense_accounts: [{ id: "clean", name: "Cleaning", vat: "standard" }] });
  await press(/^Pay out/);
  await page.getByLabelText("Amount (R)").fill("45,50");
  await press(/^Other/);
  // "Other" is no account, so the form now wants a reason, and that is still empty.
  await expect.element(button("Save")).toBeDisabled();
  await press(/^Cleaning/);
  store.loseNextAnswer("cashMove");
  await press("Save");
  await sees("Pay-out recorded");
  // R500.00 less R45.50, taken off once although the answer was lost.
  await sees("R454.50");

  await press(/^Safe drop/);
  await page.getByLabelText("Amount (R)").fill("45,50");
  await press("Save");
  await sees("R409.00");
  // The pay-out was sent twice because of the lost answer, so the first copy is skipped. The
  // reason is empty where an account says what the money was for.
  expect(store.commands("cashMove").slice(1)).toMatchObject([
    { kind: "pay_out", amount: 4550, reason: "", account: "clean", slip: false },
    { kind: "drop", amount: 4550, reason: "safe drop" },
  ]);
});

test("a pay-in that was never confirmed is booked once when it is entered anew", async () => {
  const store = await openDrawer();
  const payIn = async () => {
    await press(/^Pay in/);
    await page.getByLabelText("Amount (R)").fill("100");
    await page.getByLabelText("Reason").fill("Float top-up");
    await press("Save");
  };
  // Two lost answers in a row use up the repeat as well, so the form has to say that it does not
  // know.
  store.loseNextAnswer("cashMove", 2);
  await payIn();
  await sees("This form is not confirmed yet");
  await press("Back");
  // What is booked beside it says nothing of it.
  await press(/^Safe drop/);
  await page.getByLabelText("Amount (R)").fill("5");
  await press("Save");
  await sees("Safe drop recorded");
  await payIn();
  await sees("Pay-in recorded");
  // 10,000 is R100.00 booked once; twice would give 20,000. The form that was opened anew has a
  // move_id of its own, so that id alone could not prevent the second booking.
  expect(store.till.state.cash?.open[0]).toMatchObject({ pay_in: 10_000, drops: 500 });
});

test("a pay-out that is being written down outlasts a cash-up at another screen", async () => {
  const { till } = await openDrawer();
  await press(/^Pay out/);
  await page.getByLabelText("Amount (R)").fill("45,50");
  await page.getByLabelText("Reason").fill("Fuel");
  // Counts exactly the float of R500.00, so the shift closes without a reason while the pay-out
  // form stays open.
  till.run("countDrawer", { kind: "z", total: 50_000 });
  await sees(/^Drawer cashed up/);
  // No shift is open at this moment, so saving first needs a float. The shift that is opened next,
  // from elsewhere, lets it go on.
  await press("Save");
  till.run("openShift", { float: 10_000 });
  await sees("Pay-out recorded");
  // The pay-out lands in the new shift: R100.00 less R45.50.
  await sees("R54.50");
  expect(till.state.cash?.open[0]?.pay_out).toBe(4550);
});

test("cash that was refunded is listed, so that the figures add up to what should be in the drawer", async () => {
  const { till } = await openDrawer();
  const order_id = till.open({}, "BURGER");
  till.run("addPayment", { order_id, method: "cash" });
  till.run("refundPayment", { order_id, method: "cash", amount: 1234, reason: "Cold", approved_by: "Max" });
  await sees("Refunds");
  await sees("R12.34");
});

test("a count survives Back, and a cent's difference needs a reason only at the cash-up", async () => {
  // One cent more than the notes and coins counted below: 3 × R100 and 4 × 500c make R320.00
  // against R320.01.
  const store = await openDrawer({ cash: { default_float: 32001 } });
  await press(/^Check the drawer/);
  await page.getByRole("textbox", { name: "R100" }).fill("3");
  // Half a coin is no count, so it blocks the save.
  await page.getByRole("textbox", { name: "500c" }).fill("4.5");
  await expect.element(button("Save check")).toBeDisabled();
  await page.getByRole("textbox", { name: "500c" }).fill("4");
  await expect.element(button("Float was wrong")).not.toBeInTheDocument();
  await press("Back");
  await press(/^Cash up/);
  await sees("Expected R320.01 · short R0.01");
  await press("Close the shift");
  await sees("Pick a reason for the difference");
  await press("Float was wrong");
  await press("Close the shift");
  await sees("Last cash-up: short R0.01");
  // The check was left by Back and never sent, so the cash-up is the one command, with the figures
  // typed for the check.
  expect(store.commands("countDrawer")).toMatchObject([
    { kind: "z", denominations: { 10000: 3, 500: 4 }, variance_reason: "Float was wrong" },
  ]);
});

test("a tender that is corrected after the cash-up does not change what was expected then", async () => {
  const { till } = await openDrawer({ cash: { default_float: 10_000 } });
  const order_id = till.open({}, "BURGER");
  till.run("addPayment", { order_id, method: "card", terminal_ref: "A1" });
  await press(/^Cash up/);
  await page.getByRole("textbox", { name: "R100" }).fill("1");
  await press("Close the shift");
  await sees("Last cash-up: balanced");
  const payment_id = till.order(order_id).payments[0]?.payment_id;
  till.run("correctTender", {
    order_id,
    payment_id,
    method: "cash",
    reason: "Wrong key",
    approved_by: "Max",
  });
  // The burger's R65.00 now counts as cash, which lifts the shift's own figure from 10,000 to
  // 16,500. The notice keeps to what was counted less its variance, still R100.00.
  await expect.poll(() => till.state.cash?.closed[0]?.expected).toBe(16_500);
  await sees("Expected R100.00, counted R100.00");
});

test("a check whose answer is lost has worked all the same, and the next is recorded anew", async () => {
  const store = await openDrawer();
  const checks = () => store.till.state.cash?.open[0]?.x_counts.map(({ counted }) => counted);
  const countNotes = async () => {
    await press(/^Check the drawer/);
    await page.getByRole("textbox", { name: "R100" }).fill("5");
    await press("Save check");
  };
  store.loseNextAnswer("countDrawer");
  await countNotes();
  await sees("Drawer checked");
  // 5 × R100, recorded once in spite of the lost answer.
  expect(checks()).toEqual([50000]);
  await countNotes();
  // The same figures again are a new check and must not pass for a repeat of the first.
  await expect.poll(checks).toEqual([50000, 50000]);
});

test("a blind count asks for a reason after the agent's refusal, and not after a lost link", async () => {
  const store = await openDrawer({ cash: { blind_count: true } });
  await press(/^Cash up/);
  await expect.element(page.getByText(/Expected|Should be/)).not.toBeInTheDocument();
  store.loseNextAnswer("countDrawer");
  // Nothing is filled in, so the count cannot match the float of R500.00. A blind count does not
  // tell the cashier so; the page learns it from the agent's answer, which is lost this time.
  await press("Close the shift");
  await sees("Lost connection");
  await expect.element(button("Float was wrong")).not.toBeInTheDocument();
  await press("Close the shift");
  await sees("Why is the drawer short or over?");
});

test("card payments without a tip are listed once the store shows that it takes tips", async () => {
  const store = await openDrawer();
  const payByCard = (tip?: number) =>
    store.till.run("addPayment", {
      order_id: store.till.open({}, "BURGER"),
      method: "card",
      terminal_ref: "A1",
      tip,
    });
  payByCard();
  await expect.element(button("Save tip")).not.toBeInTheDocument();
  // The first tip shows that the store takes them, and the earlier payment without one is now
  // listed.
  payByCard(500);
  await sees(/^1 card payment without a tip/);
  await page.getByPlaceholder("Tip (R)").fill("abc");
  await expect.element(button("Save tip")).toBeDisabled();
  await page.getByPlaceholder("Tip (R)").fill("12,50");
  await press("Save tip");
  await sees(/^Tip R12.50 on order #/);
  await expect.element(button("Save tip")).not.toBeInTheDocument();
});

test("tips that are typed from the slips are booked before the shift closes, or keep it open", async () => {
  const { till } = await openDrawer();
  // The first order's tip makes the list appear; the other two orders are the ones to fill in.
  const orders = [500, undefined, undefined].map((tip) => {
    const order_id = till.open({}, "BURGER");
    till.run("addPayment", { order_id, method: "card", terminal_ref: "A1", tip });
    return till.order(order_id);
  });
  // Types key by key into the focused field, as a cashier does, and leaves the focus there.
  const type = async (field: ReturnType<typeof page.getByRole>, text: string) => {
    await field.click();
    await userEvent.keyboard(text);
  };
  const tipOn = (place: number) =>
    page.getByRole("textbox", { name: `Tip on order ${orders[place]?.number}`, exact: true });
  await type(tipOn(1), "15");
  await press(/^Cash up/);
  // Not accepted as an amount, so the cash-up stops at this order and the shift stays open.
  await type(tipOn(2), "1,000");
  await type(page.getByRole("textbox", { name: "R100" }), "5");
  await press("Close the shift");
  await sees(`Tip on order ${orders[2]?.number} · Enter the tip from the card slip`);
  expect(till.state.cash?.open).toHaveLength(1);
  await type(tipOn(2), "10");
  await press("Close the shift");
  await sees("Last cash-up: balanced");
  // The 15 typed before "Cash up" was pressed has come through to the count and is booked as 1500.
  expect(orders.map(({ id }) => till.order(id).payments[0]?.tip)).toEqual([500, 1500, 1000]);
});
