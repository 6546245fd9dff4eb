/*
 * Sends long random runs of commands to a test store and checks after each one that the books
 * still add up. Arguments are drawn from the store's present orders and from lists of plausible
 * values, and some are then spoilt with nonsense. A command must either record exactly the events
 * that it answers with or be refused with a CommandError. Further checks cover refunds, overpaid
 * orders, merged tables and commands that are sent twice. All choices come from one fast-check
 * stream, so a failing run can be replayed.
 */
import fc from "fast-check";
import { expect, it } from "vitest";
import { CommandError } from "../commands/command-error.ts";
import type { CommandArgs } from "../commands/context.ts";
import { testCatalog } from "../testing/catalog.ts";
import { testDay, testDayStart } from "../testing/events.ts";
import { type TestTill, till } from "../testing/till.ts";
import { sumBy } from "../values/numbers.ts";
import { runCommand } from "./run-command.ts";
import { tillCommands } from "./till-commands.ts";

/**
 * Shared by the catalogue's automatic service charge and the check on merged tables, which must
 * agree. The tables in the store start with 4 guests, below it.
 */
const minCovers = 6;
const cents = [1, 500, 2000, 6500, 100_000];
const lines = [
  { sku: "COLA" },
  { sku: "BURGER", qty: 2 },
  { sku: "MISC", price: 700 },
  { sku: "MARG", size: "L" },
];

/** Values that can get a command recorded. */
const sensible: Record<string, unknown[]> = {
  approved_by: ["Max"],
  reason: ["other", "float"],
  why: ["Making change"],
  method: ["cash", "cash", "card", "qr", "account"],
  terminal_ref: ["REF-1"],
  amount: cents,
  tendered: [undefined, 100_000],
  tip: [undefined, 100],
  price: cents,
  value: [5, 100],
  pct: [undefined, 0, 20],
  kind: ["percent", "sick", "quiz", "in", "out"],
  scope: ["order", "line"],
  channel: ["counter", "table", "web"],
  table: ["1", "2", "3"],
  to: ["2", "4", testDay],
  guests: [2, 8],
  covers: [2, 8],
  line: lines,
  lines: [lines, lines, [{ code: "CAN", qty: 2, reason: "other" }]],
  float: cents,
  qty: [undefined, 3],
  seat: [undefined, 2],
  course: [1, 2],
  hold_courses: [undefined, [2]],
  station: ["grill", "make"],
  code: ["COLA"],
  available: [true, false],
  source: ["mrd", "qr", "kiosk", "catering"],
  ref: ["R1", "R2"],
  customer: [undefined, { address: "1 Main Rd" }],
  note: [undefined, "No nuts"],
  status: ["accepted", "cancelled", "out", "delivered"],
  account_id: ["A1"],
  staff_id: ["s1", "s2"],
  trainee: ["s1"],
  lesson: ["l1"],
  shift_id: ["w1"],
  day: [testDay],
  from: [testDay],
  at: [testDayStart],
  action: ["add"],
  new_day: [true],
  business_day: [testDay],
  supplier: ["s1"],
  other_store: ["store-2"],
};

/** Where a command means something else by a name, or alone reads it. */
const sensibleFor: Record<string, Record<string, unknown[]>> = {
  receiveStock: {
    freight: [undefined, { ex: 100 }],
    totals: [undefined, { inc: 500 }],
    invoice: [undefined, "I-1"],
  },
  applyDiscount: { reason: ["staff", "loyalty"], approved_by: ["Max"] },
  addGiftVoucher: { amount: [1000] },
  redeemVoucher: {
    code: ["123456789015", "SUMMER", "WINTER"],
    redemption_id: ["r1", "r2", "r3"],
    kind: ["gift", "promo"],
    promo_kind: ["amount", "percent"],
    value: [50, 500],
    amount: [500, 2000],
  },
  moveStock: { from: ["main"], to: ["bar"] },
  makeBatch: { code: ["SAUCE"], batches: [0.5, 2], actual: [undefined, 1], from: ["bar"] },
  portionStock: { code: ["LOIN"], qty: [900], outputs: [undefined, { PATTY: 2 }], from: ["bar"] },
  openShift: { drawer: [undefined, "bar"] },
  cashMove: { kind: ["pay_in", "pay_out", "drop"] },
  countDrawer: { kind: ["x", "z"], denominations: [undefined, { 500: 3 }], variance_reason: ["Miscounted"] },
};
/**
 * Values that slip past careless checks: "constructor" is found on every plain object, NaN fails
 * every comparison, and 1e308 turns into Infinity when multiplied by 100.
 */
const nonsense = [
  null,
  "",
  " ",
  "constructor",
  "7",
  "x".repeat(2001),
  0,
  -1,
  2.5,
  1e308,
  Number.NaN,
  true,
  [],
  [null],
  {},
];

/** The argument that makes a command safe to send again. */
const attemptIds: Record<string, string> = {
  addPayment: "payment_id",
  refundPayment: "refund_id",
  applyTablePayment: "pay_id",
  chargeAccount: "posting_id",
  receiveOnAccount: "posting_id",
  cashMove: "move_id",
};

/**
 * These are sent with the origin "agent", all others with "screen".
 */
const cloudCommands = ["ingestAggregatorOrder", "setAggregatorStatus", "applyTablePayment", "issueVouchers"];

/**
 * The ingredients match the codes in the lists above: SAUCE can be made in batches and LOIN
 * portioned, so makeBatch and portionStock have something to work on.
 */
function store(): TestTill {
  const t = till({
    hq: {
      service_charge: { pct: 10, auto: true, min_covers: minCovers },
      accounts: { list: [{ id: "A1", name: "Acme", balance: 0 }] },
      upsell: { cfg: { enabled: true } },
    },
    ingredients: [
      ...testCatalog().ingredients,
      {
        code: "SAUCE",
        name: "Sauce",
        unit: "ml",
        batch: { yield: 500, uses: [{ ingredient: "MILK", qty: 600 }] },
      },
      {
        code: "LOIN",
        name: "Loin",
        unit: "g",
        portions: { from: 1000, outputs: [{ ingredient: "PATTY", qty: 4 }] },
      },
    ],
    inventory: { locations: [{ id: "bar", name: "Bar" }] },
  });
  t.run("openShift");
  t.open({ channel: "table", table: "1", guests: 4 }, "BURGER", "COLA");
  const order_id = t.open({ channel: "table", table: "2", guests: 4 }, "BURGER", "BURGER");
  // One cash and one card payment on the same order, so that refunds have a target from the first
  // step.
  t.run("addPayment", { order_id, method: "cash", amount: 5000 });
  t.run("addPayment", { order_id, method: "card", amount: 5000, terminal_ref: "T1" });
  t.run("ingestAggregatorOrder", { source: "web", ref: "W1", lines });
  return t;
}

/**
 * Every command gets every argument, also those that it has no use for. Ids are looked up in the
 * state at each call, so they follow what earlier steps did.
 */
function randomArgs(
  t: TestTill,
  command: string,
  pick: <T>(choices: readonly T[]) => T | undefined,
): CommandArgs {
  const orders = Object.values(t.state.orders);
  const order = pick(orders);
  // The line, payment and discount belong to the order that order_id names, while from_order_id is
  // drawn on its own and may name the same one. An undefined among the choices leaves the argument
  // out.
  const args: Record<string, unknown> = {
    order_id: order?.id,
    from_order_id: pick(orders)?.id,
    line_id: pick(order?.lines ?? [])?.line_id,
    payment_id: pick([undefined, ...(order?.payments ?? [])])?.payment_id,
    discount_id: pick([undefined, ...(order?.discounts ?? [])])?.discount_id,
    replaces: pick([undefined, { line_ids: order?.lines.slice(0, 2).map(({ line_id }) => line_id) }]),
  };
  // The command's own choices are spread last and win: for moveStock, "to" is the bar and not a
  // table. Commands without an entry spread undefined, which adds nothing.
  for (const [name, choices] of Object.entries({ ...sensible, ...sensibleFor[command] }))
    args[name] = pick(choices);
  const names = Object.keys(args);
  // Half of the draws spoil nothing, a quarter one argument and a quarter up to eight, as the same
  // name can be hit twice. The ids above can be hit too.
  for (let spoilt = pick([0, 0, 1, 8]) ?? 0; spoilt > 0; spoilt--) args[pick(names) ?? ""] = pick(nonsense);
  return args;
}

function overRefunded(t: TestTill) {
  return Object.values(t.state.orders).filter(({ flags }) => flags.includes("over_refunded"));
}

/** Only money makes an order overpaid: its price does not fall below what was paid, unless a manager takes food off. */
const priceCommands = ["addLine", "applyDiscount", "overridePrice", "setServiceCharge", "redeemVoucher"];

function overpaid(t: TestTill) {
  return Object.values(t.state.orders).filter(({ flags }) => flags.includes("overpaid")).length;
}

/**
 * Voided orders count as nothing, whatever their due says.
 */
function owedAtTables({ state }: TestTill): number {
  return sumBy(Object.values(state.orders), ({ due, status }) => (status === "voided" ? 0 : due));
}

/**
 * Asked once the merge is done, so it sees the covers of the order as they then stand. An unknown
 * order or one without covers counts as 0.
 */
function isDueTheCharge({ state }: TestTill, { order_id }: CommandArgs): boolean {
  return (state.orders[String(order_id)]?.covers ?? 0) >= minCovers;
}

it("records whole or refuses in words, whatever is sent", async () => {
  const { state, agent, now } = till();
  // Built for its keys alone, so a command that is added to the till is tried without being listed
  // here.
  const everyName = Object.keys(
    tillCommands(state, agent.catalog, { device: "", tillIndex: 1, tillCount: 1, staff: "", now }),
  );
  // Commands with an attempt id stand in the list four times, which makes each of them four times
  // as likely as another.
  const names = [...everyName, ...Object.keys(attemptIds).flatMap((name) => [name, name, name])];

  // The stream never runs out, however many draws a step takes. Without noBias small numbers would
  // come up more often and favour the first choices.
  const session = fc.asyncProperty(fc.infiniteStream(fc.noBias(fc.nat())), async (dice) => {
    // An empty list gives undefined, because a remainder by 0 is NaN and no element has that
    // index.
    const pick = <T>(choices: readonly T[]) => choices[dice.next().value % choices.length];
    const t = store();
    for (let step = 0; step < 60; step++) {
      const name = pick(names) ?? "";
      const attemptId = attemptIds[name];
      // The attempt id is put in after the spoiling, so it is never nonsense and is new at every
      // step.
      const args = { ...randomArgs(t, name, pick), ...(attemptId && { [attemptId]: `attempt-${step}` }) };
      const origin = cloudCommands.includes(name) ? "agent" : "screen";
      const send = () => runCommand(t.agent, { name, args, staff: "Ann", origin });
      const before = t.state.event_count;
      const owed = owedAtTables(t);
      const overpaidBefore = overpaid(t);
      // A refusal leaves the answer undefined, which the next check counts as no events. Any other
      // kind of error fails the test.
      const answer = await send().catch((error: unknown) => {
        expect(error, name).toBeInstanceOf(CommandError);
      });

      expect(t.state.event_count - before, name).toBe(answer?.events.length ?? 0);
      expect(t.state.quarantined, name).toEqual([]);
      expect(overRefunded(t), name).toEqual([]);
      // Compared with the count before, since an earlier payment may already have overpaid an
      // order.
      if (priceCommands.includes(name)) expect(overpaid(t), name).toBeLessThanOrEqual(overpaidBefore);
      // Two bills made one come to the same money but for the cents of a service charge that people can read, unless
      // the joint party is due the automatic one.
      if (name === "mergeTables" && answer && !isDueTheCharge(t, args))
        expect(Math.abs(owedAtTables(t) - owed)).toBeLessThan(100);
      // Sent again with the very same arguments, an accepted command must answer without new
      // events. An aggregator's order has no attempt id and is known by its source and ref.
      if (answer && (attemptId || name === "ingestAggregatorOrder"))
        expect((await send()).events, name).toEqual([]);
      t.now += 1000;
    }
  });
  await fc.assert(session, { numRuns: 200 });
});
