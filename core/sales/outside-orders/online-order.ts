// An order from a delivery platform, the store's own online channels, a kiosk or a caterer's quote,
// recorded in one go with its fee, its discounts and what was paid beforehand.
import {
  choiceArg,
  cutArg,
  detailArg,
  instantArg,
  listArg,
  recordArg,
  roundedArg,
  textArg,
} from "../../commands/arguments.ts";
import type { CommandArgs, CommandEnv } from "../../commands/context.ts";
import { type DraftOf, draftEvent, type EventDraft } from "../../events/envelope.ts";
import type { ExternalSource } from "../../events/payloads.ts";
import { type OrderService, orderServices, platformChannels } from "../../events/vocabulary.ts";
import { depositPaymentId, isOnlinePaymentId } from "../../orders/derive-payments.ts";
import type { OrderOpening } from "../../orders/derived-order.ts";
import { lineValue } from "../../orders/order-lines.ts";
import { sumBy } from "../../values/numbers.ts";
import { isOneOf, isRecord, omitAbsent } from "../../values/records.ts";
import { dotted } from "../../values/text.ts";
import { upsellNoted } from "../line-commands.ts";
import { customerArg, deliveryFeeLine, hasAddress, numberForNewOrder } from "../opening.ts";
import { sendDrafts } from "../order-drafts.ts";
import { type ExternalLine, type ExternalOrder, isPrice } from "./external-order.ts";

/**
 * Counts the vouchers that pass the check on their id, so entries that are skipped do not use up a
 * place.
 */
const maxOnlineVouchers = 2;

/**
 * For a platform order with a known via, more is kept than source and reference. A direct order is
 * marked auto whatever args.auto says. Where auto does not hold it is undefined, not false, so
 * that omitAbsent leaves the field out.
 */
function externalRecord(args: CommandArgs, { source, ref }: ExternalOrder): ExternalSource {
  const { via } = args;
  if (!isOneOf(platformChannels, source) || !isOneOf(["zuvazizaver", "direct"], via)) return { source, ref };
  const auto = via === "direct" || args.auto === true || undefined;
  return omitAbsent({ source, ref, via, display: detailArg(args, "display_id", 40), auto });
}

/**
 * A kiosk order is collected unless it is eaten in, even if another service is sent. Elsewhere the
 * service that was sent wins, and without one an address makes it a delivery.
 */
function serviceOf(args: CommandArgs, { source }: ExternalOrder): OrderService {
  if (source === "kiosk") return args.service === "eat_in" ? "eat_in" : "collection";
  return choiceArg(args, "service", orderServices) ?? (hasAddress(args) ? "delivery" : "collection");
}

/** What is written on the order stands before the customer's own directions, which only a driver needs. */
function customerWithNote(args: CommandArgs, service: OrderService): OrderOpening["customer"] {
  const customer = customerArg(args);
  const note = cutArg(args, "note", 200);
  if (!note) return customer;
  // For a delivery, "NUT ALLERGY" and the directions "Buzz 06" become "NUT ALLERGY · Buzz 06". For
  // any other service the note replaces the customer's notes. Directions equal to the note are
  // left out, so that it does not appear twice.
  const directions = service === "delivery" && cutArg(customer ?? {}, "notes", 200);
  return { ...customer, notes: dotted(note, directions !== note && directions) };
}

function readOpening(env: CommandEnv, args: CommandArgs, order: ExternalOrder): OrderOpening {
  // Settled first, because the service decides whether the customer's directions are kept in the
  // notes.
  const service = serviceOf(args, order);
  return {
    order_id: order.id,
    number: numberForNewOrder(env),
    channel: order.channel,
    payment_flow: order.payment_flow,
    service,
    customer: customerWithNote(args, service),
    external: externalRecord(args, order),
    promised_at: instantArg(args, "promised_at"),
  };
}

function itemLine({ order_id, external }: OrderOpening, { sent, line }: ExternalLine): DraftOf<"LineAdded"> {
  const { platform_price } = sent;
  // The difference for one unit: 7000 on the platform against 6500 on the menu gives 500. It is
  // negative where the platform sells for less, and a difference of 0 is left off the line.
  // Without a via, platform_price is ignored.
  const fee = external?.via && isPrice(platform_price) ? platform_price - line.item.unit_price : 0;
  return draftEvent("LineAdded", { order_id, ...line, platform_fee: fee || undefined });
}

/**
 * Charged on deliveries with a fee above 0 after rounding. The line's id follows from the order's
 * id, so another till that takes in the same order makes the same line.
 */
function feeLines({ catalog }: CommandEnv, args: CommandArgs, { order_id, service }: OrderOpening) {
  const fee = roundedArg(args, "delivery_fee") ?? 0;
  return service === "delivery" && fee > 0
    ? [deliveryFeeLine(catalog, order_id, `${order_id}-FEE`, fee)]
    : [];
}

/** The entries with an amount above 0, each with its place in the whole list, from 1. */
function entriesWithAmount(args: CommandArgs, name: string) {
  // The place is taken before entries drop out. With amounts 0 and 500 the second keeps place 2,
  // so its discount id ends in D2 and does not depend on what was skipped.
  return (listArg(args, name) ?? []).flatMap((entry, index) => {
    if (!isRecord(entry)) return [];
    const amount = roundedArg(entry, "amount") ?? 0;
    return amount > 0 ? [{ entry, amount, place: index + 1 }] : [];
  });
}

/**
 * A reason other than voucher or loyalty becomes promo, and the source stands as the one who gave
 * the discount, since no staff member did.
 */
function discounts(args: CommandArgs, order: ExternalOrder): EventDraft[] {
  return entriesWithAmount(args, "discounts").map(({ entry, amount, place }) =>
    draftEvent("DiscountApplied", {
      order_id: order.id,
      discount_id: `${order.id}-D${place}`,
      scope: "order",
      kind: "amount",
      value: amount,
      reason: isOneOf(["voucher", "loyalty"], entry.reason) ? entry.reason : "promo",
      note: cutArg(entry, "note"),
      by: order.source,
    }),
  );
}

/**
 * The redemption's own id serves as the payment's id, which ties the payment to that redemption.
 * An entry whose id is missing or is not an online one is skipped without refusing the order.
 */
function voucherPayments(args: CommandArgs, order_id: string): EventDraft[] {
  const payments = entriesWithAmount(args, "vouchers").flatMap(({ entry, amount }) => {
    const payment_id = textArg(entry, "redemption_id");
    if (!payment_id || !isOnlinePaymentId(payment_id)) return [];
    return [
      draftEvent("PaymentAdded", {
        order_id,
        payment_id,
        method: "voucher",
        amount,
        voucher: textArg(entry, "code"),
      }),
    ];
  });
  return payments.slice(0, maxOnlineVouchers);
}

/**
 * Takes at most what the order's lines are worth: a deposit of 9000 on food for 5000 is recorded
 * as 5000. An absent deposit reads as 0 and records nothing.
 */
function depositPayment(args: CommandArgs, order_id: string, orderValue: number): EventDraft[] {
  const deposit = recordArg(args, "deposit") ?? {};
  const amount = roundedArg(deposit, "amount") ?? 0;
  if (amount <= 0) return [];
  return [
    draftEvent("PaymentAdded", {
      order_id,
      payment_id: depositPaymentId(order_id),
      method: "aggregator",
      amount: Math.min(amount, orderValue),
      terminal_ref: cutArg(deposit, "ref", 60) ?? "deposit",
    }),
  ];
}

/**
 * Turns the order into one list of drafts, with the opening first because the others refer to its
 * order_id. Items and fees are built before the list, as their summed value caps a caterer's
 * deposit.
 */
export function onlineOrderDrafts(
  env: CommandEnv,
  args: CommandArgs,
  order: ExternalOrder,
  lines: ExternalLine[],
): EventDraft[] {
  const opening = readOpening(env, args, order);
  const items = lines.map((line) => itemLine(opening, line));
  const fees = feeLines(env, args, opening);
  // Worked out from the drafts themselves, so agreed prices and the delivery fee count towards the
  // limit on the deposit.
  const value = sumBy([...items, ...fees], ({ data }) => lineValue(data));
  // Only a kiosk order can be pay-first here.
  const waitsForPayment = opening.payment_flow === "pay_first" && !env.catalog.hq?.kiosk?.pay_first_send;
  // Vouchers are recorded on prepaid orders and a deposit on catering orders. An order that waits
  // for payment gets no send drafts and stays open. Sending names the items alone, so a delivery
  // fee is not marked as sent to the kitchen.
  return [
    draftEvent("OrderOpened", opening),
    ...items,
    ...upsellNoted(env.catalog, order.id, args.upsell),
    ...fees,
    ...discounts(args, order),
    ...(opening.payment_flow === "prepaid" ? voucherPayments(args, order.id) : []),
    ...(order.source === "catering" ? depositPayment(args, order.id, value) : []),
    ...(waitsForPayment
      ? []
      : sendDrafts(
          order.id,
          items.map(({ data }) => data),
        )),
  ];
}
