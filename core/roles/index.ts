export * from "./approvals.ts";
export * from "./command-permissions.ts";
export * from "./permissions.ts";
export * from "./roles.ts";
