export * from "./attendance-view.ts";
