// Selling, redeeming and issuing vouchers. Head office keeps the register: the agent asks it and passes
// its answers in as `verified` and `codes`, which `runCommand` therefore takes from no screen.

import { countArg, numberArg, recordArg, roundedArg, textArg, wholeArg } from "../../commands/arguments.ts";
import type { Command, CommandArgs, CommandEnv } from "../../commands/context.ts";
import {
  findOrder,
  findStandingOrder,
  requireNotPrepaid,
  requireOpen,
  requireUnlocked,
  requireUnvoided,
} from "../../commands/order-rules.ts";
import { customerIdOf } from "../../customers/phone.ts";
import { draftEvent, type EventDraft } from "../../events/envelope.ts";
import { formatMoney } from "../../formats/money.ts";
import { allocateDiscounts } from "../../menu/discounts.ts";
import type { DerivedOrder } from "../../orders/derived-order.ts";
import { lineValue } from "../../orders/order-lines.ts";
import { allVoucherCodes } from "../../orders/order-lookup.ts";
import { DomainError } from "../../values/domain-error.ts";
import { requirePaidCovered } from "../order-total.ts";
import {
  formatVoucherCode,
  isValidVoucherCode,
  normaliseVoucherCode,
  tillMadeVoucherCode,
} from "./voucher-code.ts";
import {
  giftLines,
  giftVoucherItem,
  giftVoucherMax,
  giftVoucherMin,
  unissuedGiftLines,
  voucherPayable,
} from "./voucher-lines.ts";

class VoucherError extends DomainError {}

/** One use of a voucher on an order. */
interface Redemption {
  order: DerivedOrder;
  /**
   * Becomes the payment_id or discount_id of the event, which is how a repeat is recognised.
   */
  id: string;
  /** What its event says of the voucher. */
  record: { voucher: string; approved_by?: string; unverified?: true };
}

const addGiftVoucher: Command = (env, args) => {
  const order = findOrder(env.state, args);
  requireUnlocked(order);
  requireNotPrepaid(order);
  // A paid order that is paid first takes no further lines, while a paid order with another flow
  // is not stopped by this check.
  if (order.status === "paid" && order.opened.payment_flow === "pay_first") {
    throw new VoucherError("Order is paid; start a new order");
  }
  const min = formatMoney(giftVoucherMin, { decimals: 0 });
  const max = formatMoney(giftVoucherMax, { decimals: 0, group: true });
  const outOfRange = `A gift voucher is ${min} to ${max}`;
  // The same message goes to wholeArg, so an amount that is not whole is refused in the same words
  // as one out of range. A missing amount becomes 0 and fails the minimum.
  const amount = wholeArg(args, "amount", outOfRange) ?? 0;
  if (amount < giftVoucherMin || amount > giftVoucherMax) throw new VoucherError(outOfRange);
  return [
    draftEvent("LineAdded", {
      order_id: order.id,
      line_id: env.newId(),
      qty: 1,
      item: giftVoucherItem(amount),
    }),
  ];
};

/**
 * Checks what both kinds of voucher share, then hands over to promoDiscount or giftPayment for the
 * single event. Any kind other than "promo" is handled as a gift voucher.
 */
const redeemVoucher: Command = (env, args) => {
  const order = findOrder(env.state, args);
  const id = textArg(args, "redemption_id");
  if (!id) throw new VoucherError("redemption_id required");
  // A repeat is looked for before the order's status is checked: the first attempt may have paid it off and
  // closed it.
  if (holdsRedemption(findStandingOrder(env.state, args), id)) return [];
  // A locked order is waiting for its payments, but takes no more discounts.
  const isPromo = args.kind === "promo";
  requireNotPrepaid(isPromo ? requireUnlocked(order) : requireOpen(order));

  // The check digit is not tested here, because a promotion's code may be a word: "sum-mer 24!" is
  // read as SUMMER24. Only a code with nothing left after reading is refused.
  const voucher = normaliseVoucherCode(textArg(args, "code") ?? "");
  if (!voucher) throw new VoucherError("Enter the voucher number");
  // Only the boolean true counts as checked. Otherwise the mark is recorded on the event and a
  // manager's name is required.
  const unverified = args.verified === true ? undefined : true;
  const approved_by = textArg(args, "approved_by");
  if (unverified && !approved_by) {
    throw new VoucherError("The voucher could not be checked online. A manager must approve accepting it");
  }
  const redemption: Redemption = { order, id, record: { approved_by, voucher, unverified } };
  return [isPromo ? promoDiscount(env, redemption, args) : giftPayment(redemption, args)];
};

/**
 * Looks in both lists because a gift voucher becomes a payment and a promotion a discount. The id
 * alone decides, so a repeat with another amount or code still counts as the same redemption.
 */
export function holdsRedemption(order: DerivedOrder, id: string): boolean {
  return (
    order.payments.some((payment) => payment.payment_id === id) ||
    order.discounts.some((discount) => discount.discount_id === id)
  );
}

function promoDiscount(
  { state, context }: CommandEnv,
  { order, id, record }: Redemption,
  args: CommandArgs,
): EventDraft {
  // Without an answer from head office, the till relies on the codes that its own state knows as
  // redeemed. A verified voucher skips this.
  if (record.unverified && allVoucherCodes(state).redeemed.includes(record.voucher)) {
    throw new VoucherError("This voucher was already used at this store");
  }

  const noValue = "The voucher has no value";
  // Anything but "percent" is taken as an amount, which must be whole: 10.5 is refused. A missing
  // value becomes 0 and is refused as well.
  const kind = args.promo_kind === "percent" ? "percent" : "amount";
  const value = (kind === "percent" ? numberArg : wholeArg)(args, "value", noValue) ?? 0;
  if (value <= 0 || (kind === "percent" && value > 100)) throw new VoucherError(noValue);

  const draft = draftEvent("DiscountApplied", {
    order_id: order.id,
    discount_id: id,
    scope: "order",
    kind,
    value,
    reason: "voucher",
    note: `Voucher ${formatVoucherCode(record.voucher)}`,
    by: context.staff,
    min_spend: roundedArg(args, "min_spend") || undefined,
    ...record,
  });
  // The discounts are worked out with the new one added before anything is recorded. On a cola of
  // 2000 that is already fully discounted, the total stays 2000, so the voucher would be used up
  // for nothing.
  const discounts = [...order.discounts, draft.data];
  if (allocateDiscounts(order.lines, discounts).total <= order.discount_total)
    throw new VoucherError("Nothing left to discount");
  // The lower total must still cover what was paid: 100 percent off a cola with 500 already paid
  // is refused.
  requirePaidCovered(order, { discounts }, "The order is already paid past that discount");
  return draft;
}

function giftPayment({ order, id, record }: Redemption, args: CommandArgs): EventDraft {
  // An unchecked gift voucher is compared only with the payments on this order. The same voucher
  // under a new redemption id passes when it is verified.
  if (record.unverified && order.payments.some((payment) => payment.voucher === record.voucher)) {
    throw new VoucherError("This voucher is already on this order");
  }
  const noAmount = "Enter the amount to take off the voucher";
  const amount = wholeArg(args, "amount", noAmount) ?? 0;
  if (amount <= 0) throw new VoucherError(noAmount);

  // The limit is the total less gift lines and less what vouchers have paid, and never above the
  // due. For a cola of 2000 with 500 paid in cash it is 1500.
  const payable = voucherPayable(order);
  if (payable === 0) {
    // Tells an order where only gift vouchers remain to be paid from one with nothing left to pay.
    const onlyGiftsDue = order.due > 0 && giftLines(order).length > 0;
    throw new VoucherError(onlyGiftsDue ? "A voucher cannot pay for a gift voucher" : "Nothing due");
  }
  // Too high an amount is refused, not cut down, so the event's amount is the one that was asked
  // for.
  if (amount > payable)
    throw new VoucherError(`The voucher can pay at most ${formatMoney(payable)} on this order`);
  return draftEvent("PaymentAdded", {
    order_id: order.id,
    payment_id: id,
    method: "voucher",
    amount,
    seat: countArg(args, "seat"),
    ...record,
  });
}

const issueVouchers: Command = ({ state, context }, args) => {
  const order = requireUnvoided(findOrder(state, args));
  const lines = unissuedGiftLines(order);
  // This comes before the check on the due, so an order with no voucher left to issue gives no
  // events even while money is owed.
  if (lines.length === 0) return [];
  if (order.due > 0) throw new VoucherError("The gift voucher is issued once the order is paid");

  const { customer } = order.opened;
  // An id on the customer comes first, and otherwise one is derived from the customer's details.
  // An order without a customer leaves it undefined.
  const customer_id = customer && (customer.id || customerIdOf(customer));
  const cloudCodes = recordArg(args, "codes") ?? {};
  // Starts with the codes known as issued and grows with each line below, so one cloud code sent
  // for two lines is used only once.
  const taken = new Set(allVoucherCodes(state).issued);
  return lines.map((line) => {
    // A line without a cloud code reads as empty, fails the validity check and gets a till-made
    // code.
    const cloudCode = normaliseVoucherCode(textArg(cloudCodes, line.line_id) ?? "");
    const fromCloud = isValidVoucherCode(cloudCode) && !taken.has(cloudCode);
    // The code follows from device and line, so running this again on the same till for the same
    // line gives the same code.
    const code = fromCloud ? cloudCode : tillMadeVoucherCode(context.device, line.line_id);
    taken.add(code);
    // No preset event id: two tills that are apart make different codes, and each would keep its own.
    return draftEvent("VoucherIssued", {
      code,
      order_id: order.id,
      line_id: line.line_id,
      amount: lineValue(line),
      source: fromCloud ? "cloud" : "till",
      customer_id,
      by: context.staff,
    });
  });
};

/**
 * The satisfies check holds each entry to Command while keeping the exact command names in the
 * type.
 */
export const voucherCommands = { addGiftVoucher, redeemVoucher, issueVouchers } satisfies Record<
  string,
  Command
>;
