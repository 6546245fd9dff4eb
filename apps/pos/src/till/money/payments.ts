// What pays an order, beside the card terminal: what the cashier takes and the till only records (cash, a card
// slip, a QR payment), vouchers, and accounts. A new way to pay is a row like these.
import { createSignal } from "solid-js";
import {
  type ArgsOf,
  type DerivedOrder,
  dotted,
  isOneOf,
  isPaidOutside,
  isRecord,
  isWholeNumber,
  type OrderPayment,
  type RedeemedVoucher,
  translate,
} from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { type RunOptions, run } from "#frame/commands/run.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { billOf } from "../entry/ended-order.ts";
import { owesNothing } from "../entry/is-paid.ts";
import { accountHolder } from "./account-holder.ts";
import { createMoneyWay, type MoneyWay, type Told } from "./attempts.ts";
import { qrAppLabels } from "./qr-apps.ts";

export type Tender = Pick<ArgsOf<"addPayment">, "method" | "tendered" | "terminal_ref" | "qr_app">;
export type TakenPayment = Pick<OrderPayment, "amount" | "tip" | "method" | "tendered" | "qr_app">;

/** What a guest has handed over, as the agent is first told of it. */
export type Taken = Tender & Pick<ArgsOf<"addPayment">, "seat" | "tip"> & { amount: number };

/** One that an order has shown, with what names its order where nobody knows it. */
export type SeenPayment = OrderPayment & Pick<DerivedOrder, "number" | "business_day">;

type PaymentCommand = "addPayment" | "chargeAccount" | "redeemVoucher";
type RecordOptions = Pick<RunOptions<PaymentCommand>, "question" | "onFailure">;

interface PaymentWay {
  busy(orderId: string): boolean;
  /** Nothing for a payment that was made in another way. */
  record(payment: SeenPayment, options: RecordOptions): Promise<unknown> | undefined;
}

const paymentWays: PaymentWay[] = [];

interface PaymentRow<Name extends PaymentCommand, Facts, Outcome> extends MoneyWay<Name, Facts, Outcome> {
  /** What records one of its payments once more, for an agent that has lost it; nothing for any other payment. */
  again(payment: SeenPayment): ArgsOf<Name> | undefined;
}

function createPaymentWay<Name extends PaymentCommand, Facts, Outcome>(
  row: PaymentRow<Name, Facts, Outcome>,
) {
  const way = createMoneyWay(row);
  paymentWays.push({
    busy: way.busy,
    record(payment, options) {
      const args = row.again(payment);
      return args && run(row.command, args, options);
    },
  });
  return way;
}

const [recorded, setRecorded] = createSignal<readonly SeenPayment[]>([]);

/** Under its own id, so it counts once. */
export async function recordSeen(payment: SeenPayment, options: RecordOptions): Promise<boolean> {
  setRecorded((payments) => [...payments, payment]);
  const done = await paymentWays.map((way) => way.record(payment, options)).find(Boolean);
  setRecorded((payments) => payments.filter((each) => each !== payment));
  return Boolean(done);
}

/** One payment at a time: the order's buttons rest while any of these is on its way. */
export function paymentOnItsWay(orderId: string): boolean {
  return (
    recorded().some(({ order_id }) => order_id === orderId) || paymentWays.some((way) => way.busy(orderId))
  );
}

interface BeforePayment {
  due: number;
  /** Sent again, it is still what it was, whatever the bill has come to since. */
  taken: Taken;
}

function isBeforePayment(stored: unknown): stored is BeforePayment {
  return (
    isRecord(stored) &&
    isWholeNumber(stored.due) &&
    isRecord(stored.taken) &&
    isWholeNumber(stored.taken.amount)
  );
}

/** On the joint bill, when a colleague has merged the order since. */
function paymentOf(orderId: string, id: string): OrderPayment | undefined {
  const payments = [orderById(orderId), billOf(orderId)].flatMap((order) => order?.payments ?? []);
  return payments.find(({ payment_id }) => payment_id === id);
}

/** In another way, or by somebody else. */
const isPaid = (orderId: string): boolean => owesNothing(billOf(orderId));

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

/** What is handed over is still what it was, however often it is sent. */
export const takenArgs = (order_id: string, taken: Taken): ArgsOf<"addPayment"> => ({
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

export const payments = createPaymentWay<"addPayment", BeforePayment, TakenPayment>({
  command: "addPayment",
  idField: "payment_id",
  areFacts: isBeforePayment,
  find: (orderId, { id }) => paymentOf(orderId, id),
  again({ order_id, payment_id, method, amount, seat, tendered, tip, terminal_ref, qr_app }) {
    if (!isOneOf(["cash", "card", "qr", "aggregator"], method)) return undefined;
    const taken = { method, amount, seat, tendered, tip, terminal_ref, qr_app };
    return { ...takenArgs(order_id, taken), payment_id };
  },
  // A card or an app was charged all the same, and is booked in full.
  isOver: (orderId, { taken }) => !isPaidOutside(taken.method) && isPaid(orderId),
  handedOver: {
    args(orderId, { taken }) {
      const due = billOf(orderId)?.due ?? 0;
      // With less due, some of its lines may be missing: paid now, the order would close without them.
      return due >= taken.amount || isPaid(orderId) ? takenArgs(orderId, taken) : undefined;
    },
    text: ({ taken }) => unbookedTaking(taken),
  },
  words: (payment, { taken }) =>
    taken.method !== payment.method ? [{ text: firstStandsText(payment), bad: true }] : takenWords(payment),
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

interface BeforeCharge {
  account: string;
  due: number;
}

function isBeforeCharge(stored: unknown): stored is BeforeCharge {
  return isRecord(stored) && typeof stored.account === "string" && isWholeNumber(stored.due);
}

/** To customer accounts and to wallets. */
export const accountCharges = createPaymentWay<"chargeAccount", BeforeCharge, AccountCharge>({
  command: "chargeAccount",
  idField: "posting_id",
  areFacts: isBeforeCharge,
  find: (orderId, { id }) => paymentOf(orderId, id),
  isOver: isPaid,
  again({ order_id, method, amount, seat, account: account_id = "", payment_id: posting_id, number }) {
    if (method !== "account") return undefined;
    return { order_id, amount, seat, account_id, posting_id, ref: `#${number}` };
  },
  words: (charge) => [{ text: chargedText(charge) }],
});

interface VoucherUse {
  code: string;
  dueBefore: number;
}

function isVoucherUse(stored: unknown): stored is VoucherUse {
  return isRecord(stored) && typeof stored.code === "string" && isWholeNumber(stored.dueBefore);
}

export type Redeemed = RedeemedVoucher & { unverified?: boolean };

function redeemedText({ kind, amount = 0, balance, customer, unverified }: Redeemed): string {
  if (unverified) return translate("Voucher accepted (not checked)");
  if (kind === "gift") {
    const rest = balance ? translate(", {R} left on it", { R: formatMoneyPlain(balance) }) : "";
    return translate("Voucher paid {R}{x}", { R: formatMoneyPlain(amount), x: rest });
  }
  const name = customer?.name;
  return translate("Voucher discount applied{x}", { x: name ? translate(" for {name}", { name }) : "" });
}

export const redemptions = createPaymentWay<"redeemVoucher", VoucherUse, Redeemed>({
  command: "redeemVoucher",
  idField: "redemption_id",
  areFacts: isVoucherUse,
  answerTells: true,
  find(orderId, { id }) {
    const payment = paymentOf(orderId, id);
    if (payment) return { kind: "gift", amount: payment.amount, unverified: payment.unverified };
    const isDiscount = orderById(orderId)?.discounts.some(({ discount_id }) => discount_id === id);
    return isDiscount ? { kind: "promo" } : undefined;
  },
  isOver: isPaid,
  again({ order_id, method, amount, seat, voucher: code = "", payment_id: redemption_id }) {
    return method === "voucher" ? { order_id, amount, seat, code, redemption_id } : undefined;
  },
  words: (voucher) => [{ text: redeemedText(voucher) }],
});
