// What pays an order, beside the card terminal: what the cashier takes and the till only records (cash, a card
// slip, a QR payment), vouchers, and accounts. A new word in `tenderChoices` is recorded by the first of these; only a
// way to pay with a command of its own needs another row.
import {
  type ArgsOf,
  type DerivedOrder,
  dotted,
  isPaidOutside,
  type OrderPayment,
  type RedeemedVoucher,
  translate,
} from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { billOf } from "../entry/ended-order.ts";
import { owesNothing } from "../entry/is-paid.ts";
import { accountHolder } from "./account-holder.ts";
import type { MoneyWay, Told, UnheardMoney } from "./attempts.ts";
import { createMoneyWay } from "./money-way.ts";
import { qrAppLabels } from "./qr-apps.ts";

export type Tender = Pick<ArgsOf<"addPayment">, "method" | "tendered" | "terminal_ref" | "qr_app">;
export type TakenPayment = Pick<OrderPayment, "amount" | "tip" | "method" | "tendered" | "qr_app">;

/** What a guest has handed over. */
export type Taken = ArgsOf<"addPayment"> & { amount: number };

/** One that an order has shown, with what names its order where nobody knows it. */
export type SeenPayment = OrderPayment & Pick<DerivedOrder, "number" | "business_day">;

interface PaymentWay {
  busy(orderId: string): boolean;
  /** Takes up a payment that an agent has lost. False for one that was made in another way, or is being sent. */
  recover(payment: SeenPayment): boolean;
  /** Records such a payment at a press, with a manager's help if need be; nothing when there is none. */
  payLost(orderId: string): (() => unknown) | undefined;
}

export const paymentWays: PaymentWay[] = [];

interface PaymentRow<Name extends PaymentCommand, Outcome, Args extends ArgsOf<Name>>
  extends Omit<MoneyWay<Name, Outcome, Args>, "unheard"> {
  /** What records one of its payments once more, for an agent that has lost it; nothing for any other payment. */
  again(payment: SeenPayment): Args | undefined;
}

/** What the commands below have in common. Only `addPayment` names a method. */
type PaymentRequest = Pick<Taken, "order_id"> & Partial<Pick<Taken, "amount" | "method">>;

type PaymentCommand = "addPayment" | "chargeAccount" | "redeemVoucher";

function createPaymentWay<Name extends PaymentCommand, Outcome, Args extends ArgsOf<Name> = ArgsOf<Name>>(
  row: PaymentRow<Name, Outcome, Args>,
) {
  const way = createMoneyWay<Name, Outcome, Args>({ ...row, unheard });
  paymentWays.push({
    busy: way.busy,
    recover(payment) {
      const args = row.again(payment);
      return args !== undefined && way.recover(payment.payment_id, args);
    },
    payLost(orderId) {
      const lost = way.lost(orderId);
      return lost && (() => way.send(lost.args, { id: lost.id }));
    },
  });
  return way;
}

/** One payment at a time: the order's buttons rest while any of these is on its way. */
export function paymentOnItsWay(orderId: string): boolean {
  return paymentWays.some((way) => way.busy(orderId));
}

/** On the joint bill, when a colleague has merged the order since. */
function paymentOf(orderId: string, id: string): OrderPayment | undefined {
  const payments = [orderById(orderId), billOf(orderId)].flatMap((order) => order?.payments ?? []);
  return payments.find(({ payment_id }) => payment_id === id);
}

function unheard({ order_id, amount = 0, method }: PaymentRequest): UnheardMoney {
  const bill = billOf(order_id);
  // Paid in another way, or by somebody else. A card or an app was charged all the same, and is booked in full.
  if (owesNothing(bill)) return isPaidOutside(method) ? "send" : "over";
  // With less due, some of its lines may be missing: paid now, the order would close without them.
  return (bill?.due ?? 0) >= amount ? "send" : "wait";
}

export function changeOf({ method, amount, tip = 0, tendered = 0 }: TakenPayment): number {
  return method === "cash" ? Math.max(0, tendered - amount - tip) : 0;
}

function takenWords(payment: TakenPayment): Told[] {
  const { method, amount, tip = 0, qr_app = "other" } = payment;
  const change = changeOf(payment);
  const large = formatMoneyPlain(change);
  const words: Told[] = [];
  if (method === "cash" && tip > 0) {
    words.push({ text: translate("Tip {R} recorded", { R: formatMoneyPlain(tip) }) });
  }
  if (change > 0) words.push({ text: translate("Change {R}", { R: large }), large });
  if (method === "qr") {
    const money = formatMoneyPlain(amount + tip);
    words.push({ text: translate("{app} payment recorded {R}", { app: qrAppLabels[qr_app], R: money }) });
  }
  return words;
}

/** Recorded after all under the id that it shares with what was taken in its place. */
function firstStandsText({ amount, method }: TakenPayment): string {
  return translate(
    "The first entry was already recorded and stands: {entry}. Record any difference separately.",
    { entry: dotted(formatMoneyPlain(amount), codeWord(method)) },
  );
}

export const takenArgs = (order_id: string, taken: Omit<Taken, "order_id">): Taken => ({
  order_id,
  ...taken,
  charged: isPaidOutside(taken.method),
});

export function unbookedTaking({
  amount,
  tip = 0,
  method,
}: Pick<OrderPayment, "amount" | "tip" | "method">): string {
  return translate("Taken, but not recorded: {R} {method}", {
    R: formatMoneyPlain(amount + tip),
    method: codeWord(method),
  });
}

export const payments = createPaymentWay<"addPayment", TakenPayment, Taken>({
  command: "addPayment",
  idField: "payment_id",
  find: ({ id, args }) => paymentOf(args.order_id, id),
  answered: (_, found, taken) => found ?? taken,
  again({ order_id, method, amount, seat, tendered, tip, terminal_ref, qr_app }) {
    if (method === "voucher" || method === "account") return undefined;
    return takenArgs(order_id, { method, amount, seat, tendered, tip, terminal_ref, qr_app });
  },
  handedOver: true,
  unbookedText: unbookedTaking,
  words: (payment, { method }) =>
    method !== payment.method ? [{ text: firstStandsText(payment), bad: true }] : takenWords(payment),
});

export type AccountCharge = Pick<OrderPayment, "amount" | "account">;

/** Names the account that the order shows, which after a lost answer need not be the one picked now. */
function chargedText({ amount, account = "" }: AccountCharge): string {
  const { name, isResident } = accountHolder(account);
  const money = formatMoneyPlain(amount);
  return isResident
    ? translate("{R} paid from {name}'s wallet", { R: money, name })
    : translate("{R} charged to {name}", { R: money, name });
}

/** To customer accounts and to wallets. */
export const accountCharges = createPaymentWay<"chargeAccount", AccountCharge>({
  command: "chargeAccount",
  idField: "posting_id",
  find: ({ id, args }) => paymentOf(args.order_id, id),
  answered: (_, found, { amount = 0, account_id: account }) => found ?? { amount, account },
  again: ({ order_id, method, amount, seat, account: account_id = "", number }) =>
    method === "account" ? { order_id, amount, seat, account_id, ref: `#${number}` } : undefined,
  unbookedText: ({ amount = 0 }) => unbookedTaking({ amount, method: "account" }),
  words: (charge) => [{ text: chargedText(charge) }],
});

type Redeemed = RedeemedVoucher & { unverified?: boolean };

function redeemedText({ kind, amount = 0, balance, customer, unverified }: Redeemed): string {
  if (unverified) return translate("Voucher accepted (not checked)");
  if (kind === "gift") {
    const rest = balance ? translate(", {R} left on it", { R: formatMoneyPlain(balance) }) : "";
    return translate("Voucher paid {R}{x}", { R: formatMoneyPlain(amount), x: rest });
  }
  const name = customer?.name;
  return translate("Voucher discount applied{x}", { x: name ? translate(" for {name}", { name }) : "" });
}

export const redemptions = createPaymentWay<"redeemVoucher", Redeemed>({
  command: "redeemVoucher",
  idField: "redemption_id",
  answerTells: true,
  find({ id, args }) {
    const payment = paymentOf(args.order_id, id);
    if (payment) return { kind: "gift", amount: payment.amount, unverified: payment.unverified };
    const isDiscount = orderById(args.order_id)?.discounts.some(({ discount_id }) => discount_id === id);
    return isDiscount ? { kind: "promo" } : undefined;
  },
  answered(result, found, { amount, offline: unverified }) {
    if (result.offline) return undefined;
    return { kind: amount === undefined ? "promo" : "gift", amount, unverified, ...found, ...result.voucher };
  },
  again: ({ order_id, method, amount, seat, voucher: code = "" }) =>
    method === "voucher" ? { order_id, amount, seat, code } : undefined,
  unbookedText: ({ amount = 0 }) => unbookedTaking({ amount, method: "voucher" }),
  words: (voucher) => [{ text: redeemedText(voucher) }],
});
