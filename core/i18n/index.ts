export * from "./direction-marks.ts";
export * from "./languages.ts";
export { placeholderText } from "./placeholders.ts";
export { inStoreMoney } from "./store-money.ts";
export * from "./translate.ts";
