// What pays an order, beside the card terminal: what the cashier takes and the till only records (cash, a card
// slip, a QR payment), vouchers, and accounts. A new way to pay is a row like these.
import {
  type ArgsOf,
  dotted,
  isRecord,
  isWholeNumber,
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
import { createMoneyWay, type Told } from "./attempts.ts";
import { qrAppLabels } from "./qr-apps.ts";
import { isRecordingAgain } from "./seen-payments.ts";

export type Tender = Pick<ArgsOf<"addPayment">, "method" | "tendered" | "terminal_ref" | "qr_app">;
export type TakenPayment = Pick<OrderPayment, "amount" | "tip" | "method" | "tendered" | "qr_app">;

/** What a guest has handed over, as the agent is first told of it. */
export type Taken = Tender & Pick<ArgsOf<"addPayment">, "seat" | "tip"> & { amount: number };

interface BeforePayment {
  due: number;
  /** Sent again, it is still what it was, whatever the bill has come to since. */
  taken?: Taken;
}

function isBeforePayment(stored: unknown): stored is BeforePayment {
  if (!isRecord(stored) || !isWholeNumber(stored.due)) return false;
  return stored.taken === undefined || (isRecord(stored.taken) && isWholeNumber(stored.taken.amount));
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
  const words: Told[] = [];
  if (method === "cash" && tip > 0) {
    words.push({ text: translate("Tip {R} recorded", { R: formatMoneyPlain(tip) }) });
  }
  if (change > 0) words.push({ text: translate("Change {R}", { R: formatMoneyPlain(change) }) });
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

export const payments = createMoneyWay<"addPayment", BeforePayment, TakenPayment>({
  command: "addPayment",
  idField: "payment_id",
  areFacts: isBeforePayment,
  find: (orderId, { id }) => paymentOf(orderId, id),
  isOver: isPaid,
  words: (payment, { taken }) =>
    taken && taken.method !== payment.method
      ? [{ text: firstStandsText(payment), bad: true }]
      : takenWords(payment),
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

/** To customer accounts and to wallets. Each remembers what was due before it. */
export const accountCharges = createMoneyWay<"chargeAccount", number, AccountCharge>({
  command: "chargeAccount",
  idField: "posting_id",
  areFacts: isWholeNumber,
  find: (orderId, { id }) => paymentOf(orderId, id),
  isOver: isPaid,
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

export const redemptions = createMoneyWay<"redeemVoucher", VoucherUse, Redeemed>({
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
  words: (voucher) => [{ text: redeemedText(voucher) }],
});

/** One payment at a time: the order's buttons rest while any of these is on its way. */
export function paymentOnItsWay(orderId: string): boolean {
  return (
    isRecordingAgain(orderId) || [payments, accountCharges, redemptions].some((way) => way.busy(orderId))
  );
}
