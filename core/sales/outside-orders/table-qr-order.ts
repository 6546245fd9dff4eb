// An order that guests placed by their table's QR code. It joins the table's running order where there
// is one, goes to the kitchen at once and is paid at the end.
import { cutArg, requireValue, roundedArg, typedArg } from "../../commands/arguments.ts";
import type { CommandArgs, CommandEnv } from "../../commands/context.ts";
import { openTableOrder } from "../../commands/order-rules.ts";
import { draftEvent, type EventDraft } from "../../events/envelope.ts";
import type { DerivedOrder, OrderLine } from "../../orders/derived-order.ts";
import { liveLines } from "../../orders/order-lines.ts";
import { followMerged, ordersOfDay } from "../../orders/order-lookup.ts";
import type { TillState } from "../../orders/till-state.ts";
import { todaysOrders } from "../../orders/todays-orders.ts";
import { clamp } from "../../values/numbers.ts";
import { upsellNoted } from "../line-commands.ts";
import { numberForNewOrder } from "../opening.ts";
import { sendDrafts } from "../order-drafts.ts";
import { maxCovers } from "../tables/table-commands.ts";
import { type ExternalLine, type ExternalOrder, lineIdPrefix } from "./external-order.ts";

function isLineOf(orderId: string, { line_id }: Pick<OrderLine, "line_id">): boolean {
  return line_id.startsWith(lineIdPrefix(orderId));
}

/**
 * The order that a table's QR order stands on: its own, or the one that it joined, today or on the day that was closed
 * last. News of it may come when that has long been paid, moved or merged.
 */
export function orderHoldingQr(state: TillState, orderId: string): DerivedOrder | undefined {
  const { closed_days = [] } = state;
  const lastClosed = closed_days[closed_days.length - 1] ?? null;
  const joinable = () => [...todaysOrders(state), ...ordersOfDay(state, lastClosed)];
  return (
    followMerged(state, orderId) ??
    joinable().find(({ lines }) => lines.some((line) => isLineOf(orderId, line)))
  );
}

/**
 * Takes a cancelled QR order off its table's bill, and leaves what the others at the table ordered. Nothing when
 * the bill has no more than that: then it is cancelled as a whole. One that is paid and closed then shows what is to be
 * given back.
 */
export function qrCancellation(state: TillState, orderId: string, reason = ""): EventDraft[] | undefined {
  const holder = orderHoldingQr(state, orderId);
  if (!holder) return undefined;
  const live = liveLines(holder);
  const own = live.filter((line) => isLineOf(orderId, line));
  if (holder.id === orderId && own.length === live.length) return undefined;
  if (holder.status === "voided") return [];
  return own.map(({ line_id }) =>
    draftEvent("LineVoided", { order_id: holder.id, line_id, reason: reason || "cancelled" }),
  );
}

function opening(env: CommandEnv, args: CommandArgs, order: ExternalOrder, table: string): EventDraft {
  const guests = roundedArg(args, "guests");
  return draftEvent("OrderOpened", {
    order_id: order.id,
    number: numberForNewOrder(env),
    channel: "table",
    payment_flow: order.payment_flow,
    service: "eat_in",
    table,
    external: { source: "qr", ref: order.ref },
    guests: guests === undefined ? undefined : clamp(guests, 1, maxCovers),
  });
}

export function tableQrDrafts(
  env: CommandEnv,
  args: CommandArgs,
  order: ExternalOrder,
  lines: ExternalLine[],
): EventDraft[] {
  const table = requireValue(typedArg(args, "table"), "Which table?");
  const running = openTableOrder(env.state, table);
  const order_id = running?.id ?? order.id;
  const added = lines.map(({ line }, index) => {
    if (index > 0) return draftEvent("LineAdded", { order_id, ...line });
    const written = cutArg(args, "note", 200) ?? "";
    const note = [written, line.note].filter(Boolean).join("; ") || undefined;
    return draftEvent("LineAdded", { order_id, ...line, note, order_note: line.note ? written : undefined });
  });
  return [
    ...(running ? [] : [opening(env, args, order, table)]),
    ...added,
    ...upsellNoted(env.catalog, order_id, args.upsell),
    ...sendDrafts(
      order_id,
      lines.map(({ line }) => line),
    ),
  ];
}
