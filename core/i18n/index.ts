export * from "./languages.ts";
export { fillPlaceholders, placeholderText } from "./placeholders.ts";
export * from "./translate.ts";
