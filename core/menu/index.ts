export * from "./line-item.ts";
