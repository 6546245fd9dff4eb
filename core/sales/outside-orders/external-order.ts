// Reads an order that reached the store from outside. Its goods are sold already, so nothing is refused
// for being sold out; and its ids follow from source and reference, so every till makes the same ones.
import { listArg, numericArg, requireChoice, requireText, typedArg } from "../../commands/arguments.ts";
import { CommandError } from "../../commands/command-error.ts";
import type { CommandArgs, CommandEnv } from "../../commands/context.ts";
import { intFrom0 } from "../../events/field-kinds.ts";
import type { Payload } from "../../events/payloads.ts";
import { type PaymentFlow, platformChannels, type SalesChannel } from "../../events/vocabulary.ts";
import { hourMs } from "../../formats/days.ts";
import { buildItem } from "../../menu/build-item.ts";
import type { LineItem } from "../../menu/line-item.ts";
import { missingPriceRefusal } from "../../menu/open-price.ts";
import { type PricingContext, pricingContext, productPrice } from "../../menu/price-lists.ts";
import { productBySku } from "../../menu/products.ts";
import { readLineInput } from "../../menu/read-line-input.ts";
import { cleanUpsellTag } from "../../menu/upsells/upsell-tags.ts";
import { isTooLarge, isWholeNumber } from "../../values/numbers.ts";
import { isOneOf, isRecord, type UnknownRecord } from "../../values/records.ts";
import { aggregatorOrderId } from "./platform-offers.ts";

const externalSources = ["ubereats", "mrd", "web", "app", "whatsapp", "kiosk", "qr", "catering"] as const;
const maxPriceAgeMs = 2 * hourMs;
/** Leaves room for a large catering order. */
const maxLineQty = 9999;

export interface ExternalOrder {
  id: string;
  source: (typeof externalSources)[number];
  ref: string;
  channel: SalesChannel;
  payment_flow: PaymentFlow;
}

export interface ExternalLine {
  /** The line as it came, with what only some sources send. */
  sent: UnknownRecord;
  line: Omit<Payload<"LineAdded">, "order_id">;
}

function paymentFlowOf(args: CommandArgs, source: ExternalOrder["source"]): PaymentFlow {
  if (source === "kiosk") return args.payment_flow === "prepaid" ? "prepaid" : "pay_first";
  return isOneOf(["qr", "catering"], source) || args.payment_flow === "pay_last" ? "pay_last" : "prepaid";
}

export function identifyExternalOrder(args: CommandArgs): ExternalOrder {
  const source = requireChoice(
    args,
    "source",
    externalSources,
    `Unknown source ${requireText(args, "source")}`,
  );
  const ref = requireText(args, "ref");
  const channel = source === "qr" ? "table" : source === "catering" ? "phone" : source;
  const payment_flow = paymentFlowOf(args, source);
  return { id: aggregatorOrderId(source, ref), source, ref, channel, payment_flow };
}

export function lineIdPrefix(orderId: string): string {
  return `${orderId}-L`;
}

function externalLineId(order: ExternalOrder, index: number): string {
  return `${lineIdPrefix(order.id)}${index + 1}`;
}

/** The order from outside which the line came with; undefined for a line that a till rang up. */
export function outsideOrderId({ line_id }: Pick<Payload<"LineAdded">, "line_id">): string | undefined {
  return /^(.+)-L\d+$/.exec(line_id)?.[1];
}

export function firstLineId(line: Pick<Payload<"LineAdded">, "line_id">): string | undefined {
  const orderId = outsideOrderId(line);
  return orderId && `${lineIdPrefix(orderId)}1`;
}

export function isPrice(value: unknown): value is number {
  return intFrom0(value) && !isTooLarge(value);
}

/** At the price that was agreed with the caterer's customer, else at the menu's. */
function soldItem(
  { catalog }: CommandEnv,
  { source, payment_flow }: ExternalOrder,
  sent: UnknownRecord,
  pricing: PricingContext,
): LineItem {
  const input = readLineInput({ ...sent, qty: undefined });
  const item = buildItem(catalog, input, pricing);
  if (source === "catering" && isPrice(sent.agreed_price)) return { ...item, unit_price: sent.agreed_price };
  // What was paid online, or comes from a delivery platform, is sold already. Any other guest would get for nothing what
  // staff have to price, if the menu has no price for it. What its extras cost is none.
  const isSold = payment_flow === "prepaid" || isOneOf(platformChannels, source);
  const unpriced = isSold ? undefined : missingPriceRefusal(catalog, input);
  const isFree = (sku: string) => productPrice(catalog, productBySku(catalog, sku), item.size).price === 0;
  if (unpriced && (input.halves ?? [input.sku]).some(isFree)) throw new CommandError(unpriced);
  return item;
}

export function readExternalLines(env: CommandEnv, args: CommandArgs, order: ExternalOrder): ExternalLine[] {
  const lines = listArg(args, "lines", "Order has no lines");
  if (!lines?.length) throw new CommandError("Order has no lines");
  const { now } = env.context;
  const pricedAt = numericArg(args, "priced_at") ?? now;
  const pricing = pricingContext(
    env.catalog,
    order.channel,
    Math.abs(pricedAt - now) <= maxPriceAgeMs ? pricedAt : now,
  );

  return lines.map((sent, index) => {
    if (!isRecord(sent)) throw new CommandError("lines must be a list of records");
    const item = soldItem(env, order, sent, pricing);
    const qty = numericArg(sent, "qty") ?? 1;
    if (!isWholeNumber(qty) || qty < 1)
      throw new CommandError(`${item.name}: quantity must be a whole number above 0`);
    if (qty > maxLineQty) throw new CommandError(`${item.name}: quantity can be at most ${maxLineQty}`);
    const line_id = externalLineId(order, index);
    return {
      sent,
      line: { line_id, qty, item, note: typedArg(sent, "note", 200), upsell: cleanUpsellTag(sent.upsell) },
    };
  });
}
