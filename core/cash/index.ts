export * from "./cash-view.ts";
export * from "./denominations.ts";
export * from "./untipped-payments.ts";
export * from "./variance-reasons.ts";
