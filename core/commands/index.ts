export { CommandError } from "./command-error.ts";
export * from "./context.ts";
