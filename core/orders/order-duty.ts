// What an order that has been paid for is still owed by the store. It is read from the order alone, so every
// screen comes to the same answer, whoever took the money and whatever became of that screen since.
import { type DerivedOrder, dueApartFromRefunds, isFinished, isTabOrder } from "./derived-order.ts";
import { liveLines, unsentFood, unsentLines } from "./order-lines.ts";

/** "send": its food has to go to the kitchen. "close": it is over, and only has to be closed. */
export type OrderDuty = "send" | "close";

/** A guest's money or voucher has been taken, and nothing more is due. An order that costs nothing is not paid for. */
export function isPaidFor(order: DerivedOrder): boolean {
  if (order.due > 0 || order.opened.payment_flow === "prepaid" || liveLines(order).length === 0) return false;
  return order.paid > 0 || order.discounts.some(({ voucher }) => voucher !== undefined);
}

/** Paid online, its food was sent as it came in, and it is open until its customer has it. */
function isHandedOver(order: DerivedOrder): boolean {
  if (order.opened.payment_flow !== "prepaid" || dueApartFromRefunds(order) > 0) return false;
  const hasCustomerIt = order.collected_at !== undefined || order.delivery?.status === "delivered";
  return hasCustomerIt && unsentFood(order).length === 0;
}

export function orderDuty(order: DerivedOrder): OrderDuty | undefined {
  if (isFinished(order)) return undefined;
  if (isHandedOver(order)) return "close";
  if (!isPaidFor(order)) return undefined;
  if (unsentLines(order).length > 0) return "send";
  return isTabOrder(order) ? undefined : "close";
}
