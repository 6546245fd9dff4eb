/*
 * Runs whole restaurants in this process and drives them as a screen would, through a WebSocket to
 * the store agent. `open` starts a restaurant, signs a till screen on and returns helpers; the
 * tests send commands with `send` and then look at the store, the devices or the last status and
 * catalogue that the socket brought. Acks answer a command directly, but statuses, catalogues and
 * card results come later, so those are polled. Amounts are in cents, and most sales are one large
 * Margherita at 12,900.
 */
import { once } from "node:events";
import { appendFileSync, mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, onTestFinished, test } from "vitest";
import { WebSocket } from "ws";
import {
  type AgentCommandName,
  type AgentMessage,
  type AgentStatus,
  type ArgsOf,
  accountBalance,
  type Catalog,
  type ResultOf,
  tableBill,
} from "#core";
import { happen } from "./command/happenings.ts";
import { openRestaurant, type RestaurantOptions } from "./restaurant.ts";
import { regulars, vouchers } from "./store/customers.ts";
import { staff } from "./store/staff.ts";

/**
 * Passed to `expect.poll` for what arrives in its own time. A poll ends as soon as it matches, so
 * the 20 seconds are spent in full just by a failure.
 */
const patiently = { timeout: 20_000 };

/** A restaurant, and a screen on its agent's socket. */
async function open(options?: RestaurantOptions) {
  // Signing in is off unless a test asks for it, because the options are spread last.
  const restaurant = await openRestaurant({ signedIn: false, ...options });
  // Registered before anything else can fail, so the restaurant is closed even when the test does
  // not pass.
  onTestFinished(restaurant.close);
  const socket = new WebSocket(restaurant.agent.url);
  // The latest status and catalogue, each overwritten by the next. Hellos are counted, to show
  // whether the whole state was sent again.
  const seen: { status?: AgentStatus; catalog?: Catalog; hellos: number } = { hellos: 0 };
  const waiting = new Map<string, (ack: { ok: boolean; result?: never; error?: string }) => void>();
  socket.on("message", (frame) => {
    const message: AgentMessage = JSON.parse(String(frame));
    if (message.t === "hello") seen.hellos++;
    if (message.t === "hello" || message.t === "catalog") seen.catalog = message.catalog;
    if (message.t === "hello" || message.t === "status") seen.status = message.status;
    // Parsed a second time because `JSON.parse` gives an untyped value, which fits the loosely
    // typed callback where the narrowed message may not.
    if (message.t === "ack") waiting.get(message.rid)?.(JSON.parse(String(frame)));
  });
  await once(socket, "open");
  // Sent ahead of the introduction in every test, so each one also shows that an unreadable frame
  // does not cost the screen its connection.
  socket.send("not a message");
  // `reads_catalog` asks for catalogue changes as messages of their own. A screen without it is
  // sent a new hello instead, as the test with the older screen shows.
  socket.send(JSON.stringify({ t: "auth", name: "test", kind: "till", reads_catalog: true }));

  function send<Name extends AgentCommandName>(name: Name, args: ArgsOf<Name>) {
    // The map's size serves as the next id: "0", "1" and so on. Entries must stay in the map after
    // their ack, or an id would be used twice.
    const rid = String(waiting.size);
    socket.send(JSON.stringify({ t: "cmd", rid, name, args }));
    return new Promise<ResultOf<Name>>((resolve, reject) => {
      // The callback is stored in the same turn as the send, so no ack can arrive before it. A
      // refused command rejects with the agent's own message, which the tests match on.
      waiting.set(rid, ({ ok, result, error }) => (ok ? resolve(result as never) : reject(new Error(error))));
    });
  }

  /** R129.00 */
  async function largeMargherita(operator_session?: string) {
    const { order_id = "" } = await send("openOrder", { channel: "counter", operator_session });
    await send("addLine", { order_id, line: { sku: "PZ-MARG", size: "L" } });
    // `order` is a function because the state moves on; each call reads the order as it is at that
    // moment.
    return { order_id, order: () => restaurant.store.state().orders[order_id] };
  }

  async function approvalOf({ name, pin }: { name: string; pin: string }) {
    // The name is passed on whether or not the PIN earned an approval, so a test can also send a
    // cashier's attempt and see it refused.
    return { approved_by: name, approval: (await send("checkPin", { pin, approver: true }))?.approval };
  }

  return { restaurant, seen, send, largeMargherita, approvalOf };
}

// Twenty seconds after midnight, the middle of lunch and ten minutes before midnight: the first
// leaves hardly any room for a day's trade, the last nearly all of it.
test.each(["2027-03-01T00:00:20", "2027-03-03T12:30:00", "2027-03-07T23:50:00"])(
  "at %s a day is under way, and all of it lies between midnight and now",
  async (time) => {
    // A time without a zone is read as local time, which agrees with the local midnight that
    // `setHours` finds below.
    const now = new Date(time).getTime();
    const { store } = (await open({ now: () => now })).restaurant;
    const state = store.state();
    const methods = Object.values(state.orders).flatMap(({ payments }) =>
      payments.map(({ method }) => method),
    );
    // Compared as sets, so the day must contain each of these ways to pay, and no other, however
    // often.
    expect(new Set(methods)).toEqual(new Set(["cash", "card", "qr", "account", "voucher", "aggregator"]));
    expect(state).toMatchObject({ business_day: time.slice(0, 10), quarantined: [], conflicts: [] });
    expect(state.attendance?.on).toHaveLength(3);
    expect(state.stock?.rows.filter(({ on_hand }) => on_hand <= 0)).toEqual([]);
    const midnight = new Date(now).setHours(0, 0, 0, 0);
    // Compares the offending entries with an empty list, so a failure prints them.
    expect(store.log.filter(({ device_time }) => device_time < midnight || device_time > now)).toEqual([]);
  },
);

test("it starts, sells, stops in the middle of a write, starts, and still has the sale", async () => {
  const folder = mkdtempSync(join(tmpdir(), "korvu-demo-"));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const first = await open({ folder });
  const { order_id } = await first.largeMargherita();
  await first.send("chargeAccount", { order_id, account_id: "acc-runners" });
  await first.send("printReceipt", { order_id });
  // The default width pads the line, hence the run of spaces in the pattern. The array also
  // requires that exactly one slip was printed.
  expect(first.restaurant.printer.printed).toEqual([expect.stringMatching(/Paid account +R129.00/)]);
  first.restaurant.close();
  // Half a line, as a process leaves it when it stops while writing. The next start has to get
  // past it and keep all that came before.
  appendFileSync(join(folder, "log.jsonl"), '[{"id":"01');

  const second = await open({ folder });
  const { store } = second.restaurant;
  expect(store.state()).toEqual(first.restaurant.store.state());
  // The account stood at -35,000, and the charge of 12,900 brings it to -22,100. Losing the sale
  // or reading it twice would give another figure.
  expect(accountBalance(store.catalog, store.state(), "acc-runners").balance).toBe(-35_000 + 12_900);
  await second.largeMargherita();
  const { log } = (await open({ folder })).restaurant.store;
  // The sale made after the broken line must be readable as well. The numbers have to run 1, 2, 3
  // with no gap or repeat, and to the same length as the log in memory.
  expect(log.map(({ seq }) => seq)).toEqual(store.log.map((_, place) => place + 1));
});

test("the store agent gives none of the web tills' order numbers", async () => {
  const { largeMargherita, restaurant } = await open();
  // A missing number becomes 0, whose remainder is 0 and not 1, so it fails the check.
  const { number = 0 } = (await largeMargherita()).order() ?? {};
  expect(number % restaurant.devices.identity.till_slots).toBe(1);
});

test("an odd device on the network waits to be allowed, and keeps nobody else from it", async () => {
  const { seen, restaurant } = await open();
  restaurant.screenPairing.elsewhere.add("kds");
  // No name at all, a name and token of the wrong type, and a proper one. All three fit within the
  // number that may wait at once, so none is told "busy".
  for (const introduction of [{}, { name: { first: "Pass" }, token: 5 }, { name: "Pass" }]) {
    const socket = new WebSocket(restaurant.agent.url);
    await once(socket, "open");
    socket.send(JSON.stringify({ t: "auth", kind: "kds", ...introduction }));
  }
  const names = () => seen.status?.screen_requests?.map(({ name }) => name).sort();
  // A name that is missing or is no text is shown as empty. The names are sorted, so the order in
  // which the sockets were heard does not matter.
  await expect.poll(names, patiently).toEqual(["", "", "Pass"]);
});

test("a sale needs a live session where signing in is demanded", async () => {
  const { send, largeMargherita } = await open({ signedIn: true });
  const operator_session = (await send("checkPin", { pin: staff.cashier.pin }))?.session ?? "";
  const { order } = await largeMargherita(operator_session);
  expect(order()?.opened.server).toBe(staff.cashier.name);
  // The same session is used before and after signing out, so the refusal can come from nothing
  // but its end.
  await send("signOut", { operator_session });
  await expect(largeMargherita(operator_session)).rejects.toThrow("Sign in on the till first");
});

test("the readers enrol only with a manager's token, and a cashier's face approves nothing", async () => {
  const { send, approvalOf, restaurant } = await open();
  const { face } = restaurant.readers;
  const enrol = { staff: staff.cashier.id, consent: true } as const;
  await expect(send("faceEnroll", { ...enrol, ...(await approvalOf(staff.cashier)) })).rejects.toThrow(
    "Manager approval",
  );
  // Not awaited yet, because the enrolment stays open until the face has been shown. The three
  // `faceSim` commands supply that, and then the promise can settle.
  const enrolled = send("faceEnroll", { ...enrol, ...(await approvalOf(staff.manager)) });
  for (const _ of [1, 2, 3]) await send("faceSim", { token: staff.cashier.id });
  await enrolled;

  face.present(staff.cashier.id);
  // The face is recognised, but its owner may not approve, so the answer is a reason and not an
  // error.
  expect(await send("faceIdentify", { approver: true })).toEqual({ why: "not_manager" });
  // Also left pending: the cancel has to arrive while the reader is still listening.
  const listening = send("faceIdentify", {});
  await send("faceCancel", {});
  expect(await listening).toEqual({ why: "cancelled" });
});

test("the terminal refunds what it took, only so much, and only with a manager", async () => {
  const { send, largeMargherita, approvalOf, restaurant } = await open();
  const { order_id, order } = await largeMargherita();
  await send("startCardPayment", { order_id, amount: 12_900, payment_id: "p1" });
  // The command is acknowledged before the terminal has finished, so the payment is awaited on the
  // order.
  await expect.poll(() => order()?.paid, patiently).toBe(12_900);

  const refund = { order_id, kind: "refund", payment_id: "p1", amount: 5000, reason: "Cold" } as const;
  const byCashier = { ...refund, ...(await approvalOf(staff.cashier)) };
  const byManager = { ...refund, ...(await approvalOf(staff.manager)) };
  await expect(send("startCardPayment", refund)).rejects.toThrow("Manager approval needed");
  await expect(send("startCardPayment", byCashier)).rejects.toThrow("can't approve");
  // 13,000 is more than the 12,900 that was taken. The next line sends the same approval again
  // with 5000, so a refused refund must not use it up.
  await expect(send("startCardPayment", { ...byManager, amount: 13_000 })).rejects.toThrow("more than");
  await send("startCardPayment", byManager);
  await expect
    .poll(() => order()?.refunds, patiently)
    .toMatchObject([{ method: "card", amount: 5000, approved_by: staff.manager.name }]);
  // The three refused attempts left nothing on the terminal.
  expect(restaurant.terminal.transactions().map(({ kind }) => kind)).toEqual(["sale", "refund"]);
});

test("no screen voids an order while its card is on the terminal", async () => {
  const { send, largeMargherita, restaurant } = await open();
  // Without an answer the payment stays open until it is cancelled, which holds the order in the
  // state under test.
  restaurant.terminal.answer = undefined;
  const { order_id, order } = await largeMargherita();
  const { reference } = await send("startCardPayment", { order_id, amount: 12_900 });
  await expect(send("voidOrder", { order_id })).rejects.toThrow("A card payment is under way");
  await send("cancelCardPayment", { reference });
  await send("voidOrder", { order_id });
  expect(order()?.status).toBe("voided");
});

test("a bill whose card is on the terminal is not paid again by phone", async () => {
  const said: string[] = [];
  const { send, restaurant } = await open({ say: (text) => said.push(text) });
  restaurant.terminal.answer = undefined;
  // Table 3 has an open bill from the day that the restaurant starts with.
  const { order_id = "", due = 0 } = tableBill(restaurant.store.state(), "3") ?? {};
  await send("startCardPayment", { order_id, amount: due });
  await happen(restaurant, "pay 3");
  await expect.poll(() => said.join(), patiently).toContain("Guest: A card payment is under way");
  await restaurant.terminal.reply("approved");
  // The card is approved after the phone was refused. The array matches one transaction exactly,
  // so the bill was charged once.
  expect(restaurant.terminal.transactions()).toMatchObject([{ message: "Approved" }]);
});

test("a voucher is spent once, and cannot be checked while the internet is gone", async () => {
  const { send, largeMargherita, restaurant } = await open();
  const redeem = async ({ code }: { code: string }) => {
    const { order_id, order } = await largeMargherita();
    await send("redeemVoucher", { order_id, code });
    return order()?.due;
  };
  // The voucher has 7100 left, so 5800 of the 12,900 remains due. That empties it, and the second
  // try is refused.
  expect(await redeem(vouchers.nearlySpent)).toBe(12_900 - 7100);
  await expect(redeem(vouchers.nearlySpent)).rejects.toThrow("Nothing is left");
  const cleared = await largeMargherita();
  await send("redeemVoucher", { order_id: cleared.order_id, code: vouchers.reward.code });
  // Voiding the order gives the reward back. It then takes 5000 off another order, leaving 7900,
  // and is used up by that.
  await send("voidOrder", { order_id: cleared.order_id, reason: "cleared at till" });
  expect(await redeem(vouchers.reward)).toBe(12_900 - 5000);
  await expect(redeem(vouchers.reward)).rejects.toThrow("already used");
  await expect(redeem(vouchers.expired)).rejects.toThrow("expired");

  const { order_id = "" } = await send("openOrder", { channel: "counter" });
  await send("addGiftVoucher", { order_id, amount: 20_000 });
  // The gift voucher is paid for first, and its code is then read from the order. Its balance of
  // 20,000 is known while the internet is there.
  await send("addPayment", { order_id, method: "cash" });
  const { code = "", source } = restaurant.store.state().orders[order_id]?.vouchers?.[0] ?? {};
  expect([source, await send("checkVoucher", { code })]).toMatchObject(["cloud", { balance: 20_000 }]);
  await happen(restaurant, "internet gone");
  // With the internet gone the check still answers, but says that it is offline and gives no
  // balance.
  expect(await send("checkVoucher", { code })).toEqual({ offline: true, code });
});

test("head office knows its customers, today's orders included", async () => {
  const { send } = await open();
  const { phone, visits } = regulars.naledi;
  expect(await send("customerHistory", { phone })).toMatchObject({
    visits: visits.length + 1,
    source: "cloud",
  });
  expect(await send("rewardsLookup", { phone })).toMatchObject({ member: true, vouchers: [{ value: 5000 }] });
  expect((await send("customerSearch", { q: "van der" })).local).toMatchObject([
    { name: regulars.johan.name },
  ]);
  expect((await send("addressSuggest", { q: "9 oxf" })).remote).toMatchObject([
    { line: "9 Oxford Road, Melrose" },
  ]);
});

test("a received order leaves the catalogue once head office has heard of it", async () => {
  const { send, seen, restaurant } = await open();
  const toOlderScreen: string[] = [];
  const olderScreen = new WebSocket(restaurant.agent.url);
  // Keeps just the kind of each message, which is enough to tell a new hello from a catalogue
  // change.
  olderScreen.on("message", (frame) => toOlderScreen.push(JSON.parse(String(frame)).t));
  await once(olderScreen, "open");
  olderScreen.send(JSON.stringify({ t: "auth", name: "older", kind: "till" }));
  const dairyOrder = () => seen.catalog?.inventory?.open_pos?.find(({ id }) => id === "po-1041")?.lines;
  await happen(restaurant, "internet gone");
  await send("receiveStock", { po_id: "po-1041", lines: [{ code: "mozzarella", qty: 15_000 }] });
  await expect.poll(() => seen.status, patiently).toMatchObject({ cloud: "down", outbox: 1 });
  // The delivery waits in the outbox and the catalogue still shows the full 20,000, because head
  // office has not heard of it.
  expect(dairyOrder()).toMatchObject([{ qty: 20_000 }, { qty: 2000 }]);

  await happen(restaurant, "internet up");
  // Head office takes the 15,000 received from the 20,000 ordered and leaves 5000. The other line
  // is untouched.
  await expect.poll(dairyOrder, patiently).toMatchObject([{ qty: 5000, price: 60_000 }, { qty: 2000 }]);
  // `po_closed` ends the order although 1000 does not cover what was outstanding, so it disappears
  // from the catalogue.
  await send("receiveStock", { po_id: "po-1041", po_closed: true, lines: [{ code: "feta", qty: 1000 }] });
  await expect.poll(dairyOrder, patiently).toBeUndefined();
  // This screen got the changes without a second hello; the older one got further hellos and no
  // catalogue message.
  expect(seen.hellos).toBe(1);
  expect(toOlderScreen).not.toContain("catalog");
  expect(toOlderScreen.filter((kind) => kind === "hello").length).toBeGreaterThan(1);
});

test("what is typed into the terminal reaches the store", async () => {
  const said: string[] = [];
  const { send, seen, restaurant } = await open({ say: (text) => said.push(text) });
  // Typed one after another, each finished before the next begins.
  for (const line of ["offer mrd", "call 5 bill", "pay 3"]) await happen(restaurant, line);
  await expect
    .poll(() => seen.status, patiently)
    .toMatchObject({ offers: [{ source: "mrd" }], calls: [{ table: "5", call: "bill" }] });
  // The offer's key is made by the store, so it is taken from the status that the poll above has
  // waited for.
  await send("acceptAggOffer", { key: seen.status?.offers?.[0]?.key ?? "", prep_min: 15 });
  expect(said).toContain("Platform: the order was accepted, ready in 15 min.");
  // Paying from the phone closes the bill of table 3, after which there is none to find.
  await expect.poll(() => tableBill(restaurant.store.state(), "3"), patiently).toBeUndefined();
  await expect(happen(restaurant, "call 99")).rejects.toThrow('"99" is none of');
});
