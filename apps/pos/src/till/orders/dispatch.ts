// Where one of the store's own deliveries stands, and whether the till can hand it to a driver.
import {
  type DeliveryStatus,
  type DerivedOrder,
  dotted,
  dueApartFromRefunds,
  hourMs,
  isFinished,
  isForLaterDay,
  isRefundedInFull,
  translate,
  unsentFood,
} from "#core";
import { eventsOfResult } from "#frame/agent/command-result.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { orderStatusLabel } from "../entry/order-labels.ts";

const deliveryStatusLabels = (): Record<DeliveryStatus, string> => ({
  assigned: translate("with driver"),
  out: translate("out for delivery"),
  failed: translate("not delivered — back at store"),
  delivered: translate("delivered"),
});

/** Free or paid already, an order can still be without a single item, or have some that nobody makes yet. */
function isWithKitchen(order: DerivedOrder): boolean {
  return isFinished(order) || (order.status !== "open" && unsentFood(order).length === 0);
}

/** Once it is "away", its statuses come from the driver's app. */
export function dispatchStep(order: DerivedOrder): "away" | "refunded" | "unpaid" | "unsent" | "ready" {
  if (order.delivery && order.delivery.status !== "failed") return "away";
  if (isRefundedInFull(order)) return "refunded";
  if (dueApartFromRefunds(order) > 0) return "unpaid";
  return isWithKitchen(order) ? "ready" : "unsent";
}

function isBeingMade({ kitchen }: DerivedOrder): boolean {
  return kitchen !== undefined && kitchen.ready_at === undefined;
}

/** The longest that any driver needs. */
const earliestDispatchMs = hourMs;

/** A driver who is given an order does not give it back. What is packed can go at any time of its day. */
export function isTooEarly(order: DerivedOrder, now: number, zone?: string): boolean {
  const { promised_at = now } = order.opened;
  return (
    isForLaterDay(promised_at, now, zone) || (isBeingMade(order) && promised_at - now > earliestDispatchMs)
  );
}

function foodText(order: DerivedOrder): string {
  if (!isWithKitchen(order)) return orderStatusLabel(order);
  return isBeingMade(order) ? translate("in the kitchen") : translate("ready");
}

export function deliveryStatusText(order: DerivedOrder): string {
  const { delivery } = order;
  const step = dispatchStep(order);
  if (step === "refunded") return translate("refunded");
  if (!delivery) {
    const R = formatMoneyPlain(dueApartFromRefunds(order));
    return dotted(
      foodText(order),
      step === "unpaid" ? translate("{R} to pay", { R }) : translate("waiting for a driver"),
    );
  }
  const { status, driver_name, reason } = delivery;
  const why = status === "failed" && reason ? ` (${reason})` : "";
  return (
    dotted(
      // Or the bag would still be handed to the driver.
      isRefundedInFull(order) && translate("refunded"),
      // A driver may have been chosen long before there is anything to take along.
      status === "assigned" && order.status !== "voided" && foodText(order),
      deliveryStatusLabels()[status],
      driver_name,
    ) + why
  );
}

/** A delivery's status never moves back: the agent accepts such a command, and records no event. */
export function recordedNothing(result: unknown): boolean {
  return eventsOfResult(result)?.length === 0;
}
