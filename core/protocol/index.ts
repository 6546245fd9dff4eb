export * from "./agent-status.ts";
export * from "./card-transactions.ts";
export type * from "./commands/index.ts";
export * from "./head-office-messages.ts";
export * from "./messages.ts";
export * from "./screen-mirror.ts";
export * from "./state-patch.ts";
export * from "./unlock-code.ts";
