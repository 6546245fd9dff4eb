// Taking money, at the till and at the table. A payment that is sent again under its id is a repeat,
// whatever has become of the order since.
import {
  choiceArg,
  countArg,
  cutArg,
  detailArg,
  numericArg,
  requireChoice,
  requireText,
  requireValue,
  roundedArg,
  textArg,
  typedArg,
} from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { Command, CommandArgs } from "../commands/context.ts";
import {
  findOrder,
  findStandingOrder,
  requireDay,
  requireNotPrepaid,
  requireOpen,
} from "../commands/order-rules.ts";
import { draftEvent, type EventDraft } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import { type PaymentMethod, paymentMethods, qrApps } from "../events/vocabulary.ts";
import { formatMoney } from "../formats/money.ts";
import type { DerivedOrder, OrderPayment } from "../orders/derived-order.ts";
import { unsentLines } from "../orders/order-lines.ts";
import { orderWithPayment } from "../orders/order-lookup.ts";
import { payableAmount } from "../orders/till-money.ts";
import { isWholeNumber } from "../values/numbers.ts";
import { isOneOf } from "../values/records.ts";
import { closeDrafts, sendDrafts } from "./order-drafts.ts";
import { hasPrepaidBalance } from "./prepaid-orders.ts";
import { resolveTablePayment, tablePaymentId } from "./tables/table-payment.ts";

const paidOutside = ["card", "qr"] as const;
/** At a machine of its own or in an app: the till only records it, by its reference. */
export const isPaidOutside = (method: unknown): boolean => isOneOf(paidOutside, method);

/** Of a payment that was made outside the till. */
export const shortestReference = 3;

type Payment = Payload<"PaymentAdded">;
type Tender = Pick<Payment, "amount" | "tendered" | "change" | "qr_app" | "terminal_insecure">;

/** The tip comes out of the change. */
function cashTender(args: CommandArgs, offered: number, due: number, tip: number): Tender {
  const tendered = numericArg(args, "tendered") ?? offered;
  if (!isWholeNumber(tendered) || tendered < offered)
    throw new CommandError("Cash tendered is less than the amount");
  const amount = Math.min(offered, due);
  const change = tendered - amount - tip;
  if (change < 0) throw new CommandError("Tip is more than the change");
  return { amount, tendered, change };
}

function cashlessTender(args: CommandArgs, method: PaymentMethod, amount: number, due: number): Tender {
  if (amount > due) throw new CommandError(`${method} payment is more than the ${formatMoney(due)} due`);
  if (method === "card") {
    requireText(args, "terminal_ref", "Card payment needs the terminal reference");
    return { amount, terminal_insecure: args.terminal_insecure === true || undefined };
  }
  if (method === "qr") {
    if ((typedArg(args, "terminal_ref") ?? "").length < shortestReference) {
      throw new CommandError("QR payment needs the reference from the SnapScan or Zapper app");
    }
    return { amount, qr_app: choiceArg(args, "qr_app", qrApps, "Unknown QR app") };
  }
  return { amount };
}

/**
 * Money that has left the guest's account is booked in full: also above the due, after the close or after a void.
 * The order then says so, and can be refunded. A merge takes it along, to the order that the bill went to.
 */
function chargedPayment(order_id: string, payment_id: string, args: CommandArgs): EventDraft {
  const method = isOneOf(paidOutside, args.method) ? args.method : "card";
  return draftEvent("PaymentAdded", {
    order_id,
    payment_id,
    method,
    qr_app: method === "qr" ? choiceArg(args, "qr_app", qrApps, "Unknown QR app") : undefined,
    amount: requireValue(countArg(args, "amount"), "Amount must be a positive number of cents"),
    tip: countArg(args, "tip"),
    terminal_ref: textArg(args, "terminal_ref"),
    terminal_insecure: (method === "card" && args.terminal_insecure === true) || undefined,
    seat: countArg(args, "seat"),
  });
}

/**
 * Two tills can record one slip, each under an id of its own. Where as much is still due, two guests have paid, and the
 * cashier has typed the same for both.
 */
function isSameSlip(order: DerivedOrder, payment: OrderPayment, args: CommandArgs): boolean {
  const { terminal_ref, method, amount } = payment;
  if (args.charged !== true || amount !== args.amount || payableAmount(order) >= amount) return false;
  return (
    method === args.method && terminal_ref !== undefined && terminal_ref === textArg(args, "terminal_ref")
  );
}

const addPayment: Command = ({ state, newId }, args) => {
  const paidFor = findOrder(state, args);
  const order = findStandingOrder(state, args);
  const payment_id = textArg(args, "payment_id") ?? newId();
  const recorded = [paidFor, order].flatMap(({ payments }) => payments);
  if (recorded.some((payment) => payment.payment_id === payment_id || isSameSlip(order, payment, args)))
    return [];
  const elsewhere = orderWithPayment(state, payment_id);
  if (elsewhere) throw new CommandError(`That payment is already on order #${elsewhere.number}`);
  // Only a refund leaves something due on such an order, and a payment here would wipe out the one made online.
  if (order.due > 0 && hasPrepaidBalance(order)) requireNotPrepaid(order);
  if (args.charged === true) return [chargedPayment(paidFor.id, payment_id, args)];
  const due = payableAmount(order);
  if (due === 0) requireOpen(order);
  const method = requireChoice(
    args,
    "method",
    paymentMethods,
    `Unknown method ${requireText(args, "method")}`,
  );
  if (due === 0) throw new CommandError("Nothing due");
  const amount = numericArg(args, "amount") ?? due;
  if (!isWholeNumber(amount) || amount <= 0)
    throw new CommandError("Amount must be a positive number of cents");
  const tip = countArg(args, "tip", "Tip must be a whole number of cents, 0 or more");
  const tender =
    method === "cash" ? cashTender(args, amount, due, tip ?? 0) : cashlessTender(args, method, amount, due);
  return [
    draftEvent("PaymentAdded", {
      order_id: paidFor.id,
      payment_id,
      method,
      ...tender,
      tip,
      terminal_ref: textArg(args, "terminal_ref"),
      seat: countArg(args, "seat"),
    }),
  ];
};

const applyTablePayment: Command = ({ state }, args) => {
  const id = requireText(args, "pay_id");
  const resolution = resolveTablePayment(state, {
    id,
    order_id: textArg(args, "order_id") ?? "",
    amount: numericArg(args, "amount") ?? 0,
  });
  if (resolution.kind === "done") return [];
  if (resolution.kind === "refuse") throw new CommandError(resolution.error);

  const { order, applied, closes } = resolution;
  const last4 = detailArg(args, "last4") ?? "";
  const payment = draftEvent("PaymentAdded", {
    order_id: order.id,
    payment_id: tablePaymentId(id),
    method: "card",
    amount: applied,
    tip: Math.max(0, roundedArg(args, "tip") ?? 0) || undefined,
    terminal_ref: /^\d{4}$/.test(last4) ? `Paid at the table ····${last4}` : "Paid at the table",
    at_table: true,
  });
  return closes ? [payment, ...sendDrafts(order.id, unsentLines(order)), ...closeDrafts(order)] : [payment];
};

const openDrawer: Command = ({ state, context }, args) => {
  requireDay(state);
  const unknown = `Unknown drawer reason ${textArg(args, "reason")}`;
  const reason = choiceArg(args, "reason", ["no_sale", "float", "cash_up"], unknown) ?? "no_sale";
  const why = typedArg(args, "why", 200);
  if (reason === "no_sale") requireValue(why, "Say why the drawer is opened");
  return [
    draftEvent("DrawerOpened", {
      reason,
      by: textArg(args, "staff") ?? context.staff,
      note: cutArg(args, "note"),
      why,
      approved_by: textArg(args, "approved_by"),
    }),
  ];
};

export const paymentCommands = { addPayment, applyTablePayment, openDrawer } satisfies Record<
  string,
  Command
>;
