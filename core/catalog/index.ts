export * from "./catalog.ts";
export * from "./hq-settings.ts";
export * from "./inventory.ts";
