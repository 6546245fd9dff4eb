export * from "./approvals.ts";
export * from "./command-permissions.ts";
export { type GuardContext, guardCommand, PermissionError } from "./guard-command.ts";
export * from "./permissions.ts";
export * from "./roles.ts";
