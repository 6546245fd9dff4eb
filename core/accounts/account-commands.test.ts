/*
 * Tests the balance sum by itself with hand-made postings, and both account commands through a
 * test till. The store helper gives each test a fresh till with one open order, and balance
 * rereads the till's state, so it shows what a command has just posted. Refusals are matched on
 * their wording, so rewording a message in the commands breaks these tests.
 */
import { describe, expect, it } from "vitest";
import type { HqSettings } from "../catalog/hq-settings.ts";
import { draftEvent } from "../events/envelope.ts";
import type { AccountPosting } from "../orders/till-state.ts";
import { testCatalog } from "../testing/catalog.ts";
import { till } from "../testing/till.ts";
import { accountBalance } from "./account-balance.ts";

/**
 * Club has 1000 cents of room left, firm has no limit but needs a reference, and held leaves out
 * its limit, which reads as null.
 */
const list = [
  { id: "club", name: "Club", balance: 9000, limit: 10000 },
  { id: "firm", name: "Firm", balance: 0, limit: null, ref_required: true },
  { id: "held", name: "Held", balance: 500, on_hold: true },
];

/**
 * The empty vv and the absent as_of mean that head office has counted nothing, so a charge made in
 * a test shows in the balance at once.
 */
function store(hq: HqSettings = { accounts: { list, vv: {} } }) {
  const t = till({ hq });
  const balance = (id: string) => accountBalance(t.agent.catalog, t.state, id);
  return { t, balance, order_id: t.open({}, "COLA") };
}

describe("accountBalance", () => {
  // The time follows from seq, so an as_of of 60 takes in seq 6 and leaves out seq 7.
  const posting = (
    kind: AccountPosting["kind"],
    amount: number,
    device: string,
    seq: number,
  ): AccountPosting => ({
    id: `${device}-${seq}`,
    account: "club",
    kind,
    amount,
    device,
    seq,
    at: seq * 10,
  });
  // Each amount has a different size, so a wrong total shows which posting was wrongly counted or
  // left out.
  const account_postings = [
    posting("charge", 1, "a", 5),
    posting("charge", 20, "a", 6),
    posting("payment", 300, "b", 1),
    posting("refund", 4000, "a", 7),
  ];

  // With vv, only seq 5 of device a is counted, although as_of 1000 lies after all four postings:
  // 9000 + 20 - 300 - 4000 = 4720. Without vv the time decides, and only the refund at 70 is later
  // than 60, which leaves 5000.
  it.each([
    [{ vv: { a: 5 }, as_of: 1000 }, 9000 + 20 - 300 - 4000],
    [{ as_of: 60 }, 9000 - 4000],
  ])("adds what head office has not counted by %j", (counted, balance) => {
    const catalog = testCatalog({ hq: { accounts: { list, ...counted } } });
    expect(accountBalance(catalog, { account_postings }, "club")).toMatchObject({
      balance,
      available: 10000 - balance,
    });
  });

  it("has no limit for an account without one, and nothing for an unknown one", () => {
    const { balance } = store();
    expect(balance("firm")).toMatchObject({ limit: null, available: null });
    expect(balance("nobody")).toEqual({ balance: 0, limit: null, available: null, account: null });
  });
});

describe("chargeAccount", () => {
  it("pays the whole due past the limit once approved, and only once", () => {
    const { t, balance, order_id } = store();
    // The source "gift" is not a known one, so it is dropped from the event and missing from the
    // expected data.
    const args = { order_id, account_id: "club", approved_by: "Max", posting_id: "p1", source: "gift" };
    expect(t.run("chargeAccount", args)[0]?.data).toEqual({
      posting_id: "p1",
      account: "club",
      name: "Club",
      kind: "charge",
      amount: 2000,
      order_id,
      by: "Ann",
      approved_by: "Max",
      over_limit: 1000,
    });
    // The order has nothing due by now, so this gives an empty list only because the repeat is
    // looked for before the order is checked.
    expect(t.run("chargeAccount", args)).toEqual([]);
    expect([t.order(order_id).due, balance("club").balance]).toEqual([0, 11000]);

    // The charge's posting id serves as the payment id here. The refund takes the balance from
    // 11000 to 10500.
    t.run("refundPayment", { order_id, payment_id: "p1", amount: 500, reason: "Cold", approved_by: "Max" });
    expect(balance("club").balance).toBe(10500);
  });

  // Each row changes the same valid call. The last changes nothing: 2000 on top of 9000 passes the
  // limit of 10000 by 1000.
  it.each([
    [{ order_id: "none" }, "Order not found"],
    [{ account_id: "none" }, "Pick the customer account"],
    [{ account_id: "held" }, "Held is on hold. Take another payment, or ask head office."],
    [{ amount: 0 }, "Amount must be a positive number of cents"],
    [{ amount: 2001 }, "That is more than the R20.00 due"],
    [{ account_id: "firm", ref: "  " }, "Firm needs an order number or the name of who signed"],
    [{}, "Over the credit limit by R10.00 (owes R90.00 of R100.00). A manager must approve."],
  ])("refuses %j", (args, refusal) => {
    const { t, order_id } = store();
    expect(() => t.run("chargeAccount", { order_id, account_id: "club", ...args })).toThrow(refusal);
  });

  it("looks at the order before the account", () => {
    const { t, order_id } = store({});
    expect(() => t.run("chargeAccount", { order_id })).toThrow(
      "This store has no customer accounts. Head office adds them in HQ.",
    );
    // This store has no accounts either, yet the refusal is about the order, which proves the
    // sequence of the checks.
    const prepaid = t.open({ channel: "web", external: { source: "web" } });
    expect(() => t.run("chargeAccount", { order_id: prepaid })).toThrow(
      "Prepaid orders were paid on their own channel",
    );
  });
});

describe("receiveOnAccount", () => {
  it("takes cash once, into the drawer that it was put in, also from an account on hold", () => {
    const { t, balance } = store();
    t.record([draftEvent("ShiftOpened", { shift_id: "s", drawer: "till-2", float: 0, by: "Bo" })]);
    const args = {
      account_id: "held",
      amount: 5000,
      method: "cash",
      tendered: 5500,
      drawer: "till-2",
      source: "topup",
      posting_id: "p",
    };
    // The refused try posts nothing, so the same posting id still works below.
    expect(() => t.run("receiveOnAccount", { ...args, tendered: 4999 })).toThrow(
      "Cash given is less than the amount",
    );
    expect(t.run("receiveOnAccount", args)[0]?.data).toMatchObject({
      kind: "payment",
      change: 500,
      source: "topup",
    });
    expect(t.run("receiveOnAccount", args)).toEqual([]);
    // The account goes from 500 owed to 4500 held for the customer. The drawer expects the 5000
    // paid, not the 5500 handed over.
    expect([balance("held").balance, t.state.cash?.open[0]?.expected]).toEqual([-4500, 5000]);
  });

  // The first row names no method, so it also shows that the amount is checked first.
  it.each([
    [{ amount: 1.5 }, "Enter the amount paid"],
    [{ method: "qr" }, "Pick cash or card"],
    [{ method: "cash" }, "Open a shift on this drawer first (Cash → Open shift)"],
    [{ method: "card", terminal_ref: "" }, "Card payment needs the terminal reference"],
  ])("refuses %j", (args, refusal) => {
    expect(() => store().t.run("receiveOnAccount", { account_id: "club", amount: 100, ...args })).toThrow(
      refusal,
    );
  });
});
