export * from "./stock-view.ts";
