export { CommandError } from "./command-error.ts";
export * from "./context.ts";
export { openTableOrder } from "./order-rules.ts";
