export * from "./cash-view.ts";
