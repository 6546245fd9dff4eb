// Guests, the cloud and cashiers tell several tills of the same money, and each may hold another bill for the table by
// then. However much they know of each other, and in whichever order it arrives, it is in the books once.
import fc from "fast-check";
import { expect, test } from "vitest";
import { foldForeignEvents } from "../agent/record-drafts.ts";
import { CommandError } from "../commands/command-error.ts";
import type { EventEnvelope } from "../events/envelope.ts";
import { testCatalog } from "../testing/catalog.ts";
import { type TestTill, till } from "../testing/till.ts";
import { sumBy } from "../values/numbers.ts";
import { Projector } from "./projector.ts";
import type { TillState } from "./till-state.ts";

/**
 * Spread into the commands that take an approver and a reason.
 */
const approved = { approved_by: "Max", reason: "Mistake" };

/**
 * One record fits all the actions: each takes the ids it needs, under the field names that its
 * command expects.
 */
interface Subject {
  order_id: string;
  from_order_id: string;
  payment_id: string;
}

/**
 * The generator draws from the keys of this record, so an action added here joins the random
 * evenings by itself.
 */
const actions: Record<string, (t: TestTill, subject: Subject) => unknown> = {
  merge: (t, subject) => t.run("mergeTables", { ...subject }),
  pay: (t, subject) =>
    t.run("addPayment", { ...subject, method: "card", terminal_ref: "T1", amount: 1500, charged: true }),
  payAtTable: (t, { order_id, payment_id }) =>
    t.run("applyTablePayment", { order_id, pay_id: payment_id, amount: 2000, tip: 100 }),
  // The refund's id is built from the payment's, so two tills that each give money back for p1
  // record the same refund, not two.
  refund: (t, { order_id, payment_id }) =>
    t.run("refundPayment", { order_id, refund_id: `cash ${payment_id}`, amount: 500, ...approved }),
  // Here the refund has the very id of its payment. The two stay apart because `settleMoney` keys
  // its first records by event type and id together.
  refundPayment: (t, subject) =>
    t.run("refundPayment", { ...subject, refund_id: subject.payment_id, method: "cash", ...approved }),
  tip: (t, subject) => t.run("enterTip", { ...subject, tip: 200, ...approved }),
  correct: (t, subject) => t.run("correctTender", { ...subject, method: "cash", ...approved }),
  clear: (t, { order_id }) => t.run("clearTable", { order_id }),
  void: (t, { order_id }) => t.run("voidOrder", { order_id, ...approved }),
};

/** Of three tables, played on three tills of which each hears of the others now and then. */
const evening = fc.array(
  fc.record({
    who: fc.nat(2),
    hears: fc.option(fc.nat(2)),
    action: fc.constantFrom(...Object.keys(actions)),
    order: fc.nat(2),
    other: fc.nat(2),
    payment_id: fc.constantFrom("p1", "p2"),
  }),
  { minLength: 5, maxLength: 30 },
);

/**
 * Plays the steps on three tills and returns what they recorded, till by till rather than in the
 * order of time.
 */
function logOf(steps: typeof evening extends fc.Arbitrary<infer Steps> ? Steps : never): EventEnvelope[] {
  const logs: EventEnvelope[][] = [[], [], []];
  // Only the first till starts with an open day; the others learn of it from its log.
  const tills = logs.map((log, place) =>
    till({}, { device: `till-${place + 1}`, dayOpen: place === 0, folded: (events) => log.push(...events) }),
  );
  const orders = ["1", "2", "3"].map((table) =>
    tills[0]?.open({ channel: "table", table }, "COLA", "BURGER"),
  );
  // The orders must be opened before this loop: folding the first log is what makes the same three
  // orders known on each till. Each then has a drawer of its own for the money.
  for (const t of tills) {
    foldForeignEvents(t.agent, logs[0] ?? []);
    t.run("openShift", { float: 0 });
  }
  for (const { who, hears, action, order, other, payment_id } of steps) {
    const t = tills[who];
    if (!t) continue;
    // With null the till acts on what it knew before. That is how one payment id comes to be
    // recorded on two tills, or on two bills.
    if (hears !== null) foldForeignEvents(t.agent, logs[hears] ?? []);
    const [order_id = "", from_order_id = ""] = [orders[order], orders[other]];
    try {
      actions[action]?.(t, { order_id, from_order_id, payment_id });
    } catch (error) {
      // Random steps also ask for what a till refuses, such as a tip for a payment it has not
      // heard of. A refusal is part of the evening; any other error fails the test.
      expect(error, action).toBeInstanceOf(CommandError);
    }
  }
  // An event may stand in several logs, so one is kept for each id.
  return [...new Map(logs.flat().map((event) => [event.id, event])).values()];
}

/**
 * Adds up the same money twice, from the orders and from the drawers, in matching places so that
 * the two lists can be compared.
 */
function booksOf({ orders, cash }: TillState) {
  const payments = Object.values(orders).flatMap((order) => order.payments);
  const refunds = Object.values(orders).flatMap((order) => order.refunds);
  const paidBy = (wanted: string) =>
    sumBy(payments, ({ method, amount, tip = 0 }) => (method === wanted ? amount + tip : 0));
  // No action closes a shift, so the open drawers hold all the money.
  const drawers = cash?.open ?? [];
  return {
    ids: [payments.map(({ payment_id }) => payment_id), refunds.map(({ refund_id }) => refund_id)],
    orders: [paidBy("cash"), paidBy("card"), sumBy(refunds, ({ amount }) => amount)],
    drawers: [
      sumBy(drawers, ({ cash_sales }) => cash_sales),
      sumBy(drawers, ({ card, other }) => card + other),
      sumBy(drawers, ({ cash_refunds }) => cash_refunds),
    ],
  };
}

/** One till has merged the tables, and enters the tip of a payment that the other gives back. */
const tippedAndRefunded = logOf([
  { who: 0, hears: null, action: "merge", order: 0, other: 1, payment_id: "p1" },
  { who: 1, hears: null, action: "pay", order: 1, other: 0, payment_id: "p1" },
  { who: 0, hears: 1, action: "tip", order: 0, other: 1, payment_id: "p1" },
  { who: 1, hears: null, action: "refundPayment", order: 1, other: 0, payment_id: "p1" },
]);

test("money that several tills have recorded, on whichever bills, counts once", () => {
  // A shuffled subarray of at least the full length is a permutation: the same events in another
  // order of arrival.
  const arrivals = evening
    .map(logOf)
    .chain((log) => fc.tuple(fc.constant(log), fc.shuffledSubarray(log, { minLength: log.length })));
  fc.assert(
    fc.property(arrivals, ([log, shuffled]) => {
      const fold = (events: readonly EventEnvelope[]) => {
        const projector = new Projector(testCatalog());
        for (const event of events) {
          projector.apply(event);
          // Taken after each, it is put together from what has changed.
          projector.state();
        }
        return projector.state();
      };
      const state = fold(log);
      // Another order of arrival must give the same state, down to the order within its lists.
      expect(fold(shuffled)).toEqual(state);
      const { ids, orders, drawers } = booksOf(state);
      for (const list of ids) expect(list).toEqual([...new Set(list)]);
      // A card payment of 1500 with a tip of 200 makes 1700 on the orders, so the drawers must
      // show 1700 too.
      expect(orders).toEqual(drawers);
    }),
    { numRuns: 200, examples: [[[tippedAndRefunded, tippedAndRefunded]]] },
  );
});
