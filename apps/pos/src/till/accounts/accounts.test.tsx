/*
 * Drives the account charge and the account payment screens in a real browser page against a test
 * store, and checks that money is booked exactly once when answers are late or lost. Each test
 * replaces or holds back a command of the till, fails what is pending to imitate a broken
 * connection, and then lets commands through again. Results are read both from the texts on screen
 * and from the till's own order.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import type { CommandArgs } from "#core";
import { testStaff } from "#core/testing";
import { failPendingCommands } from "#frame/agent/agent-command.ts";
import { agentMirror } from "#frame/agent/mirrors.ts";
import { press, testStore } from "#test-store";
import { accountPayments } from "../money/account-payments.ts";
import { AccountCharge } from "./account-charge.tsx";
import { CustomerAccounts } from "./customer-accounts.tsx";

/**
 * Acme has 1000 cents left under its limit. The sums expected below all start from this balance of
 * 99000.
 */
const catalog = {
  hq: { accounts: { list: [{ id: "acme", name: "Acme", balance: 99_000, limit: 100_000 }] } },
};

// A charge of 3000 against the 1000 still available is 20.00 too much, which the panel already
// says before anything is sent.
test("a charge over the credit limit waits for a manager, and can be tried again after Cancel", async () => {
  const store = testStore({ catalog, staff: testStaff, operator: "ann" });
  const orderId = store.till.open({ channel: "counter" }, "BURGER");
  const onPaid = vi.fn();
  store.render(() => <AccountCharge orderId={orderId} amount={() => 3000} onPaid={onPaid} />);
  await press(/^Acme/);
  await expect.element(page.getByText("(over by R20.00: a manager approves)")).toHaveClass("error");

  await press("Charge R30.00 to Acme");
  const reason =
    "Over the credit limit by R20.00 (owes R990.00 of R1000.00). A manager approves charging it anyway.";
  await expect.element(page.getByText(reason)).toBeVisible();
  // Dismissing the question must leave the order unpaid and the button usable, so the same charge
  // is pressed again before the manager's code is given.
  await press(/^(Cancel|Close)$/);
  await press("Charge R30.00 to Acme");
  await store.approve("9999");
  await expect.poll(() => onPaid).toHaveBeenCalledOnce();
  expect(store.till.order(orderId).paid).toBe(3000);
});

// These accounts have no limit, so no manager's question comes between the press and the booking.
test("of two guests' accounts, neither takes the other's place when the first answer is lost", async () => {
  const list = ["Acme", "Zoo"].map((name) => ({ id: name, name, balance: 0 }));
  const store = testStore({ catalog: { hq: { accounts: { list } } } });
  const orderId = store.till.open({ channel: "table", table: "4" }, "BURGER");
  store.render(() => <AccountCharge orderId={orderId} amount={() => 2000} onPaid={() => {}} />);
  const asked: CommandArgs[] = [];
  // Keeps the arguments for replaying later and never answers, so the charge stays pending until
  // it is failed by hand.
  store.handle("chargeAccount", (args) => {
    asked.push(args);
    return new Promise(() => {});
  });
  await press(/^Acme/);
  await press("Charge R20.00 to Acme");
  failPendingCommands("Lost connection to this till");

  store.handle("chargeAccount");
  await press(/^Zoo/);
  await press("Charge R20.00 to Zoo");
  // Exactly 2000 at this point shows that the charge to Acme was not sent along with the one to
  // Zoo.
  await expect.poll(() => store.till.order(orderId).paid).toBe(2000);
  // The agent that was cut off had booked it.
  store.till.run("chargeAccount", asked[0]);
  // The late booking of Acme's charge must appear as a second payment. Had both been sent under
  // one id, the replay would count as a repeat of Zoo's and be missing here.
  expect(store.till.order(orderId).payments).toMatchObject([{ account: "Zoo" }, { account: "Acme" }]);
});

test("a payment repeated after a time-out counts once, and one that nobody heard of is not lost", async () => {
  const store = testStore({ catalog });
  store.render(() => <CustomerAccounts onClose={() => {}} />);
  await press(/^Acme/);
  await page.getByPlaceholder("Amount paid (R)").fill("100");
  await page.getByLabelText("Cash given (R), if more").fill("150");

  // The first press is held back and then failed, and the second repeats it before the release.
  // The balance falls from 990.00 to 890.00, so one payment of 100.00 was counted although two
  // were sent.
  const release = store.hold("receiveOnAccount");
  await press("Cash R100.00");
  failPendingCommands("receiveOnAccount timed out");
  await press("Cash R100.00");
  release();
  await expect.element(page.getByText("R100.00 received from Acme · change R50.00")).toBeInTheDocument();
  await expect.element(page.getByText("Owes R890.00 · limit R1000.00")).toBeVisible();

  // One that never arrived is booked by itself once an agent hears again, and leaves nothing for the next.
  const takeInVain = async () => {
    store.handle("receiveOnAccount", () => new Promise(() => {}));
    await page.getByPlaceholder("Amount paid (R)").fill("50");
    await page.getByLabelText("Cash given (R), if more").fill("200");
    await press("Cash R50.00");
    failPendingCommands("receiveOnAccount timed out");
    // Waits until the failure has been recorded; the steps after this depend on a payment that is
    // kept as unanswered.
    await expect.poll(() => accountPayments.of("acme")?.state).toBe("unanswered");
  };
  await takeInVain();
  // A second customer's money does not take its place.
  await page.getByPlaceholder("Amount paid (R)").fill("70");
  await press("Cash R70.00");
  // The 50.00 is still the one waiting, not the 70.00 just pressed. The later balance of 840.00 is
  // 890.00 less 50.00 and confirms that the 70.00 was never booked.
  expect(accountPayments.of("acme")?.args.amount).toBe(5000);
  // Another till's, which has no open drawer of its own.
  store.till.agent.device = "till-2";
  store.handle("receiveOnAccount");
  await expect.element(page.getByText("R50.00 received from Acme · change R150.00")).toBeInTheDocument();
  // The device goes back to the first till before the second round, which needs its open drawer.
  store.till.agent.device = "till-1";
  await expect.element(page.getByText("Owes R840.00 · limit R1000.00")).toBeVisible();

  // Also after a while without any state, as when the app starts, and on the next day.
  await takeInVain();
  // The payment must outlive the loss of the state and the change of business day. It is then sent
  // without a press, which takes the balance from 840.00 to 790.00 and leaves nothing waiting for
  // the account.
  agentMirror.forgetState();
  store.holdState()();
  store.till.run("closeDay", { approved_by: "Max" });
  store.till.run("openDay", { business_day: "2099-01-01" });
  store.handle("receiveOnAccount");
  await expect.poll(() => accountPayments.of("acme")).toBeUndefined();
  await expect.element(page.getByText("Owes R790.00 · limit R1000.00")).toBeVisible();
});
