// What the staff room offers the others. Its screens come through frame/screens.ts.
export * from "./operator.ts";
export { staleTradingDay } from "./stale-trading-day.ts";
