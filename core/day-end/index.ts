export { type CloseDayCheckItem, type CloseDayChecks, closeDayCheck } from "./close-day-checks.ts";
export * from "./day-flash.ts";
export * from "./day-totals.ts";
export * from "./flash-report.ts";
export * from "./low-stock.ts";
