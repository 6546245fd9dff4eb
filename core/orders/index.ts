export * from "./derived-order.ts";
export * from "./kitchen-ticket.ts";
export * from "./order-lines.ts";
export { openTicketsOf, ordersOfDay, registerIndex, ticketsOfOrder } from "./order-lookup.ts";
export * from "./projector.ts";
export { accountPostingOf } from "./store-facts.ts";
export * from "./ticket-label.ts";
export * from "./till-state.ts";
