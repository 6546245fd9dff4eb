// Orders that do not start at the till, and the status updates that drivers and platforms send for them. All
// of it may arrive twice or late: what would repeat or go backwards records nothing.
import { cutArg, requireChoice, requireText, textArg } from "../../commands/arguments.ts";
import { CommandError } from "../../commands/command-error.ts";
import type { Command } from "../../commands/context.ts";
import { findOrder, requireDay } from "../../commands/order-rules.ts";
import { draftEvent } from "../../events/envelope.ts";
import { type DeliveryStatus, deliveryStatuses } from "../../events/vocabulary.ts";
import { formatMoney } from "../../formats/money.ts";
import {
  dueApartFromRefunds,
  isCancelledByChannel,
  isRefundedInFull,
  type OrderDelivery,
} from "../../orders/derived-order.ts";
import { deliveryRanks } from "../../orders/order-details.ts";
import { isOneOf, ownEntry } from "../../values/records.ts";
import { identifyExternalOrder, readExternalLines } from "./external-order.ts";
import { onlineOrderDrafts } from "./online-order.ts";
import { orderHoldingQr, qrCancellation, tableQrDrafts } from "./table-qr-order.ts";

/**
 * Finds out which order this is before it reads any line, then hands over to the table's bill for
 * a QR order or to an order of its own for other sources.
 */
const ingestAggregatorOrder: Command = (env, args) => {
  requireDay(env.state);
  const order = identifyExternalOrder(args);
  const atTable = order.source === "qr";
  // A repeat ends here, before its lines are read, so it cannot be refused for a product or price
  // that has changed since. A QR order may have joined another order, so its own id is not enough
  // to find it.
  if (ownEntry(env.state.orders, order.id) || (atTable && orderHoldingQr(env.state, order.id))) return [];
  const lines = readExternalLines(env, args, order);
  return atTable ? tableQrDrafts(env, args, order, lines) : onlineOrderDrafts(env, args, order, lines);
};

/**
 * Says whether an update adds anything. The same status counts just when it names another driver
 * by id; a new driver_name alone does not. Otherwise the rank must rise: after failed, out is
 * dropped and delivered is taken.
 */
function isNews(current: OrderDelivery, status: DeliveryStatus, driver: string | undefined): boolean {
  if (status === current.status) return driver !== undefined && driver !== current.driver;
  return deliveryRanks[status] > deliveryRanks[current.status];
}

const setDeliveryStatus: Command = ({ state, context }, args) => {
  requireText(args, "order_id");
  const status = requireChoice(
    args,
    "status",
    deliveryStatuses,
    "status must be assigned, out, delivered or failed",
  );
  const order = findOrder(state, args);
  if (order.opened.service !== "delivery") throw new CommandError("Not a delivery order");
  if (order.status === "voided") throw new CommandError("Order was voided");
  const driver = textArg(args, "driver");
  const driver_name = textArg(args, "driver_name");
  if (status === "assigned" && !driver && !driver_name) throw new CommandError("Pick a driver");
  // Stands before the refund and payment checks, so a late repeat is passed over quietly instead
  // of being refused for what happened to the order afterwards.
  if (order.delivery && !isNews(order.delivery, status, driver)) return [];
  if (status === "assigned" && isRefundedInFull(order)) {
    throw new CommandError(`Order #${order.number} was refunded`);
  }
  // Refunds are left out of this sum: a delivery that was paid and partly refunded owes nothing
  // and may go. The amount blocks the assignment alone; later statuses are recorded whatever is
  // due.
  const due = dueApartFromRefunds(order);
  if (status === "assigned" && due > 0) {
    throw new CommandError(
      `Delivery orders are paid before dispatch. ${formatMoney(due)} still due on #${order.number}`,
    );
  }
  return [
    draftEvent("DeliveryUpdated", {
      order_id: order.id,
      status,
      by: textArg(args, "staff") ?? context.staff,
      driver,
      driver_name,
      run_id: textArg(args, "run_id"),
      proof: isOneOf(["pin", "photo"], args.proof) ? args.proof : undefined,
      reason: status === "failed" ? cutArg(args, "reason", 200) : undefined,
    }),
  ];
};

const setAggregatorStatus: Command = ({ state }, args) => {
  const order_id = requireText(args, "order_id");
  const status = requireChoice(
    args,
    "status",
    ["accepted", "cancelled"],
    "status must be accepted or cancelled",
  );
  const order = ownEntry(state.orders, order_id);
  const source = order?.opened.external?.source;
  const reason = cutArg(args, "reason");
  // A QR order that joined a bill has no order under its id, and one that opened the bill shares
  // its id with everything on it. Both are therefore cancelled by their lines. If qrCancellation
  // has no answer, the checks below decide.
  if (status === "cancelled" && (!order || source === "qr")) {
    const lines = qrCancellation(state, order_id, reason);
    if (lines) return lines;
  }
  // A missing source covers both an unknown order and one from the till. A cancellation is final,
  // so an acceptance that arrives after it changes nothing.
  if (!source || isCancelledByChannel(order) || order.ext_status === status) return [];
  return [draftEvent("AggregatorStatusSet", { order_id, source, status, reason })];
};

export const deliveryCommands = {
  ingestAggregatorOrder,
  setDeliveryStatus,
  setAggregatorStatus,
} satisfies Record<string, Command>;
