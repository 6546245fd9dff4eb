export * from "./derived-order.ts";
export * from "./kitchen-ticket.ts";
export * from "./order-duty.ts";
export * from "./order-lines.ts";
export { followMerged, ordersOfDay, registerIndex, unfinishedOrders } from "./order-lookup.ts";
export { outlivesItsDay } from "./outlives-its-day.ts";
export * from "./projector.ts";
export * from "./ticket-label.ts";
export {
  heldAfterVoid,
  heldByTills,
  owedToGuest,
  paidBackTwice,
  payableAmount,
  prepaidOnlinePaid,
  wasTakenOnline,
} from "./till-money.ts";
export * from "./till-state.ts";
export { isOwnDeliveryUnderWay, todaysOrders } from "./todays-orders.ts";
export { totalWith } from "./total-with.ts";
