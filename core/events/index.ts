export * from "./envelope.ts";
export * from "./event-schemas.ts";
export { maxListLength, maxTextLength } from "./field-kinds.ts";
export * from "./payloads.ts";
export * from "./validate-event.ts";
export * from "./vocabulary.ts";
