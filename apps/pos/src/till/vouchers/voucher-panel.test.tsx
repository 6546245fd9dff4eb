/*
 * Renders the panel in a browser on top of a test store whose head office gives canned answers,
 * goes offline, or holds or loses an answer on request. The tests open a fresh panel on a
 * one-burger order, type a number as a cashier would and press keys by their visible names. What
 * counts is then read from the callbacks, the commands sent and the order's discounts. The amount
 * that this seat has to pay is a signal, so a test can change it while the panel is up.
 */
import { createSignal } from "solid-js";
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { approvalForgotten, luhnCheckDigit } from "#core";
import { testStaff } from "#core/testing";
import { press, testStore } from "#test-store";
import { VoucherPanel } from "./voucher-panel.tsx";

/**
 * Eleven digits and their Luhn digit, which is 6 here, make the twelve at which the form starts to
 * judge a number.
 */
const code = `10000000001${luhnCheckDigit("10000000001")}`;
/**
 * Cents: R10.00 is left of R500.00, so the balance is what limits a payment.
 */
const gift = { code, kind: "gift", value: 50_000, balance: 1000 };
const numberField = () => page.getByPlaceholder("Voucher number");

function openPanel() {
  const store = testStore({ staff: testStaff, operator: "ann" });
  store.headOffice.online = true;
  store.headOffice.answers["voucher.check"] = gift;
  const orderId = store.till.open({ channel: "counter" }, "BURGER");
  const order = () => store.till.order(orderId);
  const [share, setShare] = createSignal(order().due);
  const [onPaid, onDone] = [vi.fn(), vi.fn()];
  store.render(() => <VoucherPanel orderId={orderId} amount={share} onPaid={onPaid} onDone={onDone} />);
  return { store, order, setShare, onPaid, onDone };
}

async function enter(number: string): Promise<void> {
  await numberField().fill(number);
  await userEvent.keyboard("{Enter}");
}

/** The button rests for a moment after it has appeared. */
async function pressRested(name: string): Promise<void> {
  await expect.element(page.getByRole("button", { name })).not.toHaveAttribute("aria-disabled");
  await press(name);
}

test("a gift voucher pays what its button says, once, though the answer is lost, and not for another seat", async () => {
  const { store, order, setShare, onPaid } = openPanel();
  const { due } = order();
  store.headOffice.answers["voucher.redeem"] = { kind: "gift", amount: 1000, balance: 0 };
  await enter(code);
  // R25.00 is more than the balance, so the share is 1000 cents, and both the button and the
  // command must say so.
  await page.getByLabelText("Amount to take off the voucher").fill("25");
  store.loseNextAnswer("redeemVoucher");
  await pressRested("Pay R10.00 with the voucher");
  await expect.poll(() => onPaid.mock.calls).toEqual([[1000, due]]);
  expect(store.commands("redeemVoucher")).toMatchObject([{ code, amount: 1000 }]);
  await expect.element(numberField()).toHaveValue("");

  // Its own seat has paid.
  setShare(0);
  await enter(code);
  // With nothing wanted from this seat the message has no bracket about buying a gift voucher;
  // `exact` tells the two wordings apart.
  await expect
    .element(page.getByText("Nothing on this order that a voucher can pay.", { exact: true }))
    .toBeVisible();
});

test("a wrong check digit is never sent, and a late answer does not stand beside another number", async () => {
  const { store } = openPanel();
  // Only the last digit differs, and the remainder turns a 9 into 0, so the number stays twelve
  // digits long.
  await enter(`${code.slice(0, 11)}${(Number(code[11]) + 1) % 10}`);
  await expect.element(page.getByText("That number does not add up")).toBeVisible();
  expect(store.sent()).toEqual([]);

  const release = store.hold("checkVoucher");
  await enter(code);
  // Typing cancels the check under way, so the held answer finds itself overtaken when it is
  // released.
  await numberField().fill("2000");
  release();
  await expect.poll(() => store.headOffice.asked("voucher.check")).toHaveLength(1);
  await press("1");
  await expect.element(page.getByText("Type the number")).toBeVisible();
});

test("when head office goes in the middle, a manager accepts the voucher under the same id", async () => {
  const { store, order, onDone } = openPanel();
  store.headOffice.answers["voucher.check"] = { code, kind: "promo", promo_kind: "percent", value: 12.5 };
  await enter(code);
  await pressRested("Apply the discount");
  await press("% off");
  // A comma before three digits is neither 1.25 nor 1250 here: the form takes the unreadable text
  // as 0 and complains before it asks a manager.
  await page.getByPlaceholder("Percent off").fill("1,250");
  await pressRested("Accept with a manager");
  await expect.element(page.getByText("Enter what the voucher is worth")).toBeVisible();

  await page.getByPlaceholder("Percent off").fill("12,5");
  await press("Accept with a manager");
  await store.approve("9999");
  await expect.poll(() => onDone).toHaveBeenCalledOnce();
  // The discount must carry the id of the first command, sent before the manager came into it.
  const discount_id = store.commands("redeemVoucher")[0]?.redemption_id;
  expect(order().discounts).toMatchObject([{ discount_id, kind: "percent", value: 12.5 }]);
});

test("no manager is fetched for an unchecked gift voucher once nothing is left to pay", async () => {
  const { store, setShare } = openPanel();
  store.headOffice.online = false;
  await enter(code);
  await page.getByPlaceholder(/^Amount to use/).fill("10");
  // The typed R10 still stands, but the payable amount is now 0, which the form's `allowed` looks
  // at.
  setShare(0);
  await pressRested("Accept with a manager");
  await expect.element(page.getByText("Nothing on this order that a voucher can pay.")).toBeVisible();
  await expect.element(page.getByRole("dialog", { name: "Manager approval" })).not.toBeInTheDocument();
});

test("an unchecked percentage is not taken off food that came while the manager was asked again", async () => {
  const { store, order } = openPanel();
  store.headOffice.online = false;
  await enter(code);
  await press("% off");
  await page.getByPlaceholder("Percent off").fill("50");
  // The first approval is refused as forgotten, so the manager is asked a second time, and the
  // cola arrives during that second wait.
  store.refuse("redeemVoucher", approvalForgotten);
  await pressRested("Accept with a manager");
  await store.approve("9999");
  await expect.element(page.getByText(approvalForgotten)).toBeVisible();
  store.handle("redeemVoucher");
  store.till.add(order().id, "COLA");
  await store.approve("9999");
  await expect.element(page.getByText(/^Items were added to this order meanwhile/)).toBeVisible();
  expect(order().discounts).toEqual([]);
});
