export * from "./catalog.ts";
export * from "./deliveries.ts";
export * from "./events.ts";
export * from "./order-log.ts";
export * from "./peers.ts";
export * from "./restaurant-log.ts";
export { Dice } from "./restaurant-scene.ts";
export * from "./till.ts";
