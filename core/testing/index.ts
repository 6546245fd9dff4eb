export * from "./catalog.ts";
export * from "./events.ts";
export * from "./order-log.ts";
export * from "./peers.ts";
export * from "./restaurant-log.ts";
export * from "./till.ts";
