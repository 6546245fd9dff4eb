export * from "./batch-cycle.ts";
export * from "./portions.ts";
export * from "./recipe-usage.ts";
export * from "./unit-cost.ts";
