import { afterEach, expect, it, vi } from "vitest";
import type { Catalog } from "../../catalog/catalog.ts";
import type { CommandArgs } from "../../commands/context.ts";
import type { EventEnvelope } from "../../events/envelope.ts";
import { minuteMs } from "../../formats/days.ts";
import { ApprovalTokens } from "../../roles/approvals.ts";
import { aggregatorOrderId } from "../../sales/outside-orders/platform-offers.ts";
import { testDay } from "../../testing/events.ts";
import { TestHeadOffice, TestPrinter, testStaff } from "../../testing/peers.ts";
import { type TillOptions, till } from "../../testing/till.ts";
import { dispatchTo, foldIntoTables, statusOfTables } from "../agent-table.ts";
import { foldForeignEvents } from "../record-drafts.ts";
import { runOrRefuse } from "../run-command.ts";
import { OperatorSessions } from "../sessions.ts";
import type { IncomingOffer } from "./offers.ts";
import { storeTables } from "./store-tables.ts";

/**
 * Builds one till with all its tables. `t` reaches the till beneath them, so t.run and t.open
 * prepare orders without passing through the tables' handlers, while `send` takes the way a screen
 * takes.
 */
function store(catalog: Partial<Catalog> = {}, options: TillOptions = {}) {
  const t = till(catalog, options);
  const [headOffice, printer] = [new TestHeadOffice(), new TestPrinter()];
  // Looks at the PIN alone and ignores the role it is asked for, so a test of roles rests on the
  // handler's own check.
  const matchPin = (pin: string) => testStaff.find((person) => person.pin === pin);
  const tables = storeTables(t.agent, { headOffice, printer, matchPin });
  // Without this hook the tables would not hear of recorded events, and whatever waits for an
  // order to open or end would stay waiting.
  t.agent.folded = (events) => foldIntoTables(tables.all, events);
  const dispatch = dispatchTo(tables.all, runOrRefuse(t.agent));
  // Being async, it turns a refusal thrown at once into a rejected promise, so every test can use
  // `rejects`.
  const send = async (name: string, args: CommandArgs = {}) => dispatch(name, args);
  return { t, headOffice, printer, ...tables, send, status: () => statusOfTables(tables.all) };
}

const phone = "0821234567";
const code = "123456789015";

// Put back even when a test fails halfway, else the tests after it would run on a clock that
// stands still.
afterEach(() => vi.useRealTimers());

it("checks PINs, and takes the operator from a live session alone", async () => {
  const sessions = new OperatorSessions(() => 0);
  const guard = { people: testStaff, approvals: new ApprovalTokens(), signedIn: true };
  const { send } = store({}, { guard, sessions });
  const markOut = (args: CommandArgs) => send("setAvailability", { code: "COLA", ...args });
  // Gives the session as the argument that later commands carry, ready to be spread into them.
  const signIn = async (pin: string) => ({
    operator_session: Object(await send("checkPin", { pin })).session,
  });
  // PIN 1111 is Ann's, who needs approval for this command, and 9999 is Max's, who may approve.
  const [ann, max] = [await signIn("1111"), await signIn("9999")];

  // A name in the arguments proves nothing: without a session the command is refused, even if it
  // claims to come from Max.
  await expect(markOut({ operator_id: "max", staff: "Max" })).rejects.toThrow("Sign in on the till first");
  // With Ann's session the claim to be Max is ignored, so she still needs an approval.
  await expect(markOut({ ...ann, operator_id: "max", staff: "Max" })).rejects.toThrow("approval needed");
  // Asked for with `approver`, the PIN check gives an approval token and starts no session for Max
  // on Ann's till.
  const { approval } = Object(await send("checkPin", { pin: "9999", approver: true, role: "manager" }));
  // The event carries the name from the session, Ann, and not the "Sam" that was sent along.
  expect(await markOut({ ...ann, staff: "Sam", approved_by: "Max", approval })).toMatchObject({
    events: [{ data: { by: "Ann" } }],
  });

  // Each punch is tried three ways: with a bare id, with someone else's session, and with Ann's
  // own. The order matters, as a break needs a shift that has begun.
  for (const punch of ["clockIn", "startBreak", "endBreak", "clockOut"]) {
    const forAnn = (args: CommandArgs) => send(punch, { staff_id: "ann", ...args });
    await expect(forAnn({ operator_id: "ann" })).rejects.toThrow("Sign in on the till first");
    await expect(forAnn(max)).rejects.toThrow("Sign in on the till first");
    expect(await forAnn(ann)).toMatchObject({ events: [{ data: { staff: "ann", by: "Ann" } }] });
  }

  // Deliberately not awaited: the sign-out follows while this command may still be under way, and
  // it must succeed all the same because it was sent first.
  const sentBeforeSigningOut = markOut({ ...max, available: true });
  await send("signOut", max);
  await sentBeforeSigningOut;
  await expect(markOut(max)).rejects.toThrow("Sign in on the till first");
  // Ann's PIN is right, but she is no manager, so the answer is null as for an unknown PIN.
  expect(await send("checkPin", { pin: "1111", role: "manager" })).toBeNull();
  // The test staff records carry their PINs, so this fails if a record is ever passed on whole.
  expect(JSON.stringify([await send("staffList"), await send("checkPin", { pin: "9999" })])).not.toContain(
    "pin",
  );
});

// Each row gives who or what is refused, the till's options, the command and a part of the
// refusal. The commands are sent without arguments, so the refusal has to come before or from the
// missing ones.
it.each<[string, TillOptions, string, string]>([
  ["a card", {}, "startCardPayment", "No card machine is linked to this web till"],
  ["labels", {}, "printLabels", "Head office can print a sheet"],
  ["an invoice's photo", {}, "attachFile", "Enter the delivery by hand"],
  ["an inherited name", {}, "toString", `This screen can't do "toString"`],
  ["a table payment", {}, "applyTablePayment", "Payments at the table arrive from the cloud only"],
  ["settings without stations", {}, "setScreen", "Pick the stations this screen shows"],
  ["rewards that are off", {}, "joinRewards", "Rewards are not switched on for this brand"],
  ["no order", {}, "printReceipt", "Order not found"],
  ...["saveCustomer", "setScreen", "openOrder", "redeemVoucher"].map(
    (name): [string, TillOptions, string, string] => [
      "a board",
      { role: "board" },
      name,
      "only shows the menu",
    ],
  ),
  ...["customerSearch", "rewardsLookup", "upsellRank", "redeemVoucher", "printBill", "pair"].map(
    (name): [string, TillOptions, string, string] => ["a wipe", { wiped: true }, name, "Set it up again."],
  ),
])("refuses for %s %j %s", async (_, options, name, refusal) => {
  // The business day is closed here unless a row says otherwise, as none of these refusals should
  // depend on an open day.
  await expect(store({}, { dayOpen: false, ...options }).send(name)).rejects.toThrow(refusal);
});

it("prints receipts, bills and the flash, but opens no print dialog unasked", async () => {
  const { t, send, printer } = store({ hq: { store_name: "Oak Street" } });
  const order_id = t.open({ channel: "table", table: "1" }, "COLA");
  expect(await send("printBill", { order_id })).toMatchObject({ events: [{ type: "BillPrinted" }] });
  // From here on printing would open a dialog, so a receipt that nobody pressed for is answered
  // with "none" and only the manual one gets through.
  printer.onNetwork = false;
  expect(await send("printReceipt", { order_id })).toEqual({ printer: "none" });
  expect(await send("printReceipt", { order_id, manual: true })).toEqual({ printer: "test" });
  // The date is changed on purpose: the title below then shows that the flash handed in was
  // printed, not one worked out afresh.
  const flash = { ...Object(await send("dayFlash")), business_day: "2020-01-01" };
  await send("printFlash", { flash });
  // Three prints for four requests: the receipt that was not asked for by hand left no trace at
  // the printer.
  expect(printer.printed).toMatchObject([
    { order_id, bill: true },
    { order_id },
    { title: "Day-end flash 2020-01-01", lines: expect.arrayContaining(["Oak Street"]) },
  ]);
  // The check still speaks of the till's own day, whatever date the printed flash bore.
  expect(await send("closeDayCheck")).toMatchObject({ business_day: testDay, blockers: 1 });
});

it("publishes the newer of a screen's own settings and head office's", async () => {
  const set = { stations: ["bar"], bump: "advance", show_upcoming: false, sound: true, size: "M" } as const;
  // Filed under the device's name, with a time of 5 that the till's own clock is well past.
  const screens = { "till-1": { ...set, stations: ["bar"], updated_at: 5 } };
  const { send, status } = store({ hq: { screens } });
  expect(status().screen?.stations).toEqual(["bar"]);
  // The time of 1 sent along would lose against head office's 5. It is overwritten with the till's
  // clock, so the new settings win, and an empty list of stations means every station.
  await send("setScreen", { stations: [], updated_at: 1 });
  expect(status().screen).toMatchObject({ stations: [], by: "till-1" });
});

it("finds saved customers, their addresses and their orders without head office", async () => {
  const { t, send, headOffice } = store();
  const order_id = t.open({}, "COLA");
  // Belongs to no customer and so must be missing from the history below.
  t.open({}, "BURGER");
  const { customer_id } = Object(
    await send("saveCustomer", { phone, name: "Lee", address: { line: "1 Oak Rd" } }),
  );
  expect(await send("setOrderCustomer", { order_id, phone })).toEqual({ events: 1 });
  expect(await send("recordConsent", { phone, granted: true })).toEqual({ events: 1 });
  expect(await send("customerLookup", { phone })).toMatchObject({ name: "Lee", addresses: [{}] });
  // Head office gives no answer here, so the customer is found among the till's own records and
  // the note says why there is no more.
  expect(await send("customerSearch", { q: "le" })).toMatchObject({
    local: [{ id: customer_id }],
    note: "offline",
  });
  expect(await send("addressSuggest", { q: "oak" })).toMatchObject({
    local: [{}],
    remote: [],
    note: "offline",
  });
  headOffice.addresses = async () => [{ line: "2 Oak Rd" }];
  expect(await send("addressSuggest", { q: "oak" })).toMatchObject({ remote: [{ source: "map" }] });

  const { orders } = Object(await send("customerHistory", { phone }));
  expect(orders).toMatchObject([{ order_id }]);
  // The null stands for a spoiled line: it is passed over, and the one COLA makes the total of
  // 2000.
  expect(await send("repeatPlan", { lines: [...orders[0].lines, null] })).toMatchObject({ total: 2000 });
});

it("keeps a member, whatever head office has heard of them, and puts their points on the receipt", async () => {
  const { t, send, headOffice, printer } = store({ hq: { rewards: { brand: "Oak", points_per_rand: 1 } } });
  // Sets what head office will answer next. Undefined stands for no answer at all.
  const lookUp = (answer: unknown) => {
    headOffice.answers["rewards.lookup"] = answer;
    return send("rewardsLookup", { phone });
  };
  await send("joinRewards", { phone, agreed: true });
  // No answer came, but the join on this till is remembered.
  expect(await lookUp(undefined)).toEqual({ offline: true, member: true });
  // Head office has not heard of the join yet, and its "no" must not undo it.
  expect(await lookUp({ member: false })).toEqual({ member: true });
  // Fields and vouchers that are null, as a faulty answer may hold. They are left out, so the
  // result equals the usable part alone.
  const spoiled = { next: null, vouchers: [null, { code, value: 500, expires_at: null }] };
  const usable = { member: true, points: 100, vouchers: [{ code, value: 500 }] };
  expect(await lookUp({ ...usable, ...spoiled })).toEqual(usable);

  // The COLA costs 2000 cents, which is 20 rand and so 20 points. With the 100 points heard before
  // the close, the receipt says about 120.
  const order_id = t.open({ customer: { phone } }, "COLA");
  t.run("addPayment", { order_id, method: "cash" });
  await send("printReceipt", { order_id });
  expect(printer.printed).toMatchObject([
    { rewardsLines: ["Oak rewards: 20 points earned", "Points balance about 120"] },
  ]);
  expect(await lookUp({ member: false })).toEqual({ member: true });
});

// The three answers are a list with a number in it, which is dropped, a failure, and silence. The
// last two give null rather than an error, since a suggestion must not hold up a sale.
it.each([
  [{ order: ["sku:A", 7] }, ["sku:A"]],
  [new Error("Broken"), null],
  [undefined, null],
])("ranks suggestions by the answer %j", async (answer, order) => {
  const { send, headOffice } = store({ hq: { upsell: { ai: true } } });
  headOffice.answers["upsell.rank"] = answer;
  expect(await send("upsellRank")).toEqual({ order });
  // A short wait of its own: the screen goes on without a ranking after 400 ms.
  expect(headOffice.requests).toMatchObject([{ timeoutMs: 400 }]);
});

it("redeems what head office says a voucher is worth, and gives it back when the order cannot take it", async () => {
  const { t, send, headOffice } = store();
  const order_id = t.open({}, "COLA");
  // The code is typed with spaces here, yet it comes back and is looked up without them.
  const redeem = (args: CommandArgs) => send("redeemVoucher", { order_id, code: "1234 5678 9015", ...args });
  expect(await send("checkVoucher", { code })).toEqual({ offline: true, code });
  // The redemption's id is given back with the offline answer, so that the same attempt can be
  // taken up again.
  expect(await redeem({ redemption_id: "r0" })).toEqual({ offline: true, code, redemption_id: "r0" });

  headOffice.answers["voucher.redeem"] = { kind: "gift", amount: 500 };
  // The amount, kind and value sent by the screen count for nothing: head office said 500, so 500
  // is paid.
  expect(await redeem({ amount: 9000, kind: "promo", value: 2000 })).toMatchObject({
    voucher: { amount: 500 },
  });
  // Head office was asked for 2000, all that the order owes, and not for the 9000 that was sent.
  // Index 1 skips the unanswered request for r0.
  expect(headOffice.asked("voucher.redeem")[1]).toMatchObject({ amount: 2000, subtotal: 2000 });
  headOffice.answers["voucher.redeem"] = { kind: "gift", amount: 5000 };
  // After the 500 only 1500 is owed, so 5000 does not fit. Head office has already marked r2 as
  // used by then, hence the release that must follow.
  await expect(redeem({ redemption_id: "r2" })).rejects.toThrow("can pay at most");
  expect(headOffice.asked("voucher.release")).toEqual([{ redemption_id: "r2" }]);

  // Claims to be verified, which an offline voucher cannot be: it needs a manager's name, and the
  // payment is still marked unverified.
  const claim = { code: "OTHER", offline: true, kind: "gift", amount: 300, verified: true };
  await expect(redeem(claim)).rejects.toThrow("A manager must approve");
  await redeem({ ...claim, approved_by: "Max" });
  expect(t.order(order_id).payments).toMatchObject([{ amount: 500 }, { amount: 300, unverified: true }]);
});

it("keeps a redemption that is sent again after its table was merged", async () => {
  const { t, send, headOffice } = store();
  const [order_id, staying] = ["1", "2"].map((table) => t.open({ channel: "table", table }, "COLA"));
  headOffice.answers["voucher.redeem"] = { kind: "promo", promo_kind: "amount", value: 500 };
  const redeem = () => send("redeemVoucher", { order_id, code, redemption_id: "r" });
  await redeem();
  // Moves the redemption to the other order, so the one named in the repeated request no longer
  // holds it.
  await send("mergeTables", { order_id: staying, from_order_id: order_id });
  await redeem();
  // A release here would give the guest back a voucher that has already lowered the merged bill.
  expect(headOffice.asked("voucher.release")).toEqual([]);
});

it("gives back an unanswered redemption once its order has ended without it", async () => {
  const { t, send, headOffice } = store();
  const order_id = t.open({}, "COLA");
  const redeem = (args: CommandArgs) => send("redeemVoucher", { order_id, code, ...args });
  // Neither request is answered, so head office may or may not have counted them. The second is
  // then accepted offline and must not be given back.
  await redeem({ redemption_id: "given-up" });
  await redeem({ redemption_id: "accepted" });
  await redeem({ redemption_id: "accepted", offline: true, kind: "gift", amount: 300, approved_by: "Max" });
  await send("addPayment", { order_id, method: "cash" });
  // The order has not ended without the voucher yet, so it is too early to give anything back.
  expect(headOffice.asked("voucher.release")).toEqual([]);

  // The order is closed while the link is down, so the release has to wait for a later command.
  headOffice.online = false;
  await send("closeOrder", { order_id });
  headOffice.online = true;
  headOffice.answers["voucher.release"] = {};
  // Sent twice: the first gives the redemption back, and the second shows that an answered release
  // is not repeated.
  await send("openOrder");
  await send("openOrder");
  expect(headOffice.asked("voucher.release")).toEqual([{ redemption_id: "given-up" }]);
});

it("gives back an unanswered redemption before a voucher is checked again", async () => {
  const { t, send, headOffice } = store();
  await send("redeemVoucher", { order_id: t.open({}, "COLA"), code, redemption_id: "unheard" });
  headOffice.answers["voucher.release"] = {};
  await send("checkVoucher", { code });
  // The first request, the redemption itself, is skipped. The release has to come before the
  // check, else head office might call the voucher used.
  expect(headOffice.requests.slice(1)).toMatchObject([
    { op: "voucher.release", args: { redemption_id: "unheard" } },
    { op: "voucher.check" },
  ]);
});

it.each([true, false])("issues a gift voucher once its order is paid (online: %s)", async (online) => {
  const { t, send, headOffice } = store();
  const order_id = t.open();
  // The voucher is a line of the order, and its line_id is the key under which head office returns
  // the code.
  t.run("addGiftVoucher", { order_id, amount: 5000 });
  const line_id = t.order(order_id).lines[0]?.line_id ?? "";
  headOffice.online = online;
  headOffice.answers["voucher.issue"] = { codes: { [line_id]: code } };
  // 1000 of the 5000 is not enough: no code may exist before the order is fully paid.
  await send("addPayment", { order_id, method: "cash", amount: 1000 });
  expect(t.order(order_id).vouchers ?? []).toEqual([]);
  // Paying and closing are sent together, as both may find the order paid. Still only one code is
  // issued and head office is asked once.
  await Promise.all([send("addPayment", { order_id, method: "cash" }), send("closeOrder", { order_id })]);
  // Without head office the till makes up a code of its own, which starts with 9.
  expect(t.order(order_id).vouchers).toMatchObject([{ code: online ? code : expect.stringMatching(/^9/) }]);
  expect(headOffice.asked("voucher.issue")).toHaveLength(online ? 1 : 0);
});

const offer = (key: string): IncomingOffer => ({
  key,
  source: "mrd",
  via: "direct",
  service: "delivery",
  summary: { lines: [], total: 2000 },
  auto_accept: false,
  expires_in_ms: minuteMs,
});
/**
 * The order's id follows from source and ref, so the same ref names the same order each time.
 */
const intent = (ref: string) => ({ source: "mrd", ref, lines: [{ sku: "COLA" }] });

it("answers an offer once, and repeats the answer until head office closes it", async () => {
  const { t, send, headOffice, offers, status } = store();
  for (const key of ["a", "b", "c"]) offers.offered(offer(key), intent(key));
  headOffice.online = false;
  await expect(send("acceptAggOffer", { key: "a" })).rejects.toThrow("Not connected to the cloud");
  headOffice.online = true;

  // Not awaited, so that the reject below arrives while the order is still being recorded.
  const accepted = send("acceptAggOffer", { key: "a", prep_min: 0.4 });
  await expect(send("rejectAggOffer", { key: "a" })).rejects.toThrow("no longer waiting");
  const { order_id } = Object(await accepted);
  await send("rejectAggOffer", { key: "b", reason: "busy" });
  expect(status().offers).toMatchObject([{ key: "c" }]);
  // Once head office has closed "b", only the answer for "a" is left to repeat.
  offers.closed("b");
  offers.reconnected();
  // The same platform order under another key: it is answered with the order that is there
  // already, not with a second one.
  await offers.ordered("again", intent("a"));
  const yes = { key: "a", ok: true, prep_min: 1, order_id };
  expect(headOffice.offerAnswers).toEqual([
    yes,
    { key: "b", ok: false, decline: true, error: "busy" },
    yes,
    { key: "again", ok: true, order_id },
  ]);

  // One millisecond past the offer's minute and the five seconds of grace, so "c" is dropped.
  t.now += minuteMs + 5001;
  expect(status().offers).toBeUndefined();
  await expect(send("acceptAggOffer", { key: "c" })).rejects.toThrow("no longer waiting");
});

it("cancels each order that was cancelled while the till that has it was out of reach", async () => {
  const log: EventEnvelope[] = [];
  // A second till whose events are only collected, as if they had not reached this one yet.
  const other = till({}, { device: "till-2", folded: (events) => log.push(...events) });
  const { t, updates } = store();
  for (let order = 0; order < 250; order++) {
    other.run("ingestAggregatorOrder", intent(`${order}`));
    // The cancellation comes first and finds no order, so it has to be kept.
    updates.take({ kind: "AGG_CANCELLED", order_id: aggregatorOrderId("mrd", `${order}`) });
  }
  // The whole backlog arrives in one go. The waiting updates run just after it, not within it,
  // hence the waitFor.
  foldForeignEvents(t.agent, log);
  await vi.waitFor(() =>
    expect(Object.values(t.state.orders).filter(({ status }) => status === "voided")).toHaveLength(250),
  );
});

// The BURGER is 6500 and each guest's COLA 2000, together 10500. Without the cancelled COLA 8500
// is left, so a bill paid in full ends up overpaid.
it.each([false, true])("takes what a guest cancels off the table's bill: paid %s", async (isPaid) => {
  const { t, offers, headOffice, updates } = store();
  const order_id = t.open({ channel: "table", table: "1" }, "BURGER");
  for (const ref of ["a", "b"]) await offers.ordered(ref, { ...intent(ref), source: "qr", table: "1" });
  if (isPaid) t.run("applyTablePayment", { pay_id: "p", order_id, amount: 10_500 });
  // The second answer belongs to ref "b", whose COLA is the third line of the bill.
  const { order_id: cancelled } = Object(headOffice.offerAnswers[1]);
  updates.take({ kind: "AGG_CANCELLED", order_id: cancelled });
  const flags = isPaid ? ["overpaid"] : [];
  await vi.waitFor(() => expect(t.order(order_id)).toMatchObject({ total: 8500, flags }));
  expect(t.order(order_id).lines.map(({ voided }) => voided)).toEqual([false, false, true]);
});

it("holds a table's call once, until it is dismissed or half an hour old", async () => {
  const { t, send, guests, status } = store();
  // "a" is reported twice and must be held once.
  for (const id of ["a", "a", "b"]) guests.called({ id, table: "1", call: "bill", at: t.now });
  await send("dismissCall", { id: "b" });
  expect(status().calls).toMatchObject([{ id: "a" }]);
  t.now += 31 * minuteMs;
  expect(status().calls).toBeUndefined();
});

it("follows a guest's bill, and books and prints their payment once however often it is reported", async () => {
  vi.useFakeTimers();
  const { t, guests, headOffice, printer } = store();
  const order_id = t.open({ channel: "table", table: "1" }, "COLA");
  guests.billAsked("1");
  t.add(order_id, "COLA");
  // Two rounds of 1500 ms. The bill changed once, so only one message follows the one sent at the
  // first asking.
  await vi.advanceTimersByTimeAsync(3000);
  expect(headOffice.asked("tablepay.bill")).toMatchObject([{ bill: { due: 2000 } }, { bill: { due: 4000 } }]);

  const payment = { id: "p", order_id, amount: 4000 };
  // The second call finds the payment under way and sends nothing. The later one is not booked
  // again but is reported, which makes two reports for three calls and one receipt.
  await Promise.all([guests.paid(payment), guests.paid(payment)]);
  await guests.paid(payment);
  const report = { id: "p", ok: true, applied: 4000, closed: true, order_id };
  expect(headOffice.asked("tablepay.applied")).toEqual([report, report]);
  expect(printer.printed).toEqual([{ order_id }]);
});
