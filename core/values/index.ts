export * from "./bounded-map.ts";
export * from "./collections.ts";
export * from "./domain-error.ts";
export * from "./failures.ts";
export * from "./numbers.ts";
export * from "./records.ts";
export * from "./text.ts";
