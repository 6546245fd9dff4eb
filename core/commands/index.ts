export { CommandError } from "./command-error.ts";
export * from "./context.ts";
export { tableOrder as openTableOrder } from "./order-rules.ts";
