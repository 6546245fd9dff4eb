// Where one of the store's own deliveries stands, and whether the till can hand it to a driver.
import { type DeliveryStatus, type DerivedOrder, dueApartFromRefunds, isRecord, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";

type Delivery = Pick<DerivedOrder, "delivery" | "due" | "refunded" | "status" | "opened">;

const deliveryStatusLabels: Record<DeliveryStatus, string> = {
  assigned: translate("with driver"),
  out: translate("out for delivery"),
  failed: translate("not delivered — back at store"),
  delivered: translate("delivered"),
};

export function deliveryStatusText(order: Delivery): string {
  const { delivery } = order;
  if (!delivery) {
    const due = dueApartFromRefunds(order);
    return due > 0
      ? translate("{R} to pay", { R: formatMoneyPlain(due) })
      : translate("waiting for a driver");
  }
  const { status, driver_name, reason } = delivery;
  const driver = driver_name ? ` · ${driver_name}` : "";
  const why = status === "failed" && reason ? ` (${reason})` : "";
  return deliveryStatusLabels[status] + driver + why;
}

/** Once it is "away", its statuses come from the driver's app. */
export function dispatchStep(order: Delivery): "unpaid" | "ready" | "away" {
  if (order.delivery && order.delivery.status !== "failed") return "away";
  return dueApartFromRefunds(order) > 0 ? "unpaid" : "ready";
}

/** A delivery's status never moves back: the agent accepts such a command, and records no event. */
export function recordedNothing(result: unknown): boolean {
  const events = isRecord(result) ? (result.events ?? result.drafts) : result;
  return Array.isArray(events) && events.length === 0;
}
