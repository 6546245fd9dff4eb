/*
 * Sends commands to a till's agent through `runCommand` and checks what is stored, folded or
 * refused. Each case makes its own till and, where it needs an order, puts one on it directly
 * before the command under test goes in. Refusals come from different steps on the way: who is
 * asking, what a screen may say, the command itself, the check of its drafts, and the store.
 * Signing, saving, staff list and sessions are set per till.
 */
import { expect, it } from "vitest";
import type { CommandArgs } from "../commands/context.ts";
import { customerIdForPhone } from "../customers/phone.ts";
import { canonicalJson } from "../events/canonical-json.ts";
import type { EventEnvelope } from "../events/envelope.ts";
import { ulidTime } from "../events/ulid.ts";
import { minuteMs } from "../formats/days.ts";
import { ApprovalTokens } from "../roles/approvals.ts";
import { testDay } from "../testing/events.ts";
import { testStaff } from "../testing/peers.ts";
import { till } from "../testing/till.ts";
import { recordDrafts } from "./record-drafts.ts";
import { runCommand } from "./run-command.ts";
import { OperatorSessions } from "./sessions.ts";

/**
 * With no `origin` this counts as sent from a screen. Ann is believed only where the till has no
 * staff list; elsewhere the name has to come from a session.
 */
const request = (name: string, args: CommandArgs = {}) => ({ name, args, staff: "Ann" });

it("stamps, signs and stores before it folds", async () => {
  const t = till({ delivery_fee: 3500 });
  const saved: EventEnvelope[] = [];
  t.agent.sign = async ({ seq }) => `signed ${seq}`;
  t.agent.save = (events) => {
    // An order seen here would mean that folding came before storing. The expectation would then
    // fail inside `save`, and the command with it.
    expect(t.state.orders).toEqual({});
    saved.push(...events);
  };
  const delivery = { channel: "phone", service: "delivery", customer: { address: "1 Main Rd" } };
  const { events, order_id = "" } = await runCommand(
    t.agent,
    request("openOrder", { ...delivery, delivery_fee: 1000 }),
  );
  const stamp = {
    device: "till-1",
    store: "store-1",
    business_day: testDay,
    device_time: t.now,
    cfg: 1,
    v: 1,
  };
  expect(events).toMatchObject([2, 3].map((seq) => ({ ...stamp, seq, sig: `signed ${seq}` })));
  expect(saved).toEqual(events);
  // The 1000 sent with the order goes before the catalogue's 3500, and without lines the fee is
  // the whole total.
  expect(t.order(order_id).total).toBe(1000);
});

it("refuses when the store fails, and goes on without a gap", async () => {
  const t = till({}, { save: () => Promise.reject(new Error("Disk full")) });
  await expect(runCommand(t.agent, request("openOrder"))).rejects.toThrow("Disk full");
  expect(t.state.orders).toEqual({});
  t.agent.save = undefined;
  // The refused attempt must not use up its number: the next event gets 2, not 3.
  expect((await runCommand(t.agent, request("openOrder"))).events).toMatchObject([{ seq: 2 }]);
});

it("runs commands in turns, however slow the signing", async () => {
  const t = till({}, { sign: () => new Promise((resolve) => setTimeout(resolve, 5, "slow")) });
  const pay = request("addPayment", { order_id: t.open({}, "COLA"), method: "cash" });
  // Both are sent before either is signed. The second is decided only once the first is folded,
  // and finds nothing left to pay; decided side by side, both would be recorded.
  const answers = await Promise.allSettled([runCommand(t.agent, pay), runCommand(t.agent, pay)]);
  expect(answers).toMatchObject([{ status: "fulfilled" }, { reason: { message: "Nothing due" } }]);
});

it("speaks of its own store's money, and files phone numbers under its country", async () => {
  const regional = { country: "GB", currency: "GBP", locale: "en-GB" };
  const t = till({ hq: { regional } });
  const pay = request("addPayment", { order_id: t.open({}, "COLA"), method: "card", amount: 99_900 });
  await expect(runCommand(t.agent, pay)).rejects.toThrow(/£/);
  expect(customerIdForPhone("07700 900101")).toBe(customerIdForPhone("+44 7700 900101"));
});

it("records nothing of an unknown command, of a draft that would be quarantined, or of an event it holds", async () => {
  const t = till();
  const order_id = t.open({ channel: "table", table: "1" }, "COLA");
  const [held] = t.run("addPayment", { order_id, method: "cash" });
  const before = t.state;
  // Plain objects inherit a `constructor`, so a careless lookup in a table of commands would find
  // one.
  await expect(runCommand(t.agent, request("constructor"))).rejects.toThrow("Unknown command constructor");
  // An empty name is not an absent one. Without a staff list it is passed on as it is, not
  // replaced by the device's name, until the check of the drafts refuses it.
  const nameless = { ...request("clearTable", { order_id }), staff: "" };
  await expect(runCommand(t.agent, nameless)).rejects.toThrow('Nothing was recorded: "by" is missing');
  expect(
    await recordDrafts(t.agent, () => [{ type: "OrderClosed", v: 1, data: { order_id }, id: held?.id }]),
  ).toEqual([]);
  expect(t.state).toBe(before);
});

it("refuses notes that would overflow the stack of whoever signs them", async () => {
  const t = till({}, { sign: canonicalJson });
  // `Array.from` fills the places with undefined, so `reduce` visits them all and nests 50,000
  // objects. It would skip the holes of `new Array(50_000)`.
  const notes = Array.from({ length: 50_000 }).reduce((inner) => ({ inner }), {});
  const order = { source: "web", ref: "1", lines: [{ sku: "COLA" }], customer: { notes } };
  for (const name of ["openOrder", "ingestAggregatorOrder"]) {
    const sent = runCommand(t.agent, { ...request(name, order), origin: "agent" });
    await expect(sent).rejects.toThrow('Nothing was recorded: "customer" is missing, too long or not valid');
  }
});

it("names nobody whom a message only claims to be", async () => {
  const t = till({}, { guard: { people: testStaff, approvals: new ApprovalTokens() } });
  const order_id = t.open({}, "BURGER");
  t.run("addPayment", { order_id, method: "cash" });
  // Both `staff` and `operator_id` claim to be Max. With a staff list and no session neither
  // counts, nor does the Ann of `request`: the event carries the device's name.
  const claim = { order_id, reason: "Cold", code: "COLA", staff: "Max", operator_id: "max" };
  await expect(runCommand(t.agent, request("refundPayment", claim))).rejects.toThrow(/manager/i);
  const { events } = await runCommand(t.agent, request("setAvailability", claim));
  expect(events).toMatchObject([{ data: { by: "till-1" } }]);
  const punched = await runCommand(t.agent, request("clockIn", { staff_id: "ann", staff_name: "Max" }));
  expect(punched.events).toMatchObject([{ data: { staff: "ann", name: "Ann" } }]);
});

it("books nothing for an operator whose session another agent began", async () => {
  const guard = { people: testStaff, approvals: new ApprovalTokens() };
  const t = till({}, { guard, sessions: new OperatorSessions(() => t.now) });
  // A token of the right form, but these sessions are not the agent's, and each instance knows
  // only the tokens it began.
  const operator_session = new OperatorSessions(() => t.now).begin(testStaff[0]);
  for (const claim of [{ operator_session }, { operator_id: "ann" }]) {
    const sent = request("setAvailability", { code: "COLA", staff: "Ann", ...claim });
    await expect(runCommand(t.agent, sent)).rejects.toThrow("Sign in on the till first");
  }
});

it("fires a course that a till with a faster clock held, but follows no broken clock", () => {
  const t = till();
  const start = t.now;
  // One till plays three devices in turn, so they share a log and no events have to be passed
  // between them.
  const asTill = (device: string, now: number) => {
    t.agent.device = device;
    t.now = now;
  };
  asTill("broken", start + 60 * minuteMs);
  t.open();
  asTill("fast", start + 2 * minuteMs);
  const order_id = t.open({ channel: "table", table: "1" });
  t.add(order_id, "BURGER", { course: 2 });
  t.run("sendOrder", { order_id, hold_courses: [2] });
  asTill("slow", start);
  const [fired] = t.run("fireCourse", { order_id, course: 2 });
  expect(t.state.tickets).not.toEqual([]);
  expect(fired?.device_time).toBe(start);
  // The id has to sort after the hold, made 2 minutes ahead, although the slow till's own time is
  // `start`. Staying under 3 minutes shows that the clock an hour ahead was not followed.
  expect(ulidTime(fired?.id ?? "")).toBeLessThan(start + 3 * minuteMs);
});

it("takes a screen's word for money that a guest has paid elsewhere only with its reference", async () => {
  const t = till();
  const pay = (args: CommandArgs) =>
    runCommand(t.agent, request("addPayment", { order_id, amount: 8500, charged: true, ...args }));
  const order_id = t.open({}, "COLA");
  // Without a reference `charged` is dropped, and 8500 is then too much for a COLA of 2000.
  await expect(pay({ method: "card" })).rejects.toThrow("card payment is more than");
  // Both tills were told of it.
  for (const _ of ["till-1", "till-2"]) await pay({ method: "qr", qr_app: "zapper", terminal_ref: "Z-1" });
  expect(t.order(order_id).payments).toMatchObject([{ method: "qr", qr_app: "zapper", amount: 8500 }]);
  // Cash is not paid outside the till, so the reference does not help and `charged` is dropped
  // again.
  await expect(pay({ method: "cash", terminal_ref: "Z-1" })).rejects.toThrow("Nothing due");
});

/**
 * `verified` is for the agent to say. It is removed from a screen's arguments, which leaves the
 * voucher unchecked.
 */
const checkedVoucher = { redemption_id: "r", code: "123456789015", amount: 500, verified: true };

it.each<[string, CommandArgs, string]>([
  ["redeemVoucher", checkedVoucher, "The voucher could not be checked online"],
  ["issueVouchers", { codes: {} }, `This screen can't do "issueVouchers"`],
  ["ingestAggregatorOrder", { source: "web", ref: "1", lines: [{ sku: "COLA" }] }, "This screen can't do"],
  ["setAggregatorStatus", { status: "cancelled" }, "This screen can't do"],
  ["applyTablePayment", { pay_id: "p", amount: 500 }, "Payments at the table arrive from the cloud only"],
  ["addPayment", { method: "voucher" }, "Redeem the voucher by its number"],
  ["addPayment", { method: "aggregator" }, "Online payments arrive from the cloud only"],
  ["addPayment", { method: "cash", payment_id: "online:1" }, "Online payments arrive from the cloud only"],
  ["addPayment", { method: "cash", payment_id: "x-PREPAID" }, "Online payments arrive from the cloud only"],
  ["redeemVoucher", { ...checkedVoucher, redemption_id: "tablepay:1" }, "Online payments arrive"],
  ["chargeAccount", { account_id: "acme", posting_id: "x-DEPOSIT" }, "Online payments arrive"],
  ["openOrder", { payment_flow: "prepaid" }, "Prepaid orders arrive from the cloud only"],
  ["openOrder", { channel: "web" }, "Prepaid orders arrive from the cloud only"],
  ["closeDay", { force: true }, "1 order(s) still open"],
])("takes %s %j from the agent, but not from a screen", async (name, args, refusal) => {
  const t = till({ hq: { accounts: { list: [{ id: "acme", name: "Acme", balance: 0 }] } } });
  // Every row gets an open order. It is also what stops `closeDay` once a screen's `force` has
  // been removed.
  const sent = request(name, { order_id: t.open({}, "COLA"), ...args });
  await expect(runCommand(t.agent, sent)).rejects.toThrow(refusal);
  // The same request on the same till, so only `origin` can make the difference.
  await runCommand(t.agent, { ...sent, origin: "agent" });
});
