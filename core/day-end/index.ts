export * from "./day-totals.ts";
