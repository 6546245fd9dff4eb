// Taking money in the built app. Every run ends by looking at the agent's books: what the cashier was told
// must be what was recorded, once.
import { describe, expect, test } from "vitest";
import type { CommandArgs } from "#core";
import { CardTerminal } from "../../demo/peers/card-terminal.ts";
import { approveAsManager, drum, key, middleOf, openTill, press, sees } from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * Each test opens a till of its own with a R110 order and the pay dialog, presses keys as a
 * cashier would, and compares the page with the agent's store. The helpers hand out readers that
 * fetch the order afresh on each call, because the agent changes it while the dialog is open.
 * Tests bend the agent or the card terminal between presses, so most steps first wait for a text
 * or key that proves the last one arrived. Amounts in the store are cents: R110.00 is 11_000.
 */
const app = useApp();

/** The pay dialog, open on a counter order of wings (R75) and, for seat 2, chips (R35). */
async function payingR110() {
  const { agent, page } = await openTill(app);
  await press(page, "Sides");
  await press(page, /^Wings/);
  // The key shows the total once the order has its first line, so the lookup below finds an order
  // id and does not fall back to an empty one.
  await key(page, "Pay R75.00").waitFor();
  const [order_id = ""] = Object.keys(agent.store.state().orders);
  // Runs a command on the agent directly, as another till would. Such commands do not turn up in
  // agent.commands, which the tests use to count what this page sent.
  const elsewhere = (name: string, args?: CommandArgs) => agent.run(name, { order_id, ...args });
  await elsewhere("addLine", { line: { sku: "SD-CHIPS" }, seat: 2 });
  // This label appears when the line added on the agent has reached the page: R75 + R35.
  await press(page, "Pay R110.00");
  const dialog = page.getByRole("dialog", { name: /^Pay order/ });
  const order = () => agent.store.state().orders[order_id];

  return {
    agent,
    page,
    dialog,
    elsewhere,
    payments: () => order()?.payments,

    async split(name: string | RegExp) {
      await press(dialog, "Split bill");
      await press(dialog, name);
    },

    // Waits for the closing message before reading the books. The list must match in length as
    // well as order, so a payment recorded twice fails here; each object names just the fields
    // that matter to the test.
    async expectFinishedWith(...payments: object[]) {
      await sees(page, "paid and sent to the kitchen");
      expect(order()).toMatchObject({ status: "closed", due: 0, payments });
      expect(await dialog.count()).toBe(0);
    },
  };
}

/**
 * Same order, with a terminal joined to the agent and Card chosen. The till's own helpers are
 * passed on beside the terminal.
 */
async function payingOnTerminal() {
  const till = await payingR110();
  const terminal = new CardTerminal(till.agent);
  await press(till.dialog, "Card");
  // Returns once the page waits for the card, so that a reply from the terminal has a charge to
  // answer.
  const start = async (label = "Card R110.00") => {
    await press(till.dialog, label);
    await sees(till.page, "Waiting for the card");
  };
  return { ...till, terminal, start };
}

// Guards against a double tap: the second tap lands where the first key was, and must not hit one
// that takes money.
test.each([
  [1280, 800],
  [1280, 720],
  [1024, 600],
  [390, 844],
])("at %i×%i, what takes money does not lie where the step before was", async (width, height) => {
  const { page } = await openTill(app, {}, { viewport: { width, height } });
  for (const name of ["Sides", /^Wings/]) await press(page, name);
  const lying: unknown[] = [];
  // The narrow screen has one step more, as the order must be opened before it can be paid.
  for (const step of width > 640 ? [/^Pay R/] : [/^View order/, /^Pay R/]) {
    // Measured before the press, since the key may be gone afterwards.
    const { x, y } = await middleOf(key(page, step));
    await press(page, step);
    // Asks the browser for the topmost element at that point, then for the button around it, as
    // the point may lie on a label inside the button.
    const lies = `document.elementFromPoint(${x}, ${y}).closest("button")?.textContent ?? "nothing"`;
    lying.push(await page.evaluate(lies));
  }
  await key(page, /^Take cash/).waitFor();
  for (const button of lying) expect(["nothing", "Cancel"]).toContain(button);
});

describe("cash, slips and QR", () => {
  test("cash with a tip gives its change; too little, or no amount, cannot be taken", async () => {
    const { page, dialog, expectFinishedWith } = await payingR110();
    await press(dialog, "10% R11.00");
    // The first is no amount; the second reads as R120.50 with a decimal comma, R0.50 under the
    // R121.00 due. Enter is tried too, as it could get past a disabled key.
    for (const text of ["lots", "120,5"]) {
      await dialog.getByLabel("Cash received").fill(text);
      await page.keyboard.press("Enter");
      expect(await key(dialog, "Take cash R121.00").isDisabled()).toBe(true);
    }
    await sees(page, "Short R0.50");

    await press(dialog, "R150.00 change R29.00");
    await press(dialog, "Take cash · change R29.00");
    await sees(page, "Tip R11.00 recorded");
    await sees(page, "Change R29.00");
    // The amount leaves out the tip: 11_000 + 1100 + 2900 change makes the 15_000 handed over.
    await expectFinishedWith({ method: "cash", amount: 11_000, tendered: 15_000, tip: 1100, change: 2900 });
  });

  test("three ways: cash, a card slip with a typed tip, and QR", async () => {
    const { page, dialog, split, expectFinishedWith } = await payingR110();
    // R110.00 does not divide by three, so the shares are R36.67, R36.67 and R36.66, and the last
    // one takes up the missing cent.
    await split("Split 3 ways");
    await press(dialog, /^R50\.00/);
    await press(dialog, "Take cash · change R13.33");
    await sees(page, "Change given R13.33");
    await sees(page, "of R73.33 left");

    await press(dialog, "Card");
    await dialog.getByLabel("Tip in rand").fill("5");
    // Four characters with the blanks, two without: blanks do not count towards the length, and
    // below they are cut from the recorded reference.
    await dialog.getByLabel("Slip reference").fill(" 12 ");
    expect(await key(dialog, /^Record card/).isDisabled()).toBe(true);
    await dialog.getByLabel("Slip reference").fill(" 1234 ");
    await press(dialog, "Record card R36.67 + tip R5.00");

    await press(dialog, "QR code");
    await press(dialog, "Zapper");
    await dialog.getByLabel("Payment reference").fill("ZP-77");
    await press(dialog, "Record Zapper R36.66");
    await sees(page, "Zapper payment recorded R36.66");
    await expectFinishedWith(
      { method: "cash", amount: 3667 },
      { method: "card", amount: 3667, tip: 500, terminal_ref: "1234" },
      { method: "qr", amount: 3666, qr_app: "zapper", terminal_ref: "ZP-77" },
    );
  });

  test("by seat, offline: a seat that has paid cannot be picked again", async () => {
    const { agent, page, dialog, split, expectFinishedWith } = await payingR110();
    agent.setStatus({ cloud: "down" });
    await sees(page, "Offline: cash, card and QR work as usual.");
    await split("Seat 2 R35.00");
    await press(dialog, "Take cash R35.00");
    expect(await key(dialog, "Seat 2 paid").isDisabled()).toBe(true);
    // What seat 2 paid is taken off, so the whole bill now asks R110 - R35 = R75.
    await press(dialog, "Whole bill");
    await press(dialog, "Take cash R75.00");
    await expectFinishedWith({ amount: 3500, seat: 2 }, { amount: 7500 });
  });
});

describe("a linked terminal", () => {
  test("cancelled, declined, then approved in two halves, the first with a tip", async () => {
    const { page, dialog, terminal, start, split, expectFinishedWith } = await payingOnTerminal();
    await start();
    // While a charge is on the terminal no other way to pay can be chosen, or the same money could
    // be taken twice.
    expect(await key(dialog, "Cash").isDisabled()).toBe(true);
    await press(dialog, "Cancel on terminal");
    await sees(page, "Card cancelled: Cancelled on the terminal");

    await start();
    await terminal.reply("declined");
    await sees(page, "Card declined: Insufficient funds");

    await split("Split 2 ways");
    // 15% of R55.00 is R8.25, which the key offers as R8.00. The tip belongs to this half alone:
    // the next charge is a bare R55.00.
    await press(dialog, "15% R8.00");
    await start("Card R55.00 + tip R8.00");
    await terminal.reply("approved");
    await sees(page, "Card approved R55.00");
    await start("Card R55.00");
    await terminal.reply("approved");
    await expectFinishedWith({ method: "card", amount: 5500, tip: 800 }, { method: "card", amount: 5500 });
  });

  test("a silent terminal is settled from its slip, also in a dialog opened later", async () => {
    const { agent, page, dialog, terminal, start, expectFinishedWith } = await payingOnTerminal();
    await start();
    await terminal.reply("checking");
    await sees(page, "Checking with terminal");
    await terminal.reply("unknown");
    await press(dialog, "Cancel");
    // The dialog locator looks the dialog up by its name at each use, so it also finds this newly
    // opened one. The unsettled charge still blocks a new one there.
    await press(page, "Pay R110.00");
    expect(await key(dialog, "On the terminal…").isDisabled()).toBe(true);

    await press(dialog, "Slip says declined");
    // Leaving the approval settles nothing, so the slip can still be called approved. The single
    // command counted at the end confirms that none was sent for the declined answer.
    await press(page.getByRole("dialog", { name: "Manager approval" }), "Close");
    await press(dialog, "Slip says approved");
    await sees(page, "Mark card payment APPROVED from the terminal slip.");
    await approveAsManager(page);
    await sees(page, "This order is paid.");
    await press(dialog, "Finish order");
    await expectFinishedWith({ method: "card", amount: 11_000 });
    expect(agent.commands("resolveCardPayment")).toMatchObject([{ approved: true, approved_by: "manager" }]);
  });

  test("a charge that was not recorded is said so, and a second one is asked about first", async () => {
    const { page, dialog, terminal, start, payments } = await payingOnTerminal();
    await start();
    await terminal.reply("unrecorded");
    await sees(page, "The card was charged R110.00, but the order does not show it.");
    // Repeated taps must stop at the question: still one transaction, and no payment on the order.
    await drum(page, "Card R110.00", 1000);
    expect([terminal.transactions().length, payments()]).toEqual([1, []]);

    await press(page, "Charge again");
    await key(dialog, "On the terminal…").waitFor();
    expect(terminal.transactions()).toHaveLength(2);
  });

  test("the card is asked for once, however late the transaction is listed and though the answer is lost", async () => {
    const { agent, page, terminal, split, payments, expectFinishedWith } = await payingOnTerminal();
    await split("Split 2 ways");
    terminal.listingDelayMs = 1500;
    terminal.answer = { with: "approved", afterMs: 1000 };
    // Both halves carry the same label, so taps that go on after the approval at 1000 ms could
    // start the second half. One payment shows that they did not.
    await drum(page, "Card R55.00", 2000);
    await sees(page, "of R55.00 left");
    expect(payments()).toHaveLength(1);

    agent.loseNextAnswer();
    await drum(page, "Card R55.00", 2000);
    await expectFinishedWith({ amount: 5500 }, { amount: 5500 });
    // One start for each half, although the second one's answer was lost.
    expect(agent.commands("startCardPayment")).toHaveLength(2);
  });

  test("an order that grew while the card was on the terminal stays open for the rest", async () => {
    const { page, dialog, terminal, start, elsewhere } = await payingOnTerminal();
    await start();
    await elsewhere("addLine", { line: { sku: "DR-WATER" } });
    await terminal.reply("approved");
    await sees(page, "Card approved R110.00");
    // The water makes it R128, of which R110 is paid. A trial click checks that the key can be
    // pressed without pressing it.
    await key(dialog, "Card R18.00").click({ trial: true });
  });
});

describe("when things go wrong", () => {
  test("a drumming finger on a slow agent takes one share", async () => {
    const { agent, page, split, payments } = await payingR110();
    await split("Split 2 ways");
    agent.delayMs = 600;
    // The taps outlast several 600 ms answers, and the second share has the same label as the
    // first, so a key freed too early would take both.
    await drum(page, "Take cash R55.00", 3500);
    await sees(page, "of R55.00 left");
    await sees(page, "Share 1 of 2 is paid. Next: share 2.");
    expect(payments()).toHaveLength(1);
  });

  test("on a phone, a finger drumming on Pay opens the dialog and takes nothing", async () => {
    const { agent, page } = await openTill(app, {}, { viewport: { width: 390, height: 844 } });
    await press(page, "Sides");
    await press(page, /^Wings/);
    await press(page, /^View order/);
    await drum(page, "Pay R75.00", 2000);
    await key(page, "Take cash R75.00").click({ trial: true });
    expect(agent.commands("addPayment")).toEqual([]);
  });

  test("a lost answer changes nothing: the order shows the payment, and the change is told", async () => {
    const { agent, page, dialog, expectFinishedWith } = await payingR110();
    await press(dialog, /^R200\.00/);
    // The agent records the payment but the page hears no answer, and must learn the outcome from
    // the order itself.
    agent.loseNextAnswer();
    await press(dialog, "Take cash · change R90.00");
    await expectFinishedWith({ amount: 11_000, change: 9000 });
    expect(await page.getByText("timed out").count()).toBe(0);
  });

  test("a payment that timed out is recorded once, as it was taken, though the bill has grown since", async () => {
    const { agent, page, dialog, elsewhere, split, payments } = await payingR110();
    await split("Split 2 ways");
    // Commands wait at the agent until release is called, long enough for the page to give up on
    // the answer.
    const release = agent.holdCommands();
    await press(dialog, "Take cash R55.00");
    await sees(page, "Taken, but not recorded: R55.00 cash");
    // The unrecorded payment must outlive the page. The bill still asks the full R110.00, as the
    // order knows nothing of it.
    await page.reload();
    await press(page, "Orders");
    await press(page, /^#1/);
    await press(page, "Pay R110.00");
    await sees(page, "The last payment is not on the order yet.");

    await elsewhere("addLine", { line: { sku: "SD-CHIPS" } });
    await sees(page, "R145.00");
    // Still the R55.00 that was taken, not half of the new R145.00. Once recorded, it leaves
    // R90.00.
    await press(dialog, "Take cash R55.00");
    release();
    await key(dialog, "Take cash R90.00").waitFor();
    const [first, ...again] = agent.commands("addPayment");
    expect(payments()).toMatchObject([{ payment_id: first?.payment_id, amount: 5500 }]);
    // Any repeat must carry the same payment_id and amount as the first, which is how the agent
    // can tell it from a new payment.
    for (const args of again) expect(args).toEqual(first);
  });

  test("the link is lost while paying: the cashier waits, and the sale ends when it is back", async () => {
    const { agent, page, dialog, payments, expectFinishedWith } = await payingR110();
    await press(dialog, /^R200\.00/);
    const release = agent.holdCommands();
    await press(dialog, "Take cash · change R90.00");
    // The command must have reached the agent before the link goes. It is then released with the
    // link down, so the payment is recorded but its answer cannot arrive.
    await expect.poll(() => agent.commands("addPayment")).toHaveLength(1);
    agent.goAway();
    release();
    await sees(page, "No connection to this till.");
    await expect.poll(payments).toHaveLength(1);

    await agent.start();
    await expectFinishedWith({ amount: 11_000, change: 9000 });
    // Back on the link, the page finishes from the order's state without sending the payment
    // again.
    expect(agent.commands("addPayment")).toHaveLength(1);
  });

  test("another till pays a part, then the rest, then closes the order: the dialog follows", async () => {
    const { agent, page, dialog, elsewhere } = await payingR110();
    await elsewhere("addPayment", { method: "cash", amount: 1000 });
    await key(dialog, "Take cash R100.00").waitFor();
    // Without an amount the payment covers all that is left, here R100.00.
    await elsewhere("addPayment", { method: "cash" });
    await key(dialog, "Finish order").waitFor();
    await elsewhere("sendOrder");
    await elsewhere("closeOrder");
    await key(dialog, /^Take cash/).waitFor();
    await sees(page, "This order is paid.");
    expect(await key(dialog, /^Take cash/).isDisabled()).toBe(true);
    expect(agent.commands("addPayment")).toEqual([]);
  });
});
