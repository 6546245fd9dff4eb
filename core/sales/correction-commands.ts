// What happens to a payment afterwards: it is refunded, moved to another tender, or given the tip from
// its slip. A refund never reopens an order.
import { houseAccount } from "../accounts/account-balance.ts";
import { accountRefundPosting } from "../accounts/account-postings.ts";
import {
  cutArg,
  isGiven,
  numericArg,
  requireChoice,
  requireExplanation,
  requireText,
  requireValue,
  textArg,
  typedArg,
} from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { Command, CommandArgs, CommandEnv } from "../commands/context.ts";
import { findOrder, findStandingOrder, requireUnvoided } from "../commands/order-rules.ts";
import { draftEvent, type EventDraft } from "../events/envelope.ts";
import { paymentMethods, tenderChoices } from "../events/vocabulary.ts";
import { formatMoney } from "../formats/money.ts";
import type { DerivedOrder, OrderPayment } from "../orders/derived-order.ts";
import { heldAfterVoid, wasTakenOnline } from "../orders/till-money.ts";
import { isWholeNumber, sumBy } from "../values/numbers.ts";
import { isOneOf } from "../values/records.ts";

/**
 * What both kinds of refund need, read and checked once in refundPayment before it picks between
 * them.
 */
interface RefundRequest {
  refund_id: string;
  approved_by: string;
  reason: string;
}

/** The named order, or the joint bill when the payment went there with it. */
function findPaidOrder({ state }: CommandEnv, args: CommandArgs): DerivedOrder {
  // Without a payment_id no payment matches here, so the order named in the arguments is used.
  const joint = findStandingOrder(state, args);
  return joint.payments.some(({ payment_id }) => payment_id === args.payment_id)
    ? joint
    : findOrder(state, args);
}

/**
 * Searches only the order it is given. Pass it the result of findPaidOrder, or a payment that
 * moved to a joint bill won't be found.
 */
function findPayment(order: DerivedOrder, args: CommandArgs): OrderPayment {
  const paymentId = textArg(args, "payment_id");
  return requireValue(
    order.payments.find(({ payment_id }) => payment_id === paymentId),
    "Payment not found",
  );
}

/**
 * Counts only refunds that name this payment. After a refund of 10000 that named none, a card
 * payment of 4000 still shows 0 refunded, so this figure alone is not a safe limit;
 * readRefundAmount combines it with the order's own.
 */
export function refundedOf({ refunds }: Pick<DerivedOrder, "refunds">, payment: OrderPayment): number {
  return sumBy(refunds, (refund) => (refund.payment_id === payment.payment_id ? refund.amount : 0));
}

/** Of a voided order not what was paid online: that is not the till's to give back. */
export function refundableAmount(order: DerivedOrder): number {
  // The floor of 0 keeps a negative `paid` from turning into a negative limit.
  return order.status === "voided" ? heldAfterVoid(order) : Math.max(0, order.paid);
}

/** Refunds that named no payment have already taken their share of `paid`, so that limits every refund. */
function readRefundAmount(
  args: CommandArgs,
  order: DerivedOrder,
  payment: OrderPayment | undefined,
  limitName: string,
): number {
  // Infinity drops out of the minimum below, so a refund that names no payment is limited by the
  // order alone.
  const leftOnPayment = payment ? payment.amount - refundedOf(order, payment) : Infinity;
  // With 1000 of a 4000 cash payment refunded and 11000 left on the order, the limit is 3000. With
  // only 1000 left on the order, a card payment of 4000 gets 1000.
  const limit = Math.min(leftOnPayment, refundableAmount(order));
  // No amount means everything that may still go back. If that is 0, the check below refuses it
  // just like an amount of 0.
  const amount = numericArg(args, "amount") ?? limit;
  if (!isWholeNumber(amount) || amount <= 0)
    throw new CommandError("Refund must be a positive number of cents");
  // The terminal has paid it out already.
  if (args.charged === true) return amount;
  if (amount > limit) throw new CommandError(`Refund is more than the ${formatMoney(limit)} ${limitName}`);
  return amount;
}

function refundToAccount(
  { catalog, context }: CommandEnv,
  args: CommandArgs,
  order: DerivedOrder,
  named: OrderPayment | undefined,
  request: RefundRequest,
): EventDraft {
  // When no payment was named, the order's first account charge is taken, and it is that charge,
  // not the whole order, that limits the amount.
  const charge = requireValue(
    named ?? order.payments.find(({ method }) => method === "account"),
    "Nothing was charged to an account",
  );
  const amount = readRefundAmount(args, order, charge, "charged to the account");
  // The account's id stands in for its name below when the catalogue has no such account.
  const account = charge.account ?? "";
  return accountRefundPosting(
    order,
    charge,
    amount,
    request,
    context,
    houseAccount(catalog, account)?.name ?? account,
  );
}

function refundToTender(
  { context }: CommandEnv,
  args: CommandArgs,
  order: DerivedOrder,
  named: OrderPayment | undefined,
  request: RefundRequest,
): EventDraft {
  const amount = readRefundAmount(args, order, named, "that can be refunded");
  // A method in the arguments wins over the payment's own, so a card payment can be given back in
  // cash. With neither, the refund is in cash.
  const method = textArg(args, "method") ?? named?.method ?? "cash";
  if (!isOneOf(paymentMethods, method)) throw new CommandError(`Unknown method ${method}`);
  const terminal_ref = textArg(args, "terminal_ref");
  if (method === "card") requireValue(terminal_ref, "Card refund needs the terminal reference");
  return draftEvent("PaymentRefunded", {
    order_id: order.id,
    ...request,
    method,
    amount,
    by: context.staff || undefined,
    payment_id: named?.payment_id,
    terminal_ref,
    terminal_insecure: (method === "card" && args.terminal_insecure === true) || undefined,
  });
}

/**
 * Reads the request, then hands it to the account or the tender refund, which settles the amount
 * and drafts the one event. `charged` marks money that has already gone out, so the checks on what
 * is left give way to it, while approver and reason stay required.
 */
const refundPayment: Command = (env, args) => {
  const order = findPaidOrder(env, args);
  const refund_id = textArg(args, "refund_id") ?? env.newId();
  // A retry must be caught before the checks below, because after a full refund they would answer
  // it with an error instead of with no events.
  if (order.refunds.some((refund) => refund.refund_id === refund_id)) return [];
  const charged = args.charged === true;
  // A voided order may still be refunded while the till holds money for it. Only once nothing is
  // left does the void itself become the refusal.
  if (!charged && refundableAmount(order) === 0) requireUnvoided(order);
  const approved_by = requireText(args, "approved_by", "Manager approval needed for a refund");
  const reason = requireValue(typedArg(args, "reason", 200), "Pick a reason for the refund");
  if (!charged && order.paid <= 0) throw new CommandError("Nothing left to refund");
  const named = isGiven(args.payment_id) ? findPayment(order, args) : undefined;
  // The named payment's method decides before the argument does, so a charge to an account goes
  // back to that account even when the arguments ask for cash.
  const refund = (named?.method ?? args.method) === "account" ? refundToAccount : refundToTender;
  return [refund(env, args, order, named, { refund_id, approved_by, reason })];
};

/**
 * Corrections and tips share this rule: the order must not be voided and must belong to the
 * trading day that is open now. Refunds don't pass through here, so an older order can still be
 * refunded.
 */
function findOrderOfOpenDay(env: CommandEnv, args: CommandArgs, advice = ""): DerivedOrder {
  const order = requireUnvoided(findPaidOrder(env, args));
  if (order.business_day !== env.state.business_day) {
    throw new CommandError(
      `Order #${order.number} is from trading day ${order.business_day}, which is closed${advice}`,
    );
  }
  return order;
}

const correctTender: Command = (env, args) => {
  const order = findOrderOfOpenDay(env, args, ". Head office can correct it in HQ.");
  const approved_by = requireText(args, "approved_by", "A manager must approve a tender correction");
  const reason = requireExplanation(args, "Say why the tender is being corrected");
  const payment = findPayment(order, args);
  const from = payment.method;
  if (from === "aggregator" || wasTakenOnline(order, payment)) {
    throw new CommandError("Payments taken by a delivery app or online cannot be changed here");
  }
  if (from === "account") {
    throw new CommandError(
      "A charge to a customer account cannot be changed here. Refund it to the account and take the payment again.",
    );
  }
  const to = requireChoice(args, "method", tenderChoices, "Pick cash, card, QR or voucher");
  if (to === from) throw new CommandError(`That payment is already ${to}`);
  // The voucher has lost the money, and only a refund gives it back. One that was corrected before can be put right.
  if (payment.voucher && to !== "voucher") {
    throw new CommandError(
      "A payment by voucher cannot be changed here. Refund it to the voucher and take the payment again.",
    );
  }
  // A partial refund is enough to block the correction, but one that named no payment doesn't
  // count here.
  if (refundedOf(order, payment) > 0)
    throw new CommandError("That payment was refunded; it cannot be corrected");
  // The payment keeps its id and full amount; only its tender changes. `from` records the method
  // at this moment, which may itself come from an earlier correction.
  return [
    draftEvent("TenderCorrected", {
      order_id: order.id,
      correction_id: env.newId(),
      payment_id: payment.payment_id,
      from,
      to,
      amount: payment.amount,
      terminal_ref: cutArg(args, "terminal_ref", 80),
      reason,
      by: env.context.staff,
      approved_by,
    }),
  ];
};

const enterTip: Command = (env, args) => {
  const order = findOrderOfOpenDay(env, args);
  const payment = findPayment(order, args);
  const { payment_id, amount } = payment;
  // The current method counts, so a payment corrected to card qualifies.
  if (payment.method !== "card" || payment.at_table) {
    throw new CommandError("Only a card payment taken at the till takes a tip from its slip");
  }
  if (payment.tip) throw new CommandError(`That payment already has a tip of ${formatMoney(payment.tip)}`);
  if (refundedOf(order, payment) > 0) throw new CommandError("That payment was refunded");
  const tip = numericArg(args, "tip");
  if (!isWholeNumber(tip) || tip <= 0) throw new CommandError("Enter the tip in cents, more than 0");
  if (tip > amount) throw new CommandError("The tip is more than the payment itself. Check the slip.");
  const approved_by = textArg(args, "approved_by");
  // Multiplying keeps the comparison in whole cents. On 4000, a tip of 1000 gives 4000 and passes,
  // while 1001 gives 4004 and needs an approver.
  if (!approved_by && tip * 4 > amount) {
    throw new CommandError(
      `Manager approval needed: a tip over 25% of the payment (${formatMoney(tip)} on ${formatMoney(amount)})`,
    );
  }
  return [
    draftEvent("TipEntered", { order_id: order.id, payment_id, tip, by: env.context.staff, approved_by }),
  ];
};

/**
 * `satisfies` checks each entry as a Command but keeps the exact names as keys, which a plain
 * Record annotation would lose.
 */
export const correctionCommands = { refundPayment, correctTender, enterTip } satisfies Record<
  string,
  Command
>;
