export * from "./derived-order.ts";
export * from "./kitchen-ticket.ts";
export * from "./till-state.ts";
